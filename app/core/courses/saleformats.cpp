/*
 * Reads which courses each program, career and bundle gives access to, and sorts an institution's
 * courses into the ways they are sold. The loader first indexes the link tables by owner, then
 * resolves bundles and careers through their programs down to plain course ids. The grouping
 * itself makes no requests: it works on the lists it is given and puts products first, then the
 * courses sold alone, then those not sold.
 */
#include "saleformats.h"

#include "allrows.h"

#include <QHash>

using Links = QHash<QString, QList<QJsonValue>>;

/// The rows of a table that links products, by the product and in their order.
static Links linksOf(const QJsonArray &rows, const char *owner)
{
    QList<QJsonValue> sorted(rows.begin(), rows.end());
    // A missing sort_order reads as 0. The sort is stable, so links with equal numbers keep the
    // order in which they were read.
    std::ranges::stable_sort(sorted, {}, [](const QJsonValue &row) { return row["sort_order"].toInt(); });
    Links links;
    for (const QJsonValue &row : std::as_const(sorted))
        links[row[QLatin1String(owner)].toString()].append(row);
    return links;
}

static QList<ContainingProduct> productsOf(
    const QString &kind, const QJsonArray &rows, const std::function<QStringList(const QString &id)> &coursesOf)
{
    QList<ContainingProduct> products;
    for (const QJsonValue &row : rows) {
        const QString id = row["id"].toString();
        QStringList courses = coursesOf(id);
        // Links without a course leave empty ids. Of duplicates the first stays, so a course that
        // two programs of a career share keeps its earliest place.
        courses.removeAll(QString());
        courses.removeDuplicates();
        // In the store means both published and store-visible. Only an explicit false in is_active
        // marks a product as retired; a missing or null value does not.
        products.append({kind, id, row["organization_id"].toString(), row["name"].toString(), row["icon_url"].toString(),
            row["is_published"].toBool() && row["store_visible"].toBool(), row["sort_order"].toInt(), courses,
            row["is_active"] == false});
    }
    return products;
}

Task<QList<ContainingProduct>> loadContainingProducts(ProductsOf which)
{
    const auto active = [which](const char *table, const char *columns) {
        auto products = backend().from(table).select(columns);
        return allRows(which == ProductsOf::Today ? products.eq("is_active", true) : products);
    };
    // All are asked before the first one answers.
    const auto programRows =
        active("programs", "id,organization_id,name,icon_url,is_active,is_published,store_visible,sort_order");
    const auto programCourseRows =
        allRows(backend().from("program_courses").select("program_id,course_id,sort_order"), {"program_id", "course_id"});
    const auto careerRows = active("careers", "id,organization_id,name,is_active,is_published,store_visible,sort_order");
    const auto careerProgramRows =
        allRows(backend().from("career_programs").select("career_id,program_id,sort_order"), {"career_id", "program_id"});
    const auto bundleRows = active("bundles", "id,organization_id,name,icon_url,is_active,is_published,store_visible,sort_order");
    const auto bundleItemRows = allRows(backend().from("bundle_items").select("id,bundle_id,program_id,course_id,sort_order"));

    const Links programCourses = linksOf(co_await programCourseRows, "program_id");
    const Links careerPrograms = linksOf(co_await careerProgramRows, "career_id");
    const Links bundleItems = linksOf(co_await bundleItemRows, "bundle_id");

    const auto ofProgram = [&](const QString &id) {
        QStringList courses;
        for (const QJsonValue &link : programCourses.value(id))
            courses.append(link["course_id"].toString());
        return courses;
    };
    const auto ofCareer = [&](const QString &id) {
        QStringList courses;
        for (const QJsonValue &link : careerPrograms.value(id))
            courses.append(ofProgram(link["program_id"].toString()));
        return courses;
    };
    const auto ofBundle = [&](const QString &id) {
        QStringList courses;
        for (const QJsonValue &item : bundleItems.value(id)) {
            const QString course = item["course_id"].toString();
            // A bundle item names either a course or a program. The course wins when both are set;
            // a program is replaced by its courses at that place.
            courses.append(course.isEmpty() ? ofProgram(item["program_id"].toString()) : QStringList{course});
        }
        return courses;
    };
    QList<ContainingProduct> products = productsOf("program", co_await programRows, ofProgram);
    products += productsOf("career", co_await careerRows, ofCareer);
    products += productsOf("bundle", co_await bundleRows, ofBundle);
    co_return products;
}

QList<SaleFormat> saleFormats(const QList<Course> &courses, QList<ContainingProduct> products)
{
    QStringList institutions;
    QHash<QString, Course> byId;
    for (const Course &course : courses) {
        byId[course.id] = course;
        if (!course.institutionId.isEmpty() && !institutions.contains(course.institutionId))
            institutions.append(course.institutionId);
    }
    // Sorting makes the key prefix the smallest institution id, so keys don't change with the
    // order in which the courses arrive.
    institutions.sort();
    const QString prefix = institutions.isEmpty() ? QString("-") : institutions[0];

    // Empty institution ids were never collected, so products without an institution drop out here
    // too.
    products.removeIf([&](const ContainingProduct &product) { return !institutions.contains(product.institutionId); });
    std::ranges::stable_sort(products, {}, [](const ContainingProduct &product) {
        // The rank goes before the product's own order: a career with sortOrder 9 still precedes a
        // program with sortOrder 1.
        const int rank = QStringList{"career", "program", "bundle"}.indexOf(product.kind);
        return std::tuple(rank, product.sortOrder, product.name.toCaseFolded());
    });

    QList<SaleFormat> formats;
    QSet<QString> contained;
    for (const ContainingProduct &product : std::as_const(products)) {
        QStringList ids = product.courseIds;
        // Only courses from the given list count. A product left with none of them gets no entry.
        ids.removeIf([&](const QString &id) { return !byId.contains(id); });
        if (ids.isEmpty())
            continue;
        contained.unite({ids.begin(), ids.end()});
        formats.append(
            {prefix + '|' + product.kind + '|' + product.id, product.kind, product.name, product.iconUrl, product.inStore, ids});
    }

    QList<Course> byName = courses;
    std::ranges::stable_sort(byName, {}, [](const Course &course) { return course.name.toCaseFolded(); });
    SaleFormat alone{.key = prefix + "|course|individual", .kind = "course"};
    SaleFormat none{.key = prefix + "|none", .kind = "none"};
    for (const Course &course : std::as_const(byName)) {
        // A published course is listed alone even if a product contains it. An unpublished one
        // counts as not sold only when no product that was kept contains it; otherwise it appears
        // in that product only.
        if (course.isPublished)
            alone.courseIds.append(course.id);
        else if (!contained.contains(course.id))
            none.courseIds.append(course.id);
    }
    for (const SaleFormat &format : {alone, none}) {
        if (!format.courseIds.isEmpty())
            formats.append(format);
    }
    return formats;
}
