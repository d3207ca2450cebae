/*
 * Looks up whether the profile lacks a birth date, and if so keeps the gate closed until one has
 * been sent. choose() stores the parts, and save() checks them here before the backend does.
 */
#include "birthdategate.h"

#include "backendclient.h"
#include "birthdate.h"

/// A person without a profile isn't asked.
static Task<bool> isBirthDateMissing()
{
    const QString id = backend().currentUserId();
    if (id.isEmpty())
        co_return false;
    const auto profile = co_await backend().from("profiles").select("birth_date").eq("id", id).maybeRow();
    // Only an explicit null counts as missing; a field absent from the row is undefined, which
    // isn't null.
    co_return profile && profile->value("birth_date").isNull();
}

BirthDateGateState::BirthDateGateState() : m_lookUp(this, isBirthDateMissing, [this](bool missing) { m_asking = missing; })
{
    // Run here and not in the initializer, when the members declared after m_lookUp have their
    // starting values too.
    m_lookUp.run();
}

void BirthDateGateState::choose(int day, int month, int year)
{
    m_day = day;
    m_month = month;
    m_year = year;
    m_saving.clearFailure();
    Q_EMIT changed();
}

void BirthDateGateState::save()
{
    act(m_saving, [this] { return send(); });
}

Task<> BirthDateGateState::send()
{
    const auto problem = [day = m_day, month = m_month, year = m_year] { return validateBirthDate(day, month, year); };
    if (!problem().isEmpty())
        throw Refusal(problem);
    const QString date = QDate(m_year, m_month, m_day).toString(Qt::ISODate);
    try {
        co_await whileShown(backend().call("set_my_birth_date", {{"p_birth", date}}));
    } catch (const BackendError &error) {
        if (says(error, "underage"))
            throw Refusal([] { return tr("Tenés que ser mayor de %1 años para usar la app.").arg(minimumAge); });
        if (!says(error, "birth_date_locked")) // given meanwhile, on another computer
            throw;
    }
    // Also reached when the date was already locked.
    m_asking = false;
}

#include "moc_birthdategate.cpp"
