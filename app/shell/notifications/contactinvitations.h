#pragma once

#include "rows.h"
#include "screenstate.h"
#include "shared.h"

#include <QDateTime>
#include <QJsonObject>
#include <QQmlEngine>

/// An institution wants somebody as its student.
struct ContactInvitation {
    Q_GADGET
    QML_VALUE_TYPE(contactInvitation)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString organisationName MEMBER organisationName)
    Q_PROPERTY(QString expiryDate READ expiryDate)

public:
    QString id; ///< of the institution's contact
    QString organisationName;
    QDateTime expiresAt;

    /// Empty when it stays open.
    QString expiryDate() const;
    bool operator==(const ContactInvitation &) const = default;
};

ContactInvitation parseContactInvitation(const QJsonObject &row);
Task<QList<ContactInvitation>> loadMyContactInvitations();

/// Answers an invitation and says in a snack bar how that went. It belongs to no screen: the answer outlives them.
Task<bool> answerContactInvitation(ContactInvitation invitation, bool accepted);

/// The invitations that wait for the signed-in person.
class StudentInvitationsPanelState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QAbstractItemModel *invitations READ invitations CONSTANT)
    Q_PROPERTY(QString busyId MEMBER m_busyId NOTIFY changed)

public:
    StudentInvitationsPanelState() { runDetached(load()); }

    QAbstractItemModel *invitations() { return &m_invitations; }
    Q_INVOKABLE void answer(const ContactInvitation &invitation, bool accepted)
    {
        runDetached(send(invitation, accepted));
    }

private:
    Task<> load();
    Task<> send(ContactInvitation invitation, bool accepted);

    Rows<ContactInvitation> m_invitations;
    QString m_busyId;
    Newest m_load = 0;
};
