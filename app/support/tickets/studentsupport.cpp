#include "studentsupport.h"

#include "notificationsstore.h"

static Task<SupportOverview> loadOverview()
{
    auto contacts = loadMySupportContacts();
    SupportOverview overview;
    overview.tickets = co_await loadMySupportTickets();
    overview.contacts = co_await std::move(contacts);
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
