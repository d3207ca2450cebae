#include "legaldocumentdialog.h"

#include "outside.h"

void LegalDocumentDialogState::load(const QString &type)
{
    m_type = type;
    runDetached(find());
}

Task<> LegalDocumentDialogState::find()
{
    const QList<LegalDocument> documents = co_await whileShown(loadActiveLegalDocuments());
    const auto document = std::find_if(
        documents.begin(), documents.end(), [&](const LegalDocument &each) { return each.type == m_type; });
    m_found = document != documents.end();
    if (m_found)
        m_document = *document;
    m_loading = false;
    Q_EMIT changed();
}

void LegalDocumentDialogState::openOnWeb()
{
    outside().openWebPage(legalDocumentWebUrl(m_type));
}
