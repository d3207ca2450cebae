/*
 * Reads the orders of the signed-in person and fits each to what a buyer should see. The loaders
 * query the backend for that person's rows and pass them through parseOwnOrder(), which ends
 * overdue orders and adds a transfer reference that was kept on this side. keepLateReference()
 * stores that reference under the same key by which it is found again.
 */
#include "ownorders.h"

#include "backendclient.h"
#include "begunwork.h"
#include "coursecards.h"
#include "fields.h"

static QString latePlace(const QString &orderId)
{
    return "transfer:" + orderId;
}

void keepLateReference(const QString &orderId, const QString &reference)
{
    shared<BegunWork>().keep(latePlace(orderId), reference.isEmpty() ? QJsonObject() : QJsonObject{{"reference", reference}});
}

static Order parseOwnOrder(const QJsonObject &row)
{
    Order order = parseOrder(row);
    // An overdue order that the provider is still deciding on stays pending. One whose payment was
    // reported is never overdue and keeps its status too.
    if (order.isOverdue() && !order.isInProcess())
        order.status = "expired"; // the service may only notice once somebody of the institution looks at its orders
    if (order.paymentMethod == "courtesy") // why it was given is the institution's own note
        order.paymentReference.clear();
    else if (order.paymentReference.isEmpty())
        order.paymentReference = shared<BegunWork>().at(latePlace(order.id))["reference"].toString();
    return order;
}

static TableQuery ownOrders()
{
    return backend()
        .from("orders")
        .select("*, courses(name, icon_url), programs(name, icon_url), bundles(name, icon_url)")
        .eq("user_id", backend().currentUserId());
}

Task<QList<Order>> loadOwnOrders()
{
    const QJsonArray rows = co_await withCourseCards(
        co_await ownOrders().isNull("hidden_by_owner_at").order("created_at", TableQuery::Descending).rows(),
        {"name", "icon_url"});
    co_return parseRows(rows, parseOwnOrder);
}

Task<Order> findOwnOrder(QString id)
{
    // Unlike the list, this also finds an order that its owner has hidden.
    const QJsonArray rows = co_await withCourseCards(co_await ownOrders().eq("id", id).rows(), {"name", "icon_url"});
    co_return rows.isEmpty() ? Order() : parseOwnOrder(rows[0].toObject());
}

Task<Order> findOpenOrder(QString kind, QString productId)
{
    if (backend().currentUserId().isEmpty())
        co_return {};
    const QJsonArray rows = co_await backend()
                                .from("orders")
                                .eq("user_id", backend().currentUserId())
                                .eq(kind + "_id", productId)
                                .in("status", {"pending", "payment_reported"})
                                .order("created_at", TableQuery::Descending)
                                .limit(1)
                                .rows();
    // The status was asked for as the backend has it, so an overdue order can still come back from
    // here as "expired".
    co_return rows.isEmpty() ? Order() : parseOwnOrder(rows[0].toObject());
}
