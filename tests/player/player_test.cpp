#include "courseplayer.h"
#include "courseprogress.h"
#include "coursework.h"
#include "fakeoutside.h"
#include "loginsession.h"
#include "pageprofile.h"
#include "playbacksession.h"
#include "playerpreferences.h"
#include "playerwindowchannel.h"
#include "quizattempt.h"
#include "signedmanifests.h"
#include "snackbars.h"
#include "testbackend.h"
#include "videopage.h"

#include <QGuiApplication>
#include <QQuickItem>
#include <QQuickWindow>
#include <QTemporaryDir>

static const QString student = "a0000000-0000-4000-8000-000000000001";
static const QString course = "c0000000-0000-4000-8000-000000000001";
static const QString firstVideo = "e0010101-0000-4000-8000-000000000000";
static const QString secondVideo = "e0010201-0000-4000-8000-000000000000";

class PlayerTest : public QObject {
    Q_OBJECT

private:
    std::unique_ptr<TestBackend> m_server;
    std::unique_ptr<QQmlEngine> m_engine;
    std::unique_ptr<QSignalSpy> m_sent;

    int count(const QByteArray &sql) { return m_server->database().value("select count(*) from " + sql).toInt(); }

    /// What the program answers to the page.
    const QJsonObject answer(const QString &type)
    {
        QJsonObject found;
        const bool came = waitUntil([&] {
            for (const QList<QVariant> &sent : std::as_const(*m_sent)) {
                if (sent.first().toJsonObject()["type"] == type)
                    found = sent.first().toJsonObject();
            }
            return !found.isEmpty();
        });
        if (!came)
            qWarning() << "No answer" << type;
        m_sent->clear();
        return found;
    }

    static QQuickWindow *visibleWindow()
    {
        QQuickWindow *window = nullptr;
        for (QWindow *candidate : QGuiApplication::topLevelWindows())
            window = candidate->isVisible() ? qobject_cast<QQuickWindow *>(candidate) : window;
        return window;
    }

    /// What the open page answers.
    QVariant inPage(const QString &script)
    {
        const QQuickWindow *window = visibleWindow();
        QQuickItem *page = nullptr;
        for (QQuickItem *item : window ? window->findChildren<QQuickItem *>() : QList<QQuickItem *>())
            page = item->inherits("QQuickWebEngineView") ? item : page;
        if (!page)
            return {};
        QJSValue answer = m_engine->newObject();
        const QJSValue keep = m_engine->evaluate("(answer => value => answer.value = value)").call({answer});
        const QJSValue view = m_engine->newQObject(page);
        view.property("runJavaScript").callWithInstance(view, {script, keep});
        return waitUntil([&] { return answer.hasProperty("value"); }) ? answer.property("value").toVariant()
                                                                            : QVariant();
    }

private Q_SLOTS:
    void init()
    {
        m_server = std::make_unique<TestBackend>();
        m_engine = std::make_unique<QQmlEngine>();
        m_engine->addImportPath("qrc:/qt/qml");
        shared<PlayerWindowChannel>().setEngine(m_engine.get());
        m_sent = std::make_unique<QSignalSpy>(&shared<PlayerWindowChannel>(), &PlayerWindowChannel::sent);
        shared<LoginSession>(); // begins with the sign-in
        signIn("estudiante@demo.test");
    }
    void cleanup()
    {
        shared<PlayerWindowChannel>().closePlayerWindow();
        QTRY_VERIFY(QGuiApplication::topLevelWindows().isEmpty());
        m_server.reset();
        m_engine.reset();
    }

    void oneVideoIsWatchedAtATime()
    {
        auto &session = shared<PlaybackSession>();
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
        QCOMPARE(count("playback_sessions where closed_at is null"), 0);

        QCOMPARE(wait(session.open("e0110101-0000-4000-8000-000000000000")).error, "not_enrolled");
        m_server->disturb({{"call", "rpc/open_playback_session_v2"}, {"drop", true}});
        QCOMPARE(wait(session.open(firstVideo)).error, "network");
    }

