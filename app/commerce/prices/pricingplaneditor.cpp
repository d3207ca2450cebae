/*
 * Holds the form of a pricing plan, merges it with what is stored and saves it. start() fills it,
 * and show() and showExtension() bring in each later reading; `m_row` and `m_extension` keep the
 * last stored values, against which the typed ones are compared to find changes. save() checks the
 * fields and runs write(), which reads an existing plan again, validates the extension, writes the
 * plan and then its extension. Prices belong to a currency, so setCurrency() and shownPrice()
 * decide which of them may stay in the form when it changes.
 */
#include "pricingplaneditor.h"

#include "backendclient.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "money.h"
#include "planstorage.h"
#include "salerefusals.h"
#include "storeproduct.h"

static QVariantMap option(const QString &text, const QString &value)
{
    return {{"text", text}, {"value", value}};
}

static const FieldNames fieldNames{"PricingPlanEditorDialog",
    {
        {"name", QT_TRANSLATE_NOOP("PricingPlanEditorDialog", "Nombre")},
        {"description", QT_TRANSLATE_NOOP("PricingPlanEditorDialog", "Descripción (opcional)")},
        {"modality", QT_TRANSLATE_NOOP("PricingPlanEditorDialog", "Modalidad")},
        {"access_value", QT_TRANSLATE_NOOP("PricingPlanEditorDialog", "Tiempo de acceso")},
        {"access_unit", QT_TRANSLATE_NOOP("PricingPlanEditorDialog", "Unidad")},
        {"price", QT_TRANSLATE_NOOP("PricingPlanEditorDialog", "Precio")},
        {"currency", QT_TRANSLATE_NOOP("PricingPlanEditorDialog", "Moneda")},
    },
    [](const QString &column, const QJsonValue &value) {
        if (column == "price")
            return typedAmount(value.toDouble());
        // The word for a unit is cut out of a duration of 2, which asks for the plural; section('
        // ', -1) keeps what follows the last space.
        return column == "modality" ? PricingPlan{.modality = value.toString()}.modalityText()
            : column == "access_unit"
            ? PricingPlan{.accessValue = 2, .accessUnit = value.toString()}.durationText().section(' ', -1)
            : QString();
    }};

static const FieldNames extensionNames{"PlanExtensionFields",
    {
        {"enabled", QT_TRANSLATE_NOOP("PlanExtensionFields", "Permitir extender el acceso")},
        {"days_before", QT_TRANSLATE_NOOP("PlanExtensionFields", "Días antes del vencimiento")},
        {"days_after", QT_TRANSLATE_NOOP("PlanExtensionFields", "Días después del vencimiento")},
        {"option", QT_TRANSLATE_NOOP("PlanExtensionFields", "Opción de extensión")},
    },
    [](const QString &, const QJsonValue &value) {
        // The array is laid out by valueOf(): length, unit, price. A value of another type gives
        // an empty array and so no text.
        const QJsonArray option = value.toArray();
        return option.isEmpty()
            ? QString()
            : accessPeriodText(option[1].toString(), option[0].toString().toInt()) + " · " + option[2].toString();
    }};

static QJsonArray valueOf(const ExtensionOptionRow &row)
{
    // All three stay text, so that a half-typed option can be compared with a stored one. The
    // formatter of `extensionNames` reads them by position.
    return {row.accessValue, row.accessUnit, row.price};
}

// Has to give the same keys and the same text forms as typedExtension(), or an untouched form
// would count as changed. Each option has a key of its own with its id, so options are compared
// one by one.
static QJsonObject valuesOf(const PlanExtensionSettings &settings)
{
    QJsonObject values{{"enabled", settings.enabled}, {"free_mode", settings.freeMode},
        {"days_before", QString::number(settings.daysBefore)}, {"days_after", QString::number(settings.daysAfter)},
        {"free_limit", settings.freeLimit ? QString::number(*settings.freeLimit) : QString()}};
    for (const ExtensionOption &option : settings.options)
        values["option:" + option.id] = valueOf(extensionOptionRowFrom(option));
    return values;
}

