/*
 * Reads orders together with the names of product and buyer. OrderPages goes through an
 * institution's orders one status after another, and the two checks at the end look at the product
 * behind an order.
 */
#include "orderqueries.h"

#include "applog.h"
#include "backendclient.h"
#include "fields.h"

static TableQuery orders()
{
    // The foreign key is named so that the join to profiles yields the buyer, under the name
    // student.
    return backend().from("orders").select(
        "*, courses(name), programs(name), bundles(name), student:profiles!orders_user_id_fkey(full_name, email)");
}

Task<QJsonArray> OrderPages::next()
{
    if (!std::exchange(m_begun, true)) {
        try {
            co_await backend().call("expire_stale_orders", {{"p_org_id", m_institutionId}});
        } catch (const BackendError &error) {
            // A failure here is only logged: the list is still worth showing if stale orders
            // couldn't be expired.
            debugLog("ORD", QString("expireStaleOrders error: ") + error.what());
        }
        const QStringList key{"created_at.desc", "id"};
        TableQuery others = orders().eq("organization_id", m_institutionId);
        for (const char *status : {"payment_reported", "pending", "paid", "expired", "cancelled", "refunded"}) {
            m_pages.emplace_back(orders().eq("organization_id", m_institutionId).eq("status", status), key);
            // Each listed status is also excluded from this query, so an order with any other
            // status still appears, at the very end.
            others.neq("status", status);
        }
        m_pages.emplace_back(others, key);
    }
    // Needs a page source at the front, so callers must stop once ended() is true.
    QJsonArray page = co_await m_pages.front().next();
    if (m_pages.front().ended())
        m_pages.pop_front();
    co_return page;
}

Task<Order> loadOrder(QString id)
{
    co_return parseOrder(co_await orders().eq("id", id).row());
}

Task<QList<Order>> loadOrders(QStringList ids)
{
    co_return parseRows(co_await allRowsWith(orders(), "id", ids), parseOrder);
}

Task<bool> hasPricingPlan(Order order)
{
    auto product = backend().from(order.productKind + 's').select("pricing_plan_id").eq("id", order.productId);
    const auto row = co_await product.maybeRow();
    co_return row && !textOf(row->value("pricing_plan_id")).isEmpty();
}

Task<bool> isDeleted(Order order)
{
    if (order.productKind == "course") // which leaves nothing behind
        co_return order.productId.isEmpty();
    auto product = backend().from(order.productKind + 's').select("is_active").eq("id", order.productId);
    const auto row = co_await product.maybeRow();
    // A missing row doesn't count as deleted, whereas hasPricingPlan() takes it for a missing
    // plan.
    co_return row && !(*row)["is_active"].toBool();
}
