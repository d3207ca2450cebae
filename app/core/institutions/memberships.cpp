/*
 * Sends, lists and answers requests to join an institution and invitations to it, and ends
 * memberships. New ones go through create(). Approving, rejecting and cancelling go through
 * answer(), which runs a writing step, such as join() or resolve(), and compares the stored status
 * with the wanted one. resolve() updates a request only while it is pending, so of two people who
 * answer it, one closes it. When somebody else was faster, MembershipChanges::changed() is
 * emitted, so that what is on screen can be read again.
 */
#include "memberships.h"

#include "allrows.h"
#include "clock.h"
#include "dates.h"
#include "fields.h"
#include "flowuser.h"
#include "membershipchanges.h"
#include "names.h"
#include "once.h"
#include "refusedanswer.h"
#include "role.h"
#include "shared.h"

#include <QCoreApplication>

namespace {
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(Memberships)
};

const RefusalTexts refusals{"Memberships",
    {{"last_admin", QT_TRANSLATE_NOOP("Memberships", "Es el único administrador de la institución: no se puede desvincular.")}}};

TableQuery requests()
{
    return backend().from("organization_membership_requests");
}

/// Without any, somebody else has answered the request, and what is on screen is old.
QJsonArray requirePending(const QJsonArray &rows, const QString &action)
{
    if (rows.isEmpty())
        Q_EMIT shared<MembershipChanges>().changed();
    return requireAffectedRows(rows, action);
}

/// Closes a request that is still pending.
Task<> resolve(QString id, QJsonObject values, QString action)
{
    values["resolved_at"] = Clock::now().toUTC().toString(Qt::ISODateWithMs);
    // The filter on pending makes the check and the write one step. A request answered meanwhile
    // gives no rows, and the error then has the code no_rows, which join() looks for.
    requirePending(co_await requests().select("id").eq("id", id).eq("status", "pending").update(values), action);
}

Task<MembershipRequest> create(QJsonObject row, QString message, QString embedded)
{
    row["status"] = "pending";
    if (!message.trimmed().isEmpty())
        row["message"] = message.trimmed();
    row["id"] = idOfNew("membership request " + textOf(row.value("organization_id")) + ' ' + textOf(row.value("user_id")));
    try {
        co_return parseMembershipRequest(
            co_await makeRow(requests().select("*, " + embedded), row, Texts::tr("enviar la solicitud")));
    } catch (const BackendError &error) {
        // 23505 is PostgreSQL's code for a violated unique constraint; here it is taken to mean
        // that a request or an invitation is already pending.
        if (error.code != "23505")
            throw;
    }
    Q_EMIT shared<MembershipChanges>().changed();
    throw Refusal([] { return Texts::tr("Ya hay una solicitud o una invitación pendiente."); });
}
}

QString MembershipRequest::roleText() const
{
    return ::roleText(role).toLower(); // within a sentence
}

QString MembershipRequest::requestedDay() const
{
    return formatLocalDate(requestedAt);
}

MembershipRequest parseMembershipRequest(const QJsonObject &row)
{
    const auto text = [](const QJsonObject &from, const char *column, const char *missing = "") {
        return typed(from, column, missing).toString();
    };
    // The queries here embed either the user or the institution; the one that is absent reads as
    // an empty object, and its texts stay empty.
    const QJsonObject user = row["user"].toObject();
    return {
        .id = textOf(row["id"]),
        .institutionId = textOf(row["organization_id"]),
        .institutionName = shownName(text(row["organization"].toObject(), "name")),
        .role = text(row, "role", "instructor"),
        .initiatedBy = text(row, "initiated_by", "instructor"),
        .status = text(row, "status", "pending"),
        .message = text(row, "message"),
        .rejectionReason = text(row, "rejection_reason"),
        .requestedAt = parseTimestampOrNow(row["requested_at"]),
        .userEmail = text(user, "email"),
        .userName = shownName(text(user, "full_name")),
    };
}

Task<QList<MembershipRequest>> loadMyMembershipRequests()
{
    const FlowUser user;
    if (user.id.isEmpty())
        co_return {};
    const QJsonArray rows = co_await requests()
                                .select("*, organization:organizations(name)")
                                .eq("user_id", user.id)
                                .order("requested_at", TableQuery::Descending)
                                .rows();
    user.check();
    co_return parseRows(rows, parseMembershipRequest);
}

