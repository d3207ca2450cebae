/*
 * Reads the person's name and phone into a form and writes back what was changed. open() runs
 * load(), which starts the form row afresh and fills it through readAgain(); save() runs write(),
 * which calls readAgain() once more before m_row works out the changes. Both run under m_action,
 * and m_userId, set by load(), decides which row is read and written.
 */
#include "personaldatadialog.h"

#include "applog.h"
#include "authclient.h"
#include "backendclient.h"
#include "currentprofilestore.h"
#include "fields.h"
#include "once.h"
#include "snackbars.h"

void PersonalDataDialogState::open()
{
    act(m_action, [this] { return load(); });
}

Task<> PersonalDataDialogState::load()
{
    const std::optional<Session> session = backend().auth().session();
    if (!session)
        co_return;
    m_row.forget();
    m_userId = session->userId;
    m_email = session->email;
    try {
        // ready() follows only a successful reading. A failure is logged and shown here and goes
        // no further, so act() doesn't get to see it.
        co_await readAgain();
        Q_EMIT ready();
    } catch (const std::exception &error) {
        debugLog("PROFILE", QString("load for edit error: ") + error.what());
        snackBars().show(tr("No se pudieron cargar tus datos: %1").arg(errorUserText(error)), SnackBars::Error);
    }
}

Task<> PersonalDataDialogState::readAgain()
{
    const auto row =
        co_await whileShown(backend().from("profiles").select("first_name,last_name,phone,email").eq("id", m_userId).row());
    const auto text = [&row](const char *column) { return row[QLatin1String(column)].toString().trimmed(); };
    // The session's email, set in load(), stays when the row holds no text for it.
    m_email = row["email"].toString(m_email);
    const QJsonObject news =
        m_row.take({{"first_name", text("first_name")}, {"last_name", text("last_name")}, {"phone", text("phone")}}, typed());
    // A field that is missing from `news` keeps what stands in the form: without "phone", value()
    // is undefined and toString() falls back to m_phone.
    m_firstName = news.value("first_name").toString(m_firstName);
    m_lastName = news.value("last_name").toString(m_lastName);
    m_phone = news.value("phone").toString(m_phone);
}

QJsonObject PersonalDataDialogState::typed() const
{
    // Trimmed just as readAgain() trims the stored texts, so that "Ana " typed over a stored "Ana"
    // is no change.
    return {{"first_name", m_firstName.trimmed()}, {"last_name", m_lastName.trimmed()}, {"phone", m_phone.trimmed()}};
}

static QString notSavedText(const std::exception &error)
{
    return PersonalDataDialogState::tr("No se pudo guardar: %1").arg(errorUserText(error));
}

void PersonalDataDialogState::save()
{
    act(m_action, [this] { return write(); }, notSavedText);
}

Task<> PersonalDataDialogState::write()
{
    static const FieldNames names{"PersonalDataDialog",
        {
            {"first_name", QT_TRANSLATE_NOOP("PersonalDataDialog", "Nombre")},
            {"last_name", QT_TRANSLATE_NOOP("PersonalDataDialog", "Apellido")},
            {"phone", QT_TRANSLATE_NOOP("PersonalDataDialog", "Teléfono")},
        }};
    // The refusals come before the first co_await, so an incomplete form causes no request.
    if (m_firstName.trimmed().isEmpty())
        throw Refusal([] { return tr("El nombre es obligatorio."); });
    if (m_lastName.trimmed().isEmpty())
        throw Refusal([] { return tr("El apellido es obligatorio."); });
    if (backend().currentUserId().isEmpty())
        throw Refusal([] { return tr("No hay sesión activa."); });
    co_await readAgain();
    QJsonObject changes = m_row.toSave(typed(), names);
    // The phone may be left blank, unlike the names, so its change goes through orNull() first.
    if (changes.contains("phone"))
        changes["phone"] = orNull(m_phone.trimmed());
    if (!changes.isEmpty())
        co_await whileShown(
            changeRow(backend().from("profiles").select("id").eq("id", m_userId), changes, tr("guardar tus datos")));
    // Runs even when there was nothing to write. saved() waits for it, so whoever listens finds
    // the shared store read anew.
    co_await whileShown(shared<CurrentProfileStore>().hydrate());
    Q_EMIT saved();
}

#include "moc_personaldatadialog.cpp"
