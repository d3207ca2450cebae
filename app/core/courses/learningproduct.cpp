/*
 * Reads the products that the user learns with and sums up the work of their courses for each.
 * Work in courses that no product covers gets a group for each course, so none of it gets lost.
 * Both lists end up in the same order, by kind and then by name.
 */
#include "learningproduct.h"

#include "backendclient.h"
#include "fields.h"

static void sort(QList<LearningProduct> &products)
{
    static const QStringList kinds{"course", "program", "career"};
    std::ranges::stable_sort(products, {}, [](const LearningProduct &product) {
        // An unknown kind has the index -1, which would put it first. It gets 3 instead and comes
        // after the careers.
        const qsizetype place = kinds.indexOf(product.kind);
        return std::pair(place < 0 ? kinds.size() : place, product.name.toLower());
    });
}

QList<LearningProduct> parseLearningProducts(const QJsonArray &rows)
{
    QList<LearningProduct> products;
    QSet<QString> known;
    for (const QJsonValue &row : rows) {
        const QString id = textOf(row["product_id"]);
        LearningProduct product{.kind = row["product_type"].toString("course"),
            .name = textOf(row["product_name"]).trimmed(),
            .courseIds = textsOf(row["course_ids"])};
        // The kind is part of the id, so a course and a program with the same product id both
        // stay, while a repeated row is dropped.
        product.id = product.kind + ':' + id;
        if (id.isEmpty() || known.contains(product.id))
            continue;
        known.insert(product.id);
        products.append(product);
    }
    sort(products);
    return products;
}

Task<QList<LearningProduct>> loadMyLearningProducts()
{
    co_return parseLearningProducts(requireList(co_await backend().call("my_learning_products")));
}

QList<LearningProduct> groupWorkByProduct(const QList<CourseWork> &work, const QList<LearningProduct> &products)
{
    QList<LearningProduct> groups;
    QSet<QString> covered;
    const auto add = [&](LearningProduct product) {
        // Takes the ids out so that the list can be filled again with the courses that count.
        // Given A with 3 of 4 done, B with a total of 0 and A once more, the product keeps just A,
        // with total 4 and done 3.
        const QStringList courseIds = std::exchange(product.courseIds, {});
        for (const QString &courseId : courseIds) {
            const auto course = std::ranges::find(work, courseId, &CourseWork::courseId);
            if (course == work.end() || course->total == 0 || product.courseIds.contains(courseId))
                continue;
            product.courseIds.append(courseId);
            product.total += course->total;
            product.done += course->done;
            // Keeps the course from getting a group of its own below. Another product that has it
            // still counts it as well.
            covered.insert(courseId);
        }
        if (product.total > 0)
            groups.append(product);
    };
    for (const LearningProduct &product : products)
        add(product);
    for (const CourseWork &course : work) {
        // A course with a total of 0 is never covered and gets here too, but add() drops it again.
        if (!covered.contains(course.courseId))
            add({.id = "course:" + course.courseId, .name = course.courseName, .courseIds = {course.courseId}});
    }
    sort(groups);
    return groups;
}

#include "moc_learningproduct.cpp"
