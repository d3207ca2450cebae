/*
 * Checks the course player from its parts up to a whole course studied in a real page. The first
 * tests call PlaybackSession and SignedManifests directly, one goes through a PlayerBridge, and
 * the rest open courses with CoursePlayer and watch its signals, its window and the page. What
 * happens elsewhere, such as access that ends, is played by changing the database, and lost or
 * slow calls by disturb(). The rows of playback_sessions and step_progress show whether the server
 * agrees with the program.
 */
#include "courseplayer.h"
#include "courseprogress.h"
#include "playbacksession.h"
#include "playertest.h"
#include "signedmanifests.h"

static const QString firstVideo = "e0010101-0000-4000-8000-000000000000";
static const QString secondVideo = "e0010201-0000-4000-8000-000000000000";

class WindowTest : public PlayerTest {
    Q_OBJECT

private Q_SLOTS:
    void init() { begin(); }
    void cleanup() { end(); }

    void oneVideoIsWatchedAtATime()
    {
        auto &session = shared<PlaybackSession>();
        // The three are begun before any is waited for. The two for the same video must share one
        // session, and the other video gets its own, so there are two rows for three calls.
        Task<PlaybackSession::Opened> first = session.open(firstVideo);
        Task<PlaybackSession::Opened> again = session.open(firstVideo);
        Task<PlaybackSession::Opened> second = session.open(secondVideo);
        const QString id = wait(std::move(first)).id;
        QVERIFY(!id.isEmpty());
        QCOMPARE(wait(std::move(again)).id, id);
        QVERIFY(wait(std::move(second)).id != id);
        QCOMPARE(session.videoId(), secondVideo);
        QCOMPARE(count("playback_sessions"), 2);
        wait(session.end());
        // No session may stay open, neither the last one nor that of the video watched before it.
        QCOMPARE(count("playback_sessions where closed_at is null"), 0);

        // A failure comes back in the result: a refusal by the server has its own code, and a lost
        // connection is "network".
        QCOMPARE(wait(session.open("e0110101-0000-4000-8000-000000000000")).error, "not_enrolled");
        m_server->disturb({{"call", "rpc/open_playback_session_v2"}, {"drop", true}});
        QCOMPARE(wait(session.open(firstVideo)).error, "network");
    }

    void manifestsOvercomeWhatCanBeOvercome()
    {
        auto &manifests = shared<SignedManifests>();
        // No session was opened before this, so get() has to see to it itself.
        QVERIFY(wait(manifests.get(firstVideo)).url.endsWith("/playlist.m3u8"));

        // Watched elsewhere meanwhile: it is opened again.
        m_server->database().run("update playback_sessions set closed_at = now()");
        QVERIFY(!wait(manifests.get(firstVideo)).url.isEmpty());
        // The closed session stays as a row and a new one is added, which makes two.
        QCOMPARE(count("playback_sessions"), 2);

        // In two courses: the player's own decides.
        m_server->database().run("insert into course_videos (course_id, video_id) values (?, ?)",
            {"c0000000-0000-4000-8000-000000000003", secondVideo});
        // With the video in two courses the server can't tell which one counts. The same request
        // passes as soon as setCourse() has named one.
        QCOMPARE(wait(manifests.get(secondVideo)).error, "course_ambiguous");
        manifests.setCourse(course);
        QVERIFY(!wait(manifests.get(secondVideo)).url.isEmpty());

        // The enrolment is kept with an end in the past, while the other three kinds are deleted
        // so that none of them still gives access. The answer is then "access_expired", and it
        // carries a case code.
        m_server->database().run("update course_enrollments set ends_at = now('-1 days')");
        m_server->database().run("delete from bundle_enrollments");
        m_server->database().run("delete from program_enrollments");
        m_server->database().run("delete from career_enrollments");
        const SignedManifest refused = wait(manifests.get(secondVideo));
        QCOMPARE(refused.error, "access_expired");
        QVERIFY(!refused.caseCode.isEmpty());
    }

