/*
 * Turns the backend's page of users into typed rows and works out what the operator reads about
 * each one. loadOperatorUsersPage sends the question and has each row parsed by
 * parseOperatorUserRow, which stores plain flags and memberships. Role, standing, institutions and
 * texts are computed from these whenever they are asked for, so they can't fall out of step with
 * them. Inactive memberships stay in the list, and the methods that read it have to pass over
 * them.
 */
#include "operatoruser.h"

#include "backendclient.h"
#include "config.h"
#include "dates.h"
#include "fields.h"
#include "names.h"
#include "role.h"

#include <QRegularExpression>
#include <QSet>

namespace {

// Lets the free functions below use tr() in the OperatorUser context.
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(OperatorUser)
};

UserMembership parseMembership(const QJsonObject &row)
{
    return {
        .organizationId = textOf(row["organization_id"]),
        .organizationName = shownName(textOf(row["organization_name"])),
        .role = textOf(row["role"]),
        .active = row["is_active"].toBool(),
    };
}

}

QString formatMinutes(double minutes)
{
    // A negative number stands for no known session: the parser puts -1 where the backend sends
    // none.
    if (minutes < 0)
        return {};
    // Rounded before the unit is chosen, so 59.6 becomes "1 h 0 min" and not "60 min"; 125 gives
    // "2 h 5 min".
    const qint64 whole = qRound64(minutes);
    return whole < 60 ? Texts::tr("%1 min").arg(whole) : Texts::tr("%1 h %2 min").arg(whole / 60).arg(whole % 60);
}

QString systemName(const QString &reported)
{
    // Takes the first quoted part, so a report like: Name "Windows 11" x64 gives Windows 11.
    // Without quotes the whole text is used.
    static const QRegularExpression quoted("\"([^\"]*)\"");
    const auto name = quoted.match(reported);
    return (name.hasMatch() ? name.captured(1) : reported).trimmed();
}

QString OperatorUserRow::name() const
{
    const QString name = fullName.trimmed();
    // Without a name, the part of the email before the @ has to do.
    return name.isEmpty() ? email.section('@', 0, 0) : name;
}

bool OperatorUserRow::hasRole(const QString &role) const
{
    return std::ranges::any_of(
        memberships, [&role](const UserMembership &membership) { return membership.active && membership.role == role; });
}

QString OperatorUserRow::role() const
{
    if (isOperator)
        return "master";
    // The order decides: the highest role wins. Somebody who is org_admin in one institution and
    // coordinator in another is shown as org_admin.
    for (const char *role : {"org_admin", "coordinator"}) {
        if (hasRole(role))
            return role;
    }
    if (teaches())
        return "instructor";
    // Enrolment is enough for a student, even without a membership. Whoever has neither is a
    // guest.
    return hasEnrolment || hasRole("student") ? "student" : "guest";
}

QString OperatorUserRow::roleText() const
{
    // The scope marks are needed, since the member of the same name hides the free function.
    return ::roleText(role());
}

int OperatorUserRow::furtherRoles() const
{
    if (isOperator)
        return 0;
    // Each role may act in all those below it.
    const QStringList ranks{"student", "instructor", "coordinator", "org_admin"};
    // Counts the steps of the ladder up to the highest role held. A coordinator is at index 2,
    // which makes 3 roles, so 2 further ones. A role that isn't in ranks gives -1 + 1 = 0 and
    // raises nothing.
    qsizetype roles = hasEnrolment ? 1 : 0;
    if (isRegisteredInstructor)
        roles = 2;
    for (const UserMembership &membership : memberships) {
        if (membership.active)
            roles = std::max(roles, ranks.indexOf(membership.role) + 1);
    }
    // A guest has 0 roles here, and the lower bound of 1 keeps the result from becoming -1.
    return int(std::max<qsizetype>(roles, 1)) - 1;
}

QStringList OperatorUserRow::institutions() const
{
    QSet<QString> known;
    QStringList names;
    for (const UserMembership &membership : memberships) {
        // Told apart by id and not by name: two roles in one institution give one entry, but two
        // institutions with the same name give two. The first active membership sets the place in
        // the list.
        if (membership.active && !known.contains(membership.organizationId)) {
            known.insert(membership.organizationId);
            names.append(membership.organizationName.isEmpty() ? Texts::tr("Sin nombre") : membership.organizationName);
        }
    }
    return names;
}

