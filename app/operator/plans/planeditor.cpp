/*
 * Edits the prices, the limits, the features and the active flag of one platform plan. valuesOf()
 * puts a plan that was read, and typed() what stands in the form, into the same shape by column,
 * so that m_row can compare them; show() brings fresh values into the form. load() needs the code
 * to be set, and save() starts no writing before a plan has been read. write() reads the plan
 * again and merges it into the form before it saves what m_row finds changed.
 */
#include "planeditor.h"

#include "backendclient.h"
#include "fields.h"
#include "money.h"
#include "once.h"
#include "operatorguard.h"
#include "platformplancatalogue.h"

#include <limits>

/// No value is no limit.
static std::optional<QJsonValue> parseQuota(const QString &text)
{
    // There are three outcomes: an empty text gives a JSON null, which is a valid value here, "12"
    // gives 12, and "-1" or "abc" gives nothing at all.
    if (text.trimmed().isEmpty())
        return QJsonValue();
    const std::optional<int> value = parseWhole(text, 0, std::numeric_limits<int>::max());
    return value ? std::optional<QJsonValue>(*value) : std::nullopt;
}

static const FieldNames fieldNames{"PlanEditorState",
    {
        {"monthly_price", QT_TRANSLATE_NOOP("PlanEditorState", "Precio por mes")},
        {"annual_price", QT_TRANSLATE_NOOP("PlanEditorState", "Precio por mes, con pago anual")},
        {"is_active", QT_TRANSLATE_NOOP("PlanEditorState", "Plan activo")},
        {"max_admins", "Admins"},
        {"max_coordinators", "Coordinadores"},
        {"max_instructors", "Instructores"},
        {"max_courses", "Cursos"},
        {"max_students", "Alumnos"},
        {"max_video_storage_gb", "Video (GB)"},
        {"max_files_storage_gb", "Archivos (GB)"},
    },
    [](const QString &column, const QJsonValue &value) {
        return column.endsWith("_price") ? typedAmount(value.toDouble()) : QString();
    }};

/// What the form can change, by column.
static QJsonObject valuesOf(const PlatformPlan &plan)
{
    QJsonObject values{{"monthly_price", plan.monthlyPrice}, {"annual_price", plan.annualPrice}, {"is_active", plan.isActive}};
    // Only the features that the plan has get an entry, whereas each limit gets one, null where
    // the plan has none. typed() has to keep to the same convention, or untouched fields would
    // look changed.
    for (const QString &feature : plan.features)
        values["feature:" + feature] = true;
    for (const QString &key : planLimitKeys)
        values[key] = plan.limits.contains(key) ? QJsonValue(plan.limits[key]) : QJsonValue();
    return values;
}

QString TypedQuota::label() const
{
    static const QHash<QString, const char *> labels{
        {"max_admins", QT_TRANSLATE_NOOP("PlanEditorState", "Admins")},
        {"max_coordinators", QT_TRANSLATE_NOOP("PlanEditorState", "Coordinadores")},
        {"max_instructors", QT_TRANSLATE_NOOP("PlanEditorState", "Instructores")},
        {"max_courses", QT_TRANSLATE_NOOP("PlanEditorState", "Cursos")},
        {"max_students", QT_TRANSLATE_NOOP("PlanEditorState", "Alumnos")},
        {"max_video_storage_gb", QT_TRANSLATE_NOOP("PlanEditorState", "Video (GB)")},
        {"max_files_storage_gb", QT_TRANSLATE_NOOP("PlanEditorState", "Archivos (GB)")},
    };
    return PlanEditorState::tr(labels.value(key, ""));
}

/// As it is now: colleagues change it, too.
static Task<PlatformPlan> loadPlan(QString code)
{
    PlatformPlanCatalogue &catalogue = shared<PlatformPlanCatalogue>();
    co_await catalogue.loadAll(true);
    const std::optional<PlatformPlan> plan = catalogue.find(code);
    // Whoever holds the form may have a code that is gone since. The message function gets its own
    // copy of the code, because the exception leaves this coroutine behind.
    if (!plan)
        throw Refusal([code] { return PlanEditorState::tr("El plan %1 ya no existe.").arg(code); });
    co_return *plan;
}

void PlanEditorState::load()
{
    read(m_reading, loadPlan(m_code), [this](const PlatformPlan &plan) { show(plan); });
}

