#pragma once

#include "memberships.h"
#include "rows.h"
#include "screenstate.h"

/// Joins the institution and says so. It belongs to no screen: whoever gets another role leaves theirs.
Task<> acceptInvitation(MembershipRequest invitation);

/// The institutions that want the signed-in person to work for them.
class InstitutionInvitationsState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *invitations READ invitations CONSTANT)
    Q_PROPERTY(Action answering READ answering NOTIFY changed)
    Q_PROPERTY(QString acceptingId MEMBER m_acceptingId NOTIFY changed)

public:
    InstitutionInvitationsState();

    const Reading &reading() const { return m_reading; }
    const Action &answering() const { return m_answering; }
    QAbstractItemModel *invitations() { return &m_invitations; }

    Q_INVOKABLE void reload();
    Q_INVOKABLE void accept(const MembershipRequest &invitation) { runDetached(sendAcceptance(invitation)); }
    Q_INVOKABLE void decline(const QString &requestId) { runDetached(sendRefusal(requestId)); }

private:
    Task<> sendAcceptance(MembershipRequest invitation);
    Task<> sendRefusal(QString requestId);

    Reading m_reading;
    Action m_answering;
    QString m_acceptingId;
    Rows<MembershipRequest> m_invitations;
};
