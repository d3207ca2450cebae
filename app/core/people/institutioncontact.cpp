/*
 * Loads, creates, changes and deletes the contacts of an institution, and turns refusals into
 * texts for the user. Rows become an InstitutionContact in parseInstitutionContact(), and
 * parametersOf() gives the part of it that is sent. Each change goes through the functions of
 * once.h with a question that tells from the stored row whether it has arrived, so a lost answer
 * doesn't pass for a failure.
 */
#include "institutioncontact.h"

#include "backendclient.h"
#include "fields.h"
#include "once.h"
#include "refusedanswer.h"

// Keyed by the service's error codes. The texts are only marked for translation here, because the
// table is built once, whatever the language; the first entry is their translation context.
static const RefusalTexts refusals{"InstitutionContact",
    {
        {"not_authorized", QT_TRANSLATE_NOOP("InstitutionContact", "No tenés permiso sobre esta institución.")},
        {"contact_exists", QT_TRANSLATE_NOOP("InstitutionContact", "Ese email ya es un contacto de esta institución.")},
        {"invalid_email", QT_TRANSLATE_NOOP("InstitutionContact", "Email inválido.")},
        {"invalid_name", QT_TRANSLATE_NOOP("InstitutionContact", "Nombre y apellido son obligatorios.")},
        {"contact_not_found", QT_TRANSLATE_NOOP("InstitutionContact", "El contacto no existe.")},
        {"contact_registered",
            QT_TRANSLATE_NOOP("InstitutionContact",
                "Esta persona ya se registró: sus datos los maneja ella. Desde su ficha podés editar los datos de la institución o quitarla.")},
        {"has_enrollments",
            QT_TRANSLATE_NOOP("InstitutionContact",
                "Tiene inscripciones en la institución: es alumno. Para sacarlo usá \"Quitar de la institución\" desde su ficha.")},
        {"has_activity",
            QT_TRANSLATE_NOOP(
                "InstitutionContact", "Tiene compras u otra actividad registrada: quitalo de la institución desde su ficha.")},
        {"mfa_enrollment_required",
            QT_TRANSLATE_NOOP("InstitutionContact",
                "Para editar o eliminar usuarios tenés que activar la verificación en dos pasos (Perfil → Verificación en dos pasos).")},
        {"mfa_required",
            QT_TRANSLATE_NOOP("InstitutionContact", "Confirmá tu verificación en dos pasos para hacer este cambio.")},
    }};

QString contactErrorText(const std::exception &error)
{
    return refusals.textFor(error);
}

// Trims each text, so that stored values enter the comparisons below without outer spaces.
InstitutionContact parseInstitutionContact(const QJsonObject &row)
{
    const auto text = [&row](const char *column) { return textOf(row[QLatin1String(column)]).trimmed(); };
    return {
        .id = text("id"),
        .firstName = text("first_name"),
        .lastName = text("last_name"),
        .email = text("email"),
        .phone = text("phone"),
        .whatsappPhone = text("whatsapp_phone"),
        .address = text("address"),
        .city = text("city"),
        .province = text("province"),
        .postalCode = text("postal_code"),
        .identificationType = text("identification_type"),
        .identificationNumber = text("identification_number"),
    };
}

// Prefers the contact linked to the user's account, and tries the email only when there is none,
// as with a contact written down before the person registered. Gives an empty contact when neither
// is found, where loadInstitutionContact() throws.
Task<InstitutionContact> loadStudentContactRecord(QString userId, QString institutionId, QString email)
{
    const auto find = [institutionId](const char *column, const QString &value) {
        return backend().from("contacts").eq("organization_id", institutionId).eq(column, value).limit(1).maybeRow();
    };
    std::optional<QJsonObject> row = co_await find("registered_user_id", userId);
    // An empty email is left out, since it would match any contact stored with an empty one.
    if (!row && !email.isEmpty())
        row = co_await find("email", email.toLower());
    co_return row ? parseInstitutionContact(*row) : InstitutionContact();
}

Task<InstitutionContact> loadInstitutionContact(QString id)
{
    const std::optional<QJsonObject> row = co_await backend().from("contacts").eq("id", id).maybeRow();
    // Uses a code from the table above, so that a missing contact can be explained like a refusal
    // of the service.
    if (!row)
        throw BackendError(BackendError::Kind::Database, "contact_not_found", {}, 404);
    co_return parseInstitutionContact(*row);
}

// Serves for sending and for comparing. A field added here is written by both calls and also has
// to match before a change counts as stored; address, city and the others take no part in either.
static QJsonObject parametersOf(const InstitutionContact &contact)
{
    return {{"p_email", contact.email}, {"p_first", contact.firstName}, {"p_last", contact.lastName}, {"p_phone", contact.phone}};
}

// Gives the id of the new contact. If the answer is lost, makeOnce() compares what alike finds
// with what it found before the first try: nothing before and one id now means that this contact
// was made.
Task<QString> createInstitutionContact(QString institutionId, InstitutionContact contact)
{
    const auto send = [&]() -> Task<QString> {
        QJsonObject parameters = parametersOf(contact);
        parameters["p_org"] = institutionId;
        co_return textOf(co_await backend().call("create_contact", parameters));
    };
    // A colleague may just have written down the same person, with more or with something else.
    const auto alike = [&]() -> Task<QStringList> {
        auto same = backend().from("contacts").eq("organization_id", institutionId).eq("email", contact.email);
        const std::optional<QJsonObject> row = co_await same.maybeRow();
        // The same email alone isn't enough. If the stored phone differs from the one sent, the
        // row is taken for somebody else's, the list stays empty and the failure is reported.
        const bool isMine = row && parametersOf(parseInstitutionContact(*row)) == parametersOf(contact);
        co_return isMine ? QStringList{textOf((*row)["id"])} : QStringList();
    };
    co_return co_await detached::makeOnce("contact " + institutionId + ' ' + contact.email, send, alike);
}

Task<> updateInstitutionContact(InstitutionContact contact)
{
    QJsonObject parameters = parametersOf(contact);
    parameters["p_contact_id"] = contact.id;
    const auto send = [&]() -> Task<> { co_await backend().call("update_org_contact", parameters); };
    // Reads the contact anew and compares just the four fields that were sent, so a change
    // elsewhere in the row doesn't make the update look lost.
    const auto isSaved = [&]() -> Task<bool> {
        co_return parametersOf(co_await loadInstitutionContact(contact.id)) == parametersOf(contact);
    };
    co_await detached::once("contact " + contact.id, send, isSaved);
}

Task<> deleteInstitutionContact(QString contactId)
{
    const auto send = [&]() -> Task<> { co_await backend().call("delete_org_contact", {{"p_contact_id", contactId}}); };
    const auto isGone = [&]() -> Task<bool> {
        co_return !co_await backend().from("contacts").select("id").eq("id", contactId).maybeRow();
    };
    // Has a key of its own, apart from that of updateInstitutionContact(), so an unanswered edit
    // of the same contact isn't mistaken for an unanswered deletion.
    co_await detached::once("delete contact " + contactId, send, isGone);
}

#include "moc_institutioncontact.cpp"
