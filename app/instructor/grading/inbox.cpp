/*
 * Loads what an instructor has to grade and answers questions about it: the courses with their
 * assignments, the students' work on one assignment, and how a course grades. The load functions
 * fetch rows and pass them to the parse functions, which fill in names and numbers that are
 * missing. StudentWork and GradingScale then work from these values alone, without further calls;
 * correction.cpp uses the scale to tell what a grade leads to.
 */
#include "inbox.h"

#include "allrows.h"
#include "assignment.h"
#include "backendclient.h"
#include "coursesstore.h"
#include "dates.h"
#include "fields.h"
#include "names.h"
#include "numbers.h"

namespace {

/// The backend's counts may come as any number.
int whole(const QJsonValue &value, int missing = 0)
{
    // Cuts off decimals, so 3.9 becomes 3. Null, absent and text values, even "3", give the
    // fallback.
    return value.isDouble() ? int(value.toDouble()) : missing;
}

/// What it is called, or else what it is.
QString named(const QJsonValue &name, const QString &otherwise)
{
    // Blanks count as no name, but a real name is returned untrimmed.
    return name.toString().trimmed().isEmpty() ? otherwise : name.toString();
}

}

// A fixed date is the same for everybody, while "access_time" counts from the student's own start.
// An invalid date means that nothing is due, also when the start or the number of days is missing.
QDateTime InboxAssignment::dueFor(const QDateTime &accessStart) const
{
    if (dueMode == "date")
        return dueDate;
    if (dueMode == "access_time" && dueDaysAfterAccess && accessStart.isValid())
        return dueAfterAccess(accessStart, *dueDaysAfterAccess);
    return {};
}

InboxAssignment parseInboxAssignment(const QJsonObject &row)
{
    // Kept apart from 0, so that a missing number of days doesn't make the work due at once.
    const QJsonValue days = row["due_days_after_access"];
    return {.id = textOf(row["assignment_id"]),
        .title = named(row["title"], QCoreApplication::translate("InboxAssignment", "Trabajo práctico")),
        .dueMode = textOf(row["due_mode"]),
        .dueDate = parseDueDate(row["due_date"]),
        .dueDaysAfterAccess = days.isDouble() ? std::optional(whole(days)) : std::nullopt,
        .waiting = whole(row["pending"]),
        .handedIn = whole(row["submitted_total"])};
}

InboxCourse parseInboxCourse(const QJsonObject &row)
{
    return {.id = textOf(row["course_id"]),
        .name = named(row["course_name"], QCoreApplication::translate("InboxCourse", "Curso")),
        .waiting = whole(row["pending"]),
        .assignments = parseEach(row, "assignments", parseInboxAssignment)};
}

QString StudentWork::dueText() const
{
    return due.isValid() ? formatLocalDateTime(due) : QString();
}

bool StudentWork::isWaiting() const
{
    return isHandedIn() && (submission.status == "submitted" || submission.status == "in_review");
}

// Waiting, NotHandedIn and Resolved don't overlap and together make up All.
bool StudentWork::passes(Filter filter) const
{
    switch (filter) {
    case All:
        return true;
    case Waiting:
        return isWaiting();
    case NotHandedIn:
        return !isHandedIn();
    case Resolved:
        return isHandedIn() && !isWaiting();
    }
    return false;
}

StudentWork parseStudentWork(const QJsonObject &row, const InboxAssignment &assignment)
{
    StudentWork work{.id = textOf(row["user_id"]),
        .name = shownName(named(row["full_name"], QCoreApplication::translate("StudentWork", "Alumno"))),
        .email = textOf(row["email"]),
        .submission = parseSubmission(row),
        .attemptsUsed = whole(row["attempts_used"]),
        .due = assignment.dueFor(parseTimestamp(row["access_starts_at"]))};
    // The row calls the submission's id submission_id, and the assignment is known from the
    // argument, so both are set after parsing.
    work.submission.id = textOf(row["submission_id"]);
    work.submission.assignmentId = assignment.id;
    return work;
}

QString GradingScale::text() const
{
    if (!numeric)
        return QCoreApplication::translate("GradingScale", "Elegí el resultado.");
    // With 80 and 40 it reads 80+, 40–79 and less than 40.
    return QCoreApplication::translate(
        "GradingScale", "Escala del curso: %1+ aprueba, %2–%3 va a corrección, menos de %2 desaprueba.")
        .arg(passMinimum)
        .arg(correctionMinimum)
        .arg(passMinimum - 1);
}

QString GradingScale::resultOf(double grade) const
{
    // Both limits are inclusive: with 80 and 40, 80 is "approved", 79.5 and 40 are
    // "needs_correction", and 39.9 is "failed".
    return grade >= passMinimum ? "approved" : grade >= correctionMinimum ? "needs_correction" : "failed";
}

QString GradingScale::resultOfTyped(const QString &text) const
{
    const std::optional<double> grade = parseNumber(text);
    // Empty for unreadable text and for grades outside 0 to 100, so saveGrade doesn't take these
    // as failing.
    return grade && *grade >= 0 && *grade <= 100 ? resultOf(*grade) : QString();
}

GradingScale parseGradingScale(const QJsonObject &row)
{
    return {.numeric = row["grading_type"] == "numeric",
        .passMinimum = whole(row["pass_min"], 80),
        .correctionMinimum = whole(row["correction_min"], 40)};
}

Task<QList<InboxCourse>> loadInbox()
{
    Task<QSet<QString>> former = loadFormerCourses();
    QList<InboxCourse> courses = parseRows(co_await allRows(Pages("get_instructor_assignments_overview")), parseInboxCourse);
    // The capture is awaited once in loadInbox itself, before removeIf starts; the lambda only
    // looks ids up.
    courses.removeIf([others = co_await former](const InboxCourse &course) { return others.contains(course.id); });
    co_return courses;
}

Task<QList<StudentWork>> loadStudentWork(InboxAssignment assignment)
{
    Pages submissions("get_assignment_submissions", {{"p_assignment_id", assignment.id}});
    QList<StudentWork> students;
    for (const QJsonValue &row : co_await allRows(std::move(submissions)))
        students.append(parseStudentWork(row.toObject(), assignment));
    co_return std::move(students);
}

Task<GradingScale> loadGradingScale(QString courseId)
{
    const auto row = co_await backend()
                         .from("course_assignment_settings")
                         .select("grading_type, pass_min, correction_min")
                         .eq("course_id", courseId)
                         .maybeRow();
    // A course without a settings row isn't numeric, so its result is chosen instead of typed.
    co_return parseGradingScale(row.value_or(QJsonObject()));
}

#include "moc_inbox.cpp"