bool OperatorUserRow::isActive() const
{
    // Means having some tie to the platform; suspension plays no part here.
    return isOperator || isRegisteredInstructor || hasEnrolment || std::ranges::any_of(memberships, &UserMembership::active);
}

QString OperatorUserRow::standing() const
{
    // Inactive is tested first, so a suspended user without any tie reads as inactive.
    return !isActive() ? "inactive" : isSuspended ? "suspended" : "active";
}

bool OperatorUserRow::teaches() const
{
    // A registered instructor teaches even without a membership, which is why role() asks here and
    // not hasRole alone.
    return isRegisteredInstructor || hasRole("instructor");
}

QString OperatorUserRow::device() const
{
    return joined({systemName(osVersion), screen.trimmed()});
}

QString OperatorUserRow::place() const
{
    return joined({city, country}, ", ");
}

QString OperatorUserRow::sessionText() const
{
    return formatMinutes(sessionMinutes);
}

const QStringList &userRoleCodes()
{
    static const QStringList codes{"master", "org_admin", "coordinator", "instructor", "student", "guest"};
    return codes;
}

OperatorUserRow parseOperatorUserRow(const QJsonObject &row)
{
    const QString avatar = textOf(row["avatar_url"]);
    // Missing values matter here: without is_active the user isn't suspended, and without
    // last_session_minutes the -1 makes sessionText empty. A picture from outside the platform's
    // media address is dropped.
    return {
        .id = textOf(row["id"]),
        .email = textOf(row["email"]),
        .fullName = shownName(textOf(row["full_name"])),
        // With the slash: another host may begin like the platform's.
        .avatarUrl = avatar.startsWith(config().mediaUrl + '/') ? avatar : QString(),
        .isOperator = row["is_master"].toBool(),
        .isSuspended = !row["is_active"].toBool(true),
        .memberships = parseEach(row, "memberships", parseMembership),
        .isRegisteredInstructor = row["instructor_registered"].toBool(),
        .hasEnrolment = row["has_enrollment"].toBool(),
        .hasLibrary = row["has_library"].toBool(),
        .hasLibraryKey = row["key_ok"].toBool(),
        .hasLibraryReferrer = row["referrer_ok"].toBool(),
        .online = row["online"].toBool(),
        .lastSeen = parseTimestamp(row["last_seen"]),
        .sessionMinutes = int(row["last_session_minutes"].toDouble(-1)),
        .appVersion = textOf(row["app_version"]),
        .osVersion = textOf(row["os_version"]),
        .screen = textOf(row["screen"]),
        .country = textOf(row["country"]).trimmed(),
        .city = textOf(row["city"]).trimmed(),
    };
}

bool UsersPage::hasLibraries() const
{
    // Looks at the rows of this page, not at all the users that the question matches.
    return std::ranges::any_of(rows, &OperatorUserRow::hasLibrary);
}

bool UsersPage::isRepairable() const
{
    return std::ranges::any_of(rows, &OperatorUserRow::needsRepair);
}

Task<UsersPage> loadOperatorUsersPage(UsersQuestion question)
{
    // With every role chosen, null is sent in place of the list. Just the number is compared, so
    // question.roles must not hold a code twice: six entries with a repeated one would pass for
    // all.
    const bool everyRole = question.roles.size() == userRoleCodes().size();
    const QJsonObject page = requireObject(co_await backend().call("master_users_page",
        {
            {"p_search", orNull(question.search.trimmed())},
            {"p_org", orNull(question.institutionId)},
            {"p_roles", everyRole ? QJsonValue() : QJsonArray::fromStringList(question.roles)},
            {"p_status", question.status},
            {"p_presence", question.onlineOnly ? "online" : "all"},
            {"p_limit", question.limit},
            {"p_offset", question.before},
        }));
    const QJsonObject counts = typed(page, "kpis", QJsonObject()).toObject();
    // Reads from kpis. Its "total" becomes users, while the "total" of the page itself, read
    // below, becomes total; the two mustn't be mixed up.
    const auto count = [&counts](const char *key) { return typed(counts, key, 0).toInt(); };
    co_return {
        .rows = parseEach(page, "rows", parseOperatorUserRow),
        .before = question.before,
        .total = typed(page, "total", 0).toInt(),
        .users = count("total"),
        .staff = count("staff"),
        .students = count("students"),
        .guests = count("guests"),
        .online = count("online"),
    };
}

#include "moc_operatoruser.cpp"
