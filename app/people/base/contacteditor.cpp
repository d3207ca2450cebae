#include "contacteditor.h"

#include "backendclient.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "names.h"

ContactEditorState::ContactEditorState() : m_institutionId(shared<InstitutionContextStore>().current().id) {}

QString ContactEditorState::emailProblem(const QString &email)
{
    if (email.trimmed().isEmpty())
        return tr("El email es obligatorio.");
    return isEmailAddress(email.trimmed()) ? QString() : tr("Email inválido.");
}

void ContactEditorState::save(const QString &firstName, const QString &lastName, const QString &email, const QString &phone)
{
    InstitutionContact contact{.id = m_contactId,
        .firstName = firstName.trimmed(),
        .lastName = lastName.trimmed(),
        .email = email.trimmed().toLower(),
        .phone = phone};
    act(
        m_saving,
        [this, contact]() mutable -> Task<> {
            if (contact.id.isEmpty())
                contact.id = co_await whileShown(create(contact));
            else
                co_await whileShown(updateInstitutionContact(contact));
            Q_EMIT saved(contact);
        },
        contactErrorText);
}

Task<QString> ContactEditorState::create(InstitutionContact contact)
{
    try {
        co_return co_await whileShown(createInstitutionContact(m_institutionId, contact));
    } catch (const BackendError &error) {
        if (error.isOutage())
            m_unanswered = contact;
        if (m_unanswered != contact || !QString(error.what()).contains("contact_exists"))
            throw;
    }
    // It was made before, and the answer got lost.
    const QJsonObject row =
        co_await backend().from("contacts").select("id").eq("organization_id", m_institutionId).eq("email", contact.email).row();
    co_return textOf(row["id"]);
}

#include "moc_contacteditor.cpp"
