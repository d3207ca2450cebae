#include "institutionadmins.h"

#include "snackbars.h"

void InstitutionAdminsState::setDetail(const InstitutionDetail &detail)
{
    m_detail = detail;
    QList<InstitutionAdmin> active = detail.admins;
    active.removeIf([](const InstitutionAdmin &admin) { return !admin.active; });
    m_admins.set(active);
    Q_EMIT changed();
}

void InstitutionAdminsState::remove(const InstitutionAdmin &admin, bool evenTheLast)
{
    removeAdmin(admin, evenTheLast);
}

Task<> InstitutionAdminsState::removeAdmin(InstitutionAdmin admin, bool evenTheLast)
{
    co_await act(m_removing, [this, admin, evenTheLast]() -> Task<> {
        co_await whileShown(deactivateInstitutionAdmin(m_detail.id, admin.id, evenTheLast));
        snackBars().show(tr("%1 ya no es admin.").arg(admin.email), SnackBars::Success);
    });
    Q_EMIT tried();
}

void AssignAdminState::setEmail(const QString &email)
{
    m_email = email;
    m_searching.forget();
    m_found = {};
    Q_EMIT changed();
}

void AssignAdminState::search()
{
    if (m_email.trimmed().isEmpty())
        return;
    m_searching.forget();
    m_found = {};
    read(m_searching, findProfileByEmail(m_email), [this](const ProfileMatch &found) { m_found = found; });
}

void AssignAdminState::assign()
{
    assignFound();
}

Task<> AssignAdminState::assignFound()
{
    co_await act(m_assigning, [this]() -> Task<> {
        const ProfileMatch person = m_found;
        co_await whileShown(assignInstitutionAdmin(m_institutionId, person.id));
        snackBars().show(tr("%1 asignado como admin.").arg(person.email), SnackBars::Success);
    });
    Q_EMIT tried(m_assigning.failure().isEmpty());
}

#include "moc_institutionadmins.cpp"
