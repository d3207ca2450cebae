/*
 * Turns five kinds of membership notification into one changed() signal, which doesn't say which
 * of them came.
 */
#include "membershipchanges.h"

#include "notificationsstore.h"

MembershipChanges::MembershipChanges()
{
    whenNotified({"membership_invitation", "membership_request_received", "membership_request_approved",
                     "membership_request_rejected", "contact_invitation"},
        this, [this] { Q_EMIT changed(); });
}

#include "moc_membershipchanges.cpp"
