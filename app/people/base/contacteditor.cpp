/*
 * Saves a new contact or the changes to a stored one, and deals with an address that is already
 * known and with what others changed meanwhile. save tidies the fields and picks create or change
 * by whether there is a contact id; tellAtEmail wraps either. begin gives m_row the values the
 * form starts with, and change compares these with the contact as it is stored now and as it was
 * typed.
 */
#include "contacteditor.h"

#include "backendclient.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "names.h"
#include "ornothing.h"
#include "phonenumber.h"
#include "studentstanding.h"

// Fixed for as long as the editor lives, so switching the institution meanwhile doesn't send the
// contact to another one.
ContactEditorState::ContactEditorState() : m_institutionId(shared<InstitutionContextStore>().current().id) {}

// An empty text means that the address will do; lookForRemoved relies on this.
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
    // Only the first match counts. With an empty list Qt gives an undefined value here instead of
    // failing.
    const QString id = textOf(known[0]["id"]);
    if (id.isEmpty())
        co_return {};
    const QJsonValue standing = co_await backend().call("org_student_status", {{"p_org", institutionId}, {"p_user", id}});
    // Somebody who is known but wasn't removed gives an empty id too, just like an unknown
    // address.
    co_return parseStudentStanding(standing).restriction == "removed" ? id : QString();
}

Task<> ContactEditorState::look(QString email)
{
    // This is only a help while the form is filled in, hence orNothing. create calls findRemoved
    // without it, and there an exception ends the saving.
    const QString removed = co_await whileShown(orNothing("CONTACTS", findRemoved(m_institutionId, email)));
    if (!removed.isEmpty())
        Q_EMIT foundRemoved(removed, email);
}

void ContactEditorState::lookForRemoved(const QString &email)
{
    // Trimmed and in lower case as in save, so that both look for the same address.
    if (emailProblem(email).isEmpty())
        runDetached(look(email.trimmed().toLower()));
}

Task<> ContactEditorState::create(InstitutionContact contact)
{
    // A coroutine can't co_await inside a catch block, so the exception is kept and dealt with
    // after it.
    std::exception_ptr known;
    try {
        contact.id = co_await whileShown(createInstitutionContact(m_institutionId, contact));
        Q_EMIT saved(contact);
    } catch (const BackendError &error) {
        if (!says(error, "contact_exists"))
            throw;
        known = std::current_exception();
    }
    if (!known)
        co_return;
    // The known address may be that of somebody removed. Then foundRemoved takes the place of
    // saved and the task ends without an error; otherwise the first exception goes on to
    // tellAtEmail.
    const QString removed = co_await whileShown(findRemoved(m_institutionId, contact.email));
    if (removed.isEmpty())
        std::rethrow_exception(known);
    Q_EMIT foundRemoved(removed, contact.email);
}

/// Numbers are compared as the form makes them.
static QJsonObject valuesOf(const InstitutionContact &contact)
{
    const QVariantMap number = DiallingCodes::split(contact.phone);
    // Spaces around a value, or capitals in the address, don't count as a change.
    return {{"first_name", contact.firstName.trimmed()}, {"last_name", contact.lastName.trimmed()},
        {"email", contact.email.trimmed().toLower()},
        {"phone", DiallingCodes::compose(number["code"].toString(), number["digits"].toString())}};
}

void ContactEditorState::begin(const QString &firstName, const QString &lastName, const QString &email, const QString &phone)
{
    m_row.forget();
    m_row.take(valuesOf({.firstName = firstName, .lastName = lastName, .email = email, .phone = phone}), {});
    Q_EMIT changed();
}

void ContactEditorState::load()
{
    read(m_reading, loadInstitutionContact(m_contactId), [this](const InstitutionContact &now) { Q_EMIT loaded(now); });
}

Task<> ContactEditorState::change(InstitutionContact contact)
{
    static const FieldNames names{"ContactEditorDialog",
        {
            {"first_name", QT_TRANSLATE_NOOP("ContactEditorDialog", "Nombre")},
            {"last_name", QT_TRANSLATE_NOOP("ContactEditorDialog", "Apellido")},
            {"email", QT_TRANSLATE_NOOP("ContactEditorDialog", "Email")},
            {"phone", QT_TRANSLATE_NOOP("ContactEditorDialog", "Teléfono")},
        }};
    const InstitutionContact now = co_await whileShown(loadInstitutionContact(m_contactId));
    // If begin was never called, the contact as stored now is the starting point, and whatever
    // differs from it counts as typed.
    if (m_row.stored().isEmpty())
        m_row.take(valuesOf(now), {});
    // Say the form began with Ana and 111, a colleague made the number 222, and Anna was typed.
    // The news is then the 222, which goes into the contact, as the update gets the whole of it
    // and would otherwise write 111 back.
    const QJsonObject news = m_row.take(valuesOf(now), valuesOf(contact));
    // A field without news keeps what was typed, which is passed as the default.
    contact.firstName = news.value("first_name").toString(contact.firstName);
    contact.lastName = news.value("last_name").toString(contact.lastName);
    contact.email = news.value("email").toString(contact.email);
    contact.phone = news.value("phone").toString(contact.phone);
    // Comes before the update, so the form has the colleague's values even if saving fails.
    if (!news.isEmpty())
        Q_EMIT merged(contact);
    // With nothing left to save there is no call, but saved is emitted all the same.
    if (!m_row.toSave(valuesOf(contact), names).isEmpty())
        co_await whileShown(updateInstitutionContact(contact));
    Q_EMIT saved(contact);
}

/// That somebody has the address already stands where it is typed.
static Task<> tellAtEmail(Task<> saving)
{
    std::optional<BackendError> known;
    try {
        co_await saving;
    } catch (const BackendError &error) {
        if (!says(error, "contact_exists"))
            throw;
        known = error;
    }
    // The lambda keeps its own copy of the error, since the text may be asked for long after the
    // catch block is gone.
    if (known)
        throw Refusal([known] { return contactErrorText(*known); }, "email");
}

void ContactEditorState::save(const QString &firstName, const QString &lastName, const QString &email, const QString &phone)
{
    InstitutionContact contact{.id = m_contactId,
        .firstName = firstName.trimmed(),
        .lastName = lastName.trimmed(),
        .email = email.trimmed().toLower(),
        .phone = phone};
    act(
        m_saving, [this, contact] { return tellAtEmail(contact.id.isEmpty() ? create(contact) : change(contact)); },
        contactErrorText);
}

#include "moc_contacteditor.cpp"
