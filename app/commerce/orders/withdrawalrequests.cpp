/*
 * Turns rows of withdrawal requests into what a person needs to decide on them, and sends the
 * decision back. A load reads and parses the rows, then attaches each one's order, and only after
 * that asks for the evidence, which needs the order to find out when the bought access opened. A
 * failure in reading the evidence becomes a sentence in the request; the other reads catch nothing
 * themselves.
 */
#include "withdrawalrequests.h"

#include "applog.h"
#include "backendclient.h"
#include "dates.h"
#include "fields.h"
#include "orderqueries.h"
#include "ornothing.h"

// Looks up a text that was marked with QT_TRANSLATE_NOOP. The context given there has to be the
// same "Withdrawals", or the translation isn't found.
static QString say(const char *text)
{
    return QCoreApplication::translate("Withdrawals", text);
}

QString WithdrawalRequest::buyer() const
{
    // Only the order's name is trimmed, so one made of spaces gives way to the email on the
    // request, and that to the one on the order.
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
        facts << order.name() << order.amountText();
    facts << say(QT_TRANSLATE_NOOP("Withdrawals", "pedido el %1")).arg(formatLocalDateTime(requestedAt));
    if (order.confirmedAt.isValid())
        facts << say(QT_TRANSLATE_NOOP("Withdrawals", "pago confirmado el %1")).arg(formatLocalDateTime(order.confirmedAt));
    if (isUnconfirmed())
        facts << say(QT_TRANSLATE_NOOP("Withdrawals", "pago sin validar"));
    facts << (channel == "web" ? say(QT_TRANSLATE_NOOP("Withdrawals", "desde la web"))
                               : say(QT_TRANSLATE_NOOP("Withdrawals", "desde la app")));
    return facts.join(" · ");
}

