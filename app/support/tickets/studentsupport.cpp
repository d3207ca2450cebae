/*
 * Gathers the institutions a student can write to, together with the tickets they have written,
 * and hands both to the screen as one result. Contacts come from two sources:
 * loadMySupportContacts gives the first batch, and institutions found through memberships,
 * enrollments and orders are added when that batch lacks them. The state loads on construction and
 * again on each notification of a reply or a closing; the callback in reload then replaces
 * contacts and tickets together.
 */
#include "studentsupport.h"

#include "backendclient.h"
#include "clock.h"
#include "fields.h"
#include "newticket.h"
#include "notificationsstore.h"
#include "ornothing.h"
#include "ownorders.h"

/// Of institutions that take no tickets from them: they are their student without a course yet, have only ordered there, or their
/// access was taken away.
static Task<QList<SupportContact>> loadOtherContacts()
{
    std::vector<Task<QJsonArray>> readings;
    auto orderReading = loadOwnOrders();
    auto withdrawnReading = loadWithdrawnOrders();
    const QString userId = backend().currentUserId();
    auto memberships = backend().from("organization_members").select("organization_id").eq("user_id", userId);
    readings.push_back(memberships.eq("role", "student").rows());
    for (const char *table : {"course_enrollments", "program_enrollments", "career_enrollments", "bundle_enrollments"})
        readings.push_back(backend().from(table).select("organization_id").eq("user_id", userId).rows());
    // A set, because one institution can turn up in several tables and in the orders as well, yet
    // is to be asked for and listed once.
    QSet<QString> ids;
    for (Task<QJsonArray> &reading : readings) {
        for (const QJsonValue &row : co_await reading)
            ids.insert(textOf(row["organization_id"]));
    }
    QList<Order> orders = co_await std::move(orderReading);
    for (const Order &order : std::as_const(orders))
        ids.insert(order.institutionId);
    // An empty id, should a row or an order carry one, is no institution. Left in, it would keep
    // the check for an empty set below from ending early.
    ids.remove({});
    // Withdrawn orders go only after their institutions were collected: the institution stays a
    // contact, but such an order can't make it take withdrawals. The captured `ids` are order ids
    // and hide the set of institution ids of the same name.
    orders.removeIf([ids = co_await std::move(withdrawnReading)](const Order &order) { return ids.contains(order.id); });
    QList<SupportContact> contacts;
    if (ids.isEmpty())
        co_return contacts;
    auto institutions =
        backend().from("organizations").select("id, name, email, address, logo_url, logo_light_url, logo_dark_url");
    for (const QJsonValue &row : co_await institutions.in("id", ids.values()).order("name").rows()) {
        // The light and dark logos each fall back to the common one when the institution has none
        // of that kind.
        const auto logo = [&row](const char *column) {
            const QString own = textOf(row[QLatin1String(column)]);
            return own.isEmpty() ? textOf(row["logo_url"]) : own;
        };
        const QString id = textOf(row["id"]);
        contacts.append({.institutionId = id,
            .name = textOf(row["name"]),
            .lightLogoUrl = logo("logo_light_url"),
            .darkLogoUrl = logo("logo_dark_url"),
            .email = textOf(row["email"]),
            .address = textOf(row["address"]),
            .takesTickets = false,
            .takesWithdrawals = std::ranges::any_of(
                orders, [&id](const Order &order) { return isWithdrawable(order, id, Clock::ofService()); })});
    }
    co_return contacts;
}

static Task<SupportOverview> loadOverview()
{
    auto tickets = loadMySupportTickets();
    auto others = orNothing("SUPPORT", loadOtherContacts());
    SupportOverview overview{.contacts = co_await loadMySupportContacts()};
    for (const SupportContact &other : co_await std::move(others)) {
        // The entry that is already there wins: the other one says that no tickets are taken, and
        // a second one would list the institution twice.
        if (std::ranges::find(overview.contacts, other.institutionId, &SupportContact::institutionId) == overview.contacts.end())
            overview.contacts.append(other);
    }
    overview.tickets = co_await std::move(tickets);
    co_return std::move(overview);
}

StudentSupportState::StudentSupportState()
{
    whenNotified({"support_ticket_reply", "support_ticket_closed"}, this, [this] { reload(); });
    reload();
}

void StudentSupportState::reload()
{
    read(m_reading, loadOverview(), [this](const SupportOverview &overview) {
        m_contacts = overview.contacts;
        m_tickets.set(overview.tickets);
    });
}

#include "moc_studentsupport.cpp"
