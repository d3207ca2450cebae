#include "contacteditor.h"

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
                contact.id = co_await whileShown(createInstitutionContact(m_institutionId, contact));
            else
                co_await whileShown(updateInstitutionContact(contact));
            Q_EMIT saved(contact);
        },
        contactErrorText);
}

#include "moc_contacteditor.cpp"