    void manifestsOvercomeWhatCanBeOvercome()
    {
        auto &manifests = shared<SignedManifests>();
        QVERIFY(wait(manifests.get(firstVideo)).url.endsWith("/playlist.m3u8"));

        // Watched elsewhere meanwhile: it is opened again.
        m_server->database().run("update playback_sessions set closed_at = now()");
        QVERIFY(!wait(manifests.get(firstVideo)).url.isEmpty());
        QCOMPARE(count("playback_sessions"), 2);

        // In two courses: the player's own decides.
        m_server->database().run("insert into course_videos (course_id, video_id) values (?, ?)",
            {"c0000000-0000-4000-8000-000000000003", secondVideo});
        QCOMPARE(wait(manifests.get(secondVideo)).error, "course_ambiguous");
        manifests.setCourse(course);
        QVERIFY(!wait(manifests.get(secondVideo)).url.isEmpty());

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
        m_server->waitUntilDisturbed();
        bridge.receive({{"action", "playback_end"}});
        bridge.receive({{"action", "retry_video"}, {"course_id", secondVideo}});
        QCOMPARE(answer("manifest_retry_result")["video_id"], secondVideo);
        m_server->calmDown();
        QVERIFY(m_sent->isEmpty());
        QCOMPARE(shared<PlaybackSession>().videoId(), secondVideo);
        QCOMPARE(count("playback_sessions"), 2);
    }

    void aCourseOpensPlaysAndCloses()
    {
        auto &player = shared<CoursePlayer>();
        QSignalSpy messages(&shared<PlayerWindowChannel>(), &PlayerWindowChannel::playerWindowMessage);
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
        QCOMPARE(count("playback_sessions where closed_at is null"), 1);

        // Completed elsewhere.
        wait(player.syncCompletedSteps(course));
        QCOMPARE(answer("progress_sync")["completed_step_ids"].toArray().size(), 8);

        // A live class takes its place.
        player.joinLiveClass();
        QVERIFY(shared<PlayerWindowChannel>().isPlayerWindowOpen());
        QVERIFY(player.courseId().isEmpty());
        QTRY_COMPARE(count("playback_sessions where closed_at is null"), 0);

        // The account is used elsewhere.
        QSignalSpy main(&player, &CoursePlayer::mainWindowWanted);
        m_server->database().run("update login_sessions set closed_at = now()");
        wait(shared<LoginSession>().check());
        QVERIFY(!shared<PlayerWindowChannel>().isPlayerWindowOpen());
        QCOMPARE(main.size(), 1);
    }

    void aWholeCourseIsStudied()
    {
        const QString clear = "c0000000-0000-4000-8000-000000000006"; // a video, an article and a quiz
        const QByteArray own = " and user_id = '" + student.toUtf8() + "'";
        m_server->database().run("delete from quiz_attempts");
        m_server->database().run("delete from step_progress");
        m_server->database().run("update courses set progression_mode = 'linear' where id = ?", {clear});
        auto &player = shared<CoursePlayer>();
        player.prepareCoursePlayer(clear, "Comunicación clara");
        const auto time = [this] { return inPage("document.querySelector('video')?.currentTime").toDouble(); };
        const auto jumpTo = [this](int seconds) {
            inPage(QString("document.querySelector('video').currentTime = %1").arg(seconds));
        };
        const auto press = [this](const QString &selector) {
            inPage("document.querySelector('" + selector + "').click()");
        };
        const auto percent = [this] { return inPage("document.getElementById('percent').textContent").toString(); };
        QTRY_VERIFY_WITH_TIMEOUT(time() > 0.2, 15000);
        // Beside the video nothing moves, not even unseen.
        QTRY_COMPARE(inPage("document.getAnimations().length").toInt(), 0);

        // The signature runs out in the middle of the video, which goes on from there.
        m_server->disturb({{"clock_offset_s", 3000}});
        jumpTo(150);
        QTRY_VERIFY_WITH_TIMEOUT(time() > 150.5, 20000);

        // The connection is lost while it is completed.
        m_server->disturb({{"call", "rest/step_progress"}, {"times", 20}, {"drop", true}});
        jumpTo(280);
        QTRY_COMPARE_WITH_TIMEOUT(shared<CourseProgress>().unsaved(), 1, 20000);
        const QString isTold = "!document.getElementById('unsaved').hidden";
        QTRY_VERIFY(inPage(isTold).toBool());
        QCOMPARE(percent(), "33 %");
        QCOMPARE(count("step_progress where status = 'completed'" + own), 0);
        m_server->calmDown();
        press("#unsaved button");
        QTRY_VERIFY(!inPage(isTold).toBool());
        QCOMPARE(count("step_progress where status = 'completed'" + own), 1);

        press("#next"); // to the article
        press("#next");
        QTRY_COMPARE(percent(), "67 %");

        // The quiz is failed, then passed.
        const auto answerWith = [&](const QString &choice) {
            QTRY_VERIFY(inPage("!!document.querySelector('.quiz input')").toBool());
            press(".quiz input[value=" + choice + "]");
            press(".quiz button.filled");
            QTRY_VERIFY(inPage("!!document.querySelector('.quiz .result')").toBool());
        };
        answerWith("b");
        QCOMPARE(percent(), "67 %");
        press(".quiz button.tonal");
        answerWith("a");
        QTRY_COMPARE(percent(), "100 %");
        QTRY_COMPARE(count("step_progress where status = 'completed'" + own), 3);

        // Access ends while the course is open.
        QSignalSpy ended(&player, &CoursePlayer::accessEnded);
        m_server->database().run("delete from course_enrollments");
        m_server->database().run("delete from bundle_enrollments");
        m_server->database().run("delete from program_enrollments");
        m_server->database().run("delete from career_enrollments");
        wait(player.checkAccess());
        QCOMPARE(ended.size(), 1);
        QVERIFY(!shared<PlayerWindowChannel>().isPlayerWindowOpen());
    }

