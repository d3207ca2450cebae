#pragma once

#include "contactinvitations.h"
#include "notificationsstore.h"

#include <QColor>

/// What can be done with the signed-in person's notifications. Its flows go on when the list closes.
class NotificationInbox : public FlowOwner {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    static NotificationInbox *create(QQmlEngine *, QJSEngine *) { return &shared<NotificationInbox>(); }

    Q_INVOKABLE static QString iconOf(const Notification &notification);
    Q_INVOKABLE static QColor colorOf(const Notification &notification);
    Q_INVOKABLE static QString titleOf(const Notification &notification);
    Q_INVOKABLE static QString bodyOf(const Notification &notification);

    /// Marks it as read and goes to what it is about.
    Q_INVOKABLE void open(const Notification &notification) { runDetached(openTarget(notification)); }
    Q_INVOKABLE void remove(const QString &id) { runDetached(removeRow(id)); }
    /// Of the institution being viewed, or of all.
    Q_INVOKABLE void markAllRead() { runDetached(markShownRead()); }
    /// To a request or invitation to work for an institution, or first to the registration that this needs.
    Q_INVOKABLE void openMembership(const QString &institutionName, const QString &requestId, const QString &role)
    {
        runDetached(openLinkOrRegistration(institutionName, requestId, role));
    }
    Q_INVOKABLE void answerInvitation(const ContactInvitation &invitation, bool accepted)
    {
        runDetached(answer(invitation, accepted));
    }

    Task<> openTarget(Notification notification);
    Task<> markShownRead();

Q_SIGNALS:
    void invitationOpened(const ContactInvitation &invitation);
    /// The person must register as an instructor first.
    void registrationOffered(const QString &institutionName, const QString &requestId, const QString &role);

private:
    friend NotificationInbox &shared<NotificationInbox>();
    NotificationInbox() = default;

    void act(const Notification &notification);
    Task<> removeRow(QString id);
    Task<> openInvitation(ContactInvitation invitation);
    Task<> openLinkOrRegistration(QString institutionName, QString requestId, QString role);
    Task<> answer(ContactInvitation invitation, bool accepted);
};
