/*
 * Loads the student's assignments and works out their due dates, remaining attempts and deadline
 * texts. loadMyAssignments() starts several reads, gathers the answers in a StudentCoursework and
 * has parseAssignment() combine them with each row; keepOwn() then drops courses the student
 * doesn't hold and notes why others are locked. The state methods build on isToHandIn(), so work
 * that is submitted or approved is never overdue or due soon.
 */
#include "assignment.h"

#include "allrows.h"
#include "applog.h"
#include "backendclient.h"
#include "clock.h"
#include "coursecards.h"
#include "dates.h"
#include "fields.h"
#include "ownaccess.h"

namespace {
// Gives the free functions here a tr() too, in the translation context "Assignment".
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(Assignment)
};
}

// Covers the last minute of the local day, 23:59:00 as well as 23:59:59.999. Such deadlines are
// shown as a day without an hour.
static bool isEndOfDay(const QDateTime &time)
{
    return time.toLocalTime().time() >= QTime(23, 59);
}

bool Assignment::wasHandedIn() const
{
    // A draft of attempt 2 or later means that an earlier attempt was handed in.
    return !latest.id.isEmpty() && (latest.status != "draft" || latest.attemptNumber > 1);
}

bool Assignment::isToHandIn() const
{
    // Any other status leaves something to hand in: no submission at all, a draft, or work that
    // came back.
    static const QStringList others{"submitted", "in_review", "approved", "failed"};
    return !isExhausted && !others.contains(latest.status);
}

bool Assignment::isOverdue() const
{
    return isToHandIn() && dueAt.isValid() && dueAt < Clock::now();
}

bool Assignment::isDueSoon() const
{
    return isToHandIn() && dueAt.isValid() && !isOverdue() && dueAt < Clock::now().addDays(3);
}

QString Assignment::dueText() const
{
    // Has to come first: a pending deadline leaves dueAt invalid, which would otherwise read as
    // having no deadline.
    if (isDuePending)
        return Texts::tr("Vencimiento a confirmar");
    if (!dueAt.isValid())
        return Texts::tr("Sin fecha límite");
    return (isOverdue() ? Texts::tr("Venció el %1") : Texts::tr("Vence el %1"))
        .arg(isEndOfDay(dueAt) ? formatLocalDate(dueAt) : formatLocalDateTime(dueAt));
}

QString Assignment::timeLeftText() const
{
    if (!isToHandIn() || !dueAt.isValid())
        return dueText();
    // Counts calendar days, not spans of 24 hours: at 23:00, something due at 01:00 is one day
    // away and reads as tomorrow.
    const int days = int(Clock::now().date().daysTo(dueAt.toLocalTime().date()));
    const QString hour = dueAt.toLocalTime().toString("HH:mm");
    // Here days is 0 or negative. Due on the 10th and seen on the 12th, it is -2, and the text
    // gets 2.
    if (isOverdue())
        return days == 0 ? Texts::tr("Venció hoy a las %1").arg(hour) : Texts::tr("Venció hace %n días", "", -days);
    if (days > 14)
        return dueText();
    if (days > 1)
        return Texts::tr("Vence en %n días", "", days);
    // Only 0 and 1 are left here, today and tomorrow.
    if (isEndOfDay(dueAt))
        return days == 0 ? Texts::tr("Vence hoy") : Texts::tr("Vence mañana");
    return (days == 0 ? Texts::tr("Vence hoy a las %1") : Texts::tr("Vence mañana a las %1")).arg(hour);
}

QDateTime parseDueDate(const QJsonValue &value)
{
    const QDateTime due = parseTimestamp(value);
    const QDateTime local = due.toLocalTime();
    // Local midnight stands for the whole day, so a deadline of 10 May 00:00 becomes the last
    // millisecond of 10 May. Other times stay exact, and an invalid value is returned as it is.
    return local.isValid() && local.time() == QTime(0, 0) ? local.date().endOfDay() : due;
}