Task<QList<MembershipRequest>> loadJoinRequests(QString institutionId)
{
    // The filter on initiated_by leaves out the institution's own invitations. The id settles the
    // order of requests made at the same moment.
    const QJsonArray rows =
        co_await allRows(requests()
                             .select("*, user:profiles!organization_membership_requests_user_id_fkey(email, full_name)")
                             .eq("organization_id", institutionId)
                             .eq("status", "pending")
                             .eq("initiated_by", "instructor"),
            {"requested_at.desc", "id"});
    co_return parseRows(rows, parseMembershipRequest);
}

Task<MembershipRequest> sendMembershipRequest(QString institutionId, QString message)
{
    const QString userId = backend().currentUserId();
    if (userId.isEmpty())
        throw Refusal([] { return Texts::tr("No hay usuario autenticado."); });
    co_return co_await create(
        {{"user_id", userId}, {"organization_id", institutionId}, {"role", "instructor"}, {"initiated_by", "instructor"}},
        message, "organization:organizations(name)");
}

Task<MembershipRequest> inviteUserToInstitution(QString userId, QString institutionId, QString message)
{
    // Unlike a request, an invitation embeds the invited user's profile, since the institution is
    // the side that looks at it.
    return create(
        {{"user_id", userId}, {"organization_id", institutionId}, {"role", "instructor"}, {"initiated_by", "institution"}},
        message, "user:profiles!organization_membership_requests_user_id_fkey(email, full_name)");
}

// Approves in two writes, the membership first and then the request. If the second fails, the
// request stays pending, and a new try finds the person active, skips the first write and goes on.
// The other way round, a failure could leave an approved request without a member.
static Task<> join(QString id)
{
    const FlowUser user;
    const QString action = Texts::tr("aprobar la solicitud");
    const QJsonArray pending = co_await requests().eq("id", id).eq("status", "pending").rows();
    const QJsonObject request = requirePending(pending, action).first().toObject();
    user.check();

    // Gives a fresh query for the row of this institution, user and role, so that each use can add
    // its own select or update.
    const auto membership = [&request] {
        TableQuery query = backend().from("organization_members");
        for (const char *column : {"organization_id", "user_id", "role"})
            query.eq(column, request[QLatin1String(column)]);
        return query;
    };
    const std::optional<QJsonObject> known = co_await membership().select("is_active,is_role_active").maybeRow();
    user.check();
    const auto isMember = [&membership]() -> Task<bool> {
        const auto now = co_await membership().select("is_active").maybeRow();
        co_return now && now->value("is_active") == QJsonValue(true);
    };
    const auto become = [&]() -> Task<> {
        // A former member still has a row, which is switched on again rather than inserted a
        // second time.
        if (known) {
            requireAffectedRows(
                co_await membership().select("user_id").update({{"is_active", true}}), Texts::tr("reactivar la membresía"));
            co_return;
        }
        co_await backend()
            .from("organization_members")
            .insert(QJsonObject{
                {"organization_id", request["organization_id"]},
                {"user_id", request["user_id"]},
                {"role", request["role"]},
                {"is_active", true},
            });
    };
    if (!known || known->value("is_active") != QJsonValue(true))
        co_await detached::once("join " + id, become, isMember); // or the request would stay open for a member
    user.check();
    // This applies only to somebody who approves for themselves, as an invited person does. When
    // staff approve for another, a role that was switched off stays off.
    if (known && known->value("is_role_active") == QJsonValue(false) && request["user_id"] == QJsonValue(user.id)) {
        // They had switched the role off before they left.
        co_await backend().call(
            "set_my_role_active", {{"p_org_id", request["organization_id"]}, {"p_role", request["role"]}, {"p_active", true}});
        user.check();
    }
    std::optional<BackendError> late;
    try {
        co_await resolve(id, {{"status", "approved"}, {"resolved_by", user.id}}, action);
    } catch (const BackendError &error) {
        // no_rows means that the request was no longer pending when resolve() wrote. Any other
        // error leaves the membership in place for the next try.
        if (error.code != "no_rows")
            throw;
        late = error;
    }
    if (!late)
        co_return;
    // Somebody else answered meanwhile: theirs holds.
    if ((co_await requests().select("status").eq("id", id).row())["status"] != "approved" &&
        (!known || known->value("is_active") != QJsonValue(true)))
        co_await membership().update({{"is_active", false}});
    // The membership made above has been switched off again, unless the other answer was an
    // approval too or the person was active before. The error goes on in either case, because this
    // call didn't close the request.
    throw BackendError(*late);
}

