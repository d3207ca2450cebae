#include "ownprofile.h"

#include "authclient.h"
#include "backendclient.h"
#include "dates.h"

static OwnProfile makeOwnProfile(const OwnRoles &roles, const QString &accountEmail)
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
    if (profile.email.isEmpty())
        profile.email = accountEmail;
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
    const QString userId = session->userId;
    const QString email = session->email;
    auto profile = backend()
                       .from("profiles")
                       .select("full_name,email,phone,avatar_url,created_at,is_master,default_role,student_role_enabled,"
                               "instructor_role_enabled")
                       .eq("id", userId)
                       .row();
    auto memberships = backend()
                           .from("organization_members")
                           .select("organization_id,role,is_role_active,organizations(name,plan_code)")
                           .eq("user_id", userId)
                           .eq("is_active", true)
                           .order("joined_at")
                           .rows();
    auto registrations = backend().from("instructor_profiles").eq("user_id", userId).count();
    OwnRoles roles;
    roles.profile = co_await profile;
    roles.memberships = co_await memberships;
    roles.registeredInstructor = co_await registrations > 0;
    const bool member = std::any_of(roles.memberships.begin(), roles.memberships.end(),
        [](const QJsonValue &membership) { return membership["role"] == QJsonValue("student"); });
    roles.student = co_await isStudentUser(userId, member);
    co_return makeOwnProfile(roles, email);
}

QString formatMemberSince(const QDateTime &time, const QString &language)
{
    if (!time.isValid())
        return {};
    const QDate date = time.toLocalTime().date();
    QString month = QLocale(language == "es" || language == "pt" ? language : "en").standaloneMonthName(date.month());
    month[0] = month[0].toUpper();
    return month + ' ' + QString::number(date.year());
}

QString avatarInitials(const QString &name, const QString &email)
{
    const QString shown = name.trimmed().isEmpty() ? email.trimmed() : name.trimmed();
    const bool longSecond = shown.size() > 2 && shown[1].isHighSurrogate();
    return shown.isEmpty() ? "?" : shown.left(longSecond ? 3 : 2).toUpper();
}

#include "moc_ownprofile.cpp"
