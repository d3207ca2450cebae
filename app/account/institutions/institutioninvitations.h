#pragma once

#include "memberships.h"
#include "rows.h"
#include "screenstate.h"

/// The institutions that want the signed-in person to work for them.
class InstitutionInvitationsState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *invitations READ invitations CONSTANT)
    Q_PROPERTY(Action declining READ declining NOTIFY changed)

public:
    InstitutionInvitationsState();

    const Reading &reading() const { return m_reading; }
    const Action &declining() const { return m_declining; }
    QAbstractItemModel *invitations() { return &m_invitations; }

    Q_INVOKABLE void reload();
    Q_INVOKABLE void decline(const QString &requestId) { runDetached(sendRefusal(requestId)); }

private:
    Task<> sendRefusal(QString requestId);

    Reading m_reading;
    Action m_declining;
    Rows<MembershipRequest> m_invitations;
};
