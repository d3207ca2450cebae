#include "suspendedinstitutions.h"

#include "backendclient.h"
#include "fields.h"
#include "rolecontext.h"
#include "studentlearning.h"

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
          [] {
              return shared<RoleContext>().activeRole() == Roles::Instructor ? loadWhereTeaching()
                                                                             : loadMySuspendedInstitutions();
          },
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
