/*
 * Finds out which roles a user may act in, which one to begin with, and which section a role
 * opens. readUserRoles() ties it together: loadRoleRecords() collects the rows, decideUserRoles()
 * derives the roles from them without reading anything itself, and the count of orders is added
 * last.
 */
#include "userroles.h"

#include "backendclient.h"
#include "ornothing.h"

QString landingSection(Role role)
{
    // There is no default case, so a compiler can warn when a new role is missing here.
    switch (role) {
    case Roles::Student:
        return "dashboard";
    case Roles::Instructor:
        return "instructor_dashboard";
    case Roles::Coordinator:
    case Roles::InstitutionAdmin:
        return "org_dashboard";
    case Roles::Master:
        return "master_dashboard";
    case Roles::Guest:
        break;
    }
    return "guest_dashboard";
}

/// The platform's operator first, then by how much a role may do.
static QList<Role> sortedByRank(QList<Role> roles)
{
    // The rank is the enum's own value, from Master at 5 down to Guest at 0, so the order of
    // Role's values matters.
    std::sort(roles.begin(), roles.end(), std::greater());
    return roles;
}

static Task<bool> hasBegunToLearn(QString userId)
{
    // Certificates, receipts and tickets stay theirs when they have left, or the access has ended, is paused or was taken away.
    static const QStringList begun{"approved", "suspended", "expired", "cancelled"};
    std::vector<Task<int>> counts;
    // Unlike loadRoleRecords(), this doesn't ask for active memberships only, so a student who has
    // left still counts.
    counts.push_back(backend().from("organization_members").eq("user_id", userId).eq("role", "student").count());
    for (const char *table : {"program_enrollments", "career_enrollments", "course_enrollments", "bundle_enrollments"})
        counts.push_back(backend().from(table).eq("user_id", userId).in("status", begun).count());
    int found = 0;
    for (Task<int> &count : counts)
        found += co_await count;
    co_return found > 0;
}

Task<RoleRecords> loadRoleRecords(QString userId)
{
    auto profile = backend()
                       .from("profiles")
                       .select("full_name,email,phone,avatar_url,created_at,is_master,default_role,student_role_enabled,"
                               "instructor_role_enabled,subscription_type")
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
    RoleRecords records;
    records.profile = co_await profile;
    records.memberships = co_await memberships;
    records.registeredInstructor = co_await registrations > 0;
    const auto isStudent = [](const QJsonValue &membership) { return membership["role"] == QJsonValue("student"); };
    // The further counts are made only when no active membership is a student's.
    records.student = std::ranges::any_of(records.memberships, isStudent) || co_await hasBegunToLearn(userId);
    co_return std::move(records);
}

UserRoles decideUserRoles(const RoleRecords &records)
{
    const QJsonObject &profile = records.profile;
    UserRoles roles{.premiumStudent = profile["subscription_type"] == QJsonValue("premium")};
    bool teachesSomewhere = false;
    // Skips codes that parse to no role, and repeats: an instructor in two institutions gets the
    // role once.
    const auto add = [&roles](std::optional<Role> role) {
        if (role && !roles.available.contains(*role))
            roles.available.append(*role);
    };
    for (const QJsonValue &membership : records.memberships) {
        const QString role = membership["role"].toString();
        // Noted before the switch is looked at: an instructor role turned off in an institution
        // still counts as teaching there, so the registration below doesn't bring it back.
        teachesSomewhere |= role == "instructor";
        // The student role is left to records.student and the profile's own switch below.
        if (role != "student" && membership["is_role_active"].toBool())
            add(parseRoleCode(role));
    }
    // A switch that is absent from the profile counts as on.
    if (records.student && profile["student_role_enabled"].toBool(true))
        add(Roles::Student);
    if (records.registeredInstructor && !teachesSomewhere && profile["instructor_role_enabled"].toBool(true))
        add(Roles::Instructor);
    // Replaces whatever was gathered: the operator has no other role.
    if (profile["is_master"].toBool())
        roles.available = {Roles::Master};

    roles.available = sortedByRank(roles.available);
    const std::optional<Role> chosen = parseRoleCode(profile["default_role"].toString());
    // With Coordinator and Student available, a default of "student" begins as Student, but
    // "instructor" isn't available and gives Coordinator, the first in rank. An empty list gives
    // Guest.
    roles.first = chosen && roles.available.contains(*chosen) ? *chosen : roles.available.value(0, Roles::Guest);
    return roles;
}

Task<UserRoles> readUserRoles(QString userId)
{
    // Orders that their owner has hidden don't count.
    auto orders = orNothing("ROLES", backend().from("orders").eq("user_id", userId).isNull("hidden_by_owner_at").count());
    UserRoles roles = decideUserRoles(co_await loadRoleRecords(userId));
    roles.hasOrdered = co_await orders > 0;
    co_return std::move(roles);
}

#include "moc_userroles.cpp"
