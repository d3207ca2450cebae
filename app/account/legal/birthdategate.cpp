#include "birthdategate.h"

#include "backendclient.h"
#include "birthdate.h"

BirthDateGateState::BirthDateGateState()
    : m_lookUp(this, "[BIRTH] no se pudo leer la fecha de nacimiento:", [this] { return load(); })
{
    m_lookUp.start();
}

/// A person without a profile isn't asked.
static Task<bool> isBirthDateMissing()
{
    const QString id = backend().currentUserId();
    if (id.isEmpty())
        co_return false;
    const auto profile = co_await backend().from("profiles").select("birth_date").eq("id", id).maybeRow();
    co_return profile && profile->value("birth_date").isNull();
}

Task<> BirthDateGateState::load()
{
    try {
        open(!co_await whileShown(isBirthDateMissing()));
    } catch (const BackendError &) {
        // Whoever can't be checked comes in, and is asked as soon as that is known.
        open(true);
        throw;
    }
}

void BirthDateGateState::open(bool open)
{
    m_open = open;
    m_asking = !open;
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
    try {
        co_await whileShown(backend().call("set_my_birth_date", {{"p_birth", date}}));
    } catch (const BackendError &error) {
        if (error.message.contains("underage"))
            m_errorText = tr("Tenés que ser mayor de %1 años para usar la app.").arg(minimumAge);
        else if (!error.message.contains("birth_date_locked")) // given meanwhile, on another computer
            m_errorText = errorUserText(error);
    }
    m_busy = false;
    open(m_errorText.isEmpty());
}
