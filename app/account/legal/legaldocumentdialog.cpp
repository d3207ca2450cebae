#include "legaldocumentdialog.h"

#include "outside.h"

LegalDocumentDialogState::LegalDocumentDialogState()
    : m_lookUp(this, "[LEGAL] active error:", [this] { return find(); })
{
    connect(&m_lookUp, &LookUp::changed, this, &LegalDocumentDialogState::changed);
}

void LegalDocumentDialogState::load(const QString &type)
{
    m_type = type;
    m_lookUp.start();
}

Task<> LegalDocumentDialogState::find()
{
    const QList<LegalDocument> documents = co_await whileShown(loadActiveLegalDocuments());
    const auto document = std::find_if(
        documents.begin(), documents.end(), [&](const LegalDocument &each) { return each.type == m_type; });
    m_found = document != documents.end();
    if (m_found)
        m_document = *document;
}

void LegalDocumentDialogState::openOnWeb()
{
    outside().openWebPage(legalDocumentWebUrl(m_type));
}