static Task<> answer(QString id, QString status, std::function<Task<>()> send)
{
    // Starts as the wanted status and changes only when the check below reads one that isn't
    // pending. If a request to be approved turns out to be rejected, this becomes "rejected" and
    // the refusal says so.
    QString now = status;
    const bool isMine = co_await detached::decideOnce(status + ' ' + id, std::move(send), [&]() -> Task<bool> {
        const auto request = co_await requests().select("status").eq("id", id).maybeRow();
        const QString stored = request ? textOf((*request)["status"]) : "pending";
        if (stored != "pending") // which says nothing of the try that follows
            now = stored;
        co_return stored != "pending";
    });
    // Both must hold: when isMine is false, even the wanted status is refused, and an approval
    // ends with the text that it had been approved already.
    if (isMine && now == status)
        co_return;
    Q_EMIT shared<MembershipChanges>().changed();
    throw Refusal([now] {
        return now == "approved" ? Texts::tr("La solicitud ya había sido aprobada.")
            : now == "rejected"  ? Texts::tr("La solicitud ya había sido rechazada.")
                                 : Texts::tr("La solicitud ya había sido retirada.");
    });
}

Task<> approveMembershipRequest(QString id)
{
    co_await answer(id, "approved", [id] { return join(id); });
    // Reached only on success; before a refusal answer() has emitted it already.
    Q_EMIT shared<MembershipChanges>().changed();
}

Task<> acceptAfterRegistration(QString id)
{
    // A single backend call takes the place of join(), but the outcome is judged by the same
    // stored status.
    co_await answer(id, "approved",
        [id]() -> Task<> { co_await backend().call("accept_invitation_after_registration", {{"p_request_id", id}}); });
    Q_EMIT shared<MembershipChanges>().changed();
}

Task<> rejectMembershipRequest(QString id, QString reason)
{
    QJsonObject values{{"status", "rejected"}, {"resolved_by", orNull(backend().currentUserId())}};
    if (!reason.trimmed().isEmpty())
        values["rejection_reason"] = reason.trimmed();
    // The step copies id and values, because this function returns the task at once and its own
    // variables are gone while the task still runs.
    return answer(id, "rejected", [=] { return resolve(id, values, Texts::tr("rechazar la solicitud")); });
}

Task<> cancelMembershipRequest(QString id)
{
    return answer(id, "cancelled", [id] { return resolve(id, {{"status", "cancelled"}}, Texts::tr("cancelar la solicitud")); });
}

Task<QStringList> deactivateMembership(QString institutionId, QString userId, QStringList roles)
{
    TableQuery membership = backend().from("organization_members");
    membership.select("role, is_active").eq("organization_id", institutionId).eq("user_id", userId).in("role", roles);
    // Filled by the update or by the check, whichever ran last. Both give rows with their role, so
    // the list of ended roles can be made from either.
    QJsonArray ended;
    const auto send = [&]() -> Task<> {
        ended = requireAffectedRows(
            co_await refusals.explain(membership.update({{"is_active", false}})), Texts::tr("desvincular al miembro"));
    };
    const auto isEnded = [&]() -> Task<bool> {
        ended = co_await membership.rows();
        // This also holds when there are no rows at all, so a membership that no longer exists
        // counts as ended.
        co_return std::ranges::none_of(ended, [](const QJsonValue &row) { return row["is_active"].toBool(); });
    };
    co_await detached::once("unlink " + institutionId + ' ' + userId + roles.join(' '), send, isEnded);
    Q_EMIT shared<MembershipChanges>().changed();
    QStringList endedRoles;
    for (const QJsonValue &row : ended)
        endedRoles.append(row["role"].toString());
    co_return std::move(endedRoles);
}

#include "moc_memberships.cpp"
