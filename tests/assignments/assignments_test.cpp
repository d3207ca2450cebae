/*
 * Checks the rules that turn one assignment row and a student's record into a due text, an urgency
 * and a phase of the hand-in. No backend is needed: rows go through parseAssignment, and lists of
 * attempts go through countResubmissionsLeft and classifySubmission. The expected texts are
 * Spanish, so the language is set once before the first test. The due texts depend on the current
 * time, which is stopped at noon while they are compared.
 */
#include "applocalecontroller.h"
#include "assignmentsscreen.h"
#include "assignmentsubmission.h"
#include "clock.h"

#include <QtTest>

static const QDateTime noon({2027, 3, 10}, {12, 0});

// Rows carry their dates in UTC, while the expected texts are in local time, so noon reads as
// 12:00 in whichever zone the test runs.
static QString utc(const QDateTime &time)
{
    return time.toUTC().toString(Qt::ISODate);
}

class AssignmentsTest : public QObject {
    Q_OBJECT

    static Assignment assignment(QJsonObject row, const QString &status = {}, const QDateTime &start = {})
    {
        // The fixed ids "a" and "c" are the keys under which the student's latest submission and
        // start of access are looked up. An empty status leaves the student without a submission,
        // an invalid start without access.
        row["id"] = "a";
        row["course_id"] = "c";
        StudentCoursework student;
        if (!status.isEmpty())
            student.latest["a"] = {.id = "s", .status = status};
        if (start.isValid())
            student.accessStarts["c"] = start;
        return parseAssignment(row, student);
    }

private Q_SLOTS:
    void initTestCase() { shared<AppLocaleController>().setAppLanguage("es"); }
    void cleanupTestCase() { deleteSharedObjects(); }

    void saysWhenItIsDue_data()
    {
        QTest::addColumn<Assignment>("assignment");
        QTest::addColumn<QString>("due");
        QTest::addColumn<QString>("left");
        QTest::addColumn<QString>("urgency");
        const auto row = [](const char *name, const Assignment &assignment, const char *due, const char *left,
                             const char *urgency = "") {
            QTest::newRow(name) << assignment << QString(due) << QString(left) << QString(urgency);
        };
        const auto on = [](const QDateTime &time, const QString &status = {}) {
            return assignment({{"due_mode", "date"}, {"due_date", utc(time)}}, status);
        };
        const QJsonObject afterAccess{{"due_mode", "access_time"}, {"due_days_after_access", 30}};
        // Without a due_mode the date is ignored, although the row has one.
        row("no limit", assignment({{"due_date", utc(noon)}}), "Sin fecha límite", "Sin fecha límite");
        row("a date that nobody can read", assignment({{"due_mode", "date"}, {"due_date", "pronto"}}), "Sin fecha límite",
            "Sin fecha límite");
        row("access that hasn't begun", assignment(afterAccess), "Vencimiento a confirmar", "Vencimiento a confirmar");
        // Access began on 28/02 at 12:00, and 30 days later is 30/03 at 12:00.
        row("days after access", assignment(afterAccess, {}, noon.addDays(-10)), "Vence el 30/03/2027 12:00",
            "Vence el 30/03/2027 12:00");
        // 09/02 at 0:00 plus 30 days is 11/03 at 0:00, which is told as the end of the day before,
        // without a time.
        row("days after an access that began with a day", assignment(afterAccess, {}, QDateTime({2027, 2, 9}, {0, 0})),
            "Vence el 10/03/2027", "Vence hoy", "soon");
        row("two weeks", on(noon.addDays(14)), "Vence el 24/03/2027 12:00", "Vence en 14 días");
        row("tomorrow", on(noon.addDays(1)), "Vence el 11/03/2027 12:00", "Vence mañana a las 12:00", "soon");
        row("later today", on(noon.addSecs(60)), "Vence el 10/03/2027 12:01", "Vence hoy a las 12:01", "soon");
        row("a minute ago", on(noon.addSecs(-60)), "Venció el 10/03/2027 11:59", "Venció hoy a las 11:59", "overdue");
        row("yesterday", on(noon.addDays(-1)), "Venció el 09/03/2027 12:00", "Venció hace 1 día", "overdue");
        // A due date at midnight stands for the whole day, so at noon it is still due and not
        // overdue.
        row("this very day, without a time", on(QDateTime({2027, 3, 10}, {0, 0})), "Vence el 10/03/2027", "Vence hoy", "soon");
        row("came back too late", on(noon.addDays(-2), "needs_correction"), "Venció el 08/03/2027 12:00", "Venció hace 2 días",
            "overdue");
        // With these statuses the student owes nothing, so a date two days past neither counts as
        // overdue nor changes to "Venció".
        for (const char *status : {"submitted", "in_review", "approved", "failed"})
            row(status, on(noon.addDays(-2), status), "Vence el 08/03/2027 12:00", "Vence el 08/03/2027 12:00");
    }

