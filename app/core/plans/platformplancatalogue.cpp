/*
 * Reads plans and plan features once each and answers questions about them from memory. Both
 * tables go through readTable(), which gives the caller the rows it read, but keeps them only for
 * the user who asked and only if no later question has been answered. Until then the lookups work
 * on empty lists.
 */
#include "platformplancatalogue.h"

#include "fields.h"
#include "flowuser.h"

PlatformPlanCatalogue::PlatformPlanCatalogue() : m_lookUp(this, [this] { return loadAll(); }, [](bool) {}) {}

template <class Record>
Task<QList<Record>> PlatformPlanCatalogue::readTable(
    Table<Record> &table, TableQuery query, Record (*parse)(const QJsonObject &), bool refresh)
{
    if (table.rows && !refresh)
        co_return QList<Record>(*table.rows);
    const FlowUser user;
    const int question = ++table.questions;
    const QList<Record> rows = parseRows(co_await whileShown(query.rows()), parse);
    // If questions 1 and 2 are both under way and 2 is answered first, answer 1 fails 1 > 2 and
    // reaches only its caller.
    if (user.isHere() && question > table.answered) {
        table.rows = rows;
        table.answered = question;
        Q_EMIT changed();
    }
    co_return rows;
}

Task<QList<PlatformPlan>> PlatformPlanCatalogue::loadPlans(bool refresh)
{
    return readTable(m_plans, backend().from("tvlo_plans").select("*").order("sort_order"), parsePlatformPlan, refresh);
}

Task<bool> PlatformPlanCatalogue::loadAll(bool refresh)
{
    auto features =
        readTable(m_features, backend().from("tvlo_plan_features").select("*").order("code"), parsePlanFeature, refresh);
    co_await loadPlans(refresh);
    co_await features;
    // Can still be false when the user changed meanwhile, as the rows weren't kept then.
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
    // features() returns a copy, so the search and its end must share this one.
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
    // The question counters go on, so an old question never shares its number with a new one.
    m_plans.rows.reset();
    m_features.rows.reset();
}

#include "moc_platformplancatalogue.cpp"
