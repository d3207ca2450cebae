/*
 * Reads the pricing plans of an institution, words them for the screen and keeps them in a store.
 * loadPlansOf() joins two readings, the plans and the currencies that the institution can take,
 * and marks each plan as payable or not. The store then splits the result: the full list serves
 * find(), the active ones are offered for choosing.
 */
#include "pricingplan.h"

#include "applog.h"
#include "backendclient.h"
#include "fields.h"
#include "money.h"
#include "paymentways.h"
#include "storeproduct.h"

QString PricingPlan::priceText() const
{
    return price == 0 ? QCoreApplication::translate("PricingPlan", "Gratis") : formatMoneyAmount(currency, price);
}

QString PricingPlan::obstacle() const
{
    // A price of 0 needs no account, so it outweighs isPayable.
    return isPayable || price == 0 ? QString() : QCoreApplication::translate("PricingPlan", "sin cuenta en %1").arg(currency);
}

QString PricingPlan::durationText() const
{
    if (accessUnit == "lifetime")
        return QCoreApplication::translate("PricingPlan", "Acceso vitalicio");
    const QString period = accessPeriodText(accessUnit, accessValue);
    // When accessPeriodText() has no words for the unit, the raw value and unit are shown, as in
    // "3 quarters".
    return period.isEmpty() ? QString::number(accessValue) + ' ' + accessUnit : period;
}

QString PricingPlan::modalityText() const
{
    static const QHash<QString, const char *> texts{
        {"live", QT_TRANSLATE_NOOP("PricingPlan", "Sincrónica")},
        {"elearning", QT_TRANSLATE_NOOP("PricingPlan", "Asincrónica")},
        {"hybrid", QT_TRANSLATE_NOOP("PricingPlan", "Híbrida")},
        {"presencial", QT_TRANSLATE_NOOP("PricingPlan", "Presencial")},
        {"online", QT_TRANSLATE_NOOP("PricingPlan", "Online")},
    };
    const char *text = texts.value(modality);
    // An unlisted modality is shown as it was stored.
    return text ? QCoreApplication::translate("PricingPlan", text) : modality;
}

PricingPlan parsePricingPlan(const QJsonObject &row)
{
    // The free limit tells null from absent: null means no limit, while a missing key is Undefined
    // rather than null and falls to toInt(1), so one. The price passes through QVariant, so that
    // text such as "48.5" converts as well as a number.
    return {
        .id = required(row, "id"),
        .name = required(row, "name"),
        .description = typed(row, "description", "").toString(),
        .modality = required(row, "modality"),
        .accessValue = int(typed(row, "access_value", 0).toDouble()),
        .accessUnit = required(row, "access_unit"),
        .price = row["price"].toVariant().toDouble(),
        .currency = required(row, "currency"),
        .extensionEnabled = row["extension_enabled"].toBool(),
        .isActive = row["is_active"].toBool(true),
        .extensionFreeMode = typed(row, "extension_free_mode", "approval").toString(),
        .extensionDaysBefore = int(typed(row, "extension_days_before", 30).toDouble()),
        .extensionDaysAfter = int(typed(row, "extension_days_after", 7).toDouble()),
        .extensionFreeLimit =
            row["extension_free_limit"].isNull() ? std::nullopt : std::optional(row["extension_free_limit"].toInt(1)),
    };
}

/// The plans that an institution sells under, in its own order: those that were deleted come last.
static Task<QList<PricingPlan>> loadPricingPlans(QString institutionId)
{
    auto plans = backend().from("pricing_plans").select("*").eq("organization_id", institutionId);
    plans.order("is_active", TableQuery::Descending).order("sort_order").order("name");
    co_return parseRows(co_await plans.rows(), parsePricingPlan);
}

/// With whether they can be paid, as far as that can be read.
static Task<QList<PricingPlan>> loadPlansOf(QString institutionId)
{
    // Begun before the plans are awaited, so that the two readings can overlap.
    auto reading = loadTakenCurrencies(institutionId);
    QList<PricingPlan> plans = co_await loadPricingPlans(institutionId);
    try {
        // With "ARS" as the only currency and takesAll false, a USD plan becomes unpayable and an
        // ARS one stays payable. If this throws, the loop hasn't run and the plans keep their
        // default, payable: a failed reading puts no obstacle before them.
        const TakenCurrencies taken = co_await std::move(reading);
        for (PricingPlan &plan : plans)
            plan.isPayable = taken.takesAll || taken.currencies.contains(plan.currency);
    } catch (const std::exception &error) {
        debugLog("ORD", error.what());
    }
    co_return std::move(plans);
}

PricingPlansStore::PricingPlansStore()
    : InstitutionStore([this] { return loadPlansOf(institutionId()); },
          [this](const QList<PricingPlan> &plans) {
              m_all = m_plans = plans;
              m_plans.removeIf([](const PricingPlan &plan) { return !plan.isActive; });
          })
{
    // Called in the body, once m_plans and m_all exist: the callables handed to the base write to
    // both.
    follow();
}

PricingPlan PricingPlansStore::find(const QString &id) const
{
    const auto plan = std::ranges::find(m_all, id, &PricingPlan::id);
    return plan == m_all.end() ? PricingPlan() : *plan;
}

void PricingPlansStore::clear()
{
    InstitutionStore::clear();
    // Both lists go together, since find() searches m_all while plans() gives m_plans.
    m_plans.clear();
    m_all.clear();
}

#include "moc_pricingplan.cpp"
