#include "ticketconversation.h"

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
        act(m_writing, [=, this] { return write(replyToTicket(m_ticketId, text), true); });
}

void TicketConversationState::close()
{
    act(m_writing, [this] { return write(closeTicket(m_ticketId), false); });
}

Task<> TicketConversationState::write(Task<> task, bool isReply)
{
    std::exception_ptr failure;
    try {
        co_await whileShown(std::move(task));
        if (isReply)
            Q_EMIT replied();
    } catch (const std::exception &) {
        failure = std::current_exception();
    }
    co_await whileShown(load());
    if (failure)
        std::rethrow_exception(failure);
}

#include "moc_ticketconversation.cpp"