    void aVideoThatIsLeftIsLetGo()
    {
        PlayerBridge bridge;
        m_server->disturb({{"call", "functions/bunny-get-manifest"}, {"hold", true}});
        bridge.receive({{"action", "retry_video"}, {"course_id", firstVideo}});
        // The first video must be waiting for its manifest when it is left, so that its answer
        // comes late.
        m_server->waitUntilDisturbed();
        bridge.receive({{"action", "playback_end"}});
        bridge.receive({{"action", "retry_video"}, {"course_id", secondVideo}});
        QCOMPARE(answer("manifest_retry_result")["video_id"], secondVideo);
        m_server->calmDown();
        // The manifest that was held is free now, but nobody wants it any more: nothing about the
        // first video may be sent.
        QVERIFY(m_sent->isEmpty());
        QCOMPARE(shared<PlaybackSession>().videoId(), secondVideo);
        QCOMPARE(count("playback_sessions"), 2);
    }

    void aCourseOpensPlaysAndCloses()
    {
        auto &player = shared<CoursePlayer>();
        // Listens before the course is opened, or the first messages of the page would be missed.
        QSignalSpy messages(&shared<PlayerWindowChannel>(), &PlayerWindowChannel::playerWindowMessage);
        // Searches all messages received so far, so it tells whether something was said, not when
        // or in what order.
        const auto said = [&](const QString &action) {
            return std::ranges::any_of(
                messages, [&](const auto &message) { return message.first().toJsonObject()["action"] == action; });
        };
        player.prepareCoursePlayer(course, "Modelado", "c0010101-0000-4000-8000-000000000000");
        player.prepareCoursePlayer(course, "Modelado"); // a second click
        QTRY_VERIFY_WITH_TIMEOUT(said("player_booted"), 30000);
        QTRY_VERIFY_WITH_TIMEOUT(said("hls_manifest_parsed"), 20000);
        QVERIFY(!said("js_error"));
        QCOMPARE(player.courseId(), course);
        QCOMPARE(visibleWindow()->title(), "Modelado – Tavello");
        // The second click must not have started a second playback.
        QCOMPARE(count("playback_sessions where closed_at is null"), 1);

        // Wanted again it comes back as it is.
        player.prepareCoursePlayer(course, "Modelado");
        // Nothing is being opened, since the page is already there and is only shown again.
        QVERIFY(player.opening().isEmpty());
        QVERIFY(!answer("uncovered").isEmpty());
        // A mark in the page. Loading it anew would set another title, so finding this one after
        // both jumps proves that the page stayed.
        inPage("document.title = 'the same page'");
        player.prepareCoursePlayer(course, "Modelado", "c0010203-0000-4000-8000-000000000000");
        QTRY_COMPARE(inPage("document.querySelector('h1').textContent").toString(), "Encuentros que no dan problemas");
        const QString walls =
            m_server->database().value("select id from modules where name = 'Muros, losas y niveles'").toString();
        // Without a step, the id of the module decides where the course goes on.
        player.prepareCoursePlayer(course, "Modelado", {}, walls);
        QTRY_COMPARE(
            inPage("document.querySelector('h1').textContent").toString(), "Niveles: la estructura invisible del modelo");
        QCOMPARE(inPage("document.title").toString(), "the same page");
        QVERIFY(!answer("progress_sync").isEmpty());

        // Completed elsewhere.
        wait(player.syncCompletedSteps(course));
        QCOMPARE(answer("progress_sync")["completed_step_ids"].toArray().size(), 8);

        // A live class takes its place.
        player.joinLiveClass();
        // The window stays, but no longer belongs to a course, and the playback has to end with
        // it.
        QVERIFY(shared<PlayerWindowChannel>().isPlayerWindowOpen());
        QVERIFY(player.courseId().isEmpty());
        QTRY_COMPARE(count("playback_sessions where closed_at is null"), 0);

        // The account is used elsewhere.
        QSignalSpy main(&player, &CoursePlayer::mainWindowWanted);
        m_server->database().run("update login_sessions set closed_at = now()");
        // The session was closed in the database only, so the program learns of it by this check.
        // It then closes the player and asks for the main window once.
        wait(shared<LoginSession>().check());
        QVERIFY(!shared<PlayerWindowChannel>().isPlayerWindowOpen());
        QCOMPARE(main.size(), 1);
    }

