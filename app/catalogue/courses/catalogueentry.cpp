/*
 * Writes whether courses belong to the catalogue: puts many in by batches, or takes one out and
 * ends its publication, plan and invitation link in the same write. Both select the store's
 * columns, so callers can show the returned rows without reading again.
 */
#include "catalogueentry.h"

#include "backendclient.h"
#include "coursesstore.h"
#include "once.h"

Task<QJsonArray> addToCatalogue(QStringList courseIds)
{
    constexpr qsizetype mostAtOnce = 100; // they stand in the address
    QJsonArray added;
    // 250 ids go as 100, 100 and 50. An empty list sends nothing and gives an empty array.
    for (qsizetype first = 0; first < courseIds.size(); first += mostAtOnce) {
        const QStringList ids = courseIds.mid(first, mostAtOnce);
        auto courses = backend().from("courses").select(CoursesStore::columns).in("id", ids);
        courses.eq("approval_status", "approved").eq("lifecycle_state", "active");
        // Both functions below fill this, so it holds the rows whether the write answered or a
        // later look found them.
        QJsonArray rows;
        const auto send = [&]() -> Task<> { rows = co_await courses.update({{"in_catalog", true}}); };
        const auto areThere = [&]() -> Task<bool> {
            rows = co_await courses.rows();
            co_return std::ranges::all_of(rows, [](const QJsonValue &row) { return row["in_catalog"].toBool(); });
        };
        co_await detached::once("import " + ids.join(','), send, areThere);
        for (const QJsonValue &row : std::as_const(rows))
            added.append(row);
    }
    co_return added;
}

Task<QJsonObject> removeFromCatalogue(QString courseId)
{
    const QJsonObject values{{"in_catalog", false}, {"is_published", false}, {"store_visible", false},
        {"pricing_plan_id", QJsonValue()}, {"invite_token", QJsonValue()}};
    co_return co_await changeRow(backend().from("courses").select(CoursesStore::columns).eq("id", courseId), values,
        QCoreApplication::translate("CatalogueEntry", "quitar el curso del catálogo"));
}
