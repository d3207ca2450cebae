/*
 * Runs the functions and state objects behind an instructor's start page and student list against
 * a backend made anew for each run. The first three tests pass hand-made values with fixed dates
 * to single functions, so the day on which they run doesn't matter. The last two create real state
 * objects, which read from the backend by themselves, and wait until the readings end. Whatever a
 * test changes in the database or disturbs in a call therefore has to be in place before the state
 * object exists.
 */
#include "instructordashboard.h"
#include "instructorstudentsscreen.h"
#include "testbackend.h"

/// The instructor's start page and the list of students.
class InstructorHomeTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        // Runs before each row of a data table, too, so nothing that one row or test stores
        // reaches the next.
        m_service = std::make_unique<TestBackend>();
        signIn("instructor@demo.test");
    }
    void cleanup() { m_service.reset(); }

    void saysWhereACourseStands_data();
    void saysWhereACourseStands();
    void questionsAreNotCutOff_data();
    void questionsAreNotCutOff();
    void countsActiveStudentsOnce();
    void studentsAreFoundAndOpened();
    void aFailureStandsAlone();

private:
    std::unique_ptr<TestBackend> m_service;
};

void InstructorHomeTest::saysWhereACourseStands_data()
{
    QTest::addColumn<Course>("course");
    QTest::addColumn<int>("draft"); // -1 for none
    QTest::addColumn<QString>("stage");
    const Course live{.approvalStatus = "approved", .lifecycleState = "active"};
    const Course archived{.approvalStatus = "approved", .lifecycleState = "archived", .isPublished = true};
    const Course waiting{.approvalStatus = "pending_review", .lifecycleState = "active"};
    QTest::newRow("live") << live << -1 << "published";
    // An archived course without a draft has the same stage as a live one.
    QTest::newRow("archived") << archived << -1 << "published";
    QTest::newRow("in review") << waiting << int(CourseDraft::Draft) << "pending_review";
    QTest::newRow("changes") << live << int(CourseDraft::Draft) << "changes_unsent";
    QTest::newRow("changes in review") << live << int(CourseDraft::PendingReview) << "changes_in_review";
    QTest::newRow("changes came back") << live << int(CourseDraft::ChangesRequested) << "changes_requested";
    // A discarded draft counts as none: both stage and time come from the course again.
    QTest::newRow("changes discarded") << live << int(CourseDraft::Discarded) << "published";
}

void InstructorHomeTest::saysWhereACourseStands()
{
    QFETCH(Course, course);
    QFETCH(int, draft);
    course.updatedAt = QDateTime::fromString("2027-01-02T10:00:00Z", Qt::ISODate);
    // The cast needs a value of the enum, so -1 becomes 0; the draft then stays out of the list
    // below. It's a day younger than the course so that the two times can be told apart.
    CourseDraft newest{.status = CourseDraft::Status(std::max(draft, 0)), .updatedAt = course.updatedAt.addDays(1)};
    const CourseActivity activity = activityOf(course, draft < 0 ? QList<CourseDraft>() : QList{newest});
    QTEST(activity.stage, "stage");
    // An open draft sets the time: "changes" gives 3 January, "changes discarded" the course's 2
    // January.
    QCOMPARE(activity.time, draft >= 0 && newest.isOpen() ? newest.updatedAt : course.updatedAt);
}

void InstructorHomeTest::questionsAreNotCutOff_data()
{
    QTest::addColumn<QString>("title");
    QTest::addColumn<QString>("preview");
    QTest::addColumn<QString>("text");
    const QString letters(200, 'a');
    // The title is the beginning of the preview, so the longer preview replaces it, with its line
    // break turned into a space.
    QTest::newRow("cut off") << "¿Está mal la" << "¿Está mal la\nunión?" << "¿Está mal la unión?";
    // The title has 80 of the 200 letters. The whole preview is shown, with an ellipsis because
    // the question may go on after it.
    QTest::newRow("even longer") << letters.left(80) << letters << letters + "…";
    // The preview doesn't begin with this title, so the title stays.
    QTest::newRow("a title of its own") << "Unión" << "¿Está mal?" << "Unión";
    QTest::newRow("no preview") << "Unión" << "" << "Unión";
}

