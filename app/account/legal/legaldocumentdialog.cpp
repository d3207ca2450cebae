/*
 * Loads all current documents and picks the one of the type asked for.
 */
#include "legaldocumentdialog.h"

#include "outside.h"

LegalDocumentDialogState::LegalDocumentDialogState()
    : m_lookUp(this, loadActiveLegalDocuments, [this](const QList<LegalDocument> &documents) { find(documents); })
{
}

void LegalDocumentDialogState::load(const QString &type)
{
    // Set before the look-up runs, because find() compares with it.
    m_type = type;
    m_lookUp.run();
}

void LegalDocumentDialogState::find(const QList<LegalDocument> &documents)
{
    // Takes the first match; without one, m_document stays as it was.
    const auto document = std::ranges::find(documents, m_type, &LegalDocument::type);
    m_found = document != documents.end();
    if (m_found)
        m_document = *document;
}

void LegalDocumentDialogState::openOnWeb()
{
    outside().openWebPage(legalDocumentWebUrl(m_type));
}

#include "moc_legaldocumentdialog.cpp"
