/*
 * Reads the billing state of an institution, calls the backend's billing functions and words their
 * refusals. parseBillingStatus() keeps plain moments as they come, but sends the dates on which
 * something runs out through parseDeadline(), which turns an end into the last moment before it.
 * Errors from the reads and calls reach the caller, who can pass them to billingErrorText().
 */
#include "billing.h"

#include "backendclient.h"
#include "dates.h"
#include "fields.h"
#include "refusedanswer.h"

bool BillingStatus::isLive() const
{
    // The status alone isn't enough: "active" without a subscription isn't live.
    return hasSubscription && (status == "active" || status == "trialing" || isPastDue());
}

QDateTime parseDeadline(const QJsonValue &value)
{
    // Converted to UTC first, because the test for midnight below is meant in UTC: 21:00 at -03:00
    // is midnight there and counts as the end of a day.
    const QDateTime end = parseTimestamp(value).toUTC();
    // Without a valid end there is nothing to step back from, so the result is an invalid date as
    // well.
    if (!end.isValid())
        return {};
    // An end of 1 May, 00:00 UTC, falls back to 30 April, and that date and time are then taken as
    // local, so people see 30 April in any time zone. An end at 15:30 remains a moment in UTC.
    const QDateTime last = lastMomentBefore(end);
    // The end of a day is the end of that day wherever one is.
    return end.time() == QTime(0, 0) ? QDateTime(last.date(), last.time()) : last;
}

BillingStatus parseBillingStatus(const QJsonObject &answer)
{
    // Comparing with `true` accepts a JSON true alone: a missing field, null, 1 or "true" all give
    // false. The fields must keep the order of their declaration.
    return {
        .hasSubscription = answer["has_subscription"] == true,
        .subscriptionPlan = textOf(answer["subscription_plan"]),
        .status = textOf(answer["status"]),
        .interval = textOf(answer["interval"]),
        .currentPeriodEnd = parseTimestamp(answer["current_period_end"]),
        .cancelAtPeriodEnd = answer["cancel_at_period_end"] == true,
        .managedByContract = answer["managed_by_contract"] == true,
        .suspended = answer["suspended"] == true,
        .suspendedAt = parseTimestamp(answer["suspended_at"]),
        .archivedAt = parseTimestamp(answer["archived_at"]),
        .archiveAt = parseTimestamp(answer["archive_at"]),
        .decisionAt = parseTimestamp(answer["decision_at"]),
        .graceEndsAt = parseDeadline(answer["grace_ends_at"]),
        .paidThrough = parseDeadline(answer["paid_through"]),
        .studentsAccessUntil = parseDeadline(answer["students_access_until"]),
        .renewalDueAt = parseDeadline(answer["renewal_due_at"]),
    };
}

Task<BillingStatus> loadBillingStatus(QString institutionId)
{
    co_return parseBillingStatus(requireObject(co_await backend().call("org_billing_status", {{"p_org", institutionId}})));
}

// The parameters are taken by value because a coroutine can outlive the arguments of its caller.
// An answer that is no object comes back as an empty one, so callers must check for the fields
// they need.
Task<QJsonObject> invokeBillingFunction(QString function, QJsonObject body)
{
    co_return (co_await backend().invoke(function, body)).toObject();
}

// Gives no general text for other errors, unlike a table with a third argument; billingErrorText()
// supplies one.
static const RefusalTexts refusals{"Billing",
    {
        {"unpaid_subscription",
            QT_TRANSLATE_NOOP(
                "Billing", "Hay un pago pendiente de la suscripción anterior. Regularizalo desde \"Facturación\".")},
        {"already_subscribed",
            QT_TRANSLATE_NOOP(
                "Billing", "La institución ya tiene una suscripción. Usá \"Cambiar a este plan\" o \"Facturación\".")},
        {"managed_by_contract",
            QT_TRANSLATE_NOOP("Billing", "El plan de esta institución se gestiona por contrato. Escribinos para cambiarlo.")},
        {"price_not_synced",
            QT_TRANSLATE_NOOP("Billing", "El cobro en línea todavía no está habilitado. Escribinos y lo resolvemos.")},
        {"stripe_not_configured",
            QT_TRANSLATE_NOOP("Billing", "El cobro en línea todavía no está habilitado. Escribinos y lo resolvemos.")},
        {"plan_not_available", QT_TRANSLATE_NOOP("Billing", "Ese plan no está disponible para contratar en línea.")},
        {"no_customer", QT_TRANSLATE_NOOP("Billing", "Todavía no hay datos de facturación para esta institución.")},
        {"no_active_subscription",
            QT_TRANSLATE_NOOP(
                "Billing", "No hay una suscripción activa. Si hay un pago pendiente, regularizalo desde \"Facturación\".")},
        {"same_plan", QT_TRANSLATE_NOOP("Billing", "Ya tenés ese plan con esa facturación.")},
        {"exceeds_limits", QT_TRANSLATE_NOOP("Billing", "El uso actual supera los topes de ese plan.")},
        {"requires_annual_plan",
            QT_TRANSLATE_NOOP("Billing",
                "El plan mensual admite cursos, programas y carreras de hasta 3 meses. Hay publicados de mayor duración: elegí "
                "el plan anual o cambiá su duración.")},
        {"forbidden", QT_TRANSLATE_NOOP("Billing", "Solo un administrador de la institución puede hacer esto.")},
        {"stripe_failed",
            QT_TRANSLATE_NOOP(
                "Billing", "Stripe rechazó la operación. Revisá el medio de pago en \"Facturación\" y probá de nuevo.")},
        {"bad_response", QT_TRANSLATE_NOOP("Billing", "Respuesta inválida del servidor.")},
    }};

QString billingErrorText(const std::exception &error)
{
    const QString known = refusals.find(error);
    // An error without an entry in the table gets the wording of errorUserText().
    return known.isEmpty() ? errorUserText(error) : known;
}