    void aWholeCourseIsStudied()
    {
        const QString clear = "c0000000-0000-4000-8000-000000000006"; // a video, an article and a quiz
        // Begins with "and" because it is added to the conditions below. It limits them to the
        // student's own rows.
        const QByteArray own = " and user_id = '" + student.toUtf8() + "'";
        m_server->database().run("delete from quiz_attempts");
        m_server->database().run("delete from step_progress");
        m_server->database().run("update courses set progression_mode = 'linear' where id = ?", {clear});
        auto &player = shared<CoursePlayer>();
        player.prepareCoursePlayer(clear, "Comunicación clara");
        // Without a video this gives 0, so waiting for more than 0.2 means that the video is there
        // and really plays.
        const auto time = [this] { return inPage("document.querySelector('video')?.currentTime").toDouble(); };
        const auto jumpTo = [this](int seconds) {
            inPage(QString("document.querySelector('video').currentTime = %1").arg(seconds));
        };
        const auto press = [this](const QString &selector) { inPage("document.querySelector('" + selector + "').click()"); };
        const auto percent = [this] { return inPage("document.getElementById('percent').textContent").toString(); };
        QTRY_VERIFY_WITH_TIMEOUT(time() > 0.2, 15000);
        // Beside the video nothing moves, not even unseen.
        QTRY_COMPARE(inPage("document.getAnimations().length").toInt(), 0);

        // The signature runs out in the middle of the video, which goes on from there.
        m_server->disturb({{"clock_offset_s", 3000}});
        jumpTo(150);
        // The jump alone gives 150. Only a video that plays on from there gets past 150.5.
        QTRY_VERIFY_WITH_TIMEOUT(time() > 150.5, 20000);

        // The connection is lost while it is completed.
        m_server->disturb({{"call", "rest/step_progress"}, {"times", 20}, {"drop", true}});
        jumpTo(280);
        // Twenty calls are dropped so that trying again by itself doesn't help. The completed step
        // is then kept as the one that is unsaved.
        QTRY_COMPARE_WITH_TIMEOUT(shared<CourseProgress>().unsaved(), 1, 20000);
        const QString isTold = "!document.getElementById('unsaved').hidden";
        QTRY_VERIFY(inPage(isTold).toBool());
        // The page already counts the video, one step of three, while the server has no completed
        // step yet.
        QCOMPARE(percent(), "33 % de los pasos");
        QCOMPARE(count("step_progress where status = 'completed'" + own), 0);
        m_server->calmDown();
        press("#unsaved button");
        QTRY_VERIFY(!inPage(isTold).toBool());
        QCOMPARE(count("step_progress where status = 'completed'" + own), 1);

        press("#next"); // to the article
        // Leaving the article completes it, which makes two steps of three, or 67 %.
        press("#next");
        QTRY_COMPARE(percent(), "67 % de los pasos");

        // The quiz is failed, then passed.
        const auto answerWith = [&](const QString &choice) {
            // Waits for the question to be there, also after a failed try, when the quiz has to be
            // shown again first.
            QTRY_VERIFY(inPage("!!document.querySelector('.quiz input')").toBool());
            press(".quiz input[value=" + choice + "]");
            press(".quiz button.filled");
            QTRY_VERIFY(inPage("!!document.querySelector('.quiz .result')").toBool());
        };
        answerWith("b");
        // A failed quiz doesn't count as a completed step. Only the second try brings the third.
        QCOMPARE(percent(), "67 % de los pasos");
        press(".quiz button.tonal");
        answerWith("a");
        QTRY_COMPARE(percent(), "100 % de los pasos");
        QTRY_COMPARE(count("step_progress where status = 'completed'" + own), 3);

        // Access ends while the course is open.
        QSignalSpy ended(&player, &CoursePlayer::accessEnded);
        m_server->database().run("delete from course_enrollments");
        m_server->database().run("delete from bundle_enrollments");
        m_server->database().run("delete from program_enrollments");
        m_server->database().run("delete from career_enrollments");
        // The page isn't told that access has ended. It shows when a step is opened that needs the
        // server again.
        press("#step-0");
        QTRY_COMPARE(ended.size(), 1);
        QVERIFY(!shared<PlayerWindowChannel>().isPlayerWindowOpen());
    }

