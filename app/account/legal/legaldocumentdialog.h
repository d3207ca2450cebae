#pragma once

#include "legaldocument.h"
#include "lookup.h"

/// Fetches the current version of one legal document.
class LegalDocumentDialogState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString type MEMBER m_type WRITE load REQUIRED)
    Q_PROPERTY(bool loading READ isLoading NOTIFY changed)
    Q_PROPERTY(QString failure READ failure NOTIFY changed)
    Q_PROPERTY(bool found MEMBER m_found NOTIFY changed)
    Q_PROPERTY(LegalDocument document MEMBER m_document NOTIFY changed)

public:
    LegalDocumentDialogState();

    void load(const QString &type);
    bool isLoading() const { return m_lookUp.busy() && failure().isEmpty(); }
    const QString &failure() const { return m_lookUp.failure(); }
    Q_INVOKABLE void openOnWeb();

private:
    Task<> find();

    LookUp m_lookUp;
    QString m_type;
    bool m_found = false;
    LegalDocument m_document;
};