QDateTime dueAfterAccess(const QDateTime &start, qint64 days)
{
    // Each day counts as exactly 86400 seconds. Unlike in parseDueDate(), a result on local
    // midnight closes the day before: 7 days from 1 March 00:00 give 8 March 00:00, stored as 7
    // March 23:59:59.999.
    const QDateTime due = start.addSecs(days * 86400);
    return due.toLocalTime().time() == QTime(0, 0) ? due.addMSecs(-1) : due;
}

Assignment parseAssignment(const QJsonObject &row, const StudentCoursework &student)
{
    const auto text = [&row](const char *key, const QString &missing) {
        const QString text = textOf(row[QLatin1String(key)]);
        return text.isEmpty() ? missing : text;
    };
    const QString courseName = textOf(row["courses"]["name"]);
    Assignment assignment{.id = textOf(row["id"]),
        .stepId = textOf(row["step_id"]),
        .courseId = textOf(row["course_id"]),
        .courseName = courseName.isEmpty() ? Texts::tr("Curso") : courseName,
        .institutionId = textOf(row["courses"]["organization_id"]),
        .title = text("title", Texts::tr("Trabajo práctico")),
        .instructions = textOf(row["instructions"])};
    assignment.isRequired = student.required.contains(assignment.id);
    assignment.latest = student.latest.value(assignment.id);
    const bool cameBack = assignment.latest.status == "needs_correction" || assignment.latest.status == "not_accepted";
    const auto most = student.mostResubmissions.find(assignment.courseId);
    // The first attempt isn't a resubmission. With a maximum of 2, attempt 2 coming back leaves
    // one more try, while attempt 3 coming back exhausts it (3 > 2). A course without an entry has
    // no limit.
    assignment.isExhausted = cameBack && most != student.mostResubmissions.end() && assignment.latest.attemptNumber > *most;
    if (row["due_mode"] == "date") {
        assignment.dueAt = parseDueDate(row["due_date"]);
    } else if (row["due_mode"] == "access_time") {
        const QDateTime start = student.accessStarts.value(assignment.courseId);
        // Without a number of days or a known start of access the date can't be worked out, so
        // dueAt stays invalid and the text says that it is to be confirmed. Any other due_mode
        // means no deadline.
        assignment.isDuePending = !row["due_days_after_access"].isDouble() || !start.isValid();
        if (!assignment.isDuePending)
            assignment.dueAt = dueAfterAccess(start, row["due_days_after_access"].toInteger());
    }
    return assignment;
}

static Task<QHash<QString, Submission>> loadLatestSubmissions(QString userId)
{
    QHash<QString, Submission> latest;
    const QJsonArray rows = co_await backend()
                                .from("assignment_submissions")
                                .select("id, assignment_id, attempt_number, status, submitted_at, not_accepted_reason_code, "
                                        "not_accepted_notes, review_notes, grade")
                                .eq("user_id", userId)
                                .order("attempt_number")
                                .rows();
    for (const QJsonValue &row : rows) {
        const Submission submission = parseSubmission(row.toObject());
        // Rows come by ascending attempt number and insert() replaces, so the highest attempt of
        // each assignment remains.
        latest.insert(submission.assignmentId, submission);
    }
    co_return latest;
}

static Task<QHash<QString, QDateTime>> loadAccessStarts(QString userId)
{
    QHash<QString, QDateTime> starts;
    // Tells whether the time was valid, which lets the enrolment rows below fall back from
    // starts_at to enrolled_at.
    const auto add = [&starts](const QString &courseId, const QJsonValue &time) {
        const QDateTime start = parseTimestamp(time);
        if (!courseId.isEmpty() && start.isValid())
            starts.insert(courseId, start);
        return start.isValid();
    };
    try {
        const QJsonValue answer = co_await backend().call("my_course_access_starts");
        // An object is final even when it is empty. Only an error or another kind of answer leads
        // on to the enrolments, and if those fail too, the deadlines that depend on access stay
        // pending.
        if (answer.isObject()) {
            const QJsonObject courses = answer.toObject();
            for (auto course = courses.begin(); course != courses.end(); ++course)
                add(course.key(), *course);
            co_return starts;
        }
    } catch (const std::exception &error) {
        debugLog("TP", QString("my_course_access_starts error: ") + error.what());
    }
    try {
        const QJsonArray rows = co_await backend()
                                    .from("course_enrollments")
                                    .select("course_id, starts_at, enrolled_at")
                                    .eq("user_id", userId)
                                    .eq("status", "approved")
                                    .rows();
        for (const QJsonValue &row : rows) {
            if (!add(textOf(row["course_id"]), row["starts_at"]))
                add(textOf(row["course_id"]), row["enrolled_at"]);
        }
    } catch (const std::exception &error) {
        debugLog("TP", QString("_accessStartByCourse error: ") + error.what());
    }
    co_return starts;
}