    void aFailedReadCanBeTriedAgain()
    {
        auto &player = shared<CoursePlayer>();
        QSignalSpy failed(&player, &CoursePlayer::openingFailed);
        // The server fails this read once, so no window opens. retry() takes no arguments: the
        // player still knows which course was wanted.
        m_server->disturb({{"call", "rest/courses"}, {"fail", QJsonObject{{"status", 500}, {"body", QJsonObject()}}}});
        player.prepareCoursePlayer(course, "Modelado");
        QTRY_COMPARE(failed.size(), 1);
        QVERIFY(!shared<PlayerWindowChannel>().isPlayerWindowOpen());
        player.retry();
        QTRY_VERIFY(shared<PlayerWindowChannel>().isPlayerWindowOpen());

        // Not to be tried again: it isn't the student's.
        QSignalSpy ended(&player, &CoursePlayer::accessEnded);
        player.prepareCoursePlayer("c0000000-0000-4000-8000-000000000011", "Ajeno");
        QTRY_COMPARE(ended.size(), 1);
        // A course without access is reported by accessEnded alone. As a failed opening it would
        // be offered for another try that can't succeed.
        QCOMPARE(failed.size(), 1);
    }

    void aPageThatCrashesAtItsStartIsReported()
    {
        auto &player = shared<CoursePlayer>();
        auto &channel = shared<PlayerWindowChannel>();
        QSignalSpy failed(&player, &CoursePlayer::openingFailed);
        player.prepareCoursePlayer(course, "Modelado");
        QTRY_VERIFY(channel.isPlayerWindowOpen());
        // Its window says so and closes at once.
        channel.receive({{"action", "webview2_init_failed"}}, nullptr);
        channel.closePlayerWindow();
        // The message and the closing window are two signs of the same crash, and must be reported
        // as one failure.
        QTRY_COMPARE(failed.size(), 1);
        QVERIFY(player.opening().isEmpty());

        // Who has left the course meanwhile isn't told.
        player.prepareCoursePlayer(course, "Modelado");
        QTRY_VERIFY(channel.isPlayerWindowOpen());
        player.endOpening();
        channel.receive({{"action", "webview2_init_failed"}}, nullptr);
        channel.closePlayerWindow();
        // Lets what is still under way finish. Without it a second report could come after the
        // check and go unnoticed.
        m_server->settle();
        QCOMPARE(failed.size(), 1);
    }

    void onlyTheCourseLastAskedForOpens()
    {
        auto &player = shared<CoursePlayer>();
        auto &window = shared<PlayerWindowChannel>();
        QSignalSpy failed(&player, &CoursePlayer::openingFailed);
        QSignalSpy closed(&window, &PlayerWindowChannel::playerWindowClosed);
        player.prepareCoursePlayer(course, "Modelado");
        QTRY_VERIFY(window.isPlayerWindowOpen());
        // Left and opened again before its page has started.
        player.endOpening();
        player.prepareCoursePlayer(course, "Modelado");
        // The window of the opening that was left closes once. That must not end the new opening,
        // which still names the course until its page has started.
        QTRY_COMPARE(closed.size(), 1);
        QCOMPARE(player.opening(), course);
        QTRY_COMPARE(player.opening(), QString());
        QVERIFY(std::ranges::any_of(QGuiApplication::topLevelWindows(), &QWindow::isVisible));

        const QString clear = "c0000000-0000-4000-8000-000000000006";
        player.prepareCoursePlayer("c0000000-0000-4000-8000-000000000002", "Left while it was read");
        // Left at once, while the course is still being read. The next one is overtaken in the
        // same way by a third, and only that one may open.
        player.endOpening();
        player.prepareCoursePlayer("c0000000-0000-4000-8000-000000000002", "Overtaken");
        player.prepareCoursePlayer(clear, "Comunicación clara");
        QTRY_COMPARE(player.courseId(), clear);
        // Only one more window has closed since, so the two openings given up didn't each bring
        // one of their own.
        QCOMPARE(closed.size(), 2);

        // The page had already started here. The message alone must report the failure and close
        // the window, without a call to closePlayerWindow().
        window.receive({{"action", "webview2_init_failed"}});
        QTRY_COMPARE(failed.size(), 1);
        QVERIFY(!window.isPlayerWindowOpen());
    }
};

int main(int argc, char *argv[])
{
    return runWithPages<WindowTest>(argc, argv);
}

#include "player_test.moc"