// The counterpart of typed(): both trim the texts, turn an empty description into null and give
// lifetime access a length of 1. A difference between them would show up as an unsaved change.
static QJsonObject valuesOf(const PricingPlan &plan)
{
    return {{"name", plan.name.trimmed()}, {"description", orNull(plan.description.trimmed())}, {"modality", plan.modality},
        {"access_value", plan.accessUnit == "lifetime" ? 1 : plan.accessValue}, {"access_unit", plan.accessUnit},
        {"price", plan.price}, {"currency", plan.currency}};
}

void PricingPlanEditorState::start()
{
    m_storedSettings.freeLimit = 1;
    const bool isNew = m_plan.id.isEmpty();
    read(m_beginning, loadTakenCurrencies(shared<InstitutionContextStore>().current().id),
        [this, isNew](const TakenCurrencies &taken) {
            m_taken = taken;
            // The first currency the institution takes is suggested only while a new form is
            // untouched. Taking the form as its own stored state again keeps that suggestion from
            // counting as a change; with an empty list the currency stays.
            if (isNew && m_price == "0" && !isUnsaved()) {
                m_currency = taken.currencies.value(0, m_currency);
                m_row.take(typed(), typed());
            }
        });
    if (isNew) {
        // A new plan has nothing to read, so the defaults become the state to compare with.
        // Marking the reading as loaded lets write() include the extension.
        m_row.take(typed(), typed());
        m_extension.take(typedExtension(), typedExtension());
        m_reading.loaded = true;
        return;
    }
    m_extensionEnabled = m_plan.extensionEnabled;
    // The plan that was handed over is shown at once; the reading below then brings in what has
    // changed since.
    show(m_plan);
    Q_EMIT changed();
    read(m_opening, loadPricingPlan(m_plan.id), [this](const PricingPlan &now) { show(now); });
    loadOptions();
}

void PricingPlanEditorState::loadOptions()
{
    read(m_reading, loadPlanExtension(m_plan.id), [this](const PlanExtensionSettings &now) { showExtension(now); });
}

QString PricingPlanEditorState::shownPrice(double stored) const
{
    // A stored 100 in USD says nothing about ARS, so the field is left empty to be filled in. Zero
    // is the same in any currency and stays.
    return m_currency == m_plan.currency || stored == 0 ? typedAmount(stored) : QString();
}

bool PricingPlanEditorState::hasTypedPrices() const
{
    // A column holds a whole option, so an option whose length alone was changed counts here too.
    const QStringList options = m_extension.changes(typedExtension()).keys();
    return m_row.changes(typed()).contains("price") ||
        std::ranges::any_of(options, [](const QString &column) { return column.startsWith("option:"); });
}

void PricingPlanEditorState::show(const PricingPlan &now)
{
    // Has to be asked before take() replaces the stored values and before `m_plan` changes, since
    // typed() compares the price with that of `m_plan`.
    const bool isFirst = m_row.stored().isEmpty(), hasPrices = !isFirst && hasTypedPrices();
    const QJsonObject news = m_row.take(valuesOf(now), typed());
    // The remembered prices are in the plan's own currency, so they mean nothing once that is
    // another one.
    if (now.currency != m_plan.currency)
        m_typedPrices.clear();
    m_plan = now;
    // Comes before the price, because shownPrice() compares the form's currency with the plan's.
    // The flag adds up over several readings until readAgain() reports it.
    if (news.contains("currency")) {
        m_otherCurrency = m_otherCurrency || hasPrices;
        m_currency = now.currency;
    }
    if (news.contains("name"))
        m_name = now.name;
    if (news.contains("description"))
        m_description = now.description;
    if (news.contains("modality"))
        m_modality = now.modality;
    if (news.contains("access_value"))
        m_accessValue = QString::number(now.accessValue);
    if (news.contains("access_unit"))
        m_accessUnit = now.accessUnit;
    if (news.contains("price"))
        m_price = shownPrice(now.price);
}

