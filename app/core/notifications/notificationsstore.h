#pragma once

#include "shared.h"
#include "userlist.h"

#include <QDateTime>
#include <functional>

/// A message of the platform to the signed-in user.
struct Notification {
    Q_GADGET
    QML_VALUE_TYPE(notification)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString type MEMBER type)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString body MEMBER body)
    Q_PROPERTY(bool unread READ unread)
    Q_PROPERTY(QDateTime createdAt MEMBER createdAt)

public:
    QString id;
    QString type;
    QString title;
    QString body;
    QJsonObject payload;
    QDateTime readAt;
    QDateTime createdAt;

    bool unread() const { return !readAt.isValid(); }
    bool operator==(const Notification &) const = default;
};

Notification parseNotification(const QJsonObject &row);

/// Those that don't belong to another institution than the given one. All when there is none.
QList<Notification> notificationsFor(const QString &institutionId, const QList<Notification> &notifications);

/// Has an open page follow what such notifications are about.
void whenNotified(const QStringList &types, QObject *page, std::function<void()> follow);
/// The same whenever the person comes back to the program, for what nobody is notified of.
void whenBack(QObject *page, std::function<void()> follow);

/// The signed-in user's newest notifications.
class NotificationsStore : public USER_LIST(Notification) {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QAbstractItemModel *shown READ shown CONSTANT)
    Q_PROPERTY(int unreadCount READ unreadCount NOTIFY changed)
    Q_PROPERTY(bool hasMore READ hasMore NOTIFY changed)

public:
    static NotificationsStore *create(QQmlEngine *, QJSEngine *) { return &shared<NotificationsStore>(); }

    /// Those of the institution being viewed.
    QAbstractItemModel *shown() { return &m_shown; }
    int unreadCount() const;
    /// There are older ones than the list has.
    bool hasMore() const { return m_hasMore; }

Q_SIGNALS:
    /// Something has happened just now, for which a page that shows it may read anew.
    void arrived(const Notification &notification);

protected:
    Task<QJsonArray> read() override;
    void replace(const QJsonArray &rows) override;
    void apply(const QList<RowChange> &) override { reload(); }
    void clear() override;

private:
    friend NotificationsStore &shared<NotificationsStore>();
    NotificationsStore();

    Rows<Notification> m_shown;
    bool m_hasMore = false;
    bool m_isRead = false;
};
