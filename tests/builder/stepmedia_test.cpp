/*
 * Checks that a video or picture chosen on this computer reaches its place in a course even when
 * the author has moved on. Before each test a new backend and folder are made, the instructor's
 * stores start, and the builder opens the course with a fresh video step. A test then has the fake
 * file choice answer with a small file, and holds, delays or fails the server's call so that
 * something can happen in the middle. Results are mostly read from the chapters in the database,
 * because the builder may be gone by then.
 */
#include "chapterpicture.h"
#include "coursebuilderscreen.h"
#include "fakeoutside.h"
#include "snackbars.h"
#include "stepvideos.h"
#include "testbackend.h"
#include "userstores.h"
#include "videolibrary.h"

#include <QImage>
#include <QTemporaryDir>

using namespace std::chrono_literals;

static const QString course = "c0000000-0000-4000-8000-000000000005"; // the instructor's, in an institution

/// Files of this computer on their way into a course.
class StepMediaTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_folder.emplace();
        m_server.emplace();
        // Short, so that uploaded videos become ready almost at once. Tests that need to see the
        // "processing" state raise it to an hour.
        m_server->videoUploads().processingTime = 50ms;
        setApproval("draft"); // as nobody: an author may not take an approval back
        start();
        open();
        m_builder->addStep("video");
        m_step = m_builder->selected();
        // The step begins with a link, so that there is something to keep when a replacement is
        // cancelled.
        m_builder->setSettings(m_step, {{"video_source", "link"}, {"link_embed_url", "https://player.vimeo.com/video/1"}});
    }
    // The order matters: the builder goes first, then the user's stores, and the server last, so
    // that neither outlives the backend that it works with.
    void cleanup()
    {
        m_builder.reset();
        stopUserStores();
        m_server.reset();
    }

    // "shown" is the file name that the step must have in the backend at the end. It is empty
    // where the upload must not arrive, and also where the step is gone, since stored() gives an
    // empty string for both.
    void aVideoReachesItsStepWhereverTheAuthorIs_data()
    {
        QTest::addColumn<QString>("meanwhile");
        QTest::addColumn<QString>("shown");
        QTest::newRow("in the builder") << "" << "clase.mp4";
        QTest::newRow("elsewhere") << "leave" << "clase.mp4";
        QTest::newRow("in the program's next run") << "restart" << "clase.mp4";
        QTest::newRow("signed out") << "sign out" << "";
        // What the author chose later wins over the upload that was started earlier.
        QTest::newRow("with another video by then") << "choose" << "otro.mp4";
        QTest::newRow("without the step by then") << "remove" << "";
    }
    void aVideoReachesItsStepWhereverTheAuthorIs()
    {
        QFETCH(QString, meanwhile);
        QFETCH(QString, shown);
        // The upload is held at the server until calmDown(), so whatever happens "meanwhile"
        // surely happens before it has finished.
        m_server->disturb({{"call", "videos/upload"}, {"hold", true}});
        replaceVideo("clase.mp4");
        m_server->waitUntilDisturbed();
        if (meanwhile == "choose")
            m_builder->setSettings(m_step, {{"video_id", "v"}, {"original_filename", "otro.mp4"}});
        if (meanwhile == "remove")
            m_builder->remove(m_step);
        // Saves the step, or its removal, before the builder is let go: the final check looks in
        // the database, not in the builder.
        wait(m_builder->document()->save());
        if (meanwhile == "leave" || meanwhile == "restart" || meanwhile == "sign out")
            m_builder.reset();
        if (meanwhile == "sign out") {
            stopUserStores();
            start();
        }
        if (meanwhile == "restart") {
            // Dropping the shared objects stands for the program's end; start() then makes them
            // anew, and the upload has to be picked up from what was kept outside them.
            deleteSharedObjects();
            start();
        }
        m_server->calmDown();
        // Once no video is expected any more, the outcome is settled and can be compared without
        // polling.
        QTRY_COMPARE(videos().expected().size(), 0);
        QCOMPARE(stored("original_filename"), shown);
        // The upload did not replace the newer choice, so the author is told about it by name.
        if (meanwhile == "choose")
            QVERIFY(snackBars().current().text.contains("clase"));
        // The course must also be linked to the video. While the row is missing the value converts
        // to 0, so this polls until it is there.
        if (shown == "clase.mp4")
            QTRY_VERIFY(m_server->database()
                    .value("select 1 from course_videos where course_id = ? and video_id = ?", {course, stored("video_id")})
                    .toInt());
    }

    void aVideoWaitsForTheCourseToBeEditable()
    {
        // With an hour of processing the video can't become ready by itself; the test decides
        // when, through the update below.
        m_server->videoUploads().processingTime = 1h;
        replaceVideo("clase.mp4");
        QTRY_COMPARE(
            m_server->database().value("select bunny_status from videos where file_name = 'clase.mp4'").toString(), "processing");
        wait(m_builder->document()->save());
        setApproval("pending_review");
        m_server->database().run("update videos set bunny_status = 'ready', updated_at = now() where file_name = 'clase.mp4'");
        // Waits until the program has seen that the video is ready. Otherwise the empty "video_id"
        // below could merely mean that the news had not come yet.
        QTRY_COMPARE(arrival().video().status, "ready");
        m_server->settle();
        QCOMPARE(stored("video_id"), "");
        // The course can be edited again, and the waiting video must now enter its step without
        // anything being asked of the builder.
        setApproval("changes_requested");
        QTRY_COMPARE(stored("original_filename"), "clase.mp4");
    }

    void whatIsCancelledLeavesTheVideoBefore()
    {
        m_server->videoUploads().processingTime = 1h;
        replaceVideo("clase.mp4");
        QTRY_COMPARE(arrival().video().status, "processing");
        videos().cancel(m_step);
        // The arrival is dropped at once, hence no polling, whereas the video's row in the backend
        // disappears a little later.
        QCOMPARE(videos().expected().size(), 0);
        QTRY_COMPARE(m_server->database().value("select count(*) from videos where file_name = 'clase.mp4'").toInt(), 0);
        QCOMPARE(m_builder->item()["config"].toObject()["link_embed_url"], "https://player.vimeo.com/video/1");
    }

    void aPictureReachesTheChapterThatWasLeft()
    {
        const QString chapter = m_builder->document()->content()[0].id;
        ChapterPictureState heavy;
        auto picture = std::make_unique<ChapterPictureState>();
        for (ChapterPictureState *state : {&heavy, picture.get()}) {
            state->setProperty("courseId", course);
            state->setProperty("chapterId", chapter);
        }
        const QString path = m_folder->filePath("tapa.png"), large = m_folder->filePath("pesada.png");
        QImage(20, 30, QImage::Format_RGB32).save(path);
        QFile file(large);
        // 3 << 20 is 3,145,728 bytes, so the file is one byte over 3 MB. Resizing gives it that
        // length without writing a picture.
        QVERIFY(file.open(QFile::WriteOnly) && file.resize((3 << 20) + 1));

        m_outside.answers = {large};
        heavy.choose();
        // Checked right after choose(), without polling: the size is refused before anything is
        // sent.
        QVERIFY(heavy.changing().failure().contains("3 MB"));

        m_server->disturb({{"call", "functions/upload-course-cover"}, {"hold", true}});
        m_outside.answers = {path};
        picture->choose();
        m_server->waitUntilDisturbed();
        // Both the picture's state and the builder go while the upload is held, so what finishes
        // it can't depend on either.
        picture.reset();
        m_builder.reset();
        m_server->calmDown();
        const auto address = [&] {
            return m_server->database()
                .value("select chapters ->> '$[0].image_url' from courses where id = ?", {course})
                .toString();
        };
        QTRY_VERIFY(address().startsWith("http"));

        // Who has left is told that it failed.
        picture = std::make_unique<ChapterPictureState>();
        picture->setProperty("courseId", course);
        m_outside.answers = {path};
        // The delay makes the failure arrive after the state below is gone, which leaves the snack
        // bar as the place to tell of it.
        m_server->disturb({{"call", "functions/upload-course-cover"}, {"delay_ms", 100}, {"fail", QJsonObject{{"status", 500}}}});
        picture->choose();
        picture.reset();
        QTRY_COMPARE(snackBars().current().look, SnackBar::Error);
    }

