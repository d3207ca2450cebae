/*
 * Setting the type property starts the work: its write function is load(), which runs the look-up,
 * and the answer ends up in found and document.
 */
#pragma once

#include "legaldocument.h"
#include "lookup.h"

/// Fetches the current version of one legal document.
class LegalDocumentDialogState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString type MEMBER m_type WRITE load REQUIRED)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(bool found MEMBER m_found NOTIFY changed)
    Q_PROPERTY(LegalDocument document MEMBER m_document NOTIFY changed)

public:
    LegalDocumentDialogState();

    const LegalDocument &document() const { return m_document; }

    void load(const QString &type);
    const Reading &reading() const { return m_lookUp.reading(); }
    Q_INVOKABLE void openOnWeb();

private:
    void find(const QList<LegalDocument> &documents);

    LookUp m_lookUp;
    QString m_type;
    // False before the answer as well as after one without a match.
    bool m_found = false;
    LegalDocument m_document;
};
