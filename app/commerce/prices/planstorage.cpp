/*
 * Loads and saves pricing plans, their extension options and the products sold under them through
 * the backend client. The settings of an extension live in the plan's row and its options in a
 * table of their own, so reading them joins two answers, while saving hands both to one remote
 * procedure. Failures leave as exceptions, which pricingPlanSaveErrorText turns into a sentence
 * for the person.
 */
#include "planstorage.h"

#include "allrows.h"
#include "backendclient.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "once.h"
#include "refusedanswer.h"
#include "salerefusals.h"

namespace {
// Gives the free functions here a tr() in the translation context of the editor's class.
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(PricingPlanEditorState)
};
}

Task<PricingPlan> loadPricingPlan(QString id)
{
    const QJsonArray rows = requireAffectedRows(
        co_await backend().from("pricing_plans").eq("id", id).rows(), Texts::tr("guardar el plan de precios"));
    co_return parsePricingPlan(rows[0].toObject());
}

Task<PlanExtensionSettings> loadPlanExtension(QString planId)
{
    auto reading = loadPricingPlan(planId);
    auto options = backend().from("pricing_plan_extensions").select("id, access_value, access_unit, price").eq("plan_id", planId);
    const QJsonArray rows = co_await options.order("sort_order", TableQuery::Descending).rows();
    const PricingPlan plan = co_await std::move(reading);
    co_return {.enabled = plan.extensionEnabled,
        .freeMode = plan.extensionFreeMode,
        .daysBefore = plan.extensionDaysBefore,
        .daysAfter = plan.extensionDaysAfter,
        .freeLimit = plan.extensionFreeLimit,
        .options = parseRows(rows, parseExtensionOption)};
}

Refusal otherCurrency(const QString &currency)
{
    // The currency is captured by copy, because the function can be called after the argument is
    // gone.
    return Refusal([currency] {
        return Texts::tr("Alguien más cambió la moneda de este plan a %1. Revisá los precios y guardá de nuevo.").arg(currency);
    });
}

Task<> updatePricingPlan(QString id, QString currency, QJsonObject values)
{
    auto writing = backend().from("pricing_plans").eq("id", id);
    const bool isPriced = values.contains("price") || values.contains("currency");
    // The row has to hold the expected currency or the new one already. Going from USD to ARS, a
    // row in USD or ARS matches, so repeating a write whose answer was lost still works, but a row
    // in EUR doesn't. A change of price alone accepts just the expected currency.
    if (isPriced && !currency.isEmpty()) // a colleague may have changed it
        writing.in("currency", {currency, values.value("currency").toString(currency)});
    // C++ doesn't allow co_await inside a catch block, so the error is carried out of it for the
    // query below.
    std::optional<BackendError> refusal;
    try {
        co_await changeRow(writing, values, Texts::tr("guardar el plan de precios"));
        co_return;
    } catch (const BackendError &error) {
        refusal = error;
    }
    if (refusal->code == "no_rows") {
        const auto now = co_await backend().from("pricing_plans").select("currency").eq("id", id).maybeRow();
        // No row matched, either because the currency differs or because the plan is gone. A
        // missing plan counts as having the expected currency, so the first error is thrown again
        // for it.
        if (const QString stored = now ? textOf(now->value("currency")) : currency; stored != currency)
            throw otherCurrency(stored);
    }
    throw BackendError(*refusal);
}

Task<QList<PricedProduct>> loadProductsOf(QString planId)
{
    const QStringList kinds{"course", "program", "bundle"};
    std::vector<Task<QJsonArray>> readings; // they go out together
    for (const QString &kind : kinds)
        readings.push_back(allRows(backend().from(kind + 's').select("id, name").eq("pricing_plan_id", planId)));
    QList<PricedProduct> products;
    // Awaited in the order of `kinds`, so the index gives each row its kind and courses come
    // before programs and bundles, whichever answer arrives first.
    for (qsizetype at = 0; at < kinds.size(); ++at) {
        for (const QJsonValue &row : co_await std::move(readings[at]))
            products.append({kinds[at], textOf(row["id"]), textOf(row["name"])});
    }
    co_return std::move(products);
}

Task<> createPricingPlan(QString id, QJsonObject values)
{
    QJsonObject row = values;
    // The caller chooses the id and can keep it for another try. These three keys replace any of
    // the same name in `values`.
    row["id"] = id;
    row["organization_id"] = shared<InstitutionContextStore>().current().id;
    row["created_by"] = backend().currentUserId();
    co_await makeRow(backend().from("pricing_plans"), row, Texts::tr("guardar el plan de precios"));
}

Task<> savePlanExtensions(QString planId, PlanExtensionSettings settings)
{
    // Works on a copy. New options have no id in `settings` but have one once they are stored, so
    // the two sides can only be compared without ids. The order of the options does count, as they
    // are compared as JSON arrays.
    const auto withoutIds = [](PlanExtensionSettings some) {
        for (ExtensionOption &option : some.options)
            option.id.clear();
        return planExtensionSettingsToMap(some);
    };
    const auto send = [&]() -> Task<> {
        accessExtensionRefusals.check(co_await backend().call(
            "save_plan_extensions", {{"p_plan_id", planId}, {"p_settings", planExtensionSettingsToMap(settings)}}));
    };
    const auto isSaved = [&]() -> Task<bool> {
        co_return withoutIds(co_await loadPlanExtension(planId)) == withoutIds(settings);
    };
    co_await detached::once("extensions of " + planId, send, isSaved);
}

static const RefusalTexts refusals{"PricingPlanEditorState",
    {
        {"idx_pricing_plans_org_name_unique", QT_TRANSLATE_NOOP("PricingPlanEditorState", "Ya existe un plan con ese nombre.")},
        {"duplicate key", "Ya existe un plan con ese nombre."},
        {"valid_access_value", QT_TRANSLATE_NOOP("PricingPlanEditorState", "El tiempo de acceso debe estar entre 1 y 1200.")},
        {"valid_price", QT_TRANSLATE_NOOP("PricingPlanEditorState", "El precio no puede ser negativo.")},
        {"valid_currency", QT_TRANSLATE_NOOP("PricingPlanEditorState", "Moneda no soportada.")},
    }};

QString pricingPlanSaveErrorText(const std::exception &error)
{
    // The text of a sale rule wins over that of a table constraint; an error that neither knows
    // gets the general sentence.
    for (const QString &known : {saleRuleErrorText(error), refusals.find(error)}) {
        if (!known.isEmpty())
            return known;
    }
    return Texts::tr("No se pudo guardar: %1").arg(errorUserText(error));
}