static Task<QSet<QString>> loadRequiredIds()
{
    try {
        const QStringList ids = textsOf(co_await backend().call("my_required_assignment_ids"));
        co_return QSet<QString>(ids.begin(), ids.end());
    } catch (const std::exception &error) {
        debugLog("TP", QString("my_required_assignment_ids error: ") + error.what());
        // On failure no assignment is marked as required, but the list still loads.
        co_return {};
    }
}

static Task<QHash<QString, int>> loadMostResubmissions()
{
    QHash<QString, int> most;
    try {
        const QJsonArray rows =
            co_await allRows(backend().from("course_assignment_settings").select("course_id, max_resubmissions"), {"course_id"});
        for (const QJsonValue &row : rows) {
            // A null maximum gets no entry, which parseAssignment() takes as unlimited; so does a
            // failed read.
            if (row["max_resubmissions"].isDouble())
                most.insert(textOf(row["course_id"]), row["max_resubmissions"].toInt());
        }
    } catch (const std::exception &error) {
        debugLog("TP", QString("course_assignment_settings error: ") + error.what());
    }
    co_return most;
}

/// The person may read others as well: those that they teach, or that their institution has. When nobody knows which ones they
/// take, all stay.
static Task<> keepOwn(QList<Assignment> &assignments, Task<AccessFacts> reading)
{
    try {
        const AccessFacts facts = co_await std::move(reading);
        const auto access = [&facts](const Assignment &assignment) {
            return accessTo({.id = assignment.courseId, .kind = "course"}, facts);
        };
        if (!facts.missing)
            assignments.removeIf([&access](const Assignment &assignment) { return !access(assignment).isHeld(); });
        // Held but not open courses keep their assignments and carry the reason for the lock. If
        // reading the access fails, the list stays whole and without locks.
        for (Assignment &assignment : assignments) {
            if (const ProductAccess locked = access(assignment); !locked.isOpen())
                assignment.courseLock = locked.text();
        }
    } catch (const std::exception &error) {
        debugLog("TP", QString("access error: ") + error.what());
    }
}

Task<QList<Assignment>> loadMyAssignments()
{
    const QString userId = backend().currentUserId();
    if (userId.isEmpty())
        co_return {};
    // These reads start before the first one is awaited, so they overlap. Access starts, required
    // ids and limits log their errors and go on with what they have; a failure to read the
    // submissions fails the whole list.
    auto access = shared<OwnAccess>().get();
    auto latest = loadLatestSubmissions(userId);
    auto accessStarts = loadAccessStarts(userId);
    auto required = loadRequiredIds();
    auto mostResubmissions = loadMostResubmissions();
    // Whoever also works for an institution reads all of its courses'.
    QJsonArray rows = co_await allRows(backend()
            .from("assignments")
            .select("id, step_id, course_id, title, instructions, due_mode, due_date, due_days_after_access, "
                    "courses(name, organization_id)"));
    rows = co_await withCourseCards(std::move(rows), {"name", "organization_id"});
    StudentCoursework student;
    student.latest = co_await latest;
    student.accessStarts = co_await accessStarts;
    student.required = co_await required;
    student.mostResubmissions = co_await mostResubmissions;
    QList<Assignment> assignments;
    for (const QJsonValue &row : std::as_const(rows))
        assignments.append(parseAssignment(row.toObject(), student));
    co_await keepOwn(assignments, std::move(access));
    // The course id keeps two courses of the same name from mixing their assignments.
    std::ranges::sort(assignments, {},
        [](const Assignment &assignment) { return std::tuple(assignment.courseName, assignment.courseId, assignment.title); });
    co_return std::move(assignments);
}

#include "moc_assignment.cpp"