WithdrawalRequest parseWithdrawalRequest(const QJsonObject &row)
{
    // The order and the evidence stay at their defaults here; the loaders below fill them in.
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

QString summariseWithdrawalEvidence(const QJsonObject &evidence, const QDateTime &opened)
{
    QStringList parts;
    // A missing or null number isn't a double, so the part about days is left out instead of
    // reading as 0 days.
    const QJsonValue days = evidence["days_since_paid"];
    if (days.isDouble())
        parts << QCoreApplication::translate("Withdrawals", "Pedido a los %n días del pago", nullptr, days.toInt());
    // With steps_started 2, steps_total 10 and video_minutes 14 this says "Empezó 2 de 10 pasos
    // (14 min de video)". Zero and a missing value both count as not started.
    if (const int started = evidence["steps_started"].toInt())
        parts << say(QT_TRANSLATE_NOOP("Withdrawals", "Empezó %1 de %2 pasos (%3 min de video)"))
                     .arg(started)
                     .arg(evidence["steps_total"].toInt())
                     .arg(evidence["video_minutes"].toInt());
    else
        parts << say(QT_TRANSLATE_NOOP("Withdrawals", "No empezó el contenido"));
    // Both moments have to be on record: one alone reads like none. The date of opening only
    // changes the wording when both are there.
    const bool acknowledged =
        !textOf(evidence["immediate_access_at"]).isEmpty() && !textOf(evidence["withdrawal_ack_at"]).isEmpty();
    parts << (acknowledged && opened.isValid()
            ? say(QT_TRANSLATE_NOOP(
                      "Withdrawals", "Al comprar aceptó el acceso desde el %1 y la pérdida del arrepentimiento si empezaba"))
                  .arg(formatLocalDate(opened))
            : acknowledged ? say(QT_TRANSLATE_NOOP("Withdrawals",
                                 "Al comprar aceptó acceso inmediato y la pérdida del arrepentimiento si empezaba"))
                           : say(QT_TRANSLATE_NOOP("Withdrawals", "Sin constancia de las casillas del checkout")));
    return parts.join(" · ");
}

static TableQuery withdrawals()
{
    // Both loaders share this selection, so a column that parseWithdrawalRequest() reads has to be
    // listed here.
    return backend()
        .from("withdrawal_requests")
        .select("id,code,order_id,organization_id,user_id,user_email,reason,channel,status,"
                "requested_at,resolved_at,resolution_note,access_revoked");
}

/// When something opened that was reserved before; invalid for what was open already.
static Task<QDateTime> loadOpeningOf(Order order)
{
    if (order.id.isEmpty() || order.isExtension() || order.productId.isEmpty())
        co_return {};
    auto access = backend().from(order.productKind + "_enrollments").select("starts_at, enrolled_at");
    access.eq("user_id", order.studentId).eq(order.productKind + "_id", order.productId);
    for (const QJsonValue &row : co_await access.rows()) {
        const QDateTime enrolled = parseTimestamp(row["enrolled_at"]), start = parseTimestamp(row["starts_at"]);
        // An enrolment at 10:05 for a payment confirmed at 10:00 is 300 seconds away and belongs
        // to this order. If it starts at 10:30 it counts as open at once; if it starts the next
        // day, that start is returned.
        const bool isOfOrder = std::abs(enrolled.secsTo(order.confirmedAt)) < 3600; // others were bought at another time
        if (isOfOrder && enrolled.secsTo(start) > 3600)
            co_return QDateTime(start);
    }
    co_return {};
}

static Task<QString> loadEvidence(QString requestId, Order order)
{
    try {
        auto opening = orNothing("ARR", loadOpeningOf(order));
        const QJsonValue evidence = co_await backend().call("withdrawal_evidence", {{"p_request_id", requestId}});
        const QDateTime opened = co_await std::move(opening);
        co_return evidence.isObject() ? summariseWithdrawalEvidence(evidence.toObject(), opened) : QString();
    } catch (const std::exception &error) {
        debugLog("ARR", QString("evidence: ") + error.what());
    }
    co_return say(QT_TRANSLATE_NOOP("Withdrawals", "No se pudo leer cuánto usó del contenido"));
}

Task<QList<WithdrawalRequest>> loadOpenWithdrawals(QString institutionId)
{
    auto rows = withdrawals();
    rows.eq("organization_id", institutionId).eq("status", "received").order("requested_at", TableQuery::Descending).limit(200);
    QList<WithdrawalRequest> requests = parseRows(co_await rows.rows(), parseWithdrawalRequest);
    QStringList ids;
    for (const WithdrawalRequest &request : std::as_const(requests))
        ids.append(request.orderId);
    // Looked up by id, so the sequence in which the orders come back doesn't matter, and for a
    // missing one value() gives an Order without an id.
    QHash<QString, Order> found;
    for (const Order &order : co_await loadOrders(ids))
        found[order.id] = order;
    std::vector<Task<QString>> evidence; // it goes out together
    for (WithdrawalRequest &request : requests) {
        request.order = found.value(request.orderId);
        evidence.push_back(loadEvidence(request.id, request.order));
    }
    // Each task sits at the index of its request, so the list must keep its order and size between
    // the two loops.
    for (qsizetype at = 0; at < requests.size(); ++at)
        requests[at].evidence = co_await std::move(evidence[at]);
    co_return requests;
}

Task<WithdrawalRequest> loadWithdrawal(QString requestId)
{
    WithdrawalRequest request = parseWithdrawalRequest(co_await withdrawals().eq("id", requestId).row());
    request.order = (co_await loadOrders({request.orderId})).value(0);
    request.evidence = co_await loadEvidence(request.id, request.order);
    co_return std::move(request);
}

Task<WithdrawalOutcome> resolveWithdrawal(QString requestId, bool accept, QString note, bool revokeAccess)
{
    const QJsonValue answer = co_await backend().call("org_resolve_withdrawal",
        {{"p_request_id", requestId}, {"p_accept", accept}, {"p_note", note}, {"p_revoke_access", revokeAccess}});
    // The status follows from the argument, not from the answer. Accepting with revokeAccess while
    // access_shared is true gives accessRevoked false; a missing access_shared counts as not
    // shared.
    co_return {
        .status = accept ? "accepted" : "rejected", .accessRevoked = accept && revokeAccess && answer["access_shared"] != true};
}

Task<WithdrawalOutcome> loadWithdrawalOutcome(QString requestId)
{
    const QJsonObject row =
        co_await backend().from("withdrawal_requests").select("status, access_revoked").eq("id", requestId).row();
    co_return {.status = textOf(row["status"]), .accessRevoked = row["access_revoked"].toBool()};
}

#include "moc_withdrawalrequests.cpp"
