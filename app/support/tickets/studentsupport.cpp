#include "studentsupport.h"

static Task<SupportOverview> loadOverview()
{
    auto contacts = loadMySupportContacts();
    SupportOverview overview;
    overview.tickets = co_await loadMySupportTickets();
    overview.contacts = co_await std::move(contacts);
    co_return std::move(overview);
}

void StudentSupportState::reload()
{
    read(m_reading, loadOverview(), [this](const SupportOverview &overview) {
        m_contacts = overview.contacts;
        m_tickets.set(overview.tickets);
    });
}

#include "moc_studentsupport.cpp"
