/*
 * Shows, edits and exports a student's contact record at an institution, along with two consents.
 * contact() fills gaps in the record from the profile, and editing, saving and exporting all build
 * on it. An edit runs from begin(), which notes what the form started from, to store(), which
 * reads the record again, merges in what was changed elsewhere, and then updates the row or
 * inserts one.
 */
#include "studentdata.h"

#include "backendclient.h"
#include "csv.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "once.h"
#include "savefile.h"
#include "snackbars.h"

#include <QRegularExpression>

QString StudentConsent::timeText() const
{
    return formatLocalDateTime(at);
}

static Task<StudentConsent> loadConsent(QString type, QString userId, QString institutionId)
{
    // Newest first and one row only, so the latest answer counts: accepted in March and rejected
    // in May gives rejected.
    const QJsonArray rows = co_await backend()
                                .from("legal_acceptances")
                                .select("accepted, accepted_at")
                                .eq("user_id", userId)
                                .eq("organization_id", institutionId)
                                .eq("document_type", type)
                                .order("accepted_at", TableQuery::Descending)
                                .limit(1)
                                .rows();
    // No row leaves the answer empty, which is neither yes nor no; the export writes it as "sin
    // registro".
    if (rows.isEmpty())
        co_return {};
    co_return {
        .answer = rows[0]["accepted"].toBool(true) ? "accepted" : "rejected", .at = parseTimestamp(rows[0]["accepted_at"])};
}

static Task<StudentConsents> loadStudentConsents(QString userId, QString institutionId)
{
    auto marketing = loadConsent("org_marketing", userId, institutionId);
    StudentConsents consents{.data = co_await loadConsent("org_data_processing", userId, institutionId)};
    // Both have to succeed: an exception from either one leaves m_consents as it was.
    consents.marketing = co_await std::move(marketing);
    co_return std::move(consents);
}

StudentDataState::StudentDataState() : m_institutionId(shared<InstitutionContextStore>().current().id) {}

void StudentDataState::reload()
{
    read(
        m_reading, loadStudentContactRecord(m_profile.id, m_institutionId, m_profile.email),
        [this](const InstitutionContact &contact) { m_contact = contact; },
        [](const std::exception &error) {
            return tr("No se pudieron cargar los datos de la ficha: %1").arg(errorUserText(error));
        });
    // Has a Reading of its own, so the record and the consents can fail or be loaded one without
    // the other.
    reloadConsents();
}

void StudentDataState::reloadConsents()
{
    read(m_consentsReading, loadStudentConsents(m_profile.id, m_institutionId),
        [this](const StudentConsents &consents) { m_consents = consents; });
}

InstitutionContact StudentDataState::contact() const
{
    // Completes a copy, so m_contact stays what was stored. A record without a first name shows
    // that of the profile, while an empty phone stays empty.
    InstitutionContact contact = m_contact;
    const auto complete = [](QString &text, const QString &otherwise) {
        if (text.isEmpty())
            text = otherwise;
    };
    complete(contact.firstName, m_profile.firstName);
    complete(contact.lastName, m_profile.lastName);
    complete(contact.email, m_profile.email);
    return contact;
}

void StudentDataState::save(const InstitutionContact &edited)
{
    act(
        m_saving, [this, edited] { return store(edited); },
        [](const std::exception &error) {
            return tr("No se pudieron guardar los datos: %1").arg(backendErrorOrConnectionText(error));
        });
}

// Ties each column that can be edited to its field. valuesOf() and the merge in store() both walk
// it, so a new field belongs here and among the labels in store(). The email isn't listed, so an
// edit can't change it.
static const std::pair<const char *, QString InstitutionContact::*> columns[]{
    {"first_name", &InstitutionContact::firstName},
    {"last_name", &InstitutionContact::lastName},
    {"phone", &InstitutionContact::phone},
    {"whatsapp_phone", &InstitutionContact::whatsappPhone},
    {"address", &InstitutionContact::address},
    {"city", &InstitutionContact::city},
    {"province", &InstitutionContact::province},
    {"postal_code", &InstitutionContact::postalCode},
    {"identification_type", &InstitutionContact::identificationType},
    {"identification_number", &InstitutionContact::identificationNumber},
};

