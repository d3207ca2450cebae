/*
 * Turns the role records of the signed-in user into the values that the account page shows, and
 * formats two of its texts. readOwnProfile() takes the user id and email from the session, awaits
 * the records and hands them to makeOwnProfile(), which reads nothing itself. The formatters keep
 * no state.
 */
#include "ownprofile.h"

#include "authclient.h"
#include "backendclient.h"
#include "dates.h"

static OwnProfile makeOwnProfile(const RoleRecords &roles, const QString &accountEmail)
{
    const auto text = [&roles](const char *column) { return roles.profile[QLatin1String(column)].toString().trimmed(); };
    OwnProfile profile{
        .fullName = text("full_name"),
        .email = text("email"),
        .phone = text("phone"),
        .avatarUrl = text("avatar_url"),
        .memberSince = parseTimestamp(roles.profile["created_at"]),
        .platformOperator = roles.profile["is_master"].toBool(),
        .registeredInstructor = roles.registeredInstructor,
        .roles = roles,
    };
    // The session's email stands in when the profile has none; text() trims, so blanks count as
    // none.
    if (profile.email.isEmpty())
        profile.email = accountEmail;
    // Stops at the first administered institution, so that name and plan code belong together.
    for (const QJsonValue &membership : roles.memberships) {
        if (membership["role"] == QJsonValue("org_admin")) {
            profile.administeredName = membership["organizations"]["name"].toString();
            profile.planCode = membership["organizations"]["plan_code"].toString();
            break;
        }
    }
    return profile;
}

Task<OwnProfile> readOwnProfile()
{
    const std::optional<Session> session = backend().auth().session();
    if (!session)
        throw BackendError(BackendError::Kind::Auth, "session_missing", {});
    co_return makeOwnProfile(co_await loadRoleRecords(session->userId), session->email);
}

QString formatMemberSince(const QDateTime &time, const QString &language)
{
    if (!time.isValid())
        return {};
    const QDate date = time.toLocalTime().date();
    // Any language but Spanish and Portuguese gets English month names.
    QString month = QLocale(language == "es" || language == "pt" ? language : "en").standaloneMonthName(date.month());
    month[0] = month[0].toUpper();
    return month + ' ' + QString::number(date.year());
}

QString avatarInitials(const QString &name, const QString &email)
{
    const QString shown = name.trimmed().isEmpty() ? email.trimmed() : name.trimmed();
    // Keeps a surrogate pair whole: "A😀" is three UTF-16 units, and a cut after two would leave
    // half a character.
    const bool longSecond = shown.size() > 2 && shown[1].isHighSurrogate();
    return shown.isEmpty() ? "?" : shown.left(longSecond ? 3 : 2).toUpper();
}

#include "moc_ownprofile.cpp"
