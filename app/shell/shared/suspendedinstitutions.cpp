/*
 * Lists the suspended institutions that concern the person, from one of two sources chosen by
 * role. For an instructor they are picked out of InstitutionContextStore each time institutions()
 * is called; for others the backend is asked, and asked again when StudentLearning reports changed
 * access. Both end in institutions(), which also narrows them to one institution if an id is set.
 */
#include "suspendedinstitutions.h"

#include "backendclient.h"
#include "dates.h"
#include "institutioncontextstore.h"
#include "rolecontext.h"
#include "studentlearning.h"

// With access until 10 May, 00:00 local time, one minute less is 9 May, 23:59, so 9 May is shown.
// An invalid time gives an empty text.
QString SuspendedInstitution::lastDay() const
{
    // Access until midnight means until the day before.
    return accessUntil.isValid() ? formatLocalDate(accessUntil.addSecs(-60)) : QString();
}

SuspendedInstitution parseSuspendedInstitution(const QJsonObject &row)
{
    // Only a JSON true counts as blocked; a missing field or null gives false.
    return {
        .id = row["organization_id"].toString(),
        .name = row["name"].toString(),
        .accessUntil = parseTimestamp(row["access_until"]),
        .blocked = row["blocked"] == true,
    };
}

static bool isInstructor()
{
    return shared<RoleContext>().activeRole() == Roles::Instructor;
}

static Task<QList<SuspendedInstitution>> loadMySuspendedInstitutions()
{
    QList<SuspendedInstitution> institutions;
    for (const QJsonValue &row : (co_await backend().call("my_suspended_institutions")).toArray())
        institutions.append(parseSuspendedInstitution(row.toObject()));
    co_return institutions;
}

SuspendedInstitutionsState::SuspendedInstitutionsState()
    : m_lookUp(this, loadMySuspendedInstitutions, [this](const QList<SuspendedInstitution> &found) { m_learning = found; })
{
    connect(&shared<InstitutionContextStore>(), &UserStore::changed, this, &ScreenState::changed);
    if (isInstructor())
        return;
    connect(&shared<StudentLearning>(), &StudentLearning::accessChanged, this, [this] { m_lookUp.run(); });
    m_lookUp.run();
}

QList<SuspendedInstitution> SuspendedInstitutionsState::institutions() const
{
    QList<SuspendedInstitution> institutions = m_learning;
    if (isInstructor()) {
        for (const UserInstitution &institution : shared<InstitutionContextStore>().all()) {
            if (!institution.active && institution.roles.contains("instructor"))
                institutions.append({.id = institution.id, .name = institution.name, .taught = true});
        }
    }
    // Without an id the whole list goes out.
    if (!m_institutionId.isEmpty())
        institutions.removeIf([this](const SuspendedInstitution &institution) { return institution.id != m_institutionId; });
    return institutions;
}

#include "moc_suspendedinstitutions.cpp"
