#include "platformplan.h"

#include "fields.h"
#include "money.h"

#include <QCoreApplication>
#include <QJsonArray>

const QStringList planLimitKeys = {"max_admins", "max_coordinators", "max_instructors", "max_courses", "max_students",
    "max_video_storage_gb", "max_files_storage_gb"};

static QString priceText(const PlatformPlan &plan, double price)
{
    return price > 0 ? formatMoneyAmount(plan.currency, price) : QCoreApplication::translate("PlatformPlan", "Personalizado");
}

QString PlatformPlan::monthlyPriceText() const
{
    return priceText(*this, monthlyPrice);
}

QString PlatformPlan::annualPriceText() const
{
    return priceText(*this, annualPrice);
}

QString PlatformPlan::monthlyText() const
{
    const QString price = monthlyPriceText();
    return monthlyPrice > 0 ? QCoreApplication::translate("PlatformPlan", "%1/mes").arg(price) : price;
}

static QList<PlanQuotaLine> parsePlanQuotaLines(const QJsonValue &value)
{
    QList<PlanQuotaLine> lines;
    for (const QJsonValue &element : value.toArray()) {
        const PlanQuotaLine line{textOf(element["label"]).trimmed(), textOf(element["value"]).trimmed()};
        if (!line.label.isEmpty() && !line.value.isEmpty())
            lines.append(line);
    }
    return lines;
}

std::optional<PlanMarketing> parsePlanMarketing(const QJsonValue &value)
{
    if (!value.isObject())
        return {};
    PlanMarketing marketing{
        .highlights = textsOf(value["highlights"]),
        .cardQuotas = parsePlanQuotaLines(value["card_quotas"]),
        .quotas = parsePlanQuotaLines(value["quotas"]),
    };
    for (const QJsonValue &element : value["sections"].toArray()) {
        const PlanMarketingSection section{textOf(element["title"]).trimmed(), textsOf(element["items"])};
        if (!section.title.isEmpty() && !section.items.isEmpty())
            marketing.sections.append(section);
    }
    return marketing;
}

PlatformPlan parsePlatformPlan(const QJsonObject &row)
{
    PlatformPlan plan{
        .code = required(row, "code"),
        .label = textOf(row["label"]),
        .description = typed(row, "description", "").toString(),
        .monthlyPrice = typed(row, "monthly_price", 0).toDouble(),
        .annualPrice = typed(row, "annual_price", 0).toDouble(),
        .currency = typed(row, "currency", "USD").toString(),
        .isActive = typed(row, "is_active", true).toBool(),
        .isPublic = typed(row, "is_public", true).toBool(),
        .contactSales = typed(row, "contact_sales", false).toBool(),
        .sortOrder = typed(row, "sort_order", 0).toInt(),
        .marketing = parsePlanMarketing(row["marketing"]),
    };
    for (const QString &key : planLimitKeys + QStringList{"max_video_delivery_gb"}) {
        if (const QJsonValue limit = typed(row, key, -1); limit != -1)
            plan.limits.insert(key, limit.toInt());
    }
    for (const QJsonValue &feature : typed(row, "features", QJsonArray()).toArray())
        plan.features.append(textOf(feature));
    return plan;
}

PlanFeature parsePlanFeature(const QJsonObject &row)
{
    return {
        .code = required(row, "code"),
        .label = textOf(row["label"]),
        .description = textOf(row["description"]),
        .section = textOf(row["section"]),
        .isActive = typed(row, "is_active", true).toBool(),
        .sortOrder = typed(row, "sort_order", 0).toInt(),
    };
}

bool isPublicPlan(const PlatformPlan &plan)
{
    return plan.isActive && plan.isPublic;
}

bool comparePlansBySortOrder(const PlatformPlan &one, const PlatformPlan &other)
{
    return std::tie(one.sortOrder, one.code) < std::tie(other.sortOrder, other.code);
}

QList<PlatformPlan> offeredPlans(const QList<PlatformPlan> &plans)
{
    QList<PlatformPlan> offered;
    std::copy_if(plans.begin(), plans.end(), std::back_inserter(offered), isPublicPlan);
    std::sort(offered.begin(), offered.end(), comparePlansBySortOrder);
    return offered;
}

#include "moc_platformplan.cpp"