static QJsonObject valuesOf(const InstitutionContact &contact)
{
    QJsonObject values;
    // Trimmed, with blank text as null, so that stray spaces don't count as a change when two
    // records are compared.
    for (const auto &[column, field] : columns)
        values[QLatin1String(column)] = orNull((contact.*field).trimmed());
    if (values.value("identification_number").isNull()) // without it the type means nothing
        values["identification_type"] = QJsonValue();
    return values;
}

void StudentDataState::begin()
{
    // Drops what an earlier edit left, then notes the present values as the starting point that
    // store() compares with.
    m_row.forget();
    m_row.take(valuesOf(contact()), {});
}

Task<> StudentDataState::store(InstitutionContact edited)
{
    static const FieldNames names{"StudentDataEditDialog",
        {
            {"first_name", QT_TRANSLATE_NOOP("StudentDataEditDialog", "Nombre")},
            {"last_name", QT_TRANSLATE_NOOP("StudentDataEditDialog", "Apellido")},
            {"phone", QT_TRANSLATE_NOOP("StudentDataEditDialog", "Teléfono de contacto")},
            {"whatsapp_phone", QT_TRANSLATE_NOOP("StudentDataEditDialog", "WhatsApp de contacto (no verificado)")},
            {"address", QT_TRANSLATE_NOOP("StudentDataEditDialog", "Dirección")},
            {"city", QT_TRANSLATE_NOOP("StudentDataEditDialog", "Localidad")},
            {"province", QT_TRANSLATE_NOOP("StudentDataEditDialog", "Provincia")},
            {"postal_code", QT_TRANSLATE_NOOP("StudentDataEditDialog", "Código postal")},
            {"identification_type", QT_TRANSLATE_NOOP("StudentDataEditDialog", "Tipo")},
            {"identification_number", QT_TRANSLATE_NOOP("StudentDataEditDialog", "Nº de identificación")},
        }};
    // Has to happen before m_contact is read again below; otherwise the starting point would
    // already hold the changes of others.
    if (m_row.stored().isEmpty())
        begin();
    // The type isn't stored without the number.
    if (edited.identificationNumber.trimmed().isEmpty() && edited.identificationType != "DNI" &&
        edited.identificationType != contact().identificationType)
        throw Refusal([] { return tr("Falta el número."); }, "identification_number");
    // A colleague may have written a copy since, or an attempt whose answer was lost.
    m_contact = co_await whileShown(loadStudentContactRecord(m_profile.id, m_institutionId, m_profile.email));
    // For a student without a record the id is empty, while names and email come from the profile.
    const InstitutionContact before = contact();
    // Columns named here take the stored value instead of the one in the form. If phone is among
    // them, with 222 stored and 111 in the form, edited goes on with 222.
    const QJsonObject news = m_row.take(valuesOf(before), valuesOf(edited));
    for (const auto &[column, field] : columns) {
        if (news.contains(QLatin1String(column)))
            edited.*field = before.*field;
    }
    // Hands the merged values out before saving, so whoever listens has them even if the save then
    // fails.
    if (!news.isEmpty())
        Q_EMIT merged(edited);
    QJsonObject changes = m_row.toSave(valuesOf(edited), names);
    for (const char *name : {"first_name", "last_name"}) { // an emptied one stays what it was
        if (changes.value(QLatin1String(name)).isNull())
            changes.remove(QLatin1String(name));
    }

    // Both lambdas refer to locals of store(), which is fine only as long as once() is awaited
    // before it ends.
    const auto send = [&]() -> Task<> {
        // The id decides: with one the row is updated, without one a row is inserted and linked to
        // the student's user.
        if (!before.id.isEmpty()) {
            changes["updated_at"] = changeTime();
            co_return show(co_await whileShown(backend().from("contacts").eq("id", before.id).update(changes)));
        }
        QJsonObject row{{"organization_id", m_institutionId}, {"email", before.email.toLower()}, {"first_name", before.firstName},
            {"last_name", before.lastName}, {"status", "registrado"}, {"registered_user_id", m_profile.id},
            {"registered_at", changeTime()}};
        // Laid over the values from the profile, so an edited name wins over the one put in above.
        for (auto change = changes.constBegin(); change != changes.constEnd(); ++change)
            row[change.key()] = change.value();
        show(co_await whileShown(backend().from("contacts").insert(row)));
    };
    // Tells whether the edit is already stored: the record must exist and agree with it in each of
    // the columns, after trimming. It also leaves the record just read in m_contact.
    const auto isSaved = [&]() -> Task<bool> {
        m_contact = co_await whileShown(loadStudentContactRecord(m_profile.id, m_institutionId, m_profile.email));
        co_return !m_contact.id.isEmpty() && valuesOf(contact()) == valuesOf(edited);
    };
    // A student without a record gets one even when nothing was edited. An existing record without
    // changes isn't written, yet saved() follows all the same.
    if (before.id.isEmpty() || !changes.isEmpty())
        co_await once("data of " + m_profile.id, send, isSaved);
    // Reached only on success. After an exception the starting point remains, for another try to
    // compare with.
    m_row.forget();
    snackBars().show(tr("Datos de la ficha guardados."), SnackBars::Success);
    Q_EMIT saved();
}

