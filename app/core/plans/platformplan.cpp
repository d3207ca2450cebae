/*
 * Turns rows of the backend into plans and features, and prices into texts. parsePlatformPlan()
 * reads the columns and sales texts first, then the limits, and last has keepTrue() drop the sales
 * texts that contradict those limits. isOvertaken() judges each of them by Spanish word stems, so
 * a text without a known stem stays as it is. offeredPlans() picks and orders the plans that can
 * be chosen.
 */
#include "platformplan.h"

#include "fields.h"
#include "money.h"

#include <QCoreApplication>
#include <QJsonArray>
#include <QRegularExpression>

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
    // Only an amount gets the suffix; the text for an agreed price stays alone.
    return monthlyPrice > 0 ? QCoreApplication::translate("PlatformPlan", "%1/mes").arg(price) : price;
}

static QList<PlanQuotaLine> parsePlanQuotaLines(const QJsonValue &value)
{
    QList<PlanQuotaLine> lines;
    for (const QJsonValue &element : value.toArray()) {
        const PlanQuotaLine line{textOf(element["label"]).trimmed(), textOf(element["value"]).trimmed()};
        // A label without a value says nothing, nor does a value without a label, so both are
        // needed after trimming.
        if (!line.label.isEmpty() && !line.value.isEmpty())
            lines.append(line);
    }
    return lines;
}

std::optional<PlanMarketing> parsePlanMarketing(const QJsonValue &value)
{
    // Nothing at all, as opposed to an object whose lists turn out empty.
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

/// Whether "1.500", "Hasta 1 TB" or "Ilimitado" is another limit for a subject than the plan has.
static bool isOvertaken(const PlatformPlan &plan, const QString &subject, const QString &said)
{
    // The first stem found wins, so the order matters: "Entrega de video" must meet "entrega"
    // before "video", or it would be compared with the storage limit.
    static const std::pair<const char *, const char *> words[]{{"entrega", "max_video_delivery_gb"},
        {"reproducci", "max_video_delivery_gb"}, {"administrador", "max_admins"}, {"coordinador", "max_coordinators"},
        {"instructor", "max_instructors"}, {"alumno", "max_students"}, {"curso", "max_courses"},
        {"archivo", "max_files_storage_gb"}, {"video", "max_video_storage_gb"}};
    static const QRegularExpression number(R"((\d[\d.,]*)\s*(TB)?)"), marks("[.,]");
    const auto named = std::ranges::find_if(
        words, [&subject](const auto &word) { return subject.contains(QLatin1String(word.first), Qt::CaseInsensitive); });
    if (named == std::end(words))
        return false;
    // -1 stands for no limit. No number in a text equals it, so any number given for an unlimited
    // subject counts as overtaken.
    const int limit = plan.limits.value(named->second, -1);
    const QRegularExpressionMatch found = number.match(said);
    // Without a digit, only a claim to be unlimited can be wrong, and only if the plan has a
    // limit. Other wording passes.
    if (!found.hasMatch())
        return limit >= 0 && said.contains("ilimitad", Qt::CaseInsensitive);
    // The marks separate thousands: "1.500" becomes 1500.
    const int count = found.captured(1).remove(marks).toInt();
    // Storage limits are in GB, so "1 TB" agrees with a limit of 1000 or 1024, but is overtaken by
    // one of 500.
    return limit != count && (found.captured(2).isEmpty() || (limit != count * 1000 && limit != count * 1024));
}

/// What is sold is what holds: sales texts that an edited limit has overtaken go, and the limits are shown in their place.
static void keepTrue(PlanMarketing &marketing, const PlatformPlan &plan)
{
    for (QList<PlanQuotaLine> *quotas : {&marketing.cardQuotas, &marketing.quotas}) {
        // One overtaken line empties its whole list, whereas highlights and section items go one
        // by one.
        if (std::ranges::any_of(*quotas, [&](const PlanQuotaLine &line) { return isOvertaken(plan, line.label, line.value); }))
            quotas->clear();
    }
    const auto isFalse = [&plan](const QString &sentence) { // "Hasta 500 alumnos"
        // The subject is the word behind the amount, with or without "de": "1 TB de video" gives
        // "1 TB" and "video". Only the first amount of a sentence is looked at.
        static const QRegularExpression amount(R"((\d[\d.,]*(?: ?[GT]B)?) (?:de )?(\pL+))");
        const QRegularExpressionMatch found = amount.match(sentence);
        return found.hasMatch() && isOvertaken(plan, found.captured(2), found.captured(1));
    };
    marketing.highlights.removeIf(isFalse);
    for (PlanMarketingSection &section : marketing.sections)
        section.items.removeIf(isFalse);
    // Has to follow the removal of items, or a title could be left with nothing under it.
    marketing.sections.removeIf([](const PlanMarketingSection &section) { return section.items.isEmpty(); });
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
    // Delivery isn't among the counted keys, but isOvertaken() compares sales texts with it. A -1
    // leaves no entry, which means no limit.
    for (const QString &key : planLimitKeys + QStringList{"max_video_delivery_gb"}) {
        if (const QJsonValue limit = typed(row, key, -1); limit != -1)
            plan.limits.insert(key, limit.toInt());
    }
    for (const QJsonValue &feature : typed(row, "features", QJsonArray()).toArray())
        plan.features.append(textOf(feature));
    // Must come after the limits: without them, every number about a known subject would look
    // overtaken.
    if (plan.marketing)
        keepTrue(*plan.marketing, plan);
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

static bool isPublicPlan(const PlatformPlan &plan)
{
    return plan.isActive && plan.isPublic;
}

static bool comparePlansBySortOrder(const PlatformPlan &one, const PlatformPlan &other)
{
    // The code settles equal sort orders, which std::sort alone would leave in no particular
    // order.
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