private:
    static StepVideos &videos() { return shared<StepVideos>(); }
    // Valid only while the step's video is expected: without an entry the pointer would be null.
    const VideoArrival &arrival() { return *videos().expected().value(m_step).value<VideoArrival *>(); }

    // Signing in comes first because the stores are started for the current user's id. The tests
    // also call this again to return after a sign-out or a restart.
    void start()
    {
        signIn("instructor@demo.test");
        videos();
        shared<VideoUploadQueue>().pace = {.piece = 1000, .pause = 1ms};
        shared<VideoUploadQueue>().firstPause = 5ms;
        startTeachingStores(backend().currentUserId());
        QTRY_VERIFY(shared<VideoLibraryStore>().ready());
    }
    void open()
    {
        m_builder = std::make_unique<CourseBuilderScreenState>();
        m_builder->setCourseId(course);
        QTRY_VERIFY(m_builder->document()->isEditable());
    }
    // The answer must be set before the builder asks for a file. The content is just 2500 equal
    // bytes, as the test backend does not need a playable video.
    void replaceVideo(const QString &name)
    {
        QFile file(m_folder->filePath(name));
        QVERIFY(file.open(QFile::WriteOnly));
        file.write(QByteArray(2500, 'v'));
        file.close();
        m_outside.answers = {file.fileName()};
        m_builder->replaceVideo(m_step);
    }
    void setApproval(const QString &status)
    {
        m_server->database().run("update courses set approval_status = ?, updated_at = now() where id = ?", {status, course});
    }
    /// What the backend has among the step's settings.
    QString stored(const QString &key)
    {
        // Looks through the steps of all chapters for m_step and builds the JSON path from the
        // key, so "video_id" is read at $.config.video_id. A missing step or setting gives an
        // empty string.
        return m_server->database()
            .value(
                "select s.value ->> ('$.config.' || ?) from courses c, json_each(c.chapters) m, json_each(m.value, '$.steps') s"
                " where c.id = ? and s.value ->> 'id' = ?",
                {key, course, m_step})
            .toString();
    }

    FakeOutside m_outside;
    std::optional<QTemporaryDir> m_folder;
    std::optional<TestBackend> m_server;
    std::unique_ptr<CourseBuilderScreenState> m_builder;
    // The id of the step that init() adds, kept here because tests need it after the builder is
    // gone.
    QString m_step;
};

QTEST_MAIN(StepMediaTest)
#include "stepmedia_test.moc"
