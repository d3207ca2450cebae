/*
 * Builds the sorted list of people who can be put in charge of an institution's courses, from two
 * reads. The first gets the active memberships as instructor, coordinator or org_admin; the second
 * asks which of the administrators have a row in instructor_profiles. Both feed a map by user id,
 * so somebody with several roles appears once.
 */
#include "assignablestaff.h"

#include "allrows.h"
#include "names.h"

static StaffOption parseOption(const QJsonValue &member)
{
    const QString name = shownName(member["profiles"]["full_name"].toString()), email = member["profiles"]["email"].toString();
    return {.id = member["user_id"].toString(), .label = name.isEmpty() ? email : QString("%1 (%2)").arg(name, email)};
}

Task<QList<StaffOption>> loadAssignableStaff(QString institutionId)
{
    // Somebody with two roles has two rows, so user_id alone wouldn't settle their order; role is
    // added.
    const QJsonArray members = co_await allRows(backend()
                                                    .from("organization_members")
                                                    .select("user_id, role, profiles:user_id(email, full_name)")
                                                    .eq("organization_id", institutionId)
                                                    .eq("is_active", true)
                                                    .in("role", {"instructor", "coordinator", "org_admin"}),
        {"user_id", "role"});
    QStringList administrators;
    QHash<QString, StaffOption> options;
    for (const QJsonValue &member : members) {
        const StaffOption option = parseOption(member);
        if (member["role"] == "org_admin")
            administrators.append(option.id);
        else
            options.insert(option.id, option);
    }
    QStringList teaching;
    if (!administrators.isEmpty()) {
        const QJsonArray profiles =
            co_await backend().from("instructor_profiles").select("user_id").in("user_id", administrators).rows();
        for (const QJsonValue &profile : profiles)
            teaching.append(profile["user_id"].toString());
    }
    // An administrator who is also an instructor is in the map already; the same key just replaces
    // that entry.
    for (const QJsonValue &member : members) {
        if (teaching.contains(member["user_id"].toString()))
            options.insert(member["user_id"].toString(), parseOption(member));
    }
    // The hash has no order of its own, so the labels have to be sorted.
    QList<StaffOption> staff = options.values();
    std::ranges::sort(staff, nameComesBefore, &StaffOption::label);
    co_return staff;
}

#include "moc_assignablestaff.cpp"
