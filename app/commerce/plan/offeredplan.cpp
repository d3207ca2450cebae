/*
 * Puts plans into words for their cards and for a fuller list of quotas and features. What a
 * plan's marketing provides wins over what is derived from its limits and feature codes. Cards are
 * built one after another, each compared with the plan before it, so the order of the list decides
 * what counts as added.
 */
#include "offeredplan.h"

#include "money.h"
#include "numbers.h"

#include <QCoreApplication>
#include <cmath>

namespace {
// Lends tr() to the free functions here. The translations are looked up under the context named
// inside, so changing that name loses them.
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(PlatformPlanScreenState)
};
}

QString quotaText(const PlatformPlan &plan, const QString &limit, const QString &unit)
{
    const auto value = plan.limits.constFind(limit);
    // No entry means no limit, unless the plan is sold on request. An entry of 0 is a limit like
    // any other.
    if (value == plan.limits.constEnd())
        return plan.contactSales ? Texts::tr("A medida") : Texts::tr("Ilimitado");
    return (formatWhole(*value) + ' ' + unit).trimmed();
}

static OfferedPlan describe(const PlatformPlan &plan, const PlatformPlan *before, const QList<PlanFeature> &features, bool annual)
{
    OfferedPlan card{.plan = plan};
    const auto money = [&plan](double amount) { return formatMoneyAmount(plan.currency, std::round(amount)); };
    const double price = monthlyPriceOf(plan, annual);
    if (plan.contactSales) {
        card.priceText = Texts::tr("Consultar");
        card.billingText = Texts::tr("Precio a medida de tu institución");
    } else {
        card.priceText = price > 0 ? Texts::tr("%1/mes").arg(money(price)) : Texts::tr("Personalizado");
        // A monthly price of 100 gives a reference of 130; it is derived here, not read from the
        // plan.
        if (price > 0)
            card.referenceText = Texts::tr("%1/mes").arg(money(price * 1.3));
        // annualPrice is a price per month: 80 is billed as 960 a year.
        card.billingText = isBilledYearly(plan, annual) ? Texts::tr("%1 facturado anualmente").arg(money(plan.annualPrice * 12))
                                                        : Texts::tr("Facturado mensualmente");
    }
    card.quotas = plan.marketing && !plan.marketing->cardQuotas.isEmpty()
        ? plan.marketing->cardQuotas
        : QList<PlanQuotaLine>{{Texts::tr("Cursos"), quotaText(plan, "max_courses")},
              {Texts::tr("Instructores"), quotaText(plan, "max_instructors")},
              {Texts::tr("Alumnos activos"), quotaText(plan, "max_students")},
              {Texts::tr("Video"), quotaText(plan, "max_video_storage_gb", "GB")}};
    if (plan.marketing && !plan.marketing->highlights.isEmpty()) {
        card.features = plan.marketing->highlights;
    } else {
        for (const PlanFeature &feature : features) {
            // Only what the plan before lacks is listed, up to four in the order of the given
            // features. The first plan has none before it, so its active ones all qualify.
            if (feature.isActive && plan.features.contains(feature.code) &&
                (!before || !before->features.contains(feature.code)) && card.features.size() < 4)
                card.features.append(feature.label);
        }
    }
    // Four limits count for this; those on administrators and files don't, though quotasOf() shows
    // them.
    const bool unlimited = std::ranges::none_of(
        std::initializer_list<const char *>{"max_instructors", "max_students", "max_courses", "max_video_storage_gb"},
        [&plan](const char *limit) { return plan.limits.contains(QLatin1String(limit)); });
    // The order of the cases matters: a plan is only called unlimited when it has no features to
    // list.
    card.featuresTitle = !before || plan.contactSales ? Texts::tr("Incluye:")
        : !card.features.isEmpty()                    ? Texts::tr("Todo lo de %1, más:").arg(before->label)
        : unlimited                                   ? Texts::tr("Todo lo de %1, sin topes.").arg(before->label)
                                                      : Texts::tr("Todo lo de %1.").arg(before->label);
    return card;
}

QList<OfferedPlan> describePlans(const QList<PlatformPlan> &plans, const QList<PlanFeature> &features, bool annual)
{
    QList<OfferedPlan> described;
    const PlatformPlan *before = nullptr;
    for (const PlatformPlan &plan : plans) {
        described.append(describe(plan, before, features, annual));
        // Points at the element in plans, which outlives the loop. Were the loop variable a copy,
        // this would dangle in the next round.
        before = &plan;
    }
    return described;
}

QList<PlanQuotaLine> quotasOf(const PlatformPlan &plan)
{
    if (plan.marketing && !plan.marketing->quotas.isEmpty())
        return plan.marketing->quotas;
    return {{Texts::tr("Administradores"), quotaText(plan, "max_admins")},
        {Texts::tr("Instructores"), quotaText(plan, "max_instructors")}, {Texts::tr("Cursos"), quotaText(plan, "max_courses")},
        {Texts::tr("Alumnos activos"), quotaText(plan, "max_students")},
        {Texts::tr("Video"), quotaText(plan, "max_video_storage_gb", "GB")},
        {Texts::tr("Archivos"), quotaText(plan, "max_files_storage_gb", "GB")}};
}

QVariantList featuresOf(const PlatformPlan &plan, const QList<PlanFeature> &all)
{
    QVariantList features;
    const auto add = [&features](const QString &title, const QString &text, bool heading = false) {
        features.append(QVariantMap{{"title", title}, {"text", text}, {"heading", heading}});
    };
    const PlanMarketing marketing = plan.marketing.value_or(PlanMarketing());
    for (const PlanMarketingSection &section : marketing.sections) {
        add(section.title, {}, true);
        for (const QString &item : section.items)
            add(item, {});
    }
    // Sections replace all that follows, even a single one that has a title and no items.
    if (!features.isEmpty())
        return features;
    add(Texts::tr("Incluye"), {}, true);
    for (const QString &item : marketing.highlights)
        add(item, {});
    for (const PlanFeature &feature : all) {
        if (marketing.highlights.isEmpty() && feature.isActive && plan.features.contains(feature.code))
            add(feature.label, feature.description);
    }
    // The heading is already in, so a size of 1 means that nothing came after it.
    return features.size() > 1 ? features : QVariantList();
}

#include "moc_offeredplan.cpp"