    void saysWhenItIsDue()
    {
        // The rows were parsed before the clock stopped; the texts and both flags are worked out
        // here, at noon.
        const StoppedClock clock(noon);
        QFETCH(Assignment, assignment);
        QTEST(assignment.dueText(), "due");
        QTEST(assignment.timeLeftText(), "left");
        QTEST(QString(assignment.isOverdue() ? "overdue" : assignment.isDueSoon() ? "soon" : ""), "urgency");
    }

    void withoutAttemptsLeftNothingIsToHandIn()
    {
        const auto isToHandIn = [](int most) {
            return parseAssignment({{"id", "a"}, {"course_id", "c"}},
                {.latest = {{"a", {.id = "s", .attemptNumber = 2, .status = "needs_correction"}}},
                    .mostResubmissions = {{"c", most}}})
                .isToHandIn();
        };
        // Attempt 2 has used one resubmission: of two allowed one is left, of one allowed none.
        QVERIFY(isToHandIn(2));
        QVERIFY(!isToHandIn(1));
    }

    void knowsWhatCanBeDoneNext_data()
    {
        QTest::addColumn<QString>("attempts"); // the newest first
        QTest::addColumn<int>("most"); // resubmissions, -1 without a limit
        QTest::addColumn<int>("phase");
        using State = AssignmentSubmissionState;
        const auto row = [](const char *attempts, int most, State::Phase phase) {
            QTest::addRow("%s of %d", attempts, most) << QString(attempts) << most << int(phase);
        };
        row("", 0, State::Draft);
        // A draft already begun stays open, even though it is the last attempt allowed.
        row("draft needs_correction", 1, State::Draft);
        row("submitted", 2, State::InReview);
        row("in_review", -1, State::InReview);
        row("needs_correction", -1, State::Retryable);
        row("needs_correction", 1, State::Retryable);
        // Two attempts make one resubmission, which uses up the limit of 1.
        row("needs_correction not_accepted", 1, State::Exhausted);
        row("not_accepted", 0, State::Exhausted);
        row("approved", 2, State::Closed);
        row("failed", 2, State::Closed);
        row("paused", 2, State::Closed);
    }

    void knowsWhatCanBeDoneNext()
    {
        QFETCH(QString, attempts);
        QFETCH(int, most);
        QList<Submission> submissions;
        // An empty string gives no attempts at all; value(0) below then yields a default
        // Submission with an empty status, which must count as a draft.
        for (const QString &status : attempts.split(' ', Qt::SkipEmptyParts))
            submissions.append({.status = status});
        const auto left = most < 0 ? std::nullopt : std::optional(countResubmissionsLeft(most, submissions));
        QTEST(int(classifySubmission(submissions.value(0).status, left)), "phase");
    }

    void tellsHowOftenWorkCanBeCorrected()
    {
        const Submission draft{.status = "draft"}, returned{.status = "needs_correction"};
        QCOMPARE(countResubmissionsLeft(2, {}), 2);
        QCOMPARE(countResubmissionsLeft(2, {draft}), 2);
        QCOMPARE(countResubmissionsLeft(2, {returned}), 2);
        // The first attempt is no resubmission, so two attempts take one from the limit: 2 - (2 -
        // 1) = 1.
        QCOMPARE(countResubmissionsLeft(2, {draft, returned}), 1);
    }
};

QTEST_MAIN(AssignmentsTest)
#include "assignments_test.moc"
