#include "planeditor.h"

#include "backendclient.h"
#include "fields.h"
#include "money.h"
#include "operatorguard.h"
#include "platformplancatalogue.h"

#include <limits>

/// No value is no limit.
static std::optional<QJsonValue> parseQuota(const QString &text)
{
    if (text.trimmed().isEmpty())
        return QJsonValue();
    const std::optional<int> value = parseWhole(text, 0, std::numeric_limits<int>::max());
    return value ? std::optional<QJsonValue>(*value) : std::nullopt;
}

static QJsonArray sorted(QStringList codes)
{
    codes.sort();
    return QJsonArray::fromStringList(codes);
}

/// What the form can change, by column.
static QJsonObject valuesOf(const PlatformPlan &plan)
{
    QJsonObject values{{"monthly_price", plan.monthlyPrice}, {"annual_price", plan.annualPrice}, {"is_active", plan.isActive},
        {"features", sorted(plan.features)}};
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
    if (!plan)
        throw Refusal([code] { return PlanEditorState::tr("El plan %1 ya no existe.").arg(code); });
    co_return *plan;
}

void PlanEditorState::load()
{
    read(m_reading, loadPlan(m_code), [this](const PlatformPlan &plan) {
        m_plan = plan;
        fill(valuesOf(plan));
    });
}

void PlanEditorState::fill(const QJsonObject &values)
{
    m_monthly = typedAmount(values["monthly_price"].toDouble());
    m_annual = typedAmount(values["annual_price"].toDouble());
    m_quotas.clear();
    for (const QString &key : planLimitKeys)
        m_quotas.append({key, textOf(values[key])});
    m_selected = values["features"].toVariant().toStringList();
    m_active = values["is_active"].toBool();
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
    QJsonObject values{{"monthly_price", *readPrice(m_monthly)}, {"annual_price", *readPrice(m_annual)}, {"is_active", m_active},
        {"features", sorted(m_selected)}};
    for (const TypedQuota &quota : m_quotas)
        values[quota.key] = *parseQuota(quota.text);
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

void PlanEditorState::select(const QString &feature, bool on)
{
    m_selected.removeAll(feature);
    if (on)
        m_selected.append(feature);
    Q_EMIT changed();
}

bool PlanEditorState::isChosenAnew() const
{
    return m_reading.loaded && (m_active != m_plan.isActive || sorted(m_selected) != sorted(m_plan.features));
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
    m_tried = true;
    Q_EMIT changed();
    const bool quotasRight =
        std::ranges::all_of(m_quotas, [](const TypedQuota &quota) { return parseQuota(quota.text).has_value(); });
    if (m_reading.loaded && readPrice(m_monthly) && readPrice(m_annual) && quotasRight)
        act(m_saving, [this] { return write(); });
}

Task<> PlanEditorState::write()
{
    const QJsonObject mine = typed(), before = valuesOf(m_plan);
    co_await whileShown(requireOperator());
    const PlatformPlan now = co_await whileShown(loadPlan(m_code));
    const QJsonObject present = valuesOf(now);
    QJsonObject changes;
    bool collides = false;
    for (const QString &column : mine.keys()) {
        if (mine[column] == before[column] || mine[column] == present[column])
            continue;
        changes[column] = mine[column];
        collides = collides || present[column] != before[column];
    }
    // What somebody else changed meanwhile stands in the form from now on, except where it was changed here as well.
    QJsonObject both = present;
    for (const QString &column : changes.keys())
        both[column] = changes.value(column);
    m_plan = now;
    fill(both);
    if (collides) {
        throw Refusal([now] {
            return tr("Otra persona cambió lo mismo mientras lo editabas (ahora %1 por mes, %2 con pago anual). Guardá "
                      "de nuevo para dejar lo tuyo.")
                .arg(now.monthlyPriceText(), now.annualPriceText());
        });
    }
    if (!changes.isEmpty()) {
        requireAffectedRows(co_await whileShown(backend().from("tvlo_plans").select("code").eq("code", m_code).update(changes)),
            tr("guardar el plan"));
    }
    Q_EMIT saved();
}

#include "moc_planeditor.cpp"
