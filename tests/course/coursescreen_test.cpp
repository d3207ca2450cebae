/*
 * Drives the course screen state and the student's learning list against a TestBackend and checks
 * what they expose after loads, failed reads, live changes and a change of user. A test usually
 * prepares data or a fault on the server, starts a load and then waits, because results arrive
 * through the event loop. Rows are written straight into the server's database, so the client
 * learns of them only by a realtime change, a notification or another load. A fault set with
 * disturb has to be in place before the load it should hit. The shared stores are the objects the
 * application code uses too, so their state matters as much as that of the screen.
 */
#include "courseprogress.h"
#include "coursescreen.h"
#include "notificationsstore.h"
#include "playercourse.h"
#include "playeroutline.h"
#include "studentlearning.h"
#include "suspendedinstitutions.h"
#include "testbackend.h"
#include "userstores.h"

// The user that init signs in. SQL run on the server needs this id spelled out, since it doesn't
// go through the client's session.
static const QString student = "a0000000-0000-4000-8000-000000000001";
static const QString house = "c0000000-0000-4000-8000-000000000001";
// A step of house that carries an assignment. It serves as the step to open, as the pattern for
// copied steps and as the assignment that is still owed.
static const QString floorPlan = "c0010205-0000-4000-8000-000000000000";

class CourseScreenTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // Puts up a new server first and signs in second, so the session belongs to the server that
    // the test then changes. Rows written by one test are gone in the next.
    void init()
    {
        m_server.emplace();
        signIn("estudiante@demo.test");
    }

    void cleanup() { m_server.reset(); }

    // The step is completed in the database and not through the screen, and nobody calls reload().
    // The count can rise only if the screen hears of the change by itself.
    void followsTheStudent()
    {
        const auto course = openCourse();
        QTRY_COMPARE(view(*course), "content");
        const int done = course->completedCount();
        const CourseStep step = course->next();
        // The spy starts after the first load and so sees only the refresh. That refresh may not
        // take chapter rows out of the model, even though the next step changes.
        QSignalSpy removed(course->chapters(), &QAbstractItemModel::rowsRemoved);
        // A row written before the subscription stands would go unnoticed, and the count below
        // would never move.
        QTRY_VERIFY(m_server->realtime().isFollowed("step_progress"));
        complete(step.id);
        QTRY_COMPARE(course->completedCount(), done + 1);
        QVERIFY(course->next().id != step.id);
        QCOMPARE(removed.size(), 0);
    }

    // Adds 1100 completed steps, enough to show whether a load stops after a first batch of rows.
    void countsAllStepsOfALongCourse()
    {
        m_server->database().setClaims({});
        // The recursion goes on while i is below 1100, so n holds 1 to 1100. The number is padded
        // to twelve digits, which keeps the ids well formed and distinct: 7 becomes
        // a1b2c3d4-0000-4000-8000-000000000007. Course and section are taken from floorPlan, so
        // the copies land in a section that the screen shows.
        m_server->database().run("with recursive n(i) as (select 1 union all select i + 1 from n where i < 1100) "
                                 "insert into steps (id, course_id, section_id, type, sort_order) "
                                 "select printf('a1b2c3d4-0000-4000-8000-%012d', i), course_id, section_id, 'text', i "
                                 "from n, (select * from steps where id = ?)",
            {floorPlan});
        // The common prefix of the copied ids picks out just the steps added above.
        m_server->database().run("insert into step_progress (user_id, course_id, step_id, status) "
                                 "select ?, course_id, id, 'completed' from steps where id like 'a1b2c3d4%'",
            {student});
        const auto course = openCourse();
        QTRY_COMPARE(view(*course), "content");
        // The copies alone give 1100. The count has to be higher because steps the student had
        // completed before belong to it too.
        QVERIFY(course->completedCount() > 1100);
    }

    // A change in the status of handed-in work reaches the screen by way of a notification. The
    // test therefore starts the notifications store itself and waits until it is ready and
    // followed.
    void showsWorkThatCameBack()
    {
        shared<NotificationsStore>().start(backend().currentUserId());
        QTRY_VERIFY(shared<NotificationsStore>().ready());
        const auto course = openCourse();
        QTRY_VERIFY(course->gradeDetail().contains("esperando corrección"));
        QTRY_VERIFY(m_server->realtime().isFollowed("notifications"));
        // The status changes before the notification is written, because the notification sets off
        // the new read. In the other order that read could still find the work as submitted.
        m_server->database().run(
            "update assignment_submissions set status = 'not_accepted' where status = 'submitted' and user_id = ?", {student});
        m_server->database().run(
            "insert into notifications (user_id, type, title) values (?, 'assignment_not_accepted', 'No se pudo recibir')",
            {student});
        QTRY_VERIFY(!course->gradeDetail().contains("esperando corrección"));
    }

    // A step id given to the screen makes it ask for the player, but only after a load has
    // succeeded, and only once. The failed load gives an error text and no signal, the first good
    // one gives the signal with the step, and a later reload stays quiet.
    void opensThePlayerOnceAfterTheFirstSuccess()
    {
        // Set before openCourse, which starts loading at once. The fault is used up by the call it
        // hits, so the reload below succeeds with no calmDown.
        m_server->disturb({{"call", "rest/modules"}, {"fail", QJsonObject{{"status", 500}}}});
        const auto course = openCourse(floorPlan);
        QSignalSpy wanted(course.get(), &CourseScreenState::playerWanted);
        QTRY_COMPARE(view(*course), "error");
        QVERIFY(!course->failure().isEmpty());
        QCOMPARE(wanted.size(), 0);
        course->reload();
        QTRY_COMPARE(wanted.size(), 1);
        QCOMPARE(wanted[0][0], floorPlan);
        course->reload();
        QTRY_COMPARE(view(*course), "content");
        QCOMPARE(wanted.size(), 1);
    }

    // With autoOpen and no step id the screen asks for the player with an empty id, which leaves
    // the choice of step to the receiver. The state is set up by hand because openCourse doesn't
    // set autoOpen.
    void startsTheLessonForWhoeverWantsToGoOn()
    {
        CourseScreenState course;
        course.setProperty("courseId", house);
        course.setProperty("autoOpen", true);
        // Connected before start(), so the signal can't slip by unseen.
        QSignalSpy wanted(&course, &CourseScreenState::playerWanted);
        course.start();
        QTRY_COMPARE(wanted.size(), 1);
        QCOMPARE(wanted[0][0], QString());
        course.reload();
        QTRY_COMPARE(view(course), "content");
        // Lets what is still under way finish, so that a second signal would be in the spy before
        // it is counted.
        m_server->settle();
        QCOMPARE(wanted.size(), 1);
    }

    // A completed step whose save fails stays counted in unsaved(). The test never asks for
    // another try: opening the course has to bring the number back to 0.
    void savesWhatCouldNotBeSavedOnceItLoads()
    {
        CourseProgress &progress = shared<CourseProgress>();
        m_server->disturb({{"call", "rest/step_progress"}, {"fail", QJsonObject{{"status", 500}}}});
        progress.stepCompleted(house, "c0010301-0000-4000-8000-000000000000");
        QTRY_COMPARE(progress.unsaved(), 1);
        const auto course = openCourse();
        QTRY_COMPARE(progress.unsaved(), 0);
    }

    // Only the refresh fails here, after a good first load. The screen must go on showing the
    // content and the step count it had, and not turn to the error view.
    void keepsWhatIsShownWhenARefreshFails()
    {
        const auto course = openCourse();
        QTRY_COMPARE(view(*course), "content");
        const int steps = course->stepCount();
        QTRY_VERIFY(m_server->realtime().isFollowed("step_progress"));
        m_server->disturb({{"call", "rest/steps"}, {"fail", QJsonObject{{"status", 500}}}});
        // This write sets off the refresh through realtime, which is why the subscription is
        // awaited and the fault set beforehand.
        complete(course->next().id);
        // Makes sure the failing read has really taken place. Otherwise the comparisons would pass
        // on the old content before the refresh had begun.
        m_server->waitUntilDisturbed();
        m_server->settle();
        QCOMPARE(view(*course), "content");
        QCOMPARE(course->stepCount(), steps);
    }

    // The grade and the presentation may be missing without keeping the course from opening. Each
    // has its own flag, retry() fetches what is missing, and a value once read survives a later
    // failure.
    void saysWhatItCouldNotRead()
    {
        // Arms one failure for the named call. It has to be called again for each further read
        // that should fail.
        const auto lose = [this](
                              const char *call) { m_server->disturb({{"call", call}, {"fail", QJsonObject{{"status", 500}}}}); };
        lose("rpc/get_course_completion_state");
        lose("rest/courses");
        const auto course = openCourse();
        QTRY_COMPARE(view(*course), "content");
        QVERIFY(!course->gradeKnown());
        QVERIFY(!course->presentationKnown());

        // This time only the course row fails again. The retry must keep the grade it gets and
        // still report the presentation as unknown, so one failure doesn't spoil the other result.
        lose("rest/courses");
        course->retry();
        QTRY_VERIFY(!course->retrying());
        QCOMPARE(course->grade(), "en_curso");
        QVERIFY(!course->presentationKnown());
        course->retry();
        QTRY_VERIFY(course->presentationKnown());

        // What is known stays.
        lose("rpc/get_course_completion_state");
        lose("rest/courses");
        course->reload();
        QTRY_COMPARE(view(*course), "content");
        QCOMPARE(course->grade(), "en_curso");
        QCOMPARE(course->tagline(), "De la primera línea al juego de planos");
    }

    // Checks which assignment the screen leads to and whether the learning list agrees that
    // something is owed. Work sent back for correction goes before work that waits for its grade,
    // and approved work is no longer owed.
    void leadsToTheAssignmentThatIsStillOwed()
    {
        const QString plans = "c0010303-0000-4000-8000-000000000000";
        // Completes three steps of house, the last of them being plans, so that what is owed there
        // comes from its submission and not from an open step.
        for (const char *step : {"c0010301", "c0010302", "c0010303"})
            complete(step + QString("-0000-4000-8000-000000000000"));
        m_server->database().run("insert into assignment_submissions (assignment_id, user_id, status)"
                                 " select id, ?, 'needs_correction' from assignments where step_id = ?",
            {student, plans});
        // Opens a new screen and loads the list again for each question, so no answer is left over
        // from the status before. The wait is limited and its outcome ignored, because an empty id
        // is the right answer once everything is approved.
        const auto owed = [] {
            const auto course = openCourse();
            waitUntil([&] { return !course->owedAssignment().isEmpty(); }, 1000);
            wait(shared<StudentLearning>().load());
            return std::pair(course->owedAssignment(), shared<StudentLearning>().findCourse(house).owesAssignments);
        };
        // The first one waits for its grade.
        QCOMPARE(owed(), std::pair(plans, true));
        // There is no filter by assignment, so this touches both submissions. With plans back to
        // submitted nothing needs correcting, and the screen leads to floorPlan, the earlier of
        // the two.
        m_server->database().run("update assignment_submissions set status = 'submitted' where user_id = ?", {student});
        QCOMPARE(owed(), std::pair(floorPlan, true));
        m_server->database().run("update assignment_submissions set status = 'approved' where user_id = ?", {student});
        QCOMPARE(owed(), std::pair(QString(), false));
    }

    // The screen and the player choose where to go on in different code, next() and findStartStep,
    // and both have to pass over the quiz.
    void leadsPastAnOptionalQuizWithoutAttemptsLeft()
    {
        m_server->database().run(
            "update step_progress set status = 'completed' where step_id = 'c0030301-0000-4000-8000-000000000000'");
        const auto course = openCourse({}, "c0000000-0000-4000-8000-000000000003");
        QTRY_COMPARE(course->next().name, "Para pensar: tu próximo proyecto"); // and not "Para pensar: reuniones"
        const PlayerCourse played = wait(loadPlayerCourse("c0000000-0000-4000-8000-000000000003", {}));
        QCOMPARE(findStartStep(played.outline, {}, {}), 9);
    }

    // An older load that ends late must not overwrite a newer one. The first reload is held with
    // the old progress, then a step is completed and a second reload brings done + 1. Releasing
    // the first must not put the count back to done.
    void showsTheNewestOfOverlappingLoads()
    {
        const auto course = openCourse();
        QTRY_COMPARE(view(*course), "content");
        const int done = course->completedCount();
        m_server->disturb({{"call", "rest/step_progress"}, {"hold", true}});
        course->reload();
        // The first load must have reached the held call before anything changes, or the second
        // one could be the one that is held.
        m_server->waitUntilDisturbed();
        complete(course->next().id);
        course->reload();
        QTRY_COMPARE(course->completedCount(), done + 1);
        m_server->calmDown();
        QCOMPARE(course->completedCount(), done + 1);
    }

    // Ends the enrollments in the course, in programs and in careers, since one that is left could
    // still give access. The reload must then show the course as shut, with the reason, and not as
    // a course without steps.
    void tellsAnEndedAccessFromAnEmptyCourse()
    {
        const auto course = openCourse();
        QTRY_COMPARE(view(*course), "content");
        m_server->database().run("update course_enrollments set ends_at = now('-1 hours') where user_id = ?", {student});
        m_server->database().run("update program_enrollments set ends_at = now('-1 hours') where user_id = ?", {student});
        m_server->database().run("update career_enrollments set ends_at = now('-1 hours') where user_id = ?", {student});
        course->reload();
        QTRY_COMPARE(view(*course), "shut");
        QCOMPARE(course->grade(), "no_completado");
        QTRY_VERIFY(course->endedDetail().startsWith("Venció tu acceso"));
    }

    // A locked course has the same view as an ended one, "shut". What tells them apart is the
    // access text, which names the course to pass first.
    void opensNothingThatACareerStillLocks()
    {
        CourseScreenState course;
        course.setProperty("courseId", "c0000000-0000-4000-8000-000000000002");
        course.start();
        QTRY_COMPARE(view(course), "shut");
        QCOMPARE(course.access().text(), "Se abre cuando apruebes Modelado de edificios desde cero");
    }

    // A block shuts the course although the enrollment still runs. The restriction takes its
    // organization from the course, so that it applies to this one.
    void closesToWhoIsBlocked()
    {
        const auto course = openCourse();
        QTRY_COMPARE(view(*course), "content");
        m_server->database().run("insert into student_restrictions (organization_id, user_id, kind, reason) "
                                 "select organization_id, ?, 'blocked', 'Compartió su clave' from courses where id = ?",
            {student, house});
        // Emitted by hand in place of a notification from the server. It is what makes the open
        // screen read the access again.
        Q_EMIT shared<NotificationsStore>().arrived({.type = "access_expired"});
        QTRY_COMPARE(view(*course), "shut");
        QCOMPARE(course->endedDetail(), ""); // no day has passed
    }

    // An ended course leaves the counts but can still be found. With three courses and one ended,
    // the count falls to 2 while findCourse still returns the name and the 73 percent.
    void listsWhatTheStudentTakes()
    {
        StudentLearning &learning = shared<StudentLearning>();
        wait(learning.load());
        QCOMPARE(learning.counts()["course"], 3);
        // A copy, so the name from before the second load is there to compare with.
        const LearningItem course = learning.findCourse(house);
        QCOMPARE(course.progressPercent, 73);
        QCOMPARE(course.access.stateName(), "open");

        // An ended one keeps its name, its contents and how far the student got.
        m_server->database().run(
            "update course_enrollments set ends_at = now('-1 hours') where user_id = ? and course_id = ?", {student, house});
        // Programs and careers end as well, because the course could otherwise stay open through
        // one of them.
        m_server->database().run("update program_enrollments set ends_at = now('-1 hours') where user_id = ?", {student});
        m_server->database().run("update career_enrollments set ends_at = now('-1 hours') where user_id = ?", {student});
        wait(learning.load());
        QCOMPARE(learning.counts()["course"], 2);
        QCOMPARE(learning.findCourse(house).access.stateName(), "ended");
        QCOMPARE(learning.findCourse(house).productName, course.productName);
        QCOMPARE(learning.findCourse(house).progressPercent, 73);
    }

    // For a course that isn't in the list, the institution can be told only if the student's
    // enrollments all point to the same one. With two in question the answer is empty.
    void knowsWhoseACourseIsThatAProductHolds()
    {
        const QString institution =
            m_server->database().value("select organization_id from courses where id = ?", {house}).toString();
        // Leaves enrollments of a single institution. The kind becomes part of the table name, as
        // in course_enrollments, which a bound value can't do.
        for (const char *kind : {"course", "program", "career", "bundle"})
            m_server->database().run(
                QByteArray("delete from ") + kind + "_enrollments where organization_id <> ?", {institution});
        StudentLearning &learning = shared<StudentLearning>();
        wait(learning.load());
        QCOMPARE(learning.institutionOf("held by a program"), institution);

        // Adds an approved enrollment at some other organization. The course the list does hold
        // keeps its own institution, so only the guess for the unknown one goes away.
        m_server->database().run(
            "insert into program_enrollments (program_id, user_id, organization_id, status) select p.id, ?, o.id, 'approved' "
            "from programs p, organizations o where o.id <> ? limit 1",
            {student, institution});
        wait(learning.load());
        QCOMPARE(learning.institutionOf("held by a program"), QString()); // nobody blames the wrong one
        QCOMPARE(learning.institutionOf(house), institution);
    }

    // Takes three failures in turn: one before anything was loaded, one in the bundles, which
    // report apart from the rest, and one in the progress after a good load, which must leave the
    // list and the percentage as they were.
    void keepsTheListWhenAReadFails()
    {
        StudentLearning &learning = shared<StudentLearning>();
        const QJsonObject refusal{{"status", 500}};
        // What the student may open is read from the same tables, without pictures.
        m_server->disturb({{"call", "rest/program_enrollments"}, {"select", "thumbnail_url"}, {"fail", refusal}});
        wait(learning.load());
        QVERIFY(!learning.reading().loaded);
        QVERIFY(!learning.reading().failure().isEmpty());

        m_server->disturb({{"call", "rest/bundle_enrollments"}, {"select", "thumbnail_url"}, {"fail", refusal}});
        wait(learning.load());
        QCOMPARE(learning.reading().failure(), QString());
        QVERIFY(!learning.bundlesReading().failure().isEmpty());
        const int all = learning.currentCount();
        // Guards the comparison below, which would also hold for a list that was empty both times.
        QVERIFY(all > 0);
        m_server->disturb({{"call", "rest/step_progress"}, {"fail", refusal}});
        wait(learning.load());
        QCOMPARE(learning.currentCount(), all);
        QCOMPARE(learning.findCourse(house).progressPercent, 73);
    }

    // Access that runs out at 00:00 on the 10th was last usable on the 9th. The time is built as
    // local time and sent as UTC, so the result is the same in whatever time zone the test runs.
    void accessUntilMidnightEndsTheDayBefore()
    {
        const QDateTime midnight(QDate(2027, 1, 10), QTime(0, 0));
        const QJsonObject row{{"access_until", midnight.toUTC().toString(Qt::ISODate)}};
        QCOMPARE(parseSuspendedInstitution(row).lastDay(), "09/01/2027");
    }

    // The first student's load is still held when the user changes. Its late answer must change
    // neither the number of courses of the next student nor make house appear in that list.
    void showsNothingToTheNextUser()
    {
        StudentLearning &learning = shared<StudentLearning>();
        m_server->disturb({{"call", "rest/course_enrollments"}, {"hold", true}});
        learning.reload();
        m_server->waitUntilDisturbed();
        // Comes before the next sign-in, so the stores let go of the first user while the held
        // load is still open.
        stopUserStores();
        signIn("federico.luna@demo.test");
        wait(learning.load());
        const int his = learning.courseCount();
        m_server->calmDown();
        QCOMPARE(learning.courseCount(), his);
        QCOMPARE(learning.findCourse(house).id, QString());
    }

private:
    // Sets the properties before start(), which begins the load with them. The caller owns the
    // state and has to keep the pointer for as long as it waits. An empty step means that no
    // particular step is asked for.
    static std::unique_ptr<CourseScreenState> openCourse(const QString &step = {}, const QString &id = house)
    {
        auto course = std::make_unique<CourseScreenState>();
        course->setProperty("courseId", id);
        course->setProperty("stepId", step);
        course->start();
        return course;
    }

    static QString view(const CourseScreenState &course) { return course.view(); }

    // Writes as the server would, behind the client's back. A step already begun has its row, so
    // the insert turns into an update of the status instead of failing on the duplicate. The
    // course is fixed to house, so only steps of that course may be passed.
    void complete(const QString &step)
    {
        m_server->database().run("insert into step_progress (user_id, step_id, course_id, status) values (?, ?, ?, 'completed')"
                                 " on conflict (user_id, step_id) do update set status = 'completed'",
            {student, step, house});
    }

    // Optional so that init can build a new server for each test and cleanup can destroy it, while
    // the test object lives through the whole run.
    std::optional<TestBackend> m_server;
};

QTEST_GUILESS_MAIN(CourseScreenTest)
#include "coursescreen_test.moc"