/// A new option is given its id when it is saved, and the answer with it may be lost.
void PricingPlanEditorState::findSentOptions(const QList<ExtensionOption> &stored)
{
    QList<ExtensionOptionRow> rows = m_options.all();
    for (const ExtensionOption &option : stored) {
        // The answer with the new id may never have come, so a sent option is recognized by its
        // content: the same length, unit and price.
        const auto isSent = [&option](const ExtensionOptionRow &row) {
            return row.accessValue.toInt() == option.accessValue && row.accessUnit == option.accessUnit &&
                parseAmount(row.price) == option.price;
        };
        const auto sent = std::ranges::find_if(m_sentOptions, isSent);
        // An option that was already known as stored can't be the one just sent, even if its
        // content is equal.
        if (sent == m_sentOptions.end() || m_extension.stored().contains("option:" + option.id))
            continue;
        for (ExtensionOptionRow &row : rows) {
            // A row untouched since it was sent becomes the stored option. One edited meanwhile
            // only gets the real id, so the edit survives and is later saved as a change to that
            // option, not as a second one.
            if (row == *sent) {
                row = extensionOptionRowFrom(option);
            } else if (row.id == sent->id) {
                row.id = option.id;
                row.stored = true;
            }
        }
        // Each sent row is used up by one stored option, so two new rows of 3 months at the same
        // price find two different ids.
        m_sentOptions.erase(sent);
    }
    m_options.set(rows);
}

void PricingPlanEditorState::showExtension(const PlanExtensionSettings &now)
{
    // Has to come before take(): typedExtension() builds its keys from the row ids, and with the
    // old ids a stored option would appear beside the row it came from.
    findSentOptions(now.options);
    const QJsonObject news = m_extension.take(valuesOf(now), typedExtension());
    m_storedSettings = now;
    if (news.contains("enabled"))
        m_extensionEnabled = now.enabled;
    if (news.contains("free_mode"))
        m_freeMode = now.freeMode;
    if (news.contains("days_before"))
        m_daysBefore = QString::number(now.daysBefore);
    if (news.contains("days_after"))
        m_daysAfter = QString::number(now.daysAfter);
    if (news.contains("free_limit"))
        m_freeLimit = now.freeLimit ? QString::number(*now.freeLimit) : QString();
    QList<ExtensionOptionRow> rows = m_options.all();
    // Null marks an option that is no longer stored. A key that is absent gives undefined, for
    // which isNull() is false, so rows without news stay.
    rows.removeIf([&news](const ExtensionOptionRow &row) { return news.value("option:" + row.id).isNull(); });
    for (const ExtensionOption &option : now.options) {
        if (!news.contains("option:" + option.id))
            continue;
        ExtensionOptionRow row = extensionOptionRowFrom(option);
        row.price = shownPrice(option.price);
        const auto shown = std::ranges::find(rows, row.id, &ExtensionOptionRow::id);
        if (shown == rows.end())
            rows.append(row);
        else
            *shown = row;
    }
    m_options.set(rows);
}

void PricingPlanEditorState::setCurrency(const QString &currency)
{
    // `first` is the stored currency, or the current one if nothing is stored. It is read before
    // std::exchange replaces `m_currency`.
    const QString first = m_row.stored().value("currency").toString(m_currency), before = std::exchange(m_currency, currency);
    if (before == currency)
        return;
    // A price was meant in the currency that stood beside it. Only who begins with the number chooses its currency after it.
    if (before == first)
        m_typedPrices.clear();
    // Gives the text a price gets in the new currency. With 100 stored in USD and untouched,
    // choosing ARS empties the field, and going back to USD brings 100 again. Had 120 been typed
    // first, it would be remembered, stay as the price in ARS and return with USD. A number typed
    // in ARS is dropped when BRL is chosen.
    const auto ask = [&](const QString &id, const QString &typed, std::optional<double> stored) {
        const bool isMeant = before == first && (!stored || typed != typedAmount(*stored));
        if (isMeant)
            m_typedPrices[id] = typed;
        if (stored && currency == first)
            return m_typedPrices.value(id, typedAmount(*stored));
        if (isMeant || parseAmount(typed) == 0)
            return typed;
        const QString own = currency == first ? m_typedPrices.value(id) : QString();
        return parseAmount(own) == 0 ? QString() : own; // nobody may have chosen the zero of a new plan
    };
    // The plan's own price is remembered under an empty id, the options under theirs. A new plan
    // has no stored price, so whatever stands there counts as typed.
    m_price = ask({}, m_price, m_plan.id.isEmpty() ? std::nullopt : std::optional(m_plan.price));
    QList<ExtensionOptionRow> rows = m_options.all();
    for (ExtensionOptionRow &row : rows) {
        const auto stored = std::ranges::find(m_storedSettings.options, row.id, &ExtensionOption::id);
        row.price =
            ask(row.id, row.price, stored == m_storedSettings.options.cend() ? std::nullopt : std::optional(stored->price));
    }
    m_options.set(rows);
    Q_EMIT changed();
}

