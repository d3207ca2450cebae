/*
 * Reads the raw rows that an institution's statistics are counted from: accesses with their
 * products, sales, hand-ins and forum questions. Each loader is a coroutine of its own that turns
 * backend rows into plain structs and shares no state with the others. Accesses and sales name a
 * product by its kind followed directly by its id, so course 42 is "course42"; whoever joins them
 * has to build the key in the same way.
 */
#include "statisticsdata.h"

#include "allrows.h"
#include "clock.h"
#include "dates.h"
#include "fields.h"
#include "forumfeed.h"

Task<StudentsData> loadStudentsData(QString institutionId)
{
    const Task<QList<ContainingProduct>> products = loadContainingProducts(ProductsOf::AllTimes);
    std::vector<std::pair<QString, Task<QJsonArray>>> tables;
    for (const QString kind : {"course", "program", "career", "bundle"}) {
        auto rows = backend()
                        .from(kind + "_enrollments")
                        .select("id,user_id,status,ends_at," + kind + "_id")
                        .eq("organization_id", institutionId);
        // A pair keeps the kind beside its rows, since the name of the id column below depends on
        // it.
        tables.emplace_back(kind, allRows(rows.in("status", {"approved", "suspended", "expired"})));
    }
    StudentsData data;
    const QDateTime now = Clock::ofService();
    for (const auto &[kind, rows] : tables) {
        for (const QJsonValue &row : co_await rows) {
            const QDateTime end = parseTimestamp(row["ends_at"]);
            // An approved access whose end has passed counts as former, whatever its status still
            // says; one without a readable end doesn't run out.
            data.accesses.append({.userId = textOf(row["user_id"]),
                .product = kind + textOf(row[kind + "_id"]),
                .current = row["status"] == "approved" && (!end.isValid() || end > now)});
        }
    }
    data.products = co_await products;
    co_return std::move(data);
}

Task<QList<SoldProduct>> loadSales(QString institutionId)
{
    auto orders = backend().from("orders").select("id,course_id,program_id,bundle_id,payment_method,confirmed_at,created_at");
    orders.eq("organization_id", institutionId).eq("status", "paid").isNull("extension_id");
    QList<SoldProduct> sales;
    for (const QJsonValue &row : co_await allRows(orders)) {
        if (row["payment_method"] == "courtesy" || row["payment_method"] == "manual")
            continue;
        const QDateTime paid = parseTimestamp(row["confirmed_at"]);
        // An order is one sale for each id that it has: with both a course and a bundle it gives
        // two. Without a confirmation time it counts from when it was created.
        for (const QString kind : {"course", "program", "bundle"}) {
            if (const QString id = textOf(row[kind + "_id"]); !id.isEmpty())
                sales.append({kind + id, paid.isValid() ? paid : parseTimestamp(row["created_at"])});
        }
    }
    co_return std::move(sales);
}

Task<QList<HandIn>> loadHandIns(QString institutionId)
{
    QHash<QString, QString> courses; // by assignment
    auto rows = backend()
                    .from("assignments")
                    .select("id,course_id,courses!inner(organization_id)")
                    .eq("courses.organization_id", institutionId);
    for (const QJsonValue &row : co_await allRows(rows))
        courses[textOf(row["id"])] = textOf(row["course_id"]);
    QList<HandIn> handIns;
    auto attempts = backend().from("assignment_submissions").select("id,assignment_id,status,grade,submitted_at");
    for (const QJsonValue &row : co_await allRowsWith(attempts.neq("status", "draft"), "assignment_id", courses.keys())) {
        // A missing grade stays apart from a grade of 0, which would pull the average down.
        handIns.append({courses[textOf(row["assignment_id"])], textOf(row["status"]),
            row["grade"].isDouble() ? std::optional(row["grade"].toDouble()) : std::nullopt,
            parseTimestamp(row["submitted_at"])});
    }
    co_return std::move(handIns);
}

Task<QList<AskedQuestion>> loadAskedQuestions(QString institutionId)
{
    QHash<QString, AskedQuestion> questions; // one that is asked meanwhile moves the others to the next page
    // Both modes fill the same hash, so a question that is resolved between the two readings
    // counts once, as it was read last.
    for (const QString mode : {"open", "resolved"}) {
        int read = 0;
        ForumQuestionPage page;
        do {
            page = co_await loadForumFeed({"org", institutionId}, mode, {}, 100, read);
            for (const ForumQuestionSummary &question : std::as_const(page.questions))
                questions[question.id] = {question.courseId, question.isResolved, question.createdAt};
            // With 250 questions the pages start at 0, 100 and 200. An empty page ends the loop
            // too, in case the total promises more than comes.
            read += int(page.questions.size());
        } while (!page.questions.isEmpty() && read < page.total);
    }
    co_return questions.values();
}
