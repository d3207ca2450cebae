/*
 * Turns a backend row into a StoreProduct and words what the store shows of it: kind, price,
 * length of access and modality. parseStoreProduct fills the plain values once, and the text and
 * colour methods work them out anew at each call, so texts are translated when they are asked for.
 * Two free functions word and compute access periods from a unit and a value alone, and
 * publishedProducts prepares the query for those in use.
 */
#include "storeproduct.h"

#include "fields.h"
#include "money.h"

#include <QCoreApplication>

// The text is kept untranslated; kindText translates it at each call.
struct ProductKind {
    const char *text;
    const char *icon;
    const char *color;
    const char *darkColor;
};

static const ProductKind &kindOf(const QString &kind)
{
    static const QHash<QString, ProductKind> kinds{
        {"career", {QT_TRANSLATE_NOOP("StoreProduct", "Carrera"), "graduation-cap", "#6366F1", "#312E81"}},
        {"program", {QT_TRANSLATE_NOOP("StoreProduct", "Programa"), "layers", "#0EA5E9", "#0369A1"}},
        {"bundle", {QT_TRANSLATE_NOOP("StoreProduct", "Bundle"), "gift", "#7C3AED", "#6D28D9"}},
        {"course", {QT_TRANSLATE_NOOP("StoreProduct", "Curso"), "book-open", "", ""}},
    };
    // An unknown kind is treated as a course, so the lookup always finds an entry. The reference
    // stays valid because the table is static and never changed.
    return *kinds.constFind(kinds.contains(kind) ? kind : "course");
}

/// Courses differ by their own colours.
static std::pair<const char *, const char *> colorsOfCourse(const QString &id)
{
    static constexpr std::pair<const char *, const char *> colors[]{{"#0EA5E9", "#0369A1"}, {"#EA580C", "#C2410C"},
        {"#16A34A", "#15803D"}, {"#7C3AED", "#6D28D9"}, {"#E11D48", "#BE123C"}, {"#0891B2", "#155E75"}};
    // Adds up the character codes of the id and takes the remainder by the number of pairs, so a
    // course keeps its colours from run to run. For "a1" that is 97 + 49 = 146, and 146 % 6 = 2,
    // the third pair. Adding or removing a pair gives existing courses other colours.
    int sum = 0;
    for (const QChar letter : id)
        sum += letter.unicode();
    return colors[sum % std::size(colors)];
}

QString StoreProduct::kindText() const
{
    return QCoreApplication::translate("StoreProduct", kindOf(kind).text);
}

QString StoreProduct::iconName() const
{
    return kindOf(kind).icon;
}

QColor StoreProduct::color() const
{
    // The entry for courses in kindOf has empty colours, so they have to be taken from the id.
    return kind == "course" ? colorsOfCourse(id).first : kindOf(kind).color;
}

QColor StoreProduct::darkColor() const
{
    return kind == "course" ? colorsOfCourse(id).second : kindOf(kind).darkColor;
}

QString StoreProduct::priceText() const
{
    // Has to come first: without a plan the price is 0 as well, and the product would be called
    // free.
    if (!hasPlan)
        return {};
    return price == 0 ? QCoreApplication::translate("StoreProduct", "Gratis") : formatMoneyAmount(currency, price);
}

QString StoreProduct::accessText() const
{
    // The value is passed as the count, which fills in %n and lets a translation choose its plural
    // form: 2 with "weeks" gives "Acceso por 2 semanas".
    const auto say = [this](const char *text) { return QCoreApplication::translate("StoreProduct", text, nullptr, accessValue); };
    if (accessUnit == "lifetime")
        return QCoreApplication::translate("StoreProduct", "Acceso vitalicio");
    if (accessUnit == "years")
        return say(QT_TRANSLATE_N_NOOP("StoreProduct", "Acceso por %n años"));
    if (accessUnit == "months")
        return say(QT_TRANSLATE_N_NOOP("StoreProduct", "Acceso por %n meses"));
    if (accessUnit == "weeks")
        return say(QT_TRANSLATE_N_NOOP("StoreProduct", "Acceso por %n semanas"));
    if (accessUnit == "days")
        return say(QT_TRANSLATE_N_NOOP("StoreProduct", "Acceso por %n días"));
    return {};
}