    void aFailedReadCanBeTriedAgain()
    {
        auto &player = shared<CoursePlayer>();
        QSignalSpy failed(&player, &CoursePlayer::openingFailed);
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
        QTRY_COMPARE(failed.size(), 1);
        QVERIFY(player.opening().isEmpty());

        // Who has left the course meanwhile isn't told.
        player.prepareCoursePlayer(course, "Modelado");
        QTRY_VERIFY(channel.isPlayerWindowOpen());
        player.endOpening();
        channel.receive({{"action", "webview2_init_failed"}}, nullptr);
        channel.closePlayerWindow();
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
        QTRY_COMPARE(closed.size(), 1);
        QCOMPARE(player.opening(), course);
        QTRY_COMPARE(player.opening(), QString());
        QVERIFY(std::ranges::any_of(QGuiApplication::topLevelWindows(), &QWindow::isVisible));

        const QString clear = "c0000000-0000-4000-8000-000000000006";
        player.prepareCoursePlayer("c0000000-0000-4000-8000-000000000002", "Left while it was read");
        player.endOpening();
        player.prepareCoursePlayer("c0000000-0000-4000-8000-000000000002", "Overtaken");
        player.prepareCoursePlayer(clear, "Comunicación clara");
        QTRY_COMPARE(player.courseId(), clear);
        QCOMPARE(closed.size(), 2);

        window.receive({{"action", "webview2_init_failed"}});
        QTRY_COMPARE(failed.size(), 1);
        QVERIFY(!window.isPlayerWindowOpen());
    }

    void quizzes()
    {
        PlayerBridge bridge;
        const QString quiz = "c0060103-0000-4000-8000-000000000000";
        m_server->database().run("delete from quiz_attempts");
        m_server->database().run("delete from step_progress where step_id = ?", {quiz});
        const auto submit = [&](const QString &answers) {
            bridge.receive({{"action", "quiz_submit"}, {"course_id", quiz}, {"course_name", answers}});
        };
        QVERIFY(bridge.receive({{"action", "quiz_load"}, {"course_id", quiz}}));
        const QJsonObject data = answer("quiz_data")["data"].toObject();
        QCOMPARE(data["title"], "Repaso: correos");
        QCOMPARE(data["questions"].toArray().size(), 1);
        QVERIFY(!QJsonDocument(data).toJson().contains("correct"));

        submit("%7B%22q1%22%3A%5B%22b%22%5D%7D");
        QCOMPARE(answer("quiz_result")["result"]["passed"], false);
        QCOMPARE(count("step_progress where status = 'completed' and step_id = '" + quiz.toUtf8() + "'"), 0);
        submit("%7B%22q1%22%3A%5B%22a%22%5D%7D");
        QCOMPARE(answer("quiz_result")["result"]["passed"], true);
        QCOMPARE(count("step_progress where status = 'completed' and step_id = '" + quiz.toUtf8() + "'"), 1);

        submit("%5B%5D");
        QVERIFY(answer("quiz_error")["message"].toString().contains("respuestas"));
        m_server->disturb({{"call", "rpc/submit_quiz_attempt"}, {"drop", true}});
        submit("%7B%7D");
        QVERIFY(answer("quiz_error")["message"].toString().contains("conectar"));

        m_server->database().run("update courses set progression_mode = 'linear'");
        m_server->database().run("delete from step_progress");
        submit("%7B%7D");
        QVERIFY(answer("quiz_error")["message"].toString().startsWith("Todavía no llegaste a este cuestionario"));
        QVERIFY(!bridge.receive({{"action", "unknown"}}));
    }

