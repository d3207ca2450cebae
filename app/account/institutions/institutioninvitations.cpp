/*
 * Keeps the list of pending invitations and sends the person's yes or no to the backend. Both
 * answers share one Action, m_answering, so an answer is dropped while another is on its way.
 * Failures are left in that Action and then shown as a snack bar. A refusal also takes the row out
 * and emits MembershipChanges::changed, to which the constructor has tied reload().
 */
#include "institutioninvitations.h"

#include "flowuser.h"
#include "membershipchanges.h"
#include "planlimiterror.h"
#include "rolecontext.h"
#include "snackbars.h"

Task<> acceptInvitation(MembershipRequest invitation)
{
    const FlowUser user;
    const QString name =
        invitation.institutionName.isEmpty() ? InstitutionInvitationsState::tr("la institución") : invitation.institutionName;
    try {
        co_await approveMembershipRequest(invitation.id);
    } catch (const std::exception &error) {
        if (!asPlanLimitError(error))
            throw;
        // The name and the role's text are captured by value, because the exception carries this
        // function out of the coroutine whose locals they come from.
        throw Refusal([name, role = invitation.roleText()] {
            return InstitutionInvitationsState::tr(
                "%1 no tiene lugar para sumar a nadie como %2 en este momento. Avisale y probá de nuevo más tarde.")
                .arg(name, role);
        });
    }
    user.check();
    const Role active = shared<RoleContext>().activeRole();
    // A guest, or somebody already active in the invited role, gets the short message. Somebody
    // active in another role who accepts an "instructor" invitation is told to choose that role,
    // and has eight seconds to read it.
    if (active == Roles::Guest || roleCode(active) == invitation.role)
        co_return snackBars().show(InstitutionInvitationsState::tr("Te uniste a %1.").arg(name));
    const QString where = InstitutionInvitationsState::tr("Te uniste a %1. Para trabajar ahí, elegí arriba el rol %2.");
    snackBars().show(SnackBar{.text = where.arg(name, roleText(invitation.role)), .duration = std::chrono::seconds(8)});
}

InstitutionInvitationsState::InstitutionInvitationsState()
{
    connect(&shared<MembershipChanges>(), &MembershipChanges::changed, this, &InstitutionInvitationsState::reload);
    reload();
}

void InstitutionInvitationsState::reload()
{
    read(m_reading, loadMyMembershipRequests(), [this](QList<MembershipRequest> requests) {
        // The answer also holds requests that the person sent and ones already settled; a row
        // stays only if it is both pending and an invitation.
        requests.removeIf([](const MembershipRequest &request) { return !request.isPending() || !request.isInvitation(); });
        m_invitations.set(requests);
    });
}

Task<> InstitutionInvitationsState::sendAcceptance(MembershipRequest invitation)
{
    if (m_answering.busy)
        co_return;
    m_acceptingId = invitation.id;
    co_await act(m_answering, [invitation] { return acceptInvitation(invitation); });
    if (!m_answering.failure().isEmpty())
        snackBars().show(m_answering.failure(), SnackBars::Error);
}

Task<> InstitutionInvitationsState::sendRefusal(QString requestId)
{
    if (m_answering.busy)
        co_return;
    const FlowUser user;
    co_await act(m_answering, [requestId] { return rejectMembershipRequest(requestId); });
    user.check();
    if (!m_answering.failure().isEmpty()) {
        snackBars().showNow(tr("No se pudo rechazar: %1").arg(m_answering.failure()), SnackBars::Error);
        co_return;
    }
    // The row goes at once, without waiting for the reload that the signal below sets off.
    QList<MembershipRequest> left = m_invitations.all();
    left.removeIf([&requestId](const MembershipRequest &other) { return other.id == requestId; });
    m_invitations.set(left);
    snackBars().showNow(tr("Invitación rechazada."));
    Q_EMIT shared<MembershipChanges>().changed();
}

#include "moc_institutioninvitations.cpp"
