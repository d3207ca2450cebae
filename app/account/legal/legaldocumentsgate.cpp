#include "legaldocumentsgate.h"

#include "applog.h"

Task<> LegalDocumentsGateState::load()
{
    const auto pending = co_await whileShown(loadPendingLegalDocuments());
    writeAppLog("documentos legales pendientes: " + (pending ? QString::number(pending->size()) : "sin respuesta"));
    m_documents = pending.value_or(QList<LegalDocument>());
    m_asking = !m_documents.isEmpty();
    m_open = !m_asking;
    Q_EMIT loaded();
    Q_EMIT changed();
}

void LegalDocumentsGateState::markRead()
{
    m_read = true;
    Q_EMIT changed();
}

void LegalDocumentsGateState::setAccepted(bool accepted)
{
    if (!m_busy)
        m_accepted = accepted && m_read;
    Q_EMIT changed();
}

void LegalDocumentsGateState::proceed()
{
    if (!m_accepted || m_busy)
        return;
    if (isLast()) {
        runDetached(record());
        return;
    }
    ++m_index;
    m_read = m_accepted = false;
    Q_EMIT changed();
}

Task<> LegalDocumentsGateState::record()
{
    m_busy = true;
    m_failed = false;
    Q_EMIT changed();
    m_open = co_await whileShown(recordLegalAcceptance(m_documents));
    m_busy = false;
    m_failed = m_asking = !m_open;
    Q_EMIT changed();
}
