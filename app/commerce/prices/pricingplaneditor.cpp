#include "pricingplaneditor.h"

#include "allrows.h"
#include "backendclient.h"
#include "checkout.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "money.h"
#include "once.h"
#include "presale.h"

static QVariantMap option(const QString &text, const QString &value)
{
    return {{"text", text}, {"value", value}};
}

static Task<QList<ExtensionOption>> loadPlanExtensionOptions(QString planId)
{
    auto options = backend().from("pricing_plan_extensions").select("id, access_value, access_unit, price").eq("plan_id", planId);
    co_return parseRows(co_await options.order("sort_order", TableQuery::Descending).rows(), parseExtensionOption);
}

static Task<> updatePricingPlan(QString id, QString currency, QJsonObject values)
{
    auto writing = backend().from("pricing_plans").eq("id", id);
    const bool isPriced = values.contains("price") || values.contains("currency");
    if (isPriced && !currency.isEmpty()) // a colleague may have changed it
        writing.in("currency", {currency, values.value("currency").toString(currency)});
    std::optional<BackendError> refusal;
    try {
        co_await changeRow(writing, values, PricingPlanEditorState::tr("guardar el plan de precios"));
        co_return;
    } catch (const BackendError &error) {
        refusal = error;
    }
    if (refusal->code == "no_rows") {
        const auto now = co_await backend().from("pricing_plans").select("currency").eq("id", id).maybeRow();
        if (now && textOf(now->value("currency")) != currency)
            throw Refusal([] {
                return PricingPlanEditorState::tr(
                    "Alguien más cambió la moneda de este plan. Volvé a abrirlo para ver su precio.");
            });
    }
    throw BackendError(*refusal);
}

/// What is sold under a plan.
static Task<QList<PricedProduct>> loadProductsOf(QString planId)
{
    QList<PricedProduct> products;
    for (const QString kind : {"course", "program", "bundle"}) {
        for (const QJsonValue &row :
            co_await allRows(backend().from(kind + 's').select("id, name").eq("pricing_plan_id", planId)))
            products.append({kind, textOf(row["id"]), textOf(row["name"])});
    }
    co_return products;
}

static Task<> createPricingPlan(QString id, QJsonObject values)
{
    QJsonObject row = values;
    row["id"] = id;
    row["organization_id"] = shared<InstitutionContextStore>().current().id;
    row["created_by"] = backend().currentUserId();
    co_await makeRow(backend().from("pricing_plans"), row, PricingPlanEditorState::tr("guardar el plan de precios"));
}

static Task<> savePlanExtensions(QString planId, PlanExtensionSettings settings)
{
    accessExtensionRefusals.check(co_await backend().call(
        "save_plan_extensions", {{"p_plan_id", planId}, {"p_settings", planExtensionSettingsToMap(settings)}}));
}

static QString pricingPlanSaveErrorText(const std::exception &error)
{
    if (const QString text = saleRuleErrorText(error); !text.isEmpty())
        return text;
    static const std::pair<const char *, const char *> texts[]{
        {"idx_pricing_plans_org_name_unique", QT_TRANSLATE_NOOP("PricingPlanEditorState", "Ya existe un plan con ese nombre.")},
        {"duplicate key", "Ya existe un plan con ese nombre."},
        {"valid_access_value", QT_TRANSLATE_NOOP("PricingPlanEditorState", "El tiempo de acceso debe estar entre 1 y 1200.")},
        {"valid_price", QT_TRANSLATE_NOOP("PricingPlanEditorState", "El precio no puede ser negativo.")},
        {"valid_currency", QT_TRANSLATE_NOOP("PricingPlanEditorState", "Moneda no soportada.")},
    };
    const QString said = error.what();
    for (const auto &[code, text] : texts) {
        if (said.contains(QLatin1String(code)))
            return PricingPlanEditorState::tr(text);
    }
    return PricingPlanEditorState::tr("No se pudo guardar: %1").arg(errorUserText(error));
}

