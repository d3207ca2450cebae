#include "ticketconversation.h"

#include "applog.h"
#include "backendclient.h"
#include "clock.h"
#include "formrow.h"
#include "notificationsstore.h"
#include "once.h"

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
    co_await whileShown(read(m_reading, loadSupportThread(m_ticketId), [this](const SupportThread &thread) { show(thread); }));
    if (m_thread.isStaff && m_thread.ticket.category == "arrepentimiento")
        co_await findRequest();
}

/// The ticket doesn't say which request it came with: any open one of the same person has to be answered.
Task<> TicketConversationState::findRequest()
{
    const SupportTicket &ticket = m_thread.ticket;
    auto requests = backend().from("withdrawal_requests").select("id").eq("organization_id", ticket.institutionId);
    try {
        m_undecided = co_await whileShown(requests.eq("user_email", ticket.studentEmail).eq("status", "received").count()) > 0;
        Q_EMIT changed();
    } catch (const std::exception &error) {
        debugLog("ARR", error.what());
    }
}

void TicketConversationState::show(const SupportThread &thread)
{
    m_thread = thread;
    m_messages.set(thread.messages);
}

void TicketConversationState::reply(const QString &body)
{
    const QString text = body.trimmed();
    if (!text.isEmpty())
        act(m_writing, [=, this] { return write(text); });
}

void TicketConversationState::close(int read)
{
    act(m_writing, [this, read] { return write({}, read); });
}

/// Nobody would answer what came since.
void TicketConversationState::requireRead(int read) const
{
    static const FieldNames names{.context = "TicketConversationState",
        .names = {{"message", QT_TRANSLATE_NOOP("TicketConversationState", "Mensaje nuevo")}}};
    QJsonObject news;
    for (const SupportMessage &message : m_thread.messages.mid(read)) {
        if (!message.isMine)
            news["message:" + message.id] = message.body;
    }
    requireSeen({}, news, names);
}

Task<> TicketConversationState::write(QString reply, int read)
{
    const auto look = [=, this]() -> Task<> { show(co_await whileShown(loadSupportThread(m_ticketId))); };
    const auto send = [=, this]() -> Task<> {
        co_await whileShown(reply.isEmpty() ? closeTicket(m_ticketId) : replyToTicket(m_ticketId, reply));
    };
    try {
        if (reply.isEmpty()) {
            const auto closeOnceRead = [&]() -> Task<> {
                co_await look();
                requireRead(read);
                co_await send();
            };
            co_await decideOnce("close ticket " + m_ticketId, closeOnceRead, [&]() -> Task<bool> {
                co_await look();
                co_return m_thread.ticket.isClosed();
            });
        } else {
            const auto countSame = [=, this] {
                return int(std::ranges::count_if(m_thread.messages,
                    [&reply](const SupportMessage &message) { return message.isMine && message.body == reply; }));
            };
            const auto lookAgain = [&]() -> Task<QJsonValue> {
                co_await look();
                co_return countSame();
            };
            const auto isThere = [](const QJsonValue &before, const QJsonValue &now) { return now.toInt() > before.toInt(); };
            co_await onceSince("reply to ticket " + m_ticketId + ' ' + reply, lookAgain, send, isThere, countSame());
        }
    } catch (const std::exception &) {
        reload(); // the other side may have closed it
        throw;
    }
    if (!reply.isEmpty())
        Q_EMIT replied();
    co_await whileShown(load());
    if (!m_reading.failure().isEmpty())
        showDone(reply);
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