void PricingPlanEditorState::setExtensionEnabled(bool enabled)
{
    m_extensionEnabled = enabled;
    // An enabled extension without options is refused when saving, so the first row is offered
    // right away. Switching it off keeps the rows.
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

void PricingPlanEditorState::changeOption(ExtensionOptionRow row, const QVariantMap &changes)
{
    // The keys of `changes` are property names of the row, written to this copy before it goes
    // back to the model. `stored` is no property, so a change from QML can't reach it.
    const QMetaObject &fields = ExtensionOptionRow::staticMetaObject;
    for (const auto &[name, value] : changes.asKeyValueRange())
        fields.property(fields.indexOfProperty(qPrintable(name))).writeOnGadget(&row, value);
    m_options.update(row);
    Q_EMIT changed();
}

QString PricingPlanEditorState::currencyNote() const
{
    // Until the institution's currencies are read, each one counts as taken, so no warning flashes
    // up too early. A free plan needs none, as nobody has to pay.
    const bool isTaken = !m_taken || m_taken->takesAll || m_taken->currencies.contains(m_currency);
    return isTaken || parseAmount(m_price) == 0 ? QString()
                                                : tr("No tenés cuenta en %1: nadie lo va a poder pagar.").arg(m_currency);
}

QString PricingPlanEditorState::nameProblem() const
{
    // Spaces around the name don't count: " ab " has 2 characters and is refused.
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
    // Lifetime isn't offered here, though accessProblem() and typed() provide for a plan that has
    // it.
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

QJsonObject PricingPlanEditorState::typed() const
{
    const std::optional<int> access = m_accessUnit == "lifetime" ? 1 : parseWhole(m_accessValue, 1, 1200);
    // Text that still equals the shown form of the stored price stands for the exact stored
    // number. If 33.333 were shown as 33.33, parsing it would make an untouched price look changed
    // and write the rounded one.
    const std::optional<double> price =
        m_price == typedAmount(m_plan.price) ? m_plan.price : parseAmount(m_price); // may be rounded
    // A length or price that doesn't parse goes in as the raw text, so it still differs from the
    // stored number and the form counts as unsaved.
    return {{"name", m_name.trimmed()}, {"description", orNull(m_description.trimmed())}, {"modality", m_modality},
        {"access_value", access ? QJsonValue(*access) : m_accessValue}, {"access_unit", m_accessUnit},
        {"price", price ? QJsonValue(*price) : m_price}, {"currency", m_currency}};
}

QJsonObject PricingPlanEditorState::typedExtension() const
{
    QJsonObject values{{"enabled", m_extensionEnabled}, {"free_mode", m_freeMode}, {"days_before", m_daysBefore},
        {"days_after", m_daysAfter}, {"free_limit", m_freeLimit.trimmed()}};
    for (const ExtensionOptionRow &row : m_options.all())
        values["option:" + row.id] = valueOf(row);
    return values;
}

void PricingPlanEditorState::save()
{
    // Has to be set first: the three checks below find nothing wrong while it is false. The
    // extension isn't checked here but in write(), which throws.
    m_tried = true;
    Q_EMIT changed();
    if (nameProblem().isEmpty() && accessProblem().isEmpty() && priceProblem().isEmpty())
        act(m_saving, [this] { return write(); }, pricingPlanSaveErrorText);
}

Task<> PricingPlanEditorState::readAgain()
{
    // The plan goes first, because showExtension() shows option prices according to the plan's
    // currency. The extension is read again only if it was loaded before.
    show(co_await whileShown(loadPricingPlan(m_plan.id)));
    if (m_reading.loaded)
        showExtension(co_await whileShown(loadPlanExtension(m_plan.id)));
    // Stops the save so that the person can look at the prices under the new currency. The flag is
    // cleared at the same time, so the next save isn't stopped for the same change.
    if (std::exchange(m_otherCurrency, false))
        throw otherCurrency(m_currency);
    if (!problemOfPrice(m_price).isEmpty()) // it was in another currency
        throw Refusal([price = m_price] { return problemOfAmount(price); });
}

Task<> PricingPlanEditorState::change()
{
    const QJsonObject values = m_row.toSave(typed(), fieldNames);
    if (values.isEmpty())
        co_return;
    // Captures copies, so what is written doesn't follow later typing. `m_plan.currency` is the
    // one last read, which updatePricingPlan() requires to be still in place.
    const auto write = [id = m_plan.id, currency = m_plan.currency, values]() -> Task<QJsonObject> {
        co_await updatePricingPlan(id, currency, values);
        co_return {};
    };
    QList<PricedProduct> products;
    if (values.contains("currency")) {
        // Without the options in the form nobody could have entered their prices anew, and the old
        // numbers would pass into the new currency.
        if (!m_reading.loaded)
            throw Refusal([] { return tr("Para cambiar la moneda tienen que estar a la vista los precios de la extensión."); });
        // Only a change of currency needs the products; otherwise sellIn() gets an empty list.
        products = co_await whileShown(loadProductsOf(m_plan.id));
    }
    co_await whileShown(sellIn(products, m_currency, write));
}

Task<> PricingPlanEditorState::write()
{
    const bool isNew = m_plan.id.isEmpty();
    if (!isNew)
        co_await whileShown(readAgain());
    std::optional<PlanExtensionSettings> settings;
    // Validated before the plan is written, so a refused option leaves nothing half saved. Without
    // changes, or before the extension is loaded, `settings` stays empty and the extension isn't
    // sent.
    if (m_reading.loaded && !m_extension.toSave(typedExtension(), extensionNames).isEmpty())
        settings =
            validateExtensionSettings(m_extensionEnabled, m_freeMode, m_options.all(), m_daysBefore, m_daysAfter, m_freeLimit);
    if (isNew) {
        // One snapshot is both sent and kept as the stored state, so anything typed while waiting
        // still counts as unsaved.
        const QJsonObject values = typed();
        co_await whileShown(createPricingPlan(m_newId, values));
        m_row.take(values, values);
        // From here on the plan exists: if the extension fails below, the next save changes this
        // plan and doesn't create another.
        m_plan.id = m_newId;
    } else {
        co_await whileShown(change());
    }
    // Nothing is sent when extension is off and without options both in the form and in the store,
    // even if the days were changed.
    const auto matters = [](const PlanExtensionSettings &some) { return some.enabled || !some.options.isEmpty(); };
    if (settings && (matters(*settings) || matters(m_storedSettings))) {
        // Remembered before sending, since the answer may be lost. The next reading hands them to
        // findSentOptions(), which gives the rows their stored ids.
        m_sentOptions = m_options.all();
        m_sentOptions.removeIf([](const ExtensionOptionRow &row) { return row.stored; });
        try {
            co_await whileShown(savePlanExtensions(m_plan.id, *settings));
        } catch (const BackendError &error) {
            // The plan is already written by now, so the message has to say that only the
            // extension failed.
            throw Refusal([error] {
                const QString rule = saleRuleErrorText(error);
                return tr("El plan se guardó, pero la extensión no: %1").arg(rule.isEmpty() ? errorUserText(error) : rule);
            });
        }
    }
    Q_EMIT saved();
}

#include "moc_pricingplaneditor.cpp"
