#include "legaldocumentsgate.h"

#include "applog.h"
#include "backenderror.h"

LegalDocumentsGateState::LegalDocumentsGateState()
    : m_lookUp(this, "[LEGAL] pending error:", [this] { return load(); })
{
    m_lookUp.start();
}

Task<> LegalDocumentsGateState::load()
{
    try {
        m_documents = co_await whileShown(loadPendingLegalDocuments());
    } catch (const std::exception &) {
        writeAppLog("documentos legales pendientes: sin respuesta");
        // Whoever can't be checked comes in, and is asked as soon as that is known.
        open(true);
        throw;
    }
    writeAppLog("documentos legales pendientes: " + QString::number(m_documents.size()));
    Q_EMIT loaded();
    open(m_documents.isEmpty());
}

void LegalDocumentsGateState::open(bool open)
{
    m_open = open;
    m_asking = !open;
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
    m_errorText.clear();
    Q_EMIT changed();
    try {
        co_await whileShown(recordLegalAcceptance(m_documents));
    } catch (const std::exception &error) {
        debugLog("LEGAL", QString("accept error: ") + error.what());
        m_errorText = errorUserText(error);
    }
    m_busy = false;
    open(m_errorText.isEmpty());
}
