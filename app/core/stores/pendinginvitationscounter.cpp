/*
 * Counts the invitations that wait for the user, in two parts: as a contact and as staff. start()
 * sets the user, and recount() starts both look-ups, then and whenever notifications come or go or
 * memberships change. Each part has its own look-up, so one can be shown before the other has its
 * answer.
 */
#include "pendinginvitationscounter.h"

#include "backendclient.h"
#include "membershipchanges.h"
#include "notificationsstore.h"

PendingInvitationsCounter::PendingInvitationsCounter()
    : m_contactLookUp(this, "[PRT] contact invitations failed:", [this] { return countAsContact(); }),
      m_staffLookUp(this, "[PRT] membership requests failed:", [this] { return countAsStaff(); })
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
    stop();
    m_userId = userId;
    recount();
}

void PendingInvitationsCounter::recount()
{
    // The signals connected in the constructor can also arrive while no user is set.
    if (m_userId.isEmpty())
        return;
    m_contactLookUp.start();
    m_staffLookUp.start();
}

Task<> PendingInvitationsCounter::countAsContact()
{
    const QJsonValue invitations = co_await whileNewest(m_contactLoad, backend().call("my_contact_invitations"));
    show(m_asContact, int(invitations.toArray().size()));
}

Task<> PendingInvitationsCounter::countAsStaff()
{
    // Only what the institution began is counted; a request that the user made waits for someone
    // else's answer.
    auto requests = backend()
                        .from("organization_membership_requests")
                        .eq("user_id", m_userId)
                        .eq("status", "pending")
                        .eq("initiated_by", "institution");
    show(m_asStaff, co_await whileNewest(m_load, requests.count()));
}

void PendingInvitationsCounter::show(int &part, int count)
{
    // Stores the new count and compares it with the old one, so that a recount with the same
    // result stays silent.
    if (std::exchange(part, count) != count)
        Q_EMIT changed();
}

void PendingInvitationsCounter::clear()
{
    // A contact count still on its way is then no longer the newest, and can't replace the zero
    // below.
    ++m_contactLoad;
    m_userId.clear();
    m_asContact = m_asStaff = 0;
}
