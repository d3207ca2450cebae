#include "orderqueries.h"

#include "applog.h"
#include "backendclient.h"
#include "dates.h"
#include "fields.h"

static QString say(const char *text)
{
    return QCoreApplication::translate("Withdrawals", text);
}

QString WithdrawalRequest::buyer() const
{
    for (const QString &name : {order.studentName.trimmed(), email, order.studentEmail}) {
        if (!name.isEmpty())
            return name;
    }
    return say(QT_TRANSLATE_NOOP("Withdrawals", "Alumno"));
}

QString WithdrawalRequest::facts() const
{
    QStringList facts;
    if (!order.id.isEmpty())
        facts << (order.productName.isEmpty() ? order.kindText() : order.productName) << order.amountText();
    facts << say(QT_TRANSLATE_NOOP("Withdrawals", "pedido el %1")).arg(formatLocalDateTime(requestedAt));
    if (order.confirmedAt.isValid())
        facts << say(QT_TRANSLATE_NOOP("Withdrawals", "pago confirmado el %1")).arg(formatLocalDateTime(order.confirmedAt));
    facts << (channel == "web" ? say(QT_TRANSLATE_NOOP("Withdrawals", "desde la web"))
                               : say(QT_TRANSLATE_NOOP("Withdrawals", "desde la app")));
    return facts.join(" · ");
}

WithdrawalRequest parseWithdrawalRequest(const QJsonObject &row)
{
    return {
        .id = required(row, "id"),
        .code = required(row, "code"),
        .orderId = required(row, "order_id"),
        .email = textOf(row["user_email"]),
        .reason = textOf(row["reason"]),
        .channel = typed(row, "channel", "app").toString(),
        .status = typed(row, "status", "received").toString(),
        .requestedAt = parseTimestamp(row["requested_at"]),
    };
}

QString summariseWithdrawalEvidence(const QJsonObject &evidence)
{
    QStringList parts;
    const QJsonValue days = evidence["days_since_paid"];
    if (days.isDouble())
        parts << QCoreApplication::translate("Withdrawals", "Pedido a los %n días del pago", nullptr, days.toInt());
    if (const int started = evidence["steps_started"].toInt())
        parts << say(QT_TRANSLATE_NOOP("Withdrawals", "Empezó %1 de %2 pasos (%3 min de video)"))
                     .arg(started)
                     .arg(evidence["steps_total"].toInt())
                     .arg(evidence["video_minutes"].toInt());
    else
        parts << say(QT_TRANSLATE_NOOP("Withdrawals", "No empezó el contenido"));
    const bool acknowledged =
        !textOf(evidence["immediate_access_at"]).isEmpty() && !textOf(evidence["withdrawal_ack_at"]).isEmpty();
    parts << (acknowledged ? say(QT_TRANSLATE_NOOP("Withdrawals",
                                 "Al comprar aceptó acceso inmediato y la pérdida del arrepentimiento si empezaba"))
                           : say(QT_TRANSLATE_NOOP("Withdrawals", "Sin constancia de las casillas del checkout")));
    return parts.join(" · ");
}

static TableQuery orders()
{
    return backend().from("orders").select(
        "*, courses(name), programs(name), bundles(name), student:profiles!orders_user_id_fkey(full_name, email)");
}

OrderPages::OrderPages(QString institutionId) : m_institutionId(std::move(institutionId))
{
    const QStringList key{"created_at.desc", "id"};
    TableQuery others = orders().eq("organization_id", m_institutionId);
    for (const char *status : {"payment_reported", "pending", "paid", "expired", "cancelled", "refunded"}) {
        m_pages.emplace_back(orders().eq("organization_id", m_institutionId).eq("status", status), key);
        others.neq("status", status);
    }
    m_pages.emplace_back(others, key);
}

Task<QJsonArray> OrderPages::next()
{
    if (!std::exchange(m_begun, true)) {
        try {
            co_await backend().call("expire_stale_orders", {{"p_org_id", m_institutionId}});
        } catch (const BackendError &error) {
            debugLog("ORD", QString("expireStaleOrders error: ") + error.what());
        }
    }
    QJsonArray page = co_await m_pages.front().next();
    if (m_pages.front().ended())
        m_pages.pop_front();
    co_return page;
}

Task<Order> loadOrder(QString id)
{
    co_return parseOrder(co_await orders().eq("id", id).row());
}

Task<bool> hasPricingPlan(Order order)
{
    auto product = backend().from(order.productKind + 's').select("pricing_plan_id").eq("id", order.productId);
    const auto row = co_await product.maybeRow();
    co_return row && !textOf(row->value("pricing_plan_id")).isEmpty();
}

Task<QList<WithdrawalRequest>> loadOpenWithdrawals(QString institutionId)
{
    auto rows = backend()
                    .from("withdrawal_requests")
                    .select("id,code,order_id,organization_id,user_id,user_email,reason,channel,status,"
                            "requested_at,resolved_at,resolution_note,access_revoked");
    rows.eq("organization_id", institutionId).eq("status", "received").order("requested_at", TableQuery::Descending).limit(200);
    QList<WithdrawalRequest> requests = parseRows(co_await rows.rows(), parseWithdrawalRequest);
    QStringList ids;
    for (const WithdrawalRequest &request : std::as_const(requests))
        ids.append(request.orderId);
    QHash<QString, Order> found;
    for (qsizetype first = 0; first < ids.size(); first += 100) { // they stand in the address
        for (const QJsonValue &row : co_await orders().in("id", ids.mid(first, 100)).rows()) {
            const Order order = parseOrder(row.toObject());
            found[order.id] = order;
        }
    }
    for (WithdrawalRequest &request : requests) {
        request.order = found.value(request.orderId);
        try {
            const QJsonValue evidence = co_await backend().call("withdrawal_evidence", {{"p_request_id", request.id}});
            if (evidence.isObject())
                request.evidence = summariseWithdrawalEvidence(evidence.toObject());
        } catch (const std::exception &error) {
            debugLog("ARR", QString("evidence: ") + error.what());
            request.evidence = say(QT_TRANSLATE_NOOP("Withdrawals", "No se pudo leer cuánto usó del contenido"));
        }
    }
    co_return requests;
}

Task<WithdrawalOutcome> resolveWithdrawal(QString requestId, bool accept, QString note, bool revokeAccess)
{
    const QJsonValue answer = co_await backend().call("org_resolve_withdrawal",
        {{"p_request_id", requestId}, {"p_accept", accept}, {"p_note", note}, {"p_revoke_access", revokeAccess}});
    co_return {
        .status = accept ? "accepted" : "rejected", .accessRevoked = accept && revokeAccess && answer["access_shared"] != true};
}

Task<WithdrawalOutcome> loadWithdrawalOutcome(QString requestId)
{
    const QJsonObject row =
        co_await backend().from("withdrawal_requests").select("status, access_revoked").eq("id", requestId).row();
    co_return {.status = textOf(row["status"]), .accessRevoked = row["access_revoked"].toBool()};
}

#include "moc_orderqueries.cpp"