void PlanEditorState::show(const PlatformPlan &now)
{
    // Has to come before m_plan is replaced: typed() recognises an untouched price by comparing
    // its text with the prices in m_plan. Against the new prices, an old price with many decimals
    // would be read from its shortened text and look like something typed.
    const QJsonObject news = m_row.take(valuesOf(now), typed());
    m_plan = now;
    if (news.contains("monthly_price"))
        m_monthly = typedAmount(now.monthlyPrice);
    if (news.contains("annual_price"))
        m_annual = typedAmount(now.annualPrice);
    if (news.contains("is_active"))
        m_active = now.isActive;
    QList<TypedQuota> quotas;
    for (const QString &key : planLimitKeys) {
        const auto shown = std::ranges::find(m_quotas, key, &TypedQuota::key);
        // What stands in the form stays unless the row reports news for that limit. On the first
        // reading m_quotas is empty, so each limit gets its entry here.
        quotas.append(news.contains(key) || shown == m_quotas.end() ? TypedQuota{key, textOf(news.value(key))} : *shown);
    }
    m_quotas = quotas;
    for (const QString &column : news.keys()) {
        // Everything after the first colon is the feature, so "feature:a:b" gives "a:b". A value
        // other than true takes the feature out of the selection.
        if (column.startsWith("feature:"))
            choose(column.section(':', 1), news.value(column).toBool());
    }
}

std::optional<double> PlanEditorState::readPrice(const QString &text) const
{
    for (const double price : {m_plan.monthlyPrice, m_plan.annualPrice}) {
        if (text == typedAmount(price))
            return price;
    }
    return parseAmount(text);
}

QJsonObject PlanEditorState::typed() const
{
    const auto price = [this](const QString &text) {
        const std::optional<double> read = readPrice(text);
        // Text that is no price stays in as text. So it still counts as a change, and the form
        // remains unsaved instead of seeming untouched.
        return read ? QJsonValue(*read) : text;
    };
    QJsonObject values{{"monthly_price", price(m_monthly)}, {"annual_price", price(m_annual)}, {"is_active", m_active}};
    for (const QString &feature : m_selected)
        values["feature:" + feature] = true;
    for (const TypedQuota &quota : m_quotas)
        values[quota.key] = parseQuota(quota.text).value_or(quota.text);
    return values;
}

void PlanEditorState::setQuota(const QString &key, const QString &text)
{
    for (TypedQuota &quota : m_quotas) {
        if (quota.key == key)
            quota.text = text;
    }
    Q_EMIT changed();
}

void PlanEditorState::choose(const QString &feature, bool on)
{
    // Removing first keeps a feature from being listed twice, and sorting makes the list
    // independent of the order of the clicks. No signal goes out here: select() sends it.
    m_selected.removeAll(feature);
    if (on)
        m_selected.append(feature);
    m_selected.sort();
}

void PlanEditorState::select(const QString &feature, bool on)
{
    choose(feature, on);
    Q_EMIT changed();
}

QList<PlanFeature> PlanEditorState::features() const
{
    return shared<PlatformPlanCatalogue>().features();
}

QString PlanEditorState::problemOfPrice(const QString &text) const
{
    return !readPrice(text) ? tr("Precios inválidos: usá números ≥ 0 (0 = personalizado).") : QString();
}

QString PlanEditorState::problemOfQuota(const QString &text)
{
    return !parseQuota(text) ? tr("Número entero ≥ 0, o vacío para ilimitado.") : QString();
}

void PlanEditorState::save()
{
    // Set even when nothing can be saved, so that the form can tell from now on what is wrong with
    // it.
    m_tried = true;
    Q_EMIT changed();
    const bool quotasRight =
        std::ranges::all_of(m_quotas, [](const TypedQuota &quota) { return parseQuota(quota.text).has_value(); });
    // The prices are tested for being readable, not for their value: 0 passes.
    if (m_reading.loaded && readPrice(m_monthly) && readPrice(m_annual) && quotasRight)
        act(m_saving, [this] { return write(); });
}

Task<> PlanEditorState::write()
{
    co_await whileShown(requireOperator());
    // Brings in what colleagues have saved meanwhile, before typed() is compared for saving. It
    // must stay ahead of the loop, which writes m_selected as a whole.
    show(co_await whileShown(loadPlan(m_code)));
    QJsonObject changes;
    for (const auto &[column, value] : m_row.toSave(typed(), fieldNames).toVariantMap().asKeyValueRange()) {
        // All features share one column, so a change to one of them writes the complete list. If a
        // colleague added one feature and this form another, the list holds both after show().
        // Several changed features just set the same value again.
        if (column.startsWith("feature:"))
            changes["features"] = QJsonArray::fromStringList(m_selected);
        else
            changes[column] = QJsonValue::fromVariant(value);
    }
    // Without changes no request is made, yet saved() still goes out.
    if (!changes.isEmpty())
        co_await whileShown(
            changeRow(backend().from("tvlo_plans").select("code").eq("code", m_code), changes, tr("guardar el plan")));
    Q_EMIT saved();
}

#include "moc_planeditor.cpp"
