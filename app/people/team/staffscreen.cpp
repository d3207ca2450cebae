/*
 * Keeps the team and the join requests of the institution that was current when the screen was
 * made, and carries out what the user does to them. Both lists come from one read and are replaced
 * together. Approving, rejecting and unlinking go through perform() and finish(), which handle
 * plan limits, the closing message and the usage figures. These and the other actions share
 * m_acting, so its failure is that of the latest one.
 */
#include "staffscreen.h"

#include "flowuser.h"
#include "institutioncontextstore.h"
#include "institutionusagestore.h"
#include "membershipchanges.h"
#include "names.h"
#include "notificationsstore.h"
#include "plandialogs.h"
#include "snackbars.h"
#include "staffaccounts.h"

struct Team {
    QList<StaffMember> staff;
    QList<MembershipRequest> requests;
};

static Task<Team> loadTeam(QString institutionId)
{
    auto staff = loadStaff(institutionId);
    auto requests = loadJoinRequests(institutionId);
    Team team{.staff = co_await staff, .requests = co_await requests};
    co_return std::move(team);
}

StaffScreenState::StaffScreenState() : m_institutionId(shared<InstitutionContextStore>().current().id)
{
    connect(&shared<MembershipChanges>(), &MembershipChanges::changed, this, &StaffScreenState::reload);
    // Nobody tells the institution who has accepted its invitation.
    whenBack(this, [this] { reload(); });
    reload();
}

void StaffScreenState::reload()
{
    if (m_institutionId.isEmpty())
        return;
    read(m_reading, loadTeam(m_institutionId), [this](const Team &team) {
        m_staff.set(team.staff);
        m_requests.set(team.requests);
    });
}

QString StaffScreenState::problemWith(const QString &email, const QString &role) const
{
    const QString address = email.trimmed();
    if (address.isEmpty())
        return tr("Email es obligatorio.");
    if (!isEmailAddress(address))
        return tr("Email inválido.");
    // Address and role must both match: an instructor can still be asked to coordinate. It looks
    // at the loaded list, so before the first load nobody counts as a member.
    const bool isMember = std::ranges::any_of(m_staff.all(), [&](const StaffMember &member) {
        return member.email.compare(address, Qt::CaseInsensitive) == 0 && member.roles.contains(role);
    });
    return isMember ? tr("Ya es parte del equipo con ese rol.") : QString();
}

Task<> StaffScreenState::perform(std::function<Task<>()> change, QString done)
{
    co_await act(m_acting, [=, this] { return finish(change, done); });
    if (!m_acting.failure().isEmpty())
        reload(); // what was refused, or lost its answer, may have been done already
}

Task<> StaffScreenState::finish(std::function<Task<>()> change, QString done)
{
    const FlowUser user;
    try {
        co_await whileShown(change());
    } catch (const BackendError &error) {
        // After the plan dialog the change ends without a failure, so perform() doesn't reload and
        // the success message is skipped.
        if (!handlePlanLimitError(error)) // it says so in a dialog
            throw;
        co_return;
    }
    // The user was noted before the wait; if somebody else is here now, neither the message nor
    // the usage reload follows.
    user.check();
    snackBars().show(done);
    runDetached(shared<InstitutionUsageStore>().reload());
}

Task<> StaffScreenState::sendAcceptance(QString requestId)
{
    // Checked before m_acceptingId is set, or a second click would point it at another request
    // while the first is still running.
    if (m_acting.busy)
        co_return;
    m_acceptingId = requestId;
    co_await perform([requestId] { return approveMembershipRequest(requestId); }, tr("Solicitud aprobada."));
    if (!m_acting.failure().isEmpty())
        snackBars().show(m_acting.failure(), SnackBars::Error);
}

void StaffScreenState::reject(const QString &requestId, const QString &reason)
{
    perform(
        [requestId, reason]() -> Task<> {
            co_await rejectMembershipRequest(requestId, reason);
            // Reached only if the rejection went through; the constructor's connection then
            // reloads both lists.
            Q_EMIT shared<MembershipChanges>().changed();
        },
        tr("Solicitud rechazada."));
}

Task<> StaffScreenState::lookAtWork(StaffMember member)
{
    if (m_acting.busy)
        co_return;
    // m_leaving is filled before unlinkAsked goes out, so whoever handles the signal can read it.
    const auto look = [this, member]() -> Task<> { m_leaving = co_await whileShown(loadStaffWork(m_institutionId, member.id)); };
    co_await act(m_acting, look, [](const std::exception &error) {
        return tr("No se pudo comprobar qué cursos tiene a cargo: %1").arg(errorUserText(error));
    });
    if (m_acting.failure().isEmpty())
        Q_EMIT unlinkAsked(member);
    else
        snackBars().show(m_acting.failure(), SnackBars::Error);
}

Task<> StaffScreenState::endWork(StaffMember member)
{
    // The roles are asked for again because those in member date from the last load and lack the
    // ones loadStaff() doesn't fetch, such as student.
    const QStringList roles = (co_await whileShown(loadStaffWork(m_institutionId, member.id))).roles;
    if (roles.isEmpty()) // another administrator was faster
        co_return void(Q_EMIT shared<MembershipChanges>().changed());
    const QStringList ended = co_await whileShown(deactivateMembership(m_institutionId, member.id, roles));
    for (const QString &role : roles) {
        // If instructor and coordinator were to end and only instructor did, this throws: finish()
        // skips its success message and perform() reloads, so the list shows what is left.
        if (!ended.contains(role)) {
            throw Refusal([=] {
                return tr("%1 sigue en el equipo: solo un administrador puede desvincular a esa persona.")
                    .arg(member.shownName());
            });
        }
    }
}

void StaffScreenState::unlink(const StaffMember &member)
{
    perform([this, member] { return endWork(member); }, tr("Miembro desvinculado."));
}

void StaffScreenState::regeneratePassword(const StaffMember &member)
{
    // Goes to act() directly, not through perform(): a new password changes neither the lists nor
    // the usage.
    act(
        m_acting,
        [this, member]() -> Task<> {
            const QString password = co_await whileShown(::regeneratePassword(m_institutionId, member.id));
            Q_EMIT passwordMade(member.email, password);
        },
        passwordErrorText);
}

#include "moc_staffscreen.cpp"
