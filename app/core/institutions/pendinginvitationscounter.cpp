/*
 * Adds up two backend counts, one from a remote function and one from a table query. Both run
 * again when a notification row comes or goes, or when a membership changes. start() chooses the
 * user, and each look-up stores its own half, so the answers may come in either order.
 */
#include "pendinginvitationscounter.h"

#include "backendclient.h"
#include "membershipchanges.h"
#include "notificationsstore.h"

static Task<int> countAsContact()
{
    // The function gives a list, not a number; an answer that isn't an array counts as 0.
    co_return int((co_await backend().call("my_contact_invitations")).toArray().size());
}

static Task<int> countAsStaff(const QString &userId)
{
    return backend()
        .from("organization_membership_requests")
        .eq("user_id", userId)
        .eq("status", "pending")
        .eq("initiated_by", "institution")
        .count();
}

PendingInvitationsCounter::PendingInvitationsCounter()
    : m_contactLookUp(this, countAsContact, [this](int count) { m_asContact = count; }),
      m_staffLookUp(this, [this] { return countAsStaff(m_userId); }, [this](int count) { m_asStaff = count; })
{
    // An invitation comes with a notification.
    const QAbstractItemModel *notifications = shared<NotificationsStore>().rows();
    connect(notifications, &QAbstractItemModel::rowsInserted, this, &PendingInvitationsCounter::recount);
    connect(notifications, &QAbstractItemModel::rowsRemoved, this, &PendingInvitationsCounter::recount);
    connect(&shared<MembershipChanges>(), &MembershipChanges::changed, this, &PendingInvitationsCounter::recount);
}

void PendingInvitationsCounter::start(const QString &userId)
{
    if (userId == m_userId)
        return;
    // clear() empties m_userId, so the new id is stored only after stopping.
    stop();
    m_userId = userId;
    recount();
}

void PendingInvitationsCounter::recount()
{
    // Notifications can change while no user is set, and then there is nobody to count for.
    if (m_userId.isEmpty())
        return;
    m_contactLookUp.run();
    m_staffLookUp.run();
}

void PendingInvitationsCounter::clear()
{
    m_userId.clear();
    m_asContact = m_asStaff = 0;
}

#include "moc_pendinginvitationscounter.cpp"
