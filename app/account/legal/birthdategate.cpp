#include "birthdategate.h"

#include "applog.h"
#include "backendclient.h"
#include "birthdate.h"

/// A person without a profile isn't asked, nor is anybody while the backend doesn't answer.
static Task<bool> isBirthDateMissing()
{
    const QString id = backend().currentUserId();
    if (id.isEmpty())
        co_return false;
    try {
        const auto profile = co_await backend().from("profiles").select("birth_date").eq("id", id).maybeRow();
        co_return profile && profile->value("birth_date").isNull();
    } catch (const BackendError &error) {
        debugLog("BIRTH", QString("no se pudo leer la fecha de nacimiento: ") + error.what());
        co_return false;
    }
}

Task<> BirthDateGateState::load()
{
    m_asking = co_await whileShown(isBirthDateMissing());
    m_open = !m_asking;
    Q_EMIT changed();
}

void BirthDateGateState::choose(int day, int month, int year)
{
    m_day = day;
    m_month = month;
    m_year = year;
    m_errorText.clear();
    Q_EMIT changed();
}

void BirthDateGateState::save()
{
    if (m_busy)
        return;
    m_errorText = validateBirthDate(m_day, m_month, m_year);
    m_busy = m_errorText.isEmpty();
    Q_EMIT changed();
    if (m_busy)
        runDetached(send());
}

Task<> BirthDateGateState::send()
{
    const QString date = QDate(m_year, m_month, m_day).toString(Qt::ISODate);
    QString errorText;
    try {
        co_await whileShown(backend().call("set_my_birth_date", {{"p_birth", date}}));
        m_open = true;
    } catch (const BackendError &error) {
        if (error.kind != BackendError::Kind::Database)
            errorText = tr("No se pudo guardar. Revisá tu conexión y probá de nuevo.");
        else if (error.message.contains("birth_date_locked"))
            m_open = true; // It was given meanwhile, on another computer.
        else if (error.message.contains("underage"))
            errorText = tr("Tenés que ser mayor de %1 años para usar la app.").arg(minimumAge);
        else
            errorText = tr("No se pudo guardar tu fecha de nacimiento. Probá de nuevo.");
    }
    m_asking = !m_open;
    m_busy = false;
    m_errorText = errorText;
    Q_EMIT changed();
}
