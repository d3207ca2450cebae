/*
 * Combines two shared stores into what the settings page shows of a plan: the catalogue describes
 * the plan, and the usage store has the institution's limits. Little is kept here; the getters
 * compute their answer at each call, and a change in either store is passed on as changed so that
 * bindings call them again.
 */
#include "institutionplan.h"

#include "institutionusagestore.h"
#include "money.h"
#include "plancodes.h"
#include "platformplancatalogue.h"

InstitutionPlanState::InstitutionPlanState()
{
    connect(&shared<InstitutionUsageStore>(), &InstitutionUsageStore::changed, this, &InstitutionPlanState::changed);
    connect(&shared<PlatformPlanCatalogue>(), &PlatformPlanCatalogue::changed, this, &InstitutionPlanState::changed);
    load();
}

void InstitutionPlanState::load()
{
    // The callback has nothing to do: the plans stay in the catalogue, and m_reading only follows
    // the progress.
    read(m_reading, shared<PlatformPlanCatalogue>().loadAll(), [](bool) {});
}

void InstitutionPlanState::readLimits()
{
    shared<InstitutionUsageStore>().reload();
}

PlatformPlan InstitutionPlanState::plan() const
{
    // A code that the catalogue doesn't have gives a default plan.
    return shared<PlatformPlanCatalogue>().find(m_planCode).value_or(PlatformPlan());
}

bool InstitutionPlanState::isByContract() const
{
    return m_planCode.trimmed() == "MW4" || isOperatorPlanCode(m_planCode.trimmed());
}

QList<PlanMarketingSection> InstitutionPlanState::included() const
{
    const PlatformPlan plan = this->plan();
    // Marketing sections come first. Without them, the labels of the plan's features form one
    // untitled section, in the plan's order; codes that the catalogue doesn't know are skipped.
    if (plan.marketing && !plan.marketing->sections.isEmpty())
        return plan.marketing->sections;
    QStringList names;
    const QList<PlanFeature> features = shared<PlatformPlanCatalogue>().features();
    for (const QString &code : plan.features) {
        if (const auto feature = std::ranges::find(features, code, &PlanFeature::code); feature != features.end())
            names.append(feature->label);
    }
    return names.isEmpty() ? QList<PlanMarketingSection>() : QList{PlanMarketingSection{{}, names}};
}

const Reading &InstitutionPlanState::limitReading() const
{
    return shared<InstitutionUsageStore>().reading();
}

QList<PlanQuotaLine> InstitutionPlanState::limits() const
{
    const PlatformPlan plan = this->plan();
    const QHash<QString, int> &known = shared<InstitutionUsageStore>().usage().limits;
    // Three outcomes: a dash until the limits are loaded, "Ilimitado" when the key is absent,
    // otherwise the number and its unit.
    const auto text = [&](const char *key, const QString &unit = {}) {
        if (!limitReading().loaded)
            return QString("—");
        const auto limit = known.constFind(key);
        return limit == known.constEnd() ? tr("Ilimitado") : formatWhole(*limit) + unit;
    };
    QList<PlanQuotaLine> lines{{tr("Administradores"), text("max_admins")}, {tr("Coordinadores"), text("max_coordinators")},
        {tr("Instructores"), text("max_instructors")}, {tr("Cursos"), text("max_courses")},
        {tr("Alumnos"), text("max_students")}};
    if (plan.marketing) {
        lines.append({tr("Video y archivos"), tr("Ilimitado (uso razonable)")});
    } else {
        lines.append({tr("Video"), text("max_video_storage_gb", " GB")});
        lines.append({tr("Archivos"), text("max_files_storage_gb", " GB")});
    }
    // This limit comes from the plan itself, not from the usage store, and has no line when the
    // plan lacks it.
    if (const auto delivery = plan.limits.constFind("max_video_delivery_gb"); delivery != plan.limits.constEnd())
        lines.append({tr("Entrega de video"), tr("%1/mes").arg(formatStorageGb(*delivery))});
    return lines;
}

#include "moc_institutionplan.cpp"
