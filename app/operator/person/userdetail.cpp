/*
 * Turns the service's answers about a person into values for the operator's screen, and words
 * their dates, durations and actions. parseUserDetail() builds the sessions and roles through
 * parseSession() and parseRole(), while parseAccountStanding() reads the state of the account from
 * an answer of its own. Dates and minutes are kept as values and become text when they are read.
 */
#include "userdetail.h"

#include "dates.h"
#include "fields.h"
#include "names.h"
#include "operatoruser.h"
#include "role.h"

#include <QCoreApplication>

namespace {

// Gives lastActionText() a tr() with the context UserDetail.
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(UserDetail)
};

QString trimmedText(const QJsonValue &value)
{
    return textOf(value).trimmed();
}

UserSession parseSession(const QJsonObject &row)
{
    // Looked at before the "v" is put on: "1.4.2" becomes "v1.4.2", but a missing version stays
    // empty instead of a lone "v".
    const QString version = trimmedText(row["app_version"]);
    return {
        .startedAt = parseTimestamp(row["started_at"]),
        .lastSeen = parseTimestamp(row["last_seen"]),
        .minutes = row["minutes"].toDouble(-1),
        .online = row["online"].toBool(),
        .displaced = row["evicted_reason"] == "new_session",
        .device = trimmedText(row["device"]),
        .system = systemName(textOf(row["os_version"])),
        .screen = trimmedText(row["screen"]),
        .appVersion = version.isEmpty() ? version : 'v' + version,
        .place = joined({trimmedText(row["city"]), trimmedText(row["country"])}, ", "),
        .ip = trimmedText(row["ip"]),
    };
}

UserRole parseRole(const QJsonObject &row)
{
    return {shownName(textOf(row["organization_name"])), textOf(row["role"]), row["is_active"].toBool()};
}

}

QString UserSession::startedText() const
{
    return formatLocalDateTime(startedAt);
}

QString UserSession::lastSeenText() const
{
    return formatLocalDateTime(lastSeen);
}

QString UserSession::durationText() const
{
    return formatMinutes(minutes);
}

QString UserRole::text() const
{
    return ::roleText(code);
}

QString UserDetail::monthlyTime() const
{
    return formatMinutes(monthlyMinutes);
}

QString UserDetail::joinedText() const
{
    return formatLocalDate(joinedAt);
}

UserDetail parseUserDetail(const QJsonObject &answer)
{
    // A missing object reads as an empty one, so its counts become 0. The minutes become -1
    // instead, because 0 would say that the time is known.
    const QJsonObject month = answer["stats_30d"].toObject(), purchases = answer["purchases"].toObject();
    UserDetail detail{
        .sessions = parseEach(answer, "sessions", parseSession),
        .monthlySessions = month["sessions"].toInt(),
        .monthlyMinutes = month["minutes"].toDouble(-1),
        .products = purchases["total"].toInt(),
        .activeProducts = purchases["active"].toInt(),
        .roles = parseEach(answer, "memberships", parseRole),
        .joinedAt = parseTimestamp(answer["profile"]["created_at"]),
    };
    // Numbered in the order of the answer: three sessions get "0", "1" and "2". The id names a
    // place and not a session, so a newer one at the front takes over "0".
    for (qsizetype i = 0; i < detail.sessions.size(); ++i)
        detail.sessions[i].id = QString::number(i);
    return detail;
}

QString AccountStanding::sinceText() const
{
    return formatLocalDateTime(since);
}

QString AccountStanding::untilText() const
{
    return formatLocalDateTime(until);
}

QString AccountStanding::lastActionText() const
{
    // An action without a wording here is shown by its code. Without an action the result is
    // empty, whatever the date and the actor hold.
    const QString action = lastAction == "block" ? Texts::tr("Suspensión")
        : lastAction == "unblock"                ? Texts::tr("Reactivación")
                                                 : lastAction;
    return action.isEmpty() ? action : joined({action, formatLocalDateTime(lastActionAt), lastActor});
}

AccountStanding parseAccountStanding(const QJsonObject &answer)
{
    // Without a last action this is an empty object, which leaves its code, actor and reason
    // empty. The reason is trimmed, as UserDetailState compares it with a trimmed one.
    const QJsonObject last = answer["last_action"].toObject();
    return {
        .suspended = answer["blocked"].toBool(),
        .since = parseTimestamp(answer["since"]),
        .until = parseTimestamp(answer["until"]),
        .isSelf = answer["is_self"].toBool(),
        .isOperator = answer["is_master"].toBool(),
        .lastAction = textOf(last["action"]),
        .lastActionAt = parseTimestamp(last["at"]),
        .lastActor = textOf(last["actor_email"]),
        .reason = trimmedText(last["reason"]),
    };
}

#include "moc_userdetail.cpp"