void StudentDataState::show(const QJsonArray &stored)
{
    // An answer without rows means that nothing was written, so it has to fail here, before the
    // first row is used.
    if (stored.isEmpty())
        throw Refusal([] { return tr("No se pudieron guardar los datos: no tenés permiso, o la ficha ya no existe."); });
    m_contact = parseInstitutionContact(stored[0].toObject());
}

static QString consentCsvText(const StudentConsent &consent)
{
    if (consent.answer.isEmpty())
        return "sin registro";
    // When there is no time to show, trimmed() takes off the space left after the word.
    return ((consent.answer == "accepted" ? "aceptado " : "rechazado ") + consent.timeText()).trimmed();
}

void StudentDataState::exportCsv()
{
    // Without this a consent not read yet would be exported as "sin registro", as if there had
    // been no answer.
    if (!m_reading.loaded || !m_consentsReading.loaded)
        return;
    const InstitutionContact contact = this->contact();
    // Titles and values are matched by position alone, 13 of each, so a new column has to go into
    // both lists at the same place.
    const QByteArray text = csvText({"nombre", "apellido", "email", "telefono_contacto", "whatsapp_contacto", "direccion",
                                        "localidad", "provincia", "codigo_postal", "identificacion_tipo", "identificacion_numero",
                                        "consentimiento_tratamiento_datos", "consentimiento_marketing"},
        {{contact.firstName, contact.lastName, contact.email, contact.phone, contact.whatsappPhone, contact.address, contact.city,
            contact.province, contact.postalCode, contact.identificationType, contact.identificationNumber,
            consentCsvText(m_consents.data), consentCsvText(m_consents.marketing)}});
    // Each character outside this set becomes an underscore in the file name: "ana+b" turns into
    // "ana_b".
    static const QRegularExpression others("[^A-Za-z0-9@._-]");
    // The content function carries its own copy of the text, since it may be called after
    // exportCsv() has returned.
    runDetached(saveFile({
        .title = tr("Exportar datos del alumno"),
        .name = "datos_" + QString(contact.email).replace(others, "_") + ".csv",
        .content = [text]() -> Task<QByteArray> { co_return QByteArray(text); },
        .saved = tr("Datos exportados (sin biométricos)."),
        .failed = tr("No se pudo exportar:"),
    }));
}

#include "moc_studentdata.cpp"