void PricingPlanEditorState::start()
{
    if (m_plan.id.isEmpty()) {
        m_storedSettings.freeLimit = 1;
        const auto begin = [](QString institutionId, QString before) -> Task<QString> {
            co_return (co_await loadTakenCurrencies(institutionId)).currencies.value(0, before);
        };
        m_reading.loaded = true;
        read(m_beginning, begin(shared<InstitutionContextStore>().current().id, m_currency), [this](const QString &currency) {
            if (m_price == "0" && !isChosenAnew()) {
                m_currency = currency;
                m_openedChoices = choices();
            }
        });
        return;
    }
    m_name = m_plan.name;
    m_description = m_plan.description;
    m_modality = m_plan.modality;
    m_accessValue = QString::number(m_plan.accessValue);
    m_accessUnit = m_plan.accessUnit;
    m_price = typedAmount(m_plan.price);
    m_currency = m_plan.currency;
    m_extensionEnabled = m_plan.extensionEnabled;
    m_freeMode = m_plan.extensionFreeMode;
    m_daysBefore = QString::number(m_plan.extensionDaysBefore);
    m_daysAfter = QString::number(m_plan.extensionDaysAfter);
    m_freeLimit = m_plan.extensionFreeLimit ? QString::number(*m_plan.extensionFreeLimit) : QString();
    m_openedChoices = choices();
    Q_EMIT changed();
    loadOptions();
}

void PricingPlanEditorState::loadOptions()
{
    read(m_reading, loadPlanExtensionOptions(m_plan.id), [this](const QList<ExtensionOption> &options) {
        QList<ExtensionOptionRow> rows;
        for (const ExtensionOption &option : options)
            rows.append(extensionOptionRowFrom(option));
        m_options.set(rows);
        m_openedChoices.last() = choices().last();
        m_storedSettings = {.enabled = m_plan.extensionEnabled,
            .freeMode = m_plan.extensionFreeMode,
            .daysBefore = m_plan.extensionDaysBefore,
            .daysAfter = m_plan.extensionDaysAfter,
            .freeLimit = m_plan.extensionFreeLimit,
            .options = options};
    });
}

QVariantList PricingPlanEditorState::choices() const
{
    QStringList optionUnits;
    for (const ExtensionOptionRow &option : m_options.all())
        optionUnits.append(option.accessUnit);
    return {m_modality, m_accessUnit, m_currency, m_extensionEnabled, m_freeMode, optionUnits};
}

void PricingPlanEditorState::setCurrency(const QString &currency)
{
    m_currency = currency;
    const auto ask = [isStored = currency == m_plan.currency](const QString &typed, double stored) {
        const QString before = typedAmount(stored);
        return stored == 0 || (typed != before && !typed.isEmpty()) ? typed : isStored ? before : QString();
    };
    if (!m_plan.id.isEmpty())
        m_price = ask(m_price, m_plan.price);
    QList<ExtensionOptionRow> rows = m_options.all();
    for (ExtensionOptionRow &row : rows) {
        const auto stored = std::ranges::find(m_storedSettings.options, row.id, &ExtensionOption::id);
        if (stored != m_storedSettings.options.cend())
            row.price = ask(row.price, stored->price);
    }
    m_options.set(rows);
    Q_EMIT changed();
}

void PricingPlanEditorState::setExtensionEnabled(bool enabled)
{
    m_extensionEnabled = enabled;
    if (enabled && m_options.all().isEmpty())
        addOption();
    Q_EMIT changed();
}

void PricingPlanEditorState::addOption()
{
    if (canAddOption())
        m_options.set(m_options.all() + QList{newExtensionOptionRow()});
    Q_EMIT changed();
}

void PricingPlanEditorState::removeOption(const QString &id)
{
    QList<ExtensionOptionRow> rows = m_options.all();
    rows.removeIf([&id](const ExtensionOptionRow &row) { return row.id == id; });
    m_options.set(rows);
    Q_EMIT changed();
}

void PricingPlanEditorState::changeOption(const ExtensionOptionRow &row)
{
    m_options.update(row);
    Q_EMIT changed();
}

QString PricingPlanEditorState::nameProblem() const
{
    return m_tried && m_name.trimmed().size() < 3 ? tr("El nombre debe tener al menos 3 caracteres.") : QString();
}

QString PricingPlanEditorState::accessProblem() const
{
    return m_tried && m_accessUnit != "lifetime" && !parseWhole(m_accessValue, 1, 1200)
        ? tr("Ingresá un tiempo de acceso válido (entre 1 y 1200).")
        : QString();
}

QString PricingPlanEditorState::problemOfPrice(const QString &text) const
{
    return problemOfAmount(text);
}

QVariantList PricingPlanEditorState::modalities() const
{
    QVariantList modalities;
    for (const char *modality : {"live", "elearning", "hybrid", "presencial", "online"})
        modalities.append(option(PricingPlan{.modality = modality}.modalityText(), modality));
    return modalities;
}

