/*
 * Merges an institution's membership rows into one entry per person for the team list and works
 * out which actions on that person are closed to the user. loadStaff() sets the flags that
 * passwordHint() and unlinkHint() read later, so the hints ask the backend nothing and are as old
 * as the list. loadStaffWork() looks at one person afresh: their active roles, also those the list
 * leaves out, and the courses they teach.
 */
#include "staffmember.h"

#include "allrows.h"
#include "dates.h"
#include "fields.h"
#include "names.h"
#include "role.h"

namespace {
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(StaffMember)
};
}

QString StaffMember::roleText() const
{
    QStringList labels;
    for (const QString &role : roles)
        labels.append(::roleText(role));
    return labels.join(", ");
}

QString StaffMember::joinedDay() const
{
    return joinedAt.isValid() ? formatLocalDate(joinedAt) : QString();
}

QString StaffMember::passwordHint() const
{
    // The order picks the reason: administrators looking at their own entry are told about the
    // login screen, not that only the person concerned can do it.
    if (isMe)
        return Texts::tr("Tu contraseña la cambiás al iniciar sesión, con \"¿Olvidaste tu contraseña?\".");
    if (isAdministrator())
        return Texts::tr("La contraseña de un administrador solo la cambia esa persona.");
    return isAboveMe ? Texts::tr("Solo un administrador puede cambiar la contraseña de un coordinador.") : QString();
}

QString StaffMember::unlinkHint() const
{
    if (isOnlyAdministrator)
        return Texts::tr("Es el único administrador de la institución.");
    return isAboveMe ? Texts::tr("Solo un administrador puede desvincular a esa persona.") : QString();
}

Task<QList<StaffMember>> loadStaff(QString institutionId)
{
    const QJsonArray rows = co_await allRows(backend()
                                                 .from("organization_members")
                                                 .select("user_id, role, joined_at, profiles:user_id(email, full_name)")
                                                 .eq("organization_id", institutionId)
                                                 .eq("is_active", true)
                                                 .in("role", {"instructor", "coordinator", "org_admin"}),
        {"user_id", "role"});
    QList<StaffMember> staff;
    int administrators = 0;
    bool isAdministeredByMe = false;
    for (const QJsonValue &row : rows) { // those of one person stand together
        const QString id = textOf(row["user_id"]), role = row["role"].toString();
        const QDateTime joinedAt = parseTimestamp(row["joined_at"]);
        // A row is compared with the last entry alone, so this needs the rows grouped by user;
        // ungrouped, one person would get several entries.
        if (staff.isEmpty() || staff.last().id != id) {
            staff.append({
                .id = id,
                .fullName = shownName(row["profiles"]["full_name"].toString()),
                .email = row["profiles"]["email"].toString(),
                .joinedAt = joinedAt,
                .isMe = id == backend().currentUserId(),
            });
        }
        StaffMember &member = staff.last();
        member.roles.append(role);
        // The earliest valid date wins: roles taken on in March 2024 and May 2023 show May 2023.
        if (joinedAt.isValid() && (!member.joinedAt.isValid() || joinedAt < member.joinedAt))
            member.joinedAt = joinedAt;
        administrators += role == "org_admin";
        isAdministeredByMe |= role == "org_admin" && member.isMe;
    }
    // Who is only an administrator isn't listed, but was counted above. With one such person and a
    // coordinator who also administers, the count is 2 and neither is the only administrator.
    staff.removeIf([](const StaffMember &member) { return member.roles == QStringList{"org_admin"}; });
    for (StaffMember &member : staff) {
        member.isOnlyAdministrator = administrators == 1 && member.isAdministrator();
        // The list must be exactly instructor: somebody who also coordinates is above a user who
        // doesn't administer.
        member.isAboveMe = !isAdministeredByMe && !member.isMe && member.roles != QStringList{"instructor"};
    }
    // Entries without a date go last, and equal ones keep the order of the rows.
    std::ranges::stable_sort(staff, [](const StaffMember &one, const StaffMember &other) {
        return one.joinedAt.isValid() && (!other.joinedAt.isValid() || one.joinedAt < other.joinedAt);
    });
    co_return std::move(staff);
}

Task<StaffWork> loadStaffWork(QString institutionId, QString userId)
{
    auto memberships = backend().from("organization_members").select("role").eq("organization_id", institutionId);
    auto roles = memberships.eq("user_id", userId).eq("is_active", true).order("role").rows();
    auto taught =
        backend().from("courses").select("id, name, origin, assigned_instructor_id").eq("organization_id", institutionId);
    taught.neq("lifecycle_state", "trashed").anyOf(QString("assigned_instructor_id.eq.%1,created_by.eq.%1").arg(userId));
    const QJsonArray courses = co_await allRows(taught, {"name", "id"});
    StaffWork work;
    for (const QJsonValue &row : co_await roles)
        work.roles.append(row["role"].toString());
    for (const QJsonValue &row : courses) {
        const bool isOfInstitution = row["origin"] == "institution";
        const QString teacher = textOf(row["assigned_instructor_id"]);
        // An institution's course without a teacher lands in neither list, even if this person
        // created it; a course of another origin without a teacher counts as their own.
        if (teacher == userId || (teacher.isEmpty() && !isOfInstitution)) // others have somebody else, or nobody
            (isOfInstitution ? work.courses : work.ownCourses).append(shownName(row["name"].toString()));
    }
    co_return std::move(work);
}

#include "moc_staffmember.cpp"
