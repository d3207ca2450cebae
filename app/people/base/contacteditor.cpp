#include "contacteditor.h"

#include "backendclient.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "names.h"
#include "studentstanding.h"

ContactEditorState::ContactEditorState() : m_institutionId(shared<InstitutionContextStore>().current().id) {}

QString ContactEditorState::emailProblem(const QString &email)
{
    if (email.trimmed().isEmpty())
        return tr("El email es obligatorio.");
    return isEmailAddress(email.trimmed()) ? QString() : tr("Email inválido.");
}

/// The id of somebody with this address whom the institution removed, or nothing.
static Task<QString> findRemoved(QString institutionId, QString email)
{
    const QJsonValue known = co_await backend().call("org_admin_find_user_by_email", {{"p_email", email}});
    const QString id = textOf(known[0]["id"]);
    if (id.isEmpty())
        co_return {};
    const QJsonValue standing = co_await backend().call("org_student_status", {{"p_org", institutionId}, {"p_user", id}});
    co_return parseStudentStanding(standing).restriction == "removed" ? id : QString();
}

Task<> ContactEditorState::create(InstitutionContact contact)
{
    std::exception_ptr known;
    try {
        contact.id = co_await whileShown(createInstitutionContact(m_institutionId, contact));
        Q_EMIT saved(contact);
    } catch (const BackendError &error) {
        if (!error.message.contains("contact_exists"))
            throw;
        known = std::current_exception();
    }
    if (!known)
        co_return;
    const QString removed = co_await whileShown(findRemoved(m_institutionId, contact.email));
    if (removed.isEmpty())
        std::rethrow_exception(known);
    Q_EMIT foundRemoved(removed);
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
        [this, contact]() -> Task<> {
            if (contact.id.isEmpty()) {
                co_await create(contact);
            } else {
                co_await whileShown(updateInstitutionContact(contact));
                Q_EMIT saved(contact);
            }
        },
        contactErrorText);
}

#include "moc_contacteditor.cpp"