QString StoreProduct::modalityText() const
{
    // Spanish and English spellings of the same modality lead to one text, such as "sincronico",
    // "sync" and "synchronous".
    static const QHash<QString, const char *> texts{
        {"live", QT_TRANSLATE_NOOP("StoreProduct", "En vivo")},
        {"elearning", QT_TRANSLATE_NOOP("StoreProduct", "A tu ritmo")},
        {"hybrid", QT_TRANSLATE_NOOP("StoreProduct", "Híbrido")},
        {"presencial", QT_TRANSLATE_NOOP("StoreProduct", "Presencial")},
        {"online", QT_TRANSLATE_NOOP("StoreProduct", "Online")},
        {"asincronico", QT_TRANSLATE_NOOP("StoreProduct", "Asincrónico")},
        {"async", QT_TRANSLATE_NOOP("StoreProduct", "Asincrónico")},
        {"asynchronous", QT_TRANSLATE_NOOP("StoreProduct", "Asincrónico")},
        {"sincronico", QT_TRANSLATE_NOOP("StoreProduct", "Sincrónico")},
        {"sync", QT_TRANSLATE_NOOP("StoreProduct", "Sincrónico")},
        {"synchronous", QT_TRANSLATE_NOOP("StoreProduct", "Sincrónico")},
        {"hibrido", QT_TRANSLATE_NOOP("StoreProduct", "Híbrido")},
    };
    const char *text = texts.value(modality);
    // An unknown modality is shown as it stands for a course and left out for the other kinds:
    // "nocturno" gives "nocturno" on a course and nothing on a program.
    return text ? QCoreApplication::translate("StoreProduct", text) : kind == "course" ? modality : QString();
}

// Works like accessText, but needs no product and names only the period. The units have to be kept
// the same in both and in accessEnd.
QString accessPeriodText(const QString &unit, int value)
{
    const auto say = [value](const char *text) { return QCoreApplication::translate("StoreProduct", text, nullptr, value); };
    if (unit == "lifetime")
        return QCoreApplication::translate("StoreProduct", "Acceso de por vida");
    if (unit == "years")
        return say(QT_TRANSLATE_N_NOOP("StoreProduct", "%n años"));
    if (unit == "months")
        return say(QT_TRANSLATE_N_NOOP("StoreProduct", "%n meses"));
    if (unit == "weeks")
        return say(QT_TRANSLATE_N_NOOP("StoreProduct", "%n semanas"));
    if (unit == "days")
        return say(QT_TRANSLATE_N_NOOP("StoreProduct", "%n días"));
    return {};
}

// Years and months follow the calendar, so one month from 31 January ends on the last day of
// February; weeks count as seven days each. A unit that isn't known gives back the start itself,
// not an invalid date as "lifetime" does.
QDateTime accessEnd(const QDateTime &start, const QString &unit, int value)
{
    return unit == "lifetime" ? QDateTime()
        : unit == "years"     ? start.addYears(value)
        : unit == "months"    ? start.addMonths(value)
        : unit == "weeks"     ? start.addDays(7 * value)
        : unit == "days"      ? start.addDays(value)
                              : start;
}

TableQuery publishedProducts(const QString &kind)
{
    auto products = backend().from(kind + 's').eq("is_published", true);
    // Courses tell by lifecycle_state whether they are in use, the other kinds by is_active.
    return kind == "course" ? products.eq("lifecycle_state", "active") : products.eq("is_active", true);
}

StoreProduct parseStoreProduct(const QString &kind, const QJsonObject &row)
{
    // When the plan is null or absent, reading its fields gives nothing, so the price and access
    // value become 0 and the texts stay empty; hasPlan tells this apart from a free product.
    const QJsonValue plan = row["pricing_plans"];
    const QString institution = textOf(row["organizations"]["name"]);
    const QString instructor = textOf(row["instructor_id"]);
    // A single instructor_id takes precedence over the list in instructor_ids. The price goes
    // through a variant so that a number sent as text counts too: "48.50" becomes 48.5. The whole
    // row is kept, since the search reads the presentation from it.
    StoreProduct product{.id = required(row, "id"),
        .kind = kind,
        .name = textOf(row["name"]),
        .institutionId = textOf(row["organization_id"]),
        .institutionName = institution.isEmpty() ? "—" : institution,
        .description = textOf(row["description"]),
        .presentation = parseCoursePresentation(row["presentation"]),
        .posterUrl = textOf(row["poster_url"]),
        .thumbnailUrl = textOf(row["thumbnail_url"]),
        .titleLogoUrl = textOf(row["title_logo_url"]),
        .bannerVideoUrl = textOf(row["banner_video_url"]),
        .instructorIds = instructor.isEmpty() ? textsOf(row["instructor_ids"]) : QStringList(instructor),
        .contentModel = textOf(row["content_model"]),
        .row = row,
        .hasPlan = plan.isObject(),
        .price = plan["price"].toVariant().toDouble(),
        .accessValue = plan["access_value"].toInt(),
        .accessUnit = textOf(plan["access_unit"]),
        .modality = textOf(plan["modality"]),
        .shareKind = textOf(row["share_kind"]),
        .shareReference = textOf(row["share_ref"])};
    // Rows of other kinds have no pc_ids; the array is then empty and so is courseIds.
    for (const QJsonValue &course : row["pc_ids"].toArray())
        product.courseIds.append(textOf(course["course_id"]));
    // The product's own modality outranks that of its plan, set just above.
    if (const QString own = textOf(row["modality"]); !own.isEmpty())
        product.modality = own;
    // An empty currency leaves the struct's default, "USD", in place.
    if (const QString currency = textOf(plan["currency"]); !currency.isEmpty())
        product.currency = currency;
    return product;
}

#include "moc_storeproduct.cpp"
