/*
 * Finds the suspended institutions that concern the person and keeps asking while there are any,
 * so that a lifted suspension shows by itself. The active role decides where they are read from.
 * Readings are set off by the timer, by a change of access and by the start, and all of them end
 * in show().
 */
#include "suspendedinstitutions.h"

#include "institutioncontextstore.h"
#include "rolecontext.h"
#include "studentlearning.h"

static Task<QList<SuspendedInstitution>> loadWhereTeaching()
{
    InstitutionContextStore &context = shared<InstitutionContextStore>();
    co_await context.check();
    QList<SuspendedInstitution> institutions;
    for (const UserInstitution &institution : context.all()) {
        // An institution that is active but unpaid counts as suspended too.
        if (institution.roles.contains("instructor") && (!institution.active || institution.unpaid))
            institutions.append({.id = institution.id, .name = institution.name, .taught = true});
    }
    co_return institutions;
}

SuspendedInstitutionsState::SuspendedInstitutionsState()
    : m_lookUp(
          this,
          [] {
              // The role is asked at each run, so a later reading follows a change of role.
              return shared<RoleContext>().activeRole() == Roles::Instructor ? loadWhereTeaching()
                                                                             : loadMySuspendedInstitutions();
          },
          [this](const QList<SuspendedInstitution> &found) { show(found); })
{
    m_check.setInterval(std::chrono::seconds(30)); // nobody is told when it has paid
    connect(&m_check, &QTimer::timeout, this, [this] { m_lookUp.run(); });
    connect(&shared<StudentLearning>(), &StudentLearning::accessChanged, this, [this] { m_lookUp.run(); });
    m_lookUp.run();
}

void SuspendedInstitutionsState::show(const QList<SuspendedInstitution> &found)
{
    // This has to be worked out before the list is replaced. Going from 2 to 1 means one is back;
    // the first reading starts from 0 and can't count as that.
    const bool isBack = found.size() < m_institutions.size();
    m_institutions = found;
    if (found.isEmpty())
        m_check.stop();
    else
        m_check.start();
    if (isBack)
        Q_EMIT shared<StudentLearning>().accessChanged();
}

QList<SuspendedInstitution> SuspendedInstitutionsState::institutions() const
{
    QList<SuspendedInstitution> institutions = m_institutions;
    // Only the copy is narrowed down: the timer and the comparison in show() go by all the
    // institutions.
    if (!m_institutionId.isEmpty())
        institutions.removeIf([this](const SuspendedInstitution &institution) { return institution.id != m_institutionId; });
    return institutions;
}

#include "moc_suspendedinstitutions.cpp"
