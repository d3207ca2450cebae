#include "platformplancatalogue.h"

#include "backendclient.h"
#include "fields.h"

PlatformPlanCatalogue::PlatformPlanCatalogue()
    : m_lookUp(this, [this] { return loadAll(); }, [](bool) {})
{
}

Task<QList<PlatformPlan>> PlatformPlanCatalogue::loadPlans(bool refresh)
{
    if (m_plans && !refresh)
        co_return plans();
    const Newest user = m_load;
    const auto read = parseRows(
        co_await whileShown(backend().from("tvlo_plans").select("*").order("sort_order").rows()), parsePlatformPlan);
    if (user == m_load) {
        m_plans = read;
        Q_EMIT changed();
    }
    co_return read;
}

Task<QList<PlanFeature>> PlatformPlanCatalogue::loadFeatures(bool refresh)
{
    if (m_features && !refresh)
        co_return features();
    const Newest user = m_load;
    const auto read = parseRows(
        co_await whileShown(backend().from("tvlo_plan_features").select("*").order("code").rows()), parsePlanFeature);
    if (user == m_load) {
        m_features = read;
        Q_EMIT changed();
    }
    co_return read;
}

Task<bool> PlatformPlanCatalogue::loadAll(bool refresh)
{
    auto features = loadFeatures(refresh);
    co_await loadPlans(refresh);
    co_await features;
    co_return loaded();
}

std::optional<PlatformPlan> PlatformPlanCatalogue::find(const QString &code) const
{
    for (const PlatformPlan &plan : plans()) {
        if (plan.code == code.trimmed())
            return plan;
    }
    return {};
}

QString PlatformPlanCatalogue::displayName(const QString &code) const
{
    const std::optional<PlatformPlan> plan = find(code);
    return plan && !plan->label.isEmpty() ? plan->label : code.trimmed();
}

QVariantMap PlatformPlanCatalogue::names() const
{
    QVariantMap names;
    for (const PlatformPlan &plan : plans()) {
        if (!plan.label.isEmpty())
            names[plan.code] = plan.label;
    }
    return names;
}

QStringList PlatformPlanCatalogue::featureNames(const PlatformPlan &plan) const
{
    const QList<PlanFeature> known = features();
    QStringList names;
    for (const QString &code : plan.features) {
        const auto feature = std::ranges::find(known, code, &PlanFeature::code);
        names.append(feature == known.end() || feature->label.isEmpty() ? code : feature->label);
    }
    return names;
}

void PlatformPlanCatalogue::clear()
{
    m_plans.reset();
    m_features.reset();
}

#include "moc_platformplancatalogue.cpp"
