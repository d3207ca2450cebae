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
    Q_PROPERTY(QString institutionName MEMBER institutionName)
    Q_PROPERTY(QString expiryDate READ expiryDate)

public:
    QString id; ///< of the institution's contact
    QString institutionName;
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
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    /// Of those that are being answered.
    Q_PROPERTY(QStringList busyIds MEMBER m_busyIds NOTIFY changed)

public:
    StudentInvitationsPanelState();

    const Reading &reading() const { return m_reading; }
    QAbstractItemModel *invitations() { return &m_invitations; }
    Q_INVOKABLE void reload();
    Q_INVOKABLE void answer(const ContactInvitation &invitation, bool accepted) { runDetached(send(invitation, accepted)); }

private:
    Task<> send(ContactInvitation invitation, bool accepted);

    Rows<ContactInvitation> m_invitations;
    Reading m_reading;
    QStringList m_busyIds;
};
