/*
 * Removes and assigns administrators through the institution services, one action at a time in
 * each state. Both report the outcome with tried, upon which the owner can load the detail again;
 * neither changes the shown list itself.
 */
#include "institutionadmins.h"

#include "snackbars.h"

void InstitutionAdminsState::setDetail(const InstitutionDetail &detail)
{
    m_detail = detail;
    QList<InstitutionAdmin> active = detail.admins;
    // The detail keeps former administrators too; only the list leaves them out.
    active.removeIf([](const InstitutionAdmin &admin) { return !admin.active; });
    m_admins.set(active);
    Q_EMIT changed();
}

void InstitutionAdminsState::remove(const InstitutionAdmin &admin, bool evenTheLast)
{
    if (!m_removing.busy)
        removeAdmin(admin, evenTheLast);
}

// Takes the administrator by value, since the caller's reference may be gone before the backend
// answers.
Task<> InstitutionAdminsState::removeAdmin(InstitutionAdmin admin, bool evenTheLast)
{
    co_await act(m_removing, [this, admin, evenTheLast]() -> Task<> {
        co_await whileShown(deactivateInstitutionAdmin(m_detail.id, admin.id, evenTheLast));
        snackBars().show(tr("%1 ya no es admin.").arg(admin.email), SnackBars::Success);
    });
    Q_EMIT tried();
}

void AssignAdminState::assign()
{
    if (!m_assigning.busy)
        assignFound();
}

Task<> AssignAdminState::assignFound()
{
    co_await act(m_assigning, [this]() -> Task<> {
        // Copied before waiting, because a new search meanwhile would replace what was found.
        const ProfileMatch person = found();
        co_await whileShown(assignInstitutionAdmin(m_institutionId, person.id));
        snackBars().show(tr("%1 asignado como admin.").arg(person.email), SnackBars::Success);
    });
    Q_EMIT tried(m_assigning.failure().isEmpty());
}

#include "moc_institutionadmins.cpp"
