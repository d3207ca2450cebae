/*
 * Checks that what a student does in a course reaches the server once and under the right name,
 * even when writes are refused, lost or delayed. The tests report steps and video positions to
 * CourseProgress, which saves them in the background, then wait until isSaving() is false and read
 * the table through row(). disturb() makes coming requests fail, and retry() sends again what was
 * kept. unsaved() counts the steps that the student should know about, which is less than all that
 * is kept.
 */
#include "clock.h"
#include "courseprogress.h"
#include "loginsession.h"
#include "studentlearning.h"
#include "testbackend.h"
#include "userstores.h"

// The course that both steps are reported under.
static const QString house = "c0000000-0000-4000-8000-000000000001";
static const QString started = "c0010301-0000-4000-8000-000000000000"; // a video that the student hasn't opened yet
static const QString other = "c0010103-0000-4000-8000-000000000000"; // a completed one

class CourseProgressTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_server.emplace();
        signIn("estudiante@demo.test");
        // Clears this step for all users, so a null from row() means that nothing has been written
        // since.
        m_server->database().run("delete from step_progress where step_id = ?", {started});
    }

    void cleanup() { m_server.reset(); }

    void writesWhatHappened()
    {
        CourseProgress &progress = shared<CourseProgress>();
        progress.stepStarted(house, started);
        // Two positions follow each other at once, and the later one has to be what is stored.
        progress.videoPosition(house, started, 0);
        progress.videoPosition(house, started, 12.5);
        QTRY_VERIFY(!progress.isSaving());
        QCOMPARE(row(started, "status"), "in_progress");
        QCOMPARE(row(started, "video_position_seconds"), 12.5);
        const QJsonValue begin = row(started, "started_at");
        QVERIFY(!begin.isNull());

        // Lets the clock move on, so that a start time written a second time would differ from the
        // first.
        QTest::qWait(5);
        progress.stepStarted(house, started);
        progress.stepCompleted(house, started);
        // A start that comes after the completion must not set the step back to in progress. The
        // same is tried again further down, once everything is saved.
        progress.stepStarted(house, started);
        QTRY_VERIFY(!progress.isSaving());
        QCOMPARE(row(started, "status"), "completed");
        QCOMPARE(row(started, "started_at"), begin);
        QVERIFY(!row(started, "completed_at").isNull());
        QCOMPARE(progress.unsaved(), 0);

        progress.stepStarted(house, started); // it is opened again
        QTRY_VERIFY(!progress.isSaving());
        QCOMPARE(row(started, "status"), "completed");
    }

    // The server is unavailable for two requests. There is no call of retry() here, so the third
    // try has to come from CourseProgress itself.
    void triesAgainWhenThatMayHelp()
    {
        m_server->disturb({{"call", "rest/step_progress"}, {"times", 2},
            {"fail", QJsonObject{{"status", 503}, {"body", QJsonObject{{"code", "08006"}}}}}});
        shared<CourseProgress>().stepCompleted(house, started);
        QTRY_COMPARE(row(started, "status"), "completed");
        QCOMPARE(shared<CourseProgress>().unsaved(), 0);
    }

    void keepsEveryFailedWriteUntilItIsSaved()
    {
        CourseProgress &progress = shared<CourseProgress>();
        const QJsonObject refusal{{"status", 403}, {"body", QJsonObject{{"code", "23514"}}}};
        // A refusal isn't tried again by itself, unlike the failure in the test before, so the
        // writes wait for retry().
        m_server->disturb({{"call", "rest/step_progress"}, {"times", 3}, {"fail", refusal}});
        progress.stepStarted(house, other);
        progress.stepStarted(house, started);
        progress.stepCompleted(house, other);
        QTRY_VERIFY(!progress.isSaving());
        // Three reports were made, but two of them are about the same step, and steps are what is
        // counted.
        QCOMPARE(progress.unsaved(), 2); // steps

        m_server->disturb({{"call", "rest/step_progress"}, {"times", 1}, {"fail", refusal}});
        // One call has to be enough for both steps, although the first write is refused again.
        progress.retry();
        // The first fails once more, and succeeds after the other.
        QTRY_COMPARE(progress.unsaved(), 0);
        QCOMPARE(row(started, "status"), "in_progress");
    }

    void aPositionOutlivesALostConnection()
    {
        CourseProgress &progress = shared<CourseProgress>();
        m_server->disturb({{"call", "rest/step_progress"}, {"drop", true}});
        progress.videoPosition(house, started, 42);
        QTRY_VERIFY(!progress.isSaving());
        QVERIFY(row(started, "video_position_seconds").isNull());
        QCOMPARE(progress.unsaved(), 0); // nothing that the student has to see to
        // The position wasn't counted as unsaved, but it was kept all the same, and this sends it.
        progress.retry();
        QTRY_COMPARE(row(started, "video_position_seconds"), 42);
    }

    void keepsThemFromTheNextUser()
    {
        CourseProgress &progress = shared<CourseProgress>();
        m_server->disturb(
            {{"call", "rest/step_progress"}, {"fail", QJsonObject{{"status", 403}, {"body", QJsonObject{{"code", "23514"}}}}}});
        progress.stepCompleted(house, started);
        QTRY_COMPARE(progress.unsaved(), 1);
        // Ends what belongs to the first student before another signs in. The CourseProgress
        // object itself stays, so the reference above remains valid and the count has to change
        // with the user.
        stopUserStores();
        signIn("federico.luna@demo.test");
        QCOMPARE(progress.unsaved(), 0);
        // With the second user signed in there must be nothing to send. The completion shows up
        // again, and is saved, only after the first student is back.
        progress.retry();
        QTRY_VERIFY(!progress.isSaving());
        QVERIFY(row(started, "status").isNull());

        signIn("estudiante@demo.test");
        QCOMPARE(progress.unsaved(), 1);
        progress.retry();
        QTRY_COMPARE(row(started, "status"), "completed");
    }

    void keepsStepsOverTheProgramsEnd()
    {
        // As many lost requests as it takes until CourseProgress stops trying by itself and counts
        // the step as unsaved.
        m_server->disturb({{"call", "rest/step_progress"}, {"times", 3}, {"drop", true}});
        shared<CourseProgress>().stepCompleted(house, started);
        QTRY_COMPARE(shared<CourseProgress>().unsaved(), 1);
        // Stands for the end of the program. It destroys CourseProgress, so this test asks
        // shared() for it each time and keeps no reference. What survives can only come from
        // storage.
        deleteSharedObjects();

        signIn("federico.luna@demo.test");
        shared<CourseProgress>().retry();
        m_server->settle();
        // Counts the rows of all users, since row() looks at the first student alone and would
        // miss a write made under the second one's name.
        QCOMPARE(m_server->database().value("select count(*) from step_progress where step_id = ?", {started}), 0);
        signIn("estudiante@demo.test");
        shared<CourseProgress>().retry();
        QTRY_COMPARE(row(started, "status"), "completed");
    }

    void aSignOutWaitsForWhatWasDoneLast()
    {
        // Holds the write open, so that the sign-out begins while it is still on its way.
        m_server->disturb({{"call", "rest/step_progress"}, {"hold", true}});
        shared<CourseProgress>().stepCompleted(house, started);
        shared<LoginSession>().signOut();
        m_server->waitUntilDisturbed();
        // The session has to last until the write is through, as the write is made with it.
        // calmDown() lets it go on, and then the session ends.
        QVERIFY(backend().auth().session());
        m_server->calmDown();
        QTRY_VERIFY(!backend().auth().session());
        QCOMPARE(row(started, "status"), "completed");
    }

    void aPausedAccessKeepsWhatWasDoneLast()
    {
        // Sets the status of every enrolment of the four kinds, for all users, so that no other
        // enrolment can still open the course.
        const auto setAccess = [this](const QByteArray &status) {
            for (const char *kind : {"course", "bundle", "program", "career"})
                m_server->database().run(QByteArray("update ") + kind + "_enrollments set status = '" + status + "'");
        };
        setAccess("suspended");
        CourseProgress &progress = shared<CourseProgress>();
        progress.stepCompleted(house, started);
        // Both reports are kept although neither is counted: the completion and the position are
        // written once access is back.
        progress.videoPosition(house, started, 42);
        QTRY_VERIFY(!progress.isSaving());
        QVERIFY(row(started, "status").isNull());
        QCOMPARE(progress.unsaved(), 0); // nothing that the student could do about it

        setAccess("approved");
        // The signal alone has to set off the writing, as retry() isn't called here.
        Q_EMIT shared<StudentLearning>().accessChanged();
        QTRY_COMPARE(row(started, "video_position_seconds"), 42);
        QCOMPARE(row(started, "status"), "completed");
    }

    // A write for a step that no longer exists can't ever succeed, so it has to be given up and
    // not be counted for good.
    void aDeletedStepLeavesNothingToSave()
    {
        m_server->database().run("delete from steps where id = ?", {started});
        shared<CourseProgress>().stepCompleted(house, started);
        m_server->settle();
        QTRY_VERIFY(!shared<CourseProgress>().isSaving());
        QCOMPARE(shared<CourseProgress>().unsaved(), 0);
    }

    // The position 42 is lost on its way and sent again an hour later. Meanwhile another computer
    // has stored 300 with a later time. What counts is when something was watched, not when it was
    // sent, so 300 has to stay.
    void whatWasWatchedSinceOnAnotherComputerStays()
    {
        CourseProgress &progress = shared<CourseProgress>();
        m_server->disturb({{"call", "rest/step_progress"}, {"drop", true}});
        progress.videoPosition(house, started, 42);
        QTRY_VERIFY(!progress.isSaving());

        // Moves the clock an hour on, so that a position stamped at the time of sending would look
        // newer than it is.
        const StoppedClock later(Clock::now().addSecs(3600));
        m_server->database().run(
            "insert into step_progress (user_id, step_id, course_id, video_position_seconds, last_accessed_at) "
            "values ('a0000000-0000-4000-8000-000000000001', ?, ?, 300, now('+30 minutes'))",
            {started, house});
        progress.retry();
        m_server->settle();
        QTRY_VERIFY(!progress.isSaving());
        QCOMPARE(row(started, "video_position_seconds"), 300);
    }

private:
    // Reads one column for the first student. The column becomes part of the SQL text, because a
    // name can't be bound as a value, so it must be a fixed name from the test. The step is bound.
    QJsonValue row(const QString &step, const QByteArray &column)
    {
        return m_server->database().value(
            "select " + column + " from step_progress where user_id = 'a0000000-0000-4000-8000-000000000001' and step_id = ?",
            {step});
    }

    std::optional<TestBackend> m_server;
};

QTEST_GUILESS_MAIN(CourseProgressTest)
#include "courseprogress_test.moc"