QVariantList PricingPlanEditorState::accessUnits() const
{
    return {
        option(tr("Días"), "days"), option(tr("Semanas"), "weeks"), option(tr("Meses"), "months"), option(tr("Años"), "years")};
}

QVariantList PricingPlanEditorState::currencies() const
{
    QVariantList currencies;
    for (const char *currency : {"USD", "ARS", "BRL", "EUR", "GBP", "UYU", "CLP", "COP", "MXN", "PEN"})
        currencies.append(option(QString("%1 · %2").arg(currency, currencySymbolFor(currency)), currency));
    return currencies;
}

PricingPlan PricingPlanEditorState::typedPlan() const
{
    PricingPlan plan = m_plan;
    plan.name = m_name.trimmed();
    plan.description = m_description.trimmed();
    plan.modality = m_modality;
    plan.accessValue = m_accessUnit == "lifetime" ? 1 : *parseWhole(m_accessValue, 1, 1200);
    plan.accessUnit = m_accessUnit;
    if (m_price != typedAmount(m_plan.price)) // which may be rounded
        plan.price = *parseAmount(m_price);
    plan.currency = m_currency;
    return plan;
}

QJsonObject PricingPlanEditorState::changes() const
{
    const PricingPlan plan = typedPlan();
    QJsonObject values;
    const auto put = [&](const char *column, const QJsonValue &now, const QJsonValue &before) {
        if (m_plan.id.isEmpty() || now != before)
            values[QLatin1String(column)] = now;
    };
    put("name", plan.name, m_plan.name);
    put("description", orNull(plan.description), orNull(m_plan.description));
    put("modality", plan.modality, m_plan.modality);
    put("access_value", plan.accessValue, m_plan.accessValue);
    put("access_unit", plan.accessUnit, m_plan.accessUnit);
    put("price", plan.price, m_plan.price);
    put("currency", plan.currency, m_plan.currency);
    return values;
}

void PricingPlanEditorState::save(bool presalesMayEnd)
{
    m_tried = true;
    Q_EMIT changed();
    if (nameProblem().isEmpty() && accessProblem().isEmpty() && priceProblem().isEmpty())
        act(m_saving, [=, this] { return write(presalesMayEnd); }, pricingPlanSaveErrorText);
}

Task<> PricingPlanEditorState::write(bool presalesMayEnd)
{
    std::optional<PlanExtensionSettings> settings;
    if (m_reading.loaded)
        settings =
            validateExtensionSettings(m_extensionEnabled, m_freeMode, m_options.all(), m_daysBefore, m_daysAfter, m_freeLimit);
    if (const QJsonObject values = changes(); !values.isEmpty()) {
        const PricingPlan written = typedPlan();
        const bool isNew = m_plan.id.isEmpty();
        if (isNew) {
            co_await whileShown(createPricingPlan(m_newId, values));
        } else if (values.contains("currency")) {
            if (!settings)
                throw Refusal(
                    [] { return tr("Para cambiar la moneda tienen que estar a la vista los precios de la extensión."); });
            const auto products = [id = m_plan.id] { return loadProductsOf(id); };
            const auto change = [values, plan = m_plan]() -> Task<QJsonObject> {
                co_await updatePricingPlan(plan.id, plan.currency, values);
                co_return {};
            };
            try {
                co_await whileShown(changeCurrency(products, written.currency, presalesMayEnd, change));
            } catch (const PresalesEnd &ending) {
                co_return void(Q_EMIT presalesEnd(ending.text));
            }
        } else {
            co_await whileShown(updatePricingPlan(m_plan.id, m_plan.currency, values));
        }
        m_plan = written;
        if (isNew)
            m_plan.id = m_newId;
    }
    const auto matters = [](const PlanExtensionSettings &some) { return some.enabled || !some.options.isEmpty(); };
    if (settings && *settings != m_storedSettings && (matters(*settings) || matters(m_storedSettings))) {
        try {
            co_await whileShown(savePlanExtensions(m_plan.id, *settings));
        } catch (const BackendError &error) {
            throw Refusal([error] {
                const QString rule = saleRuleErrorText(error);
                return tr("El plan se guardó, pero la extensión no: %1").arg(rule.isEmpty() ? errorUserText(error) : rule);
            });
        }
    }
    Q_EMIT saved();
}

#include "moc_pricingplaneditor.cpp"
