/*
 * Shows how an institution pays and lets the operator note a manual payment. load() and write()
 * pass each billing status to show(), which replaces m_status but changes the form's m_yearly and
 * m_paidThrough only where m_row reports news. save() first asks for a confirmation if the date
 * would lead to a suspension, then write() reads again, checks for conflicts, sends and confirms.
 */
#include "institutionbilling.h"

#include "backendclient.h"
#include "clock.h"
#include "dates.h"
#include "once.h"
#include "refusedanswer.h"
#include "states.h"

void InstitutionBillingState::setInstitutionId(const QString &id)
{
    m_institutionId = id;
    // An empty id is only stored, as there is no billing to ask for.
    if (!id.isEmpty())
        load();
}

void InstitutionBillingState::load()
{
    read(m_reading, loadBillingStatus(m_institutionId), [this](const BillingStatus &status) { show(status); });
}

static QJsonObject valuesOf(bool yearly, const QDate &paidThrough)
{
    // The service's values and the typed ones both go through here, so that m_row compares like
    // with like. An invalid date becomes an empty text.
    return {{"yearly", yearly}, {"paid_through", paidThrough.toString(Qt::ISODate)}};
}

QJsonObject InstitutionBillingState::typed() const
{
    return valuesOf(m_yearly, m_paidThrough);
}

void InstitutionBillingState::show(const BillingStatus &status)
{
    m_status = status;
    // What isn't among the news keeps what the person typed. An interval other than "month", also
    // an empty one, counts as yearly.
    const QJsonObject news = m_row.take(valuesOf(status.interval != "month", status.paidThrough.date()), typed());
    if (news.contains("yearly"))
        m_yearly = news["yearly"].toBool();
    if (news.contains("paid_through"))
        m_paidThrough = status.paidThrough.date();
}

QString InstitutionBillingState::cardText() const
{
    const QString period = m_status.interval == "year" ? tr("anual") : tr("mensual");
    const QString state = stateOf("billing", m_status.status).text.toLower();
    return m_status.paidThrough.isValid()
        ? tr("Paga con tarjeta por Stripe (%1, estado: %2). El período lo maneja Stripe; último período cobrado hasta "
             "el %3.")
              .arg(period, state, formatLocalDate(m_status.paidThrough))
        : tr("Paga con tarjeta por Stripe (%1, estado: %2). El período lo maneja Stripe.").arg(period, state);
}

QString InstitutionBillingState::suspensionText() const
{
    if (!m_status.suspended)
        return {};
    QStringList parts{m_status.suspendedAt.isValid() ? tr("SUSPENDIDA desde el %1").arg(formatLocalDate(m_status.suspendedAt))
                                                     : tr("SUSPENDIDA")};
    if (m_status.studentsAccessUntil.isValid())
        parts.append(tr("alumnos hasta el %1").arg(formatLocalDate(m_status.studentsAccessUntil)));
    // An archiving that has happened takes the place of the planned one, so the two never stand
    // together.
    if (m_status.archivedAt.isValid())
        parts.append(tr("ARCHIVADA"));
    else if (m_status.archiveAt.isValid())
        parts.append(tr("se archiva el %1").arg(formatLocalDate(m_status.archiveAt)));
    return parts.join(" · ");
}

static const RefusalTexts refusals{"InstitutionBillingState",
    {
        {"requires_annual_plan",
            QT_TRANSLATE_NOOP("InstitutionBillingState",
                "Tiene publicados cursos, programas o carreras de más de 3 meses: solo puede ser anual.")},
        {"managed_by_stripe",
            QT_TRANSLATE_NOOP("InstitutionBillingState", "La institución paga por Stripe: el período lo maneja Stripe.")},
        {"not_authorized", QT_TRANSLATE_NOOP("InstitutionBillingState", "Solo un operador puede hacer esto.")},
    }};

void InstitutionBillingState::save(bool maySuspend)
{
    // From the eighth day after the paid date, by the UTC day of the service clock, suspends() is
    // emitted and nothing is saved; save(true) then goes through. Paid until 1 March, 8 March
    // still saves at once and 9 March asks. An institution already suspended isn't asked about,
    // and an invalid date goes on to write(), which refuses it.
    if (!maySuspend && m_paidThrough.isValid() && !m_status.suspended &&
        m_paidThrough.addDays(8) <= Clock::ofService().toUTC().date())
        return void(Q_EMIT suspends());
    act(m_saving, [this] { return write(); }, [](const std::exception &error) { return refusals.textFor(error); });
}

Task<> InstitutionBillingState::write()
{
    static const FieldNames names{"InstitutionBillingCard",
        {
            {"yearly", QT_TRANSLATE_NOOP("InstitutionBillingCard", "Anual")},
            {"paid_through", QT_TRANSLATE_NOOP("InstitutionBillingCard", "Pagado hasta (inclusive)")},
        },
        [](const QString &, const QJsonValue &value) {
            const QDate day = QDate::fromString(value.toString(), Qt::ISODate);
            return day.isValid() ? formatDateDayMonthYear(day.startOfDay()) : QString();
        }};
    // Has to come before the check and the copies: it brings in what a colleague saved meanwhile,
    // and may change the form's values.
    show(co_await whileShown(loadBillingStatus(m_institutionId)));
    m_row.requireUndisputed(typed(), names);
    // Copied after show() and before sending, so that typing during the save changes neither what
    // is sent nor what isSaved looks for.
    const QDate day = m_paidThrough;
    const bool yearly = m_yearly;
    if (!day.isValid())
        throw Refusal([] { return tr("Elegí la fecha \"pagado hasta\"."); }, "paidThrough");
    const auto send = [&]() -> Task<> {
        co_await whileShown(backend().call("master_set_manual_billing",
            {{"p_org", m_institutionId}, {"p_interval", yearly ? "year" : "month"},
                {"p_paid_through", day.toString(Qt::ISODate)}}));
    };
    // Both values have to match what was sent. Equal ones count as saved whoever put them there.
    const auto isSaved = [&]() -> Task<bool> {
        const BillingStatus now = co_await whileShown(loadBillingStatus(m_institutionId));
        co_return now.interval == (yearly ? "year" : "month") && now.paidThrough.date() == day;
    };
    co_await once("billing " + m_institutionId, send, isSaved);
    // The copies that were sent go in as the service's values, beside what the form holds by now,
    // which may have been edited since.
    m_row.take(valuesOf(yearly, day), typed());
    Q_EMIT saved(tr("Facturación guardada: %1, pagado hasta el %2.")
            .arg(yearly ? tr("anual") : tr("mensual"), formatDateDayMonthYear(day.startOfDay())));
    load();
}

#include "moc_institutionbilling.cpp"
