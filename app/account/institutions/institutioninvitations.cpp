#include "institutioninvitations.h"

#include "flowuser.h"
#include "membershipchanges.h"
#include "snackbars.h"

InstitutionInvitationsState::InstitutionInvitationsState()
{
    connect(&shared<MembershipChanges>(), &MembershipChanges::changed, this, &InstitutionInvitationsState::reload);
    reload();
}

void InstitutionInvitationsState::reload()
{
    read(m_reading, loadMyMembershipRequests(), [this](QList<MembershipRequest> requests) {
        requests.removeIf([](const MembershipRequest &request) { return !request.isPending() || !request.isInvitation(); });
        m_invitations.set(requests);
    });
}

Task<> InstitutionInvitationsState::sendRefusal(QString requestId)
{
    if (m_declining.busy)
        co_return;
    const FlowUser user;
    co_await act(m_declining, [requestId] { return rejectMembershipRequest(requestId); });
    user.check();
    if (!m_declining.failure().isEmpty()) {
        snackBars().showNow(tr("No se pudo rechazar: %1").arg(m_declining.failure()), SnackBars::Error);
        co_return;
    }
    QList<MembershipRequest> left = m_invitations.all();
    left.removeIf([&requestId](const MembershipRequest &other) { return other.id == requestId; });
    m_invitations.set(left);
    snackBars().showNow(tr("Invitación rechazada."));
    Q_EMIT shared<MembershipChanges>().changed();
}

#include "moc_institutioninvitations.cpp"
