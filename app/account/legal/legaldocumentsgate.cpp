/*
 * Leads through the pending documents one by one and records them all together after the last.
 */
#include "legaldocumentsgate.h"

#include "applog.h"

LegalDocumentsGateState::LegalDocumentsGateState()
    : m_lookUp(this, loadPendingLegalDocuments, [this](const QList<LegalDocument> &documents) { show(documents); })
{
    m_lookUp.run();
}

void LegalDocumentsGateState::show(const QList<LegalDocument> &documents)
{
    writeAppLog("documentos legales pendientes: " + QString::number(documents.size()));
    m_documents = documents;
    m_asking = !documents.isEmpty();
    Q_EMIT loaded();
}

void LegalDocumentsGateState::markRead()
{
    m_read = true;
    Q_EMIT changed();
}

void LegalDocumentsGateState::setAccepted(bool accepted)
{
    if (!m_recording.busy)
        m_accepted = accepted && m_read;
    // Sent even when the wish was turned down, so that a bound control reads the real value again.
    Q_EMIT changed();
}

void LegalDocumentsGateState::proceed()
{
    if (!m_accepted || m_recording.busy)
        return;
    if (isLast()) {
        act(m_recording, [this] { return record(); });
        return;
    }
    ++m_index;
    // Each document has to be read and accepted for itself.
    m_read = m_accepted = false;
    Q_EMIT changed();
}

Task<> LegalDocumentsGateState::record()
{
    co_await whileShown(recordLegalAcceptance(m_documents));
    // Not reached when recording throws, so the gate stays closed.
    m_asking = false;
}

#include "moc_legaldocumentsgate.cpp"
