#include "ticketconversation.h"

#include "clock.h"
#include "notificationsstore.h"

TicketConversationState::TicketConversationState()
{
    connect(&shared<NotificationsStore>(), &NotificationsStore::arrived, this, [this](const Notification &notification) {
        if (notification.payload["ticket_id"] == m_ticketId && !m_writing.busy)
            reload();
    });
}

void TicketConversationState::setTicketId(const QString &id)
{
    m_ticketId = id;
    if (!id.isEmpty())
        reload();
}

Task<> TicketConversationState::load()
{
    return read(m_reading, loadSupportThread(m_ticketId), [this](const SupportThread &thread) {
        m_thread = thread;
        m_messages.set(thread.messages);
    });
}

void TicketConversationState::reply(const QString &body)
{
    const QString text = body.trimmed();
    if (!text.isEmpty())
        act(m_writing, [=, this] { return write(text); });
}

void TicketConversationState::close()
{
    act(m_writing, [this] { return write({}); });
}

Task<> TicketConversationState::write(QString reply)
{
    const qsizetype known = m_thread.messages.size();
    const auto isThere = [&] {
        const QList<SupportMessage> added = m_thread.messages.mid(known);
        return std::ranges::any_of(
            added, [&reply](const SupportMessage &message) { return message.isMine && message.body == reply; });
    };
    if (!reply.isEmpty() && !m_reading.failure().isEmpty()) {
        co_await whileShown(load());
        if (isThere()) { // the attempt before had arrived
            Q_EMIT replied();
            co_return;
        }
    }
    std::exception_ptr failure;
    try {
        co_await whileShown(reply.isEmpty() ? closeTicket(m_ticketId) : replyToTicket(m_ticketId, reply));
        if (!reply.isEmpty())
            Q_EMIT replied();
    } catch (const std::exception &) {
        failure = std::current_exception();
    }
    co_await whileShown(load());
    if (!failure) {
        if (!m_reading.failure().isEmpty())
            showDone(reply);
        co_return;
    }
    if (reply.isEmpty() && m_thread.ticket.isClosed())
        co_return;
    if (!isThere())
        std::rethrow_exception(failure);
    Q_EMIT replied();
}

/// It was done, so nobody should do it again because it couldn't be read back.
void TicketConversationState::showDone(const QString &reply)
{
    if (reply.isEmpty()) {
        m_thread.ticket.status = "closed";
        return;
    }
    m_thread.ticket.status = m_thread.isStaff ? "answered" : "open";
    m_thread.messages.append({.isMine = true, .isFromStaff = m_thread.isStaff, .body = reply, .createdAt = Clock::now()});
    m_messages.set(m_thread.messages);
}

#include "moc_ticketconversation.cpp"
