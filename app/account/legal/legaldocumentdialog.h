#pragma once

#include "legaldocument.h"
#include "screenstate.h"

/// Fetches the current version of one legal document.
class LegalDocumentDialogState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString type MEMBER m_type WRITE load REQUIRED)
    Q_PROPERTY(bool loading MEMBER m_loading NOTIFY changed)
    Q_PROPERTY(bool found MEMBER m_found NOTIFY changed)
    Q_PROPERTY(LegalDocument document MEMBER m_document NOTIFY changed)

public:
    void load(const QString &type);
    Q_INVOKABLE void openOnWeb();

private:
    Task<> find();

    QString m_type;
    bool m_loading = true;
    bool m_found = false;
    LegalDocument m_document;
};
