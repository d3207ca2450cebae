/*
 * Fills the contacts screen: reload asks for the current institution's rows, and parseContact
 * turns each one into a Contact.
 */
#include "contactsscreen.h"

#include "allrows.h"
#include "institutioncontextstore.h"

Contact parseContact(const QJsonObject &row)
{
    // With only a first name the joined text would end in a space, hence the trim. Missing fields
    // become empty strings.
    return {
        .id = row["id"].toString(),
        .name = (row["first_name"].toString() + ' ' + row["last_name"].toString()).trimmed(),
        .email = row["email"].toString(),
        .city = row["city"].toString(),
        .status = row["status"].toString(),
    };
}

void ContactsScreenState::reload()
{
    // When the person turns to another institution, the home makes the screen anew.
    const QString institution = shared<InstitutionContextStore>().current().id;
    readPages(m_reading, m_contacts, Pages(backend().from("contacts").eq("organization_id", institution)), parseContact);
}

#include "moc_contactsscreen.cpp"