    void aCountedAttemptShowsItsResult()
    {
        QuizAttemptState state;
        state.setProperty("stepId", "c0060103-0000-4000-8000-000000000000");
        state.load();
        QTRY_COMPARE(state.unanswered(), 1);
        state.setAnswer("q1", QJsonArray{"a"});

        // Nobody knows whether this one was counted: the quiz has to be read before it can be sent again.
        m_server->disturb({{"call", "rpc/submit_quiz_attempt"}, {"drop", true}});
        m_server->disturb({{"call", "rpc/get_quiz_for_student"}, {"drop", true}});
        state.submit();
        QTRY_VERIFY(!state.errorText().isEmpty());
        state.submit();
        QVERIFY(!state.submitting());
        state.load();
        QTRY_VERIFY(state.errorText().isEmpty());

        m_server->disturb({{"call", "rpc/get_quiz_for_student"}, {"drop", true}});
        state.submit();
        state.submit();
        QTRY_COMPARE(state.result()["passed"], true);
        QVERIFY(!state.submitting());
        QCOMPARE(count("quiz_attempts where user_id = '" + student.toUtf8() + "' and step_id like 'c006%'"), 2);
    }

    void videoPages()
    {
        VideoPageState page;
        const auto shown = [&](const char *property) { return page.property(property).toString(); };
        page.showBanner("https://a.example/</script>", {});
        QVERIFY(shown("html").contains("https://a.example/\\u003c/script>"));

        page.loadTrailer(course);
        QTRY_VERIFY(shown("html").contains("/playlist.m3u8"));
        page.loadTrailer("c0000000-0000-4000-8000-000000000099");
        QTRY_COMPARE(shown("errorText"), "Este curso no tiene un video de presentación.");
        m_server->disturb({{"call", "functions/bunny-preview-url"},
            {"fail", QJsonObject{{"status", 200}, {"body", QJsonObject{{"url", ""}}}}}});
        page.loadPreview(firstVideo);
        QTRY_COMPARE(shown("errorText"), "Vista previa no disponible.");
    }

    void onlyTheCourseThatAskedIsAnswered()
    {
        PlayerBridge bridge;
        bridge.setCourse({.id = course, .fileIds = {"f1000000-0000-4000-8000-000000000001"}});
        m_server->disturb({{"call", "rpc/get_resource_files"}, {"hold", true}});
        bridge.receive({{"action", "course_files_list"}});
        m_server->waitUntilDisturbed();
        bridge.setCourse({.id = "c0000000-0000-4000-8000-000000000006"});
        bridge.receive({{"action", "course_files_list"}});
        QCOMPARE(answer("course_files_data")["files"], QJsonArray());
        m_server->calmDown();
        QVERIFY(m_sent->isEmpty());
    }

    void messagesWithoutTheirIdDoNothing()
    {
        PlayerBridge bridge;
        bridge.setCourse({.id = course});
        for (const char *action : {"step_started", "step_completed", "video_position", "retry_video", "embed_video",
                 "quiz_load", "quiz_submit", "files_list", "file_download", "folder_download", "image_load"})
            QVERIFY(bridge.receive({{"action", action}, {"course_name", "5"}}));
        m_server->settle();
        QVERIFY(m_sent->isEmpty());
        QCOMPARE(shared<CourseProgress>().unsaved(), 0);
    }

    void whatThePlayerRemembersIsThePersonsOwn()
    {
        PlayerBridge bridge;
        const auto say = [&](const QString &action, const QString &value) {
            bridge.receive({{"action", action}, {"course_id", value}});
        };
        QCOMPARE(readPlayerVolume(), std::nullopt);
        say("player_volume", "1.7");
        say("player_volume", "abc");
        say("audio_mode", "mono");
        say("defer_assignment", "s1");
        say("defer_assignment", "s2");
        QCOMPARE(readPlayerVolume(), 1.0);
        QCOMPARE(readAudioMode(), "mono");
        QCOMPARE(loadDeferredSteps(), QSet<QString>({"s1", "s2"}));
        signIn("instructor@demo.test");
        QCOMPARE(readAudioMode(), "stereo");
        QVERIFY(loadDeferredSteps().isEmpty());
    }

