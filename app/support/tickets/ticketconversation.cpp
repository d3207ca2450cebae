/*
 * Loads the thread of one ticket and sends replies and closings to it, for the student as well as
 * for staff. A new id or a notification about the ticket starts load, which shows the thread and
 * then, for staff and one category, counts open withdrawal requests. Both kinds of writing run as
 * the m_writing action and pass through settle, and both give the helpers of once.h a way to look
 * at the thread again. After a success the thread is loaded anew, and if that fails the known
 * outcome is entered by hand.
 */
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
        // A notification that comes during a write is passed over, because sendReply and
        // sendClosing end with a load of their own, and settle reloads when they fail.
        if (notification.payload["ticket_id"] == m_ticketId && !m_writing.busy)
            reload();
    });
}

void TicketConversationState::setTicketId(const QString &id)
{
    m_ticketId = id;
    // An empty id is only stored; the thread loaded before stays in place.
    if (!id.isEmpty())
        reload();
}

Task<> TicketConversationState::load()
{
    co_await whileShown(read(m_reading, loadSupportThread(m_ticketId), [this](const SupportThread &thread) { show(thread); }));
    // Side and category are known only once the thread has been read, so this can't run beside the
    // reading.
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
    // Trimmed before sending, since sendReply later looks for a message with exactly this body. A
    // reply of blanks only is dropped.
    const QString text = body.trimmed();
    if (!text.isEmpty())
        act(m_writing, [=, this] { return sendReply(text); });
}

void TicketConversationState::close(int read)
{
    act(m_writing, [this, read] { return sendClosing(read); });
}

Task<> TicketConversationState::look()
{
    // Doesn't go through m_reading: whoever awaits this gets the failure as an exception.
    show(co_await whileShown(loadSupportThread(m_ticketId)));
}

Task<> TicketConversationState::settle(Task<> sending)
{
    try {
        co_await whileShown(std::move(sending));
    } catch (const std::exception &) {
        reload(); // the other side may have closed it
        throw;
    }
}

Task<> TicketConversationState::sendReply(QString text)
{
    // Counts instead of searching, because the same words may have been sent before. With one
    // "Gracias" in the thread, the reply has arrived when a fresh look finds two; finding one
    // still means that it hasn't.
    const auto countSame = [=, this] {
        return int(std::ranges::count_if(
            m_thread.messages, [&text](const SupportMessage &message) { return message.isMine && message.body == text; }));
    };
    const auto lookAgain = [&]() -> Task<QJsonValue> {
        co_await look();
        co_return countSame();
    };
    const auto send = [&]() -> Task<> { co_await whileShown(replyToTicket(m_ticketId, text)); };
    const auto isThere = [](const QJsonValue &before, const QJsonValue &now) { return now.toInt() > before.toInt(); };
    // The last argument is the count before sending, taken from the thread at hand. The lambdas
    // refer to locals of this coroutine, which live on because the result is awaited right here.
    co_await settle(onceSince("reply to ticket " + m_ticketId + ' ' + text, lookAgain, send, isThere, countSame()));
    // Comes before the load, so that a failure to read the thread back doesn't keep it from being
    // sent.
    Q_EMIT replied();
    co_await whileShown(load());
    if (m_reading.failure().isEmpty())
        co_return;
    // It was done, so nobody should do it again because it couldn't be read back.
    m_thread.ticket.status = m_thread.isStaff ? "answered" : "open";
    m_thread.messages.append({.isMine = true, .isFromStaff = m_thread.isStaff, .body = text, .createdAt = Clock::now()});
    m_messages.set(m_thread.messages);
}

Task<> TicketConversationState::sendClosing(int read)
{
    static const FieldNames names{.context = "TicketConversationState",
        .names = {{"message", QT_TRANSLATE_NOOP("TicketConversationState", "Mensaje nuevo")}}};
    const auto send = [&]() -> Task<> {
        // Looks again just before closing, as messages may have come in since the person was
        // asked. With `read` at 5 and seven messages now, those at index 5 and 6 are gone through,
        // and the ones from the other side go to requireSeen.
        co_await look();
        QJsonObject news; // which nobody would answer
        for (const SupportMessage &message : m_thread.messages.mid(read)) {
            if (!message.isMine)
                news["message:" + message.id] = message.body;
        }
        requireSeen({}, news, names);
        co_await whileShown(closeTicket(m_ticketId));
    };
    const auto isClosed = [&]() -> Task<bool> {
        co_await look();
        co_return m_thread.ticket.isClosed();
    };
    // The wrapper drops the result of decideOnce, as settle takes a Task without one. It has to be
    // called within the awaited expression: its captures live in the temporary lambda, which lasts
    // until that expression ends.
    co_await settle([&]() -> Task<> { co_await decideOnce("close ticket " + m_ticketId, send, isClosed); }());
    co_await whileShown(load());
    if (!m_reading.failure().isEmpty())
        m_thread.ticket.status = "closed";
}

#include "moc_ticketconversation.cpp"
