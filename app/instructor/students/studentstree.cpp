/*
 * Reads from the backend who takes which courses, as trees of products, and answers questions
 * about them. loadStudentsTree() parses each row into an enrolment, takes out the courses that
 * loadFormerCourses() names, and drops an enrolment that has nothing left.
 * loadStudentCourseStates() separately fetches what was done in the courses, keyed by student and
 * course, so that both results can be joined by id.
 */
#include "studentstree.h"

#include "allrows.h"
#include "backendclient.h"
#include "coursesstore.h"
#include "dates.h"
#include "fields.h"
#include "names.h"

#include <QSet>

namespace {
TakenNode parseTakenNode(const QJsonObject &row)
{
    // The row of an enrolment is itself the root of its tree, and the entries of children are read
    // by this same function, to whatever depth the data has.
    TakenNode node{
        .productId = required(row, "product_id"),
        .productName = textOf(row["product_name"]),
        .forumPosts = row["forum_posts"].toVariant().toInt(),
        .children = parseEach(row, "children", parseTakenNode),
    };
    if (const QString kind = textOf(row["kind"]); !kind.isEmpty())
        node.kind = kind;
    // Without a number progress stays unset, which differs from 0. 104.7 becomes 100.
    if (row["progress"].isDouble())
        node.progress = std::clamp(int(row["progress"].toDouble()), 0, 100);
    return node;
}

}

StudentEnrolment parseStudentEnrolment(const QJsonObject &row)
{
    // A missing status counts as approved, so countActiveStudents() includes such an enrolment
    // too.
    const QString status = textOf(row["status"]);
    return {
        .id = required(row, "enrollment_id"),
        .studentId = required(row, "student_id"),
        .studentName = shownName(textOf(row["student_name"])),
        .studentEmail = textOf(row["student_email"]),
        .status = status.isEmpty() ? "approved" : status,
        .startsAt = parseTimestamp(row["starts_at"]),
        .endsAt = parseTimestamp(row["ends_at"]),
        .product = parseTakenNode(row),
    };
}

QStringList coursesIn(const TakenNode &product)
{
    QStringList ids;
    if (product.kind == "course")
        ids.append(product.productId);
    for (const TakenNode &child : product.children)
        ids += coursesIn(child);
    return ids;
}

int countActiveStudents(const QList<StudentEnrolment> &enrolments, const QDateTime &now)
{
    QSet<QString> active;
    for (const StudentEnrolment &enrolment : enrolments) {
        // An invalid end means access without an end; an end equal to now is already over.
        if (enrolment.status == "approved" && (!enrolment.endsAt.isValid() || enrolment.endsAt > now))
            active.insert(enrolment.studentId);
    }
    return int(active.size());
}

/// Whether anything is left of it.
static bool takeOut(TakenNode &product, const QSet<QString> &courses)
{
    if (product.kind == "course")
        return !courses.contains(product.productId);
    QList<TakenNode> left;
    for (TakenNode &child : product.children) {
        if (takeOut(child, courses))
            left.append(child);
    }
    // Has to be worked out before children is overwritten: a program that came without children
    // stays, while one whose two courses were both taken out goes.
    const bool hasOthers = product.children.isEmpty() || !left.isEmpty();
    product.children = left;
    return hasOthers;
}

Task<QList<StudentEnrolment>> loadStudentsTree()
{
    Task<QSet<QString>> former = loadFormerCourses();
    const QJsonArray rows = co_await allRows(Pages("get_instructor_students_tree"));
    const QSet<QString> others = co_await former;
    QList<StudentEnrolment> enrolments;
    for (const QJsonValue &row : rows) {
        if (!row.isObject())
            continue;
        StudentEnrolment enrolment = parseStudentEnrolment(row.toObject());
        if (takeOut(enrolment.product, others))
            enrolments.append(enrolment);
    }
    co_return enrolments;
}

Task<StudentCourseStates> loadStudentCourseStates()
{
    StudentCourseStates states;
    for (const QJsonValue &value : co_await allRows(Pages("get_instructor_course_states"))) {
        const QJsonObject row = value.toObject();
        const auto number = [&row](const char *key) { return row[QLatin1StringView(key)].toInt(); };
        // toInt() gives 0 for a count that is missing or no number.
        StudentCourseState state{number("tp_total"), number("tp_submitted"), number("quiz_total"), number("quiz_passed")};
        if (const QString result = textOf(row["final_state"]); !result.isEmpty())
            state.result = result;
        // A later row for the same student and course replaces the earlier one.
        states.insert({textOf(row["user_id"]), textOf(row["course_id"])}, state);
    }
    co_return states;
}
