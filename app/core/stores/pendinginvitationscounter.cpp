#include "pendinginvitationscounter.h"

#include "backendclient.h"
#include "membershipchanges.h"
#include "notificationsstore.h"

PendingInvitationsCounter::PendingInvitationsCounter()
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
    if (!m_userId.isEmpty())
        runDetached(load());
}

static Task<int> countContactInvitations()
{
    try {
        co_return int((co_await backend().call("my_contact_invitations")).toArray().size());
    } catch (const std::exception &error) {
        qWarning().noquote() << "[PRT] contact invitations failed:" << error.what();
        co_return 0;
    }
}

Task<> PendingInvitationsCounter::load()
{
    auto contact = countContactInvitations();
    auto staff = backend()
                     .from("organization_membership_requests")
                     .eq("user_id", m_userId)
                     .eq("status", "pending")
                     .eq("initiated_by", "institution")
                     .count();
    int count = co_await whileNewest(m_load, std::move(staff));
    count += co_await whileNewest(m_load, std::move(contact));
    if (std::exchange(m_count, count) != count)
        Q_EMIT changed();
}

void PendingInvitationsCounter::clear()
{
    m_userId.clear();
    m_count = 0;
}
