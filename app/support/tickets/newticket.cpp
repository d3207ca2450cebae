/*
 * Sends a student's message to an institution or withdraws them from a purchase. The category
 * decides which, and choosing a withdrawal loads the orders to pick from. send() trims the texts
 * and starts write(), which checks them and then goes through once or makeOnce, giving each a way
 * to look up what the backend already has. It ends by emitting sent with the ticket's id.
 */
#include "newticket.h"

#include "backendclient.h"
#include "clock.h"
#include "once.h"
#include "ownorders.h"

bool isWithdrawable(const Order &order, const QString &institutionId, const QDateTime &now)
{
    constexpr int days = 14;
    // An order without a confirmed payment counts from its creation. With neither date, the time
    // limit doesn't apply.
    const QDateTime since = order.confirmedAt.isValid() ? order.confirmedAt : order.createdAt;
    // Fourteen days are 1,209,600 seconds, and the comparison is strict: one second less still
    // passes, the full number doesn't.
    return order.institutionId == institutionId && order.amount > 0 && order.paymentMethod != "courtesy" &&
        (order.status == "paid" || order.status == "payment_reported") && (!since.isValid() || since.secsTo(now) < days * 86400);
}

void NewTicketState::setCategory(const QString &category)
{
    m_category = category;
    // A failure shown for the former category would say nothing about this one.
    m_sending.clearFailure();
    Q_EMIT changed();
    // The orders are needed only for a withdrawal. Those loaded or on their way aren't asked for
    // again, but after a failed read choosing the category retries.
    if (isWithdrawal() && !m_ordersReading.loaded && !m_ordersReading.busy)
        loadOrders();
}

QVariantList NewTicketState::categories() const
{
    QVariantList categories;
    for (const QString &code : supportCategories())
        categories.append(QVariantMap{{"text", supportCategoryText(code)}, {"value", code}});
    return categories;
}

Task<QStringList> loadWithdrawnOrders()
{
    QStringList ids;
    auto withdrawals = backend().from("withdrawal_requests").select("order_id, status").eq("user_id", backend().currentUserId());
    for (const QJsonValue &withdrawal : co_await withdrawals.rows()) {
        if (withdrawal["status"] != "rejected")
            ids.append(withdrawal["order_id"].toString());
    }
    co_return std::move(ids);
}

static Task<QList<Order>> loadKeptOrders()
{
    auto withdrawn = loadWithdrawnOrders();
    QList<Order> orders = co_await loadOwnOrders();
    // The ids are awaited in the capture, so they are complete before removeIf looks at the first
    // order.
    orders.removeIf([ids = co_await std::move(withdrawn)](const Order &order) { return ids.contains(order.id); });
    co_return std::move(orders);
}

void NewTicketState::loadOrders()
{
    read(m_ordersReading, loadKeptOrders(), [this](const QList<Order> &orders) { m_orders = orders; });
}

QVariantList NewTicketState::orders() const
{
    QVariantList orders;
    for (const Order &order : m_orders) {
        // Worked out at each call, as m_orders isn't narrowed to one institution and an order can
        // run out of time after it was loaded. The time is the service's, not the device's.
        if (isWithdrawable(order, m_institutionId, Clock::ofService()))
            orders.append(QVariantMap{{"text", order.name() + " · " + order.shortId()}, {"value", order.id}});
    }
    return orders;
}

void NewTicketState::send(const QString &subject, const QString &body, const QString &orderId)
{
    // The lambda holds copies and write() takes its texts by value, because the work goes on after
    // this call has returned and references would dangle.
    act(m_sending, [=, this] { return write(subject.trimmed(), body.trimmed(), orderId); });
}

/// The newest first. A withdrawal's subject is the service's own.
static Task<QStringList> findAlike(QString institutionId, QString category, QString subject)
{
    QStringList ids;
    for (const SupportTicket &ticket : co_await loadMySupportTickets()) {
        if (ticket.institutionId == institutionId && ticket.category == category &&
            (subject.isEmpty() || ticket.subject == subject))
            ids.append(ticket.id);
    }
    co_return ids;
}

Task<> NewTicketState::write(QString subject, QString body, QString orderId)
{
    if (m_institutionId.isEmpty())
        throw Refusal([] { return tr("Elegí la institución."); });
    if (isWithdrawal()) {
        if (orderId.isEmpty())
            throw Refusal([] { return tr("Elegí la compra."); });
        // The text is already trimmed, so spaces don't help to reach 10. The refusal names "body"
        // as the field it is about.
        if (body.size() < 10)
            throw Refusal([] { return tr("Contanos el motivo con al menos 10 caracteres."); }, "body");
    }
    const auto alike = [&] { return whileShown(findAlike(m_institutionId, m_category, isWithdrawal() ? QString() : subject)); };
    // Filled by whichever of the two lambdas below finishes the withdrawal, or by makeOnce for a
    // plain ticket.
    QString id;
    if (isWithdrawal()) {
        const auto withdraw = [&]() -> Task<> { id = co_await whileShown(openWithdrawal(orderId, body)); };
        const auto isWithdrawn = [&]() -> Task<bool> { // one from another purchase looks the same
            // The order's id tells whether this very purchase was withdrawn from. The tickets
            // alone can't, so they are searched only afterwards.
            if (!(co_await whileShown(loadWithdrawnOrders())).contains(orderId))
                co_return false;
            // With no such ticket this is an empty id, and the withdrawal still counts as done.
            id = (co_await alike()).value(0);
            co_return true;
        };
        co_await once("withdraw " + orderId, withdraw, isWithdrawn);
    } else {
        const auto send = [&] { return whileShown(openTicket(m_institutionId, m_category, subject, body)); };
        // The key holds the whole message, so changing a word makes it a different ticket.
        id = co_await makeOnce("ticket " + m_institutionId + m_category + subject + ' ' + body, send, alike);
    }
    Q_EMIT sent(id);
}

#include "moc_newticket.cpp"
