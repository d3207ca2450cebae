#include "suspendedinstitutions.h"

#include "backendclient.h"
#include "dates.h"
#include "fields.h"
#include "rolecontext.h"
#include "studentlearning.h"

QString SuspendedInstitution::lastDay() const
{
    // Access until midnight means until the day before.
    return accessUntil.isValid() ? formatLocalDate(accessUntil.addSecs(-60)) : QString();
}

SuspendedInstitution parseSuspendedInstitution(const QJsonObject &row)
{
    return {
        .id = row["organization_id"].toString(),
        .name = row["name"].toString(),
        .accessUntil = parseTimestamp(row["access_until"]),
        .blocked = row["blocked"] == true,
    };
}

/// Where the student learns.
static Task<QList<SuspendedInstitution>> loadWhereLearning()
{
    QList<SuspendedInstitution> institutions;
    for (const QJsonValue &row : requireList(co_await backend().call("my_suspended_institutions")))
        institutions.append(parseSuspendedInstitution(row.toObject()));
    co_return institutions;
}

static Task<QList<SuspendedInstitution>> loadWhereTeaching()
{
    const QJsonArray memberships = co_await backend()
                                       .from("organization_members")
                                       .select("organizations(id,name,is_active)")
                                       .eq("user_id", backend().currentUserId())
                                       .eq("role", "instructor")
                                       .eq("is_active", true)
                                       .rows();
    QList<SuspendedInstitution> institutions;
    for (const QJsonValue &row : memberships) {
        const QJsonValue institution = row["organizations"];
        if (institution["is_active"] == false)
            institutions.append({.id = institution["id"].toString(), .name = institution["name"].toString(), .taught = true});
    }
    co_return institutions;
}

SuspendedInstitutionsState::SuspendedInstitutionsState()
    : m_lookUp(
          this,
          [] { return shared<RoleContext>().activeRole() == Roles::Instructor ? loadWhereTeaching() : loadWhereLearning(); },
          [this](const QList<SuspendedInstitution> &found) { m_institutions = found; })
{
    connect(&shared<StudentLearning>(), &StudentLearning::accessChanged, this, [this] { m_lookUp.run(); });
    m_lookUp.run();
}

QList<SuspendedInstitution> SuspendedInstitutionsState::institutions() const
{
    QList<SuspendedInstitution> institutions = m_institutions;
    if (!m_institutionId.isEmpty())
        institutions.removeIf([this](const SuspendedInstitution &institution) { return institution.id != m_institutionId; });
    return institutions;
}

#include "moc_suspendedinstitutions.cpp"
