/*
 * Turns the enrolments of students into a flat list of rows that looks like a tree. reload()
 * starts two readings, one of the enrolments and one of the states of students in their courses,
 * and each calls show() when it arrives, so the rows appear without waiting for both. show()
 * builds the list anew from the members, and add() goes down into the products that are expanded.
 * productsOf() gathers the products to filter by.
 */
#include "instructorstudentsscreen.h"

#include "correction.h"
#include "dates.h"
#include "studentlearning.h"

namespace {
// The kind is part of the key, so a course and a program with the same id stay two products.
QString productKey(const TakenNode &product)
{
    return product.kind + '|' + product.productId;
}

QString share(int part, int whole)
{
    return whole > 0 ? QString("%1 / %2").arg(part).arg(whole) : QString();
}
}

QList<StudentsProduct> productsOf(const QList<StudentEnrolment> &enrolments)
{
    QMap<QString, StudentsProduct> products;
    QHash<QString, QSet<QString>> students;
    for (const StudentEnrolment &enrolment : enrolments) {
        const QString key = productKey(enrolment.product);
        // The set counts a student with several enrolments in a product once. The entry is written
        // again for each enrolment, so the last one leaves the full count: enrolments of s1, s1
        // and s2 give 1, 1 and then 2.
        students[key].insert(enrolment.studentId);
        products[key] = {key, enrolment.product.kind, enrolment.product.productName, int(students[key].size())};
    }
    QList<StudentsProduct> sorted = products.values();
    // Sorts by kind in the order below and then by name without regard to case. A kind that isn't
    // listed gets place 4, after the others.
    std::ranges::stable_sort(sorted, {}, [](const StudentsProduct &product) {
        static const QStringList order = {"career", "program", "bundle", "course"};
        const qsizetype place = order.indexOf(product.kind);
        return std::pair(place < 0 ? order.size() : place, product.name.toLower());
    });
    return sorted;
}

InstructorStudentsScreenState::InstructorStudentsScreenState()
    : m_rows({
          .searched = {&StudentRow::studentName, &StudentRow::email},
          .filters = {{"course", [](const StudentRow &row, const QVariant &id) { return row.courses.contains(id.toString()); }}},
      })
{
    connect(&shared<Corrections>(), &Corrections::handedIn, this, &InstructorStudentsScreenState::reload);
    connect(&shared<StudentLearning>(), &StudentLearning::accessChanged, this, &InstructorStudentsScreenState::reload);
    reload();
}

void InstructorStudentsScreenState::reload()
{
    read(m_reading, loadStudentsTree(), [this](const QList<StudentEnrolment> &enrolments) {
        m_enrolments = enrolments;
        m_products = productsOf(enrolments);
        // A filter for a product that is no longer among the enrolments would leave the list
        // empty, so it is lifted before the rows are shown.
        const QString product = m_rows.filters()["productKey"].toString();
        if (std::ranges::find(m_products, product, &StudentsProduct::key) == m_products.end())
            m_rows.filter("productKey", {}); // nobody takes it any more
        show();
    });
    read(m_statesReading, loadStudentCourseStates(), [this](const StudentCourseStates &states) {
        m_states = states;
        show();
    });
}

void InstructorStudentsScreenState::toggle(const QString &id)
{
    // remove() says whether the id was there, so one call both closes an open row and finds out
    // that a closed one has to be opened. The ids outlast a reload, and open rows stay open.
    if (!m_expanded.remove(id))
        m_expanded.insert(id);
    show();
}

bool InstructorStudentsScreenState::hasNested() const
{
    return std::ranges::any_of(m_enrolments, [](auto &enrolment) { return !enrolment.product.children.isEmpty(); });
}

bool InstructorStudentsScreenState::hasStudents(const QString &courseId) const
{
    return std::ranges::any_of(
        m_enrolments, [&courseId](auto &enrolment) { return coursesIn(enrolment.product).contains(courseId); });
}

void InstructorStudentsScreenState::show()
{
    QList<StudentRow> rows;
    for (const StudentEnrolment &enrolment : std::as_const(m_enrolments))
        add(rows, enrolment, enrolment.product, enrolment.id, 0);
    m_rows.set(rows);
    Q_EMIT changed();
}

// Adds the row of a node and, if it is expanded, those of its children right below. The id is the
// way down from the enrolment, such as "e1/p7/c3", so the same course under two enrolments opens
// separately. The product key and the courses come from the whole enrolment, so a filter by either
// keeps or drops a parent together with its children.
void InstructorStudentsScreenState::add(
    QList<StudentRow> &rows, const StudentEnrolment &enrolment, const TakenNode &node, const QString &id, int level) const
{
    StudentRow row{
        .id = id,
        .level = level,
        .studentId = enrolment.studentId,
        .studentName = enrolment.displayName(),
        .email = enrolment.studentName.isEmpty() ? QString() : enrolment.studentEmail,
        .kind = node.kind,
        .productId = node.productId,
        .productName = node.productName,
        .status = level == 0 ? enrolment.status : QString(),
        .startText = enrolment.startsAt.isValid() ? formatLocalDate(enrolment.startsAt) : QString(),
        .endText = enrolment.endsAt.isValid() ? formatLastDay(enrolment.endsAt) : QString(),
        .endless = !enrolment.endsAt.isValid() && enrolment.status == "approved",
        .progress = node.progress.value_or(-1),
        .forumPosts = node.forumPosts,
        .expandable = !node.children.isEmpty(),
        .expanded = m_expanded.contains(id),
        .productKey = productKey(enrolment.product),
        .courses = coursesIn(enrolment.product),
    };
    // Only course rows get these texts, and only once the states are read. Where a course has no
    // assignments or quizzes, share() leaves the text empty; otherwise 2 of 5 reads "2 / 5".
    if (const auto state = m_states.constFind({enrolment.studentId, node.productId});
        node.kind == "course" && state != m_states.end()) {
        row.assignmentsText = share(state->handedIn, state->assignments);
        row.quizzesText = share(state->quizzesPassed, state->quizzes);
        row.result = state->result;
    }
    rows.append(row);
    if (row.expanded) {
        for (const TakenNode &child : node.children)
            add(rows, enrolment, child, id + '/' + child.productId, level + 1);
    }
}

#include "moc_instructorstudentsscreen.cpp"
