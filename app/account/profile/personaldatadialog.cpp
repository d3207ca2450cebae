#include "personaldatadialog.h"

#include "applog.h"
#include "authclient.h"
#include "backendclient.h"
#include "currentprofilestore.h"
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
    try {
        auto query = backend().from("profiles").select("first_name,last_name,phone,email").eq("id", session->userId);
        const QJsonObject row = co_await whileShown(query.row());
        m_userId = session->userId;
        m_firstName = row["first_name"].toString();
        m_lastName = row["last_name"].toString();
        m_phone = row["phone"].toString();
        m_email = row["email"].toString(session->email);
        Q_EMIT ready();
    } catch (const std::exception &error) {
        debugLog("PROFILE", QString("load for edit error: ") + error.what());
        snackBars().show(tr("No se pudieron cargar tus datos: %1").arg(errorUserText(error)), SnackBars::Error);
    }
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
    const QString firstName = m_firstName.trimmed();
    const QString lastName = m_lastName.trimmed();
    const QString phone = m_phone.trimmed();
    if (firstName.isEmpty())
        throw Refusal([] { return tr("El nombre es obligatorio."); });
    if (lastName.isEmpty())
        throw Refusal([] { return tr("El apellido es obligatorio."); });
    if (backend().currentUserId().isEmpty())
        throw Refusal([] { return tr("No hay sesión activa."); });
    const QJsonObject values{
        {"first_name", firstName}, {"last_name", lastName}, {"phone", phone.isEmpty() ? QJsonValue() : QJsonValue(phone)}};
    auto query = backend().from("profiles").select("id").eq("id", m_userId);
    co_await whileShown(changeRow(query, values, tr("guardar tus datos")));
    co_await whileShown(shared<CurrentProfileStore>().hydrate());
    Q_EMIT saved();
}

#include "moc_personaldatadialog.cpp"
