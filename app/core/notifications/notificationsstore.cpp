/*
 * Holds a user's newest notifications and shows those that concern the selected institution.
 * read() fetches the rows; replace() trims them, passes them to UserList and sends arrived() for
 * new unread ones, which whenNotified() filters by type. A change of the viewed institution is
 * passed on as changed(), which fills m_shown again.
 */
#include "notificationsstore.h"

#include "backendclient.h"
#include "dates.h"
#include "viewinginstitutionstore.h"

#include <QGuiApplication>

static constexpr int longestList = 50;

Notification parseNotification(const QJsonObject &row)
{
    return {
        .id = row["id"].toString(),
        .type = row["type"].toString(),
        .title = row["title"].toString(),
        .body = row["body"].toString(),
        .payload = row["payload"].toObject(),
        .readAt = parseTimestamp(row["read_at"]),
        .createdAt = parseTimestamp(row["created_at"]),
    };
}

// With "a" selected, notifications for "a" and those without an institution stay, and those for
// "b" go. With nothing selected all of them stay, in the same order.
QList<Notification> notificationsFor(const QString &institutionId, const QList<Notification> &notifications)
{
    QList<Notification> concerned;
    for (const Notification &notification : notifications) {
        const QString other = notification.payload["organization_id"].toString();
        if (institutionId.isEmpty() || other.isEmpty() || other == institutionId)
            concerned.append(notification);
    }
    return concerned;
}

void whenNotified(const QStringList &types, QObject *page, std::function<void()> follow)
{
    // With `page` as the context, the connection ends when the page is destroyed, so `follow`
    // isn't called after that.
    QObject::connect(
        &shared<NotificationsStore>(), &NotificationsStore::arrived, page, [types, follow](const Notification &notification) {
            if (types.contains(notification.type))
                follow();
        });
}

void whenBack(QObject *page, std::function<void()> follow)
{
    QObject::connect(qGuiApp, &QGuiApplication::applicationStateChanged, page, [follow](Qt::ApplicationState state) {
        if (state == Qt::ApplicationActive)
            follow();
    });
}

NotificationsStore::NotificationsStore()
    : UserList({
          .tag = "[NOTIF]",
          .table = "notifications",
          .owner = "user_id",
          .parse = parseNotification,
          .before = newestFirst(&Notification::createdAt),
      })
{
    const ViewingInstitutionStore &viewing = shared<ViewingInstitutionStore>();
    connect(this, &NotificationsStore::changed, this,
        [this, &viewing] { m_shown.set(notificationsFor(viewing.selectedId(), all())); });
    connect(&viewing, &ViewingInstitutionStore::changed, this, &NotificationsStore::changed);
}

int NotificationsStore::unreadCount() const
{
    // Not from m_shown: QML reads this before the store's own connections to changed() have run.
    const QList<Notification> concerned = notificationsFor(shared<ViewingInstitutionStore>().selectedId(), all());
    return int(std::ranges::count_if(concerned, &Notification::unread));
}

Task<QJsonArray> NotificationsStore::read()
{
    // One more than is shown tells whether there are older ones.
    return backend()
        .from("notifications")
        .select("*")
        .eq("user_id", userId())
        .order("created_at", TableQuery::Descending)
        .limit(longestList + 1)
        .rows();
}

void NotificationsStore::replace(const QJsonArray &rows)
{
    QJsonArray newest = rows;
    // 51 rows mean that there are more, and the last, the oldest, is dropped; exactly 50 are kept
    // whole.
    m_hasMore = rows.size() > longestList;
    if (m_hasMore)
        newest.removeLast();
    // Taken before the list is replaced, since the loop below compares the two.
    const QList<Notification> before = all();
    UserList::replace(newest);
    // The first list after clear() only sets the flag; otherwise unread notifications from earlier
    // would be announced as if they had just come.
    if (!std::exchange(m_isRead, true))
        return;
    const QList<Notification> now = all();
    for (const Notification &one : now) {
        // An id that was already listed isn't announced again, even if its row has changed.
        if (one.unread() && std::ranges::find(before, one.id, &Notification::id) == before.end())
            Q_EMIT arrived(one);
    }
}

void NotificationsStore::clear()
{
    // The next user's first list must count as a first one again.
    m_isRead = false;
    UserList::clear();
}

#include "moc_notificationsstore.cpp"
