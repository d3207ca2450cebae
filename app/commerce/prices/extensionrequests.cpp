/*
 * Loads the requests for more access time and sends the institution's answers. `decide` starts
 * `send`, which runs `decideAccessExtension` and then reads the list again. Since several people
 * may answer the same request, the decision is checked against the status the service holds.
 */
#include "extensionrequests.h"

#include "accessextension.h"
#include "allrows.h"
#include "backendclient.h"
#include "dates.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "names.h"
#include "once.h"
#include "salerefusals.h"

QString AccessExtensionRequest::endBeforeDay() const
{
    return formatLastDay(endsAtBefore);
}

QString AccessExtensionRequest::endAfterDay() const
{
    return formatLastDay(endsAtAfter);
}

QString AccessExtensionRequest::createdDay() const
{
    return formatLocalDate(createdAt);
}

static AccessExtensionRequest parseAccessExtensionRequest(const QJsonObject &row)
{
    // A row without an id is an error, while a missing status counts as pending and a missing
    // creation time as now.
    return {.id = required(row, "id"),
        .status = row["status"].toString("pending"),
        .productName = textOf(row["product_name"]),
        .studentName = shownName(textOf(row["student_name"])),
        .studentEmail = textOf(row["student_email"]),
        .label = textOf(row["label"]),
        .endsAtBefore = parseTimestamp(row["ends_at_before"]),
        .endsAtAfter = parseTimestamp(row["ends_at_after"]),
        .createdAt = parseTimestampOrNow(row["created_at"]),
        .decisionNote = textOf(row["decision_note"])};
}

Task<QList<AccessExtensionRequest>> loadAccessExtensionRequests(QString institutionId, bool onlyPending)
{
    Pages requests("org_access_extension_requests", {{"p_org", institutionId}, {"p_only_pending", onlyPending}});
    co_return parseRows(co_await allRows(std::move(requests)), parseAccessExtensionRequest);
}

static Task<> decideAccessExtension(QString institutionId, QString requestId, bool approve, QJsonValue note)
{
    const auto send = [&]() -> Task<> {
        const QJsonValue answer = co_await backend().call(
            "decide_access_extension", {{"p_request_id", requestId}, {"p_approve", approve}, {"p_note", note}});
        if (answer["code"] == "not_enrolled")
            orderRefusals.refuse("not_enrolled"); // the other texts speak to the student
        accessExtensionRefusals.check(answer);
    };
    QString now;
    const auto isDone = [&]() -> Task<bool> {
        // Asks for decided requests as well: among the pending ones alone, a decided request would
        // be missing and be taken for pending below.
        const auto requests = co_await loadAccessExtensionRequests(institutionId, false);
        const auto known = std::ranges::find(requests, requestId, &AccessExtensionRequest::id);
        now = known == requests.end() ? "pending" : known->status;
        co_return now != "pending";
    };
    const bool isMine = co_await detached::decideOnce("extension " + requestId, send, isDone);
    // `now` stays empty if the status wasn't looked up. Approving a request that is found
    // "rejected" gives false != true, so it is refused; finding the same decision after an own
    // attempt counts as success.
    if (!isMine || (!now.isEmpty() && (now == "approved") != approve)) {
        // `now` is captured by value because the refusal outlives this coroutine's frame.
        throw Refusal([now] {
            return now == "approved" ? ExtensionRequestsState::tr("Otra persona ya la aprobó.")
                                     : ExtensionRequestsState::tr("Otra persona ya la rechazó.");
        });
    }
}

void ExtensionRequestsState::reload()
{
    read(m_reading, loadAccessExtensionRequests(shared<InstitutionContextStore>().current().id, false),
        [this](const QList<AccessExtensionRequest> &requests) { m_requests.set(requests); });
}

void ExtensionRequestsState::decide(const QString &id, bool approved, const QJsonValue &note)
{
    if (m_deciding.busy)
        return;
    m_decidingId = id;
    act(
        m_deciding, [=, this] { return send(id, approved, note); },
        [](const std::exception &error) {
            // A rule of sale has its own text. Otherwise a refusal because of the request's state
            // is shown as it is, and other failures, such as of the network, get the prefix saying
            // that it wasn't resolved.
            if (const QString rule = saleRuleErrorText(error); !rule.isEmpty())
                return rule;
            const auto *refusal = dynamic_cast<const BackendError *>(&error);
            const QString text = errorUserText(error);
            return refusal && refusal->kind == BackendError::Kind::State ? text : tr("No se pudo resolver: %1").arg(text);
        });
}

Task<> ExtensionRequestsState::send(QString id, bool approved, QJsonValue note)
{
    try {
        co_await whileShown(decideAccessExtension(shared<InstitutionContextStore>().current().id, id, approved, note));
    } catch (const Refusal &) { // somebody else decided
        // The list is out of date, so it is read again before the error goes on to `act`. Other
        // errors leave it as it is.
        reload();
        throw;
    }
    reload();
}

#include "moc_extensionrequests.cpp"