void InstructorHomeTest::questionsAreNotCutOff()
{
    QFETCH(QString, title);
    QFETCH(QString, preview);
    QTEST(parseOpenQuestion({{"topic_id", "t"}, {"forum_id", "f"}, {"topic_title", title}, {"preview", preview}}).title, "text");
}

void InstructorHomeTest::countsActiveStudentsOnce()
{
    const QDateTime now = QDateTime::fromString("2027-01-02T10:00:00Z", Qt::ISODate);
    const auto enrolment = [](const char *student, const char *status, const QDateTime &end) {
        return StudentEnrolment{.studentId = student, .status = status, .endsAt = end};
    };
    // Ana counts once for two enrolments, and Dora still counts with one second left. Beto's ended
    // yesterday and Caro's isn't approved, which leaves 2.
    QCOMPARE(countActiveStudents({enrolment("ana", "approved", {}), enrolment("ana", "approved", now.addDays(3)),
                                     enrolment("beto", "approved", now.addDays(-1)), enrolment("caro", "awaiting_proof", {}),
                                     enrolment("dora", "approved", now.addSecs(1))},
                 now),
        2);
}

void InstructorHomeTest::studentsAreFoundAndOpened()
{
    // Endless, approved enrolments in all three tables keep the list independent of today's date,
    // and the check of endless below relies on them.
    for (const QByteArray product : {"program", "career", "bundle"})
        m_service->database().run("update " + product + "_enrollments set ends_at = null, status = 'approved'");
    InstructorStudentsScreenState students;
    // The rows and their states arrive by separate readings; both are needed before the rows are
    // compared.
    QTRY_VERIFY(students.reading().loaded && students.statesReading().loaded);
    const auto &list = *students.rows();
    const int all = list.count();
    QVERIFY(all > 3);

    // Somebody who takes a program with two of the instructor's courses stands there once.
    const auto program = std::ranges::find_if(list.all(), [](const StudentRow &row) { return row.expandable; });
    QVERIFY(program != list.all().end());
    // A copy, because toggling changes the list and the iterator into it can't be relied on
    // afterwards. For the same reason the row is looked up again by its id.
    const QString id = program->id;
    students.toggle(id);
    QVERIFY(list.count() > all);
    const auto opened = std::ranges::find(list.all(), id, &StudentRow::id);
    // The courses of an opened program follow it directly, one level deeper.
    const StudentRow course = *(opened + 1);
    QCOMPARE(course.level, 1);
    QCOMPARE(course.kind, "course");
    QVERIFY(!course.result.isEmpty());
    QVERIFY(course.endless); // as the program that holds it
    students.rows()->filter("course", course.productId);
    const QList<StudentRow> found = list.shown();
    QVERIFY(found.size() < all);
    // The filter names a course, yet the program that holds it has to stay in the list.
    QVERIFY(std::ranges::find(found, id, &StudentRow::id) != found.end());
    // Closed and unfiltered again, so that the search starts from the full list.
    students.toggle(id);
    students.rows()->showAll();

    // Spaces at the ends, capitals and accents don't count: this has to find "Domínguez".
    students.rows()->setSearch(" dominguez ");
    // Without a hit the loop below would pass without checking anything.
    QVERIFY(list.count() > 0);
    for (const StudentRow &row : list.shown())
        QVERIFY(row.studentName.contains("Domínguez"));
}

void InstructorHomeTest::aFailureStandsAlone()
{
    // Drops one call, the first reading of the questions; the reload at the end gets through.
    m_service->disturb({{"call", "rpc/get_instructor_forum_inbox"}, {"times", 1}, {"drop", true}});
    InstructorDashboardState home;
    QTRY_VERIFY(!home.questionsReading().failure().isEmpty());
    // The students are read on their own, so the lost questions don't keep them from arriving.
    QTRY_VERIFY(home.studentsReading().loaded);
    QVERIFY(home.activeStudents() > 0);
    home.reloadQuestions();
    QTRY_VERIFY(home.questionsReading().loaded);
}

QTEST_MAIN(InstructorHomeTest)
#include "instructorhome_test.moc"
