/*
 * Fetches course cards in blocks and fills them into rows that came without their course.
 * withCourseCards first collects the ids of all such rows, so that a course shared by several rows
 * is asked for only once, and then goes through the rows again to write the cards in.
 */
#include "coursecards.h"

#include "backendclient.h"
#include "fields.h"

static constexpr int idsPerCall = 500;

Task<QHash<QString, QJsonObject>> loadCourseCards(QStringList courseIds)
{
    courseIds.removeAll({});
    courseIds.removeDuplicates();
    QHash<QString, QJsonObject> cards;
    // 1200 ids make three calls, of 500, 500 and 200; an empty list makes none.
    for (qsizetype first = 0; first < courseIds.size(); first += idsPerCall) {
        const QJsonArray ids = QJsonArray::fromStringList(courseIds.mid(first, idsPerCall));
        const QJsonValue answer = co_await backend().call("course_cards", {{"p_ids", ids}});
        for (const QJsonValue &card : answer.toArray())
            cards.insert(textOf(card["id"]), card.toObject());
    }
    co_return cards;
}

Task<QJsonArray> withCourseCards(QJsonArray rows, QStringList fields)
{
    QStringList missing;
    for (const QJsonValue &row : std::as_const(rows)) {
        if (!row["courses"].isObject())
            missing.append(textOf(row["course_id"]));
    }
    const QHash<QString, QJsonObject> cards = co_await loadCourseCards(missing);
    for (QJsonValueRef element : rows) {
        // This is a copy, so it has to be assigned back to the element at the end. A row whose
        // course has no card stays as it was.
        QJsonObject row = element.toObject();
        const QJsonObject card = cards.value(textOf(row.value("course_id")));
        if (row.value("courses").isObject() || card.isEmpty())
            continue;
        QJsonObject course{{"only_card", true}};
        for (const QString &field : fields)
            course[field] = card[field == "chapters" ? "outline" : field];
        row["courses"] = course;
        element = row;
    }
    co_return rows;
}