    void files()
    {
        QTemporaryDir downloads;
        FakeOutside outside;
        outside.downloads = downloads.path();
        PlayerBridge bridge;
        const QString folder = "f3000000-0000-4000-8000-000000000003";
        const QString plans = "f1000000-0000-4000-8000-000000000001";
        const QString frame = "f1000000-0000-4000-8000-000000000002";
        m_server->database().run(
            "update courses set course_files = json_array(json_object('folder_id', ?)) where id = ?", {folder, course});
        m_server->database().run(
            "update org_storage_files set folder_id = ?, original_name = 'CON.pdf' where id in (?, ?)",
            {folder, plans, frame});
        m_server->database().run("update resource_folders set name = '1. Planos' where id = ?", {folder});
        PlayerCourse open{.id = course};
        open.outline = {QJsonObject{{"steps",
            QJsonArray{
                QJsonObject{{"ext_id", "s1"}, {"title", "Planos"}, {"file_ids", plans}, {"folder_ids", folder}}}}}};
        bridge.setCourse(open);

        bridge.receive({{"action", "files_list"}, {"course_id", "s1"}, {"course_name", plans + ";" + folder}});
        const QJsonObject step = answer("files_data");
        QCOMPARE(step["files"][0]["id"], plans);
        QCOMPARE(step["folders"][0]["files"].toArray().size(), 2);
        bridge.receive({{"action", "course_files_list"}});
        QCOMPARE(answer("course_files_data")["files"][0]["origin"], "Planos");
        for (const auto &[action, refusal] : {std::pair("files_list", "files_error"), {"course_files_list", "course_files_error"}}) {
            m_server->disturb({{"call", "rpc/get_course_folder_files"}, {"drop", true}});
            bridge.receive({{"action", action}, {"course_id", "s1"}, {"course_name", ";" + folder}});
            QVERIFY(!answer(refusal).isEmpty());
        }

        bridge.receive({{"action", "file_download"}, {"course_id", plans}, {"course_name", "Gu%C3%ADa%3F.pdf"}});
        QCOMPARE(answer("file_downloaded")["ok"], true);
        bridge.receive({{"action", "file_reveal"}, {"course_id", plans}});
        QCOMPARE(outside.revealed, QStringList(downloads.filePath("Guía_.pdf")));

        // Two files of one name, and one of them can't be had at first.
        bridge.receive({{"action", "folder_download"}, {"course_id", folder}});
        QCOMPARE(answer("folder_downloaded")["ok"], true);
        QCOMPARE(
            QDir(downloads.filePath("1. Planos")).entryList(QDir::Files), QStringList({"_CON (2).pdf", "_CON.pdf"}));
        m_server->disturb({{"call", "functions/org-storage-download"}, {"drop", true}});
        bridge.receive({{"action", "folder_download"}, {"course_id", folder}});
        const QJsonObject partly = answer("folder_downloaded");
        QCOMPARE(partly["ok"], false);
        QCOMPARE(partly["any"], true);
        QCOMPARE(QDir(downloads.filePath("1. Planos (2)")).entryList(QDir::Files), QStringList("_CON.pdf"));

        bridge.receive({{"action", "image_load"}, {"course_id", plans}});
        QVERIFY(answer("image_data")["src"].toString().startsWith("data:application/octet-stream;base64,JVBERi"));

        // The next person hears nothing of it.
        m_server->disturb({{"call", "functions/org-storage-download"}, {"times", 2}, {"hold", true}});
        bridge.receive({{"action", "folder_download"}, {"course_id", folder}});
        m_server->waitUntilDisturbed();
        signIn("instructor@demo.test");
        m_server->calmDown();
        QVERIFY(m_sent->isEmpty());
    }
};

int main(int argc, char *argv[])
{
    prepareWebPages();
    QGuiApplication app(argc, argv);
    PlayerTest test;
    return QTest::qExec(&test, argc, argv);
}

#include "player_test.moc"
