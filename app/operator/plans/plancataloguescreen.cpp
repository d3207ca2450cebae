/*
 * Lists the platform's plans without the operator's own ones, and has the prices at the payment
 * provider brought in line with them. load() fills the shared catalogue, and plans() filters what
 * it holds on every call, so the screen keeps no list of its own. syncPrices() runs sync() as an
 * action: the answer leaves as lines through pricesSynced(), a failure is worded by
 * syncErrorText().
 */
#include "plancataloguescreen.h"

#include "billing.h"
#include "fields.h"
#include "money.h"
#include "plancodes.h"
#include "platformplancatalogue.h"

/// One price of the provider's in words: "MW2 anual: USD 948 (reemplazado)".
static QString describePriceSync(const QJsonObject &result)
{
    const QString code = textOf(result["code"]);
    // A missing key is undefined and an explicit null is null: both mean that the price wasn't
    // skipped.
    if (!result["skipped"].isNull() && !result["skipped"].isUndefined())
        return PlanCatalogueScreenState::tr("%1: sin precio en línea").arg(code);
    const QString period =
        result["interval"] == "year" ? PlanCatalogueScreenState::tr("anual") : PlanCatalogueScreenState::tr("mensual");
    const QString action = result["action"] == "created" ? PlanCatalogueScreenState::tr("creado")
        : result["action"] == "replaced"                 ? PlanCatalogueScreenState::tr("reemplazado")
                                                         : PlanCatalogueScreenState::tr("sin cambios");
    const QString price = formatMoneyAmount("USD", result["usd"].toVariant().toDouble());
    return PlanCatalogueScreenState::tr("%1 %2: %3 (%4)").arg(code, period, price, action);
}

void PlanCatalogueScreenState::load()
{
    read(m_reading, shared<PlatformPlanCatalogue>().loadAll(true), [](bool) {});
}

QList<PlatformPlan> PlanCatalogueScreenState::plans() const
{
    QList<PlatformPlan> plans = shared<PlatformPlanCatalogue>().plans();
    // Works on a copy, so the shared catalogue keeps the operator's plans for the other screens.
    plans.removeIf([](const PlatformPlan &plan) { return isOperatorPlanCode(plan.code); });
    return plans;
}

/// Others see these refusals about their own institution.
static QString syncErrorText(const std::exception &error)
{
    const auto *refusal = dynamic_cast<const BackendError *>(&error);
    if (refusal && refusal->code == "forbidden")
        return PlanCatalogueScreenState::tr("Solo un operador puede hacer esto.");
    if (refusal && refusal->code == "stripe_failed")
        return PlanCatalogueScreenState::tr("Stripe rechazó la operación. Probá de nuevo en unos minutos.");
    return billingErrorText(error);
}

void PlanCatalogueScreenState::syncPrices()
{
    act(m_syncing, [this] { return sync(); }, syncErrorText);
}

Task<> PlanCatalogueScreenState::sync()
{
    const QJsonObject answer = co_await whileShown(invokeBillingFunction("stripe-sync-prices", {}));
    // toArray() would turn anything else into an empty list, and the sync would seem to have gone
    // well with nothing to tell.
    if (!answer["plans"].isArray())
        throw BackendError(BackendError::Kind::State, "bad_response", "no plans");
    QStringList lines;
    for (const QJsonValue &result : answer["plans"].toArray())
        lines.append(describePriceSync(result.toObject()));
    lines.removeDuplicates(); // a plan without a price has none by the month and none by the year
    Q_EMIT pricesSynced(lines);
}

QString PlanCatalogueScreenState::quotasText(const PlatformPlan &plan)
{
    // Each arg() fills the lowest marker that is left, so planLimitKeys has to follow the order of
    // this text. A limit the plan lacks still has to fill its marker, with ∞, or the later numbers
    // would move up.
    QString text = tr("Admins %1 · Coordinadores %2 · Instructores %3 · Cursos %4 · Alumnos %5 · Video %6 GB · Archivos %7 GB");
    for (const QString &key : planLimitKeys)
        text = text.arg(plan.limits.contains(key) ? QString::number(plan.limits[key]) : QString("∞"));
    return text;
}

#include "moc_plancataloguescreen.cpp"
