/*
 * Checks a teacher's video library from its plain functions for locks, order and search up to its
 * screen, mostly against a local backend whose database the tests read and change directly. A
 * typical test seeds rows, calls start() to sign in and build the stores and the screen, queues
 * faults on the server, acts through the screen and compares what it reports with the rows that
 * are left. Faults on a call name must be queued before the action that meets them, and calmDown()
 * lets held answers go. The server and the screen are members that cleanup() clears, so each test
 * begins without either.
 */
#include "coursedraftsstore.h"
#include "coursesstore.h"
#include "fakeoutside.h"
#include "finditem.h"
#include "libraryfolders.h"
#include "libraryvideolist.h"
#include "testbackend.h"
#include "userstores.h"
#include "videochanges.h"
#include "videolibrary.h"
#include "videolibraryscreen.h"

#include <QCoroTimer>
#include <QQmlApplicationEngine>
#include <QQuickItem>
#include <QQuickWindow>

using namespace std::chrono_literals;

static const QString instructor = "a0000000-0000-4000-8000-000000000002";

class VideoLibraryTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // Qt Test runs this after each test and each data row, also after a failed one. The screen has
    // to go first, because the server's destructor deletes the shared objects.
    void cleanup()
    {
        m_screen.reset();
        m_server.reset();
    }

    // Each row gives a course, what the course is sold in, and the lock expected on its video. The
    // last row renames the course to "x" while the use still speaks of "c", so the course is
    // missing from the list and no lock may come of it.
    void locksWhatPeopleLearnWith_data()
    {
        QTest::addColumn<Course>("course");
        QTest::addColumn<VideoLock::Cause>("soldIn");
        QTest::addColumn<VideoLock::Cause>("lock");
        const Course draft{.id = "c", .name = "Excel"};
        Course published = draft, ofInstitution = draft, unseen = draft;
        published.isPublished = true;
        ofInstitution.institutionId = "o";
        unseen.id = "x";
        QTest::newRow("draft") << draft << VideoLock::None << VideoLock::None;
        QTest::newRow("published") << published << VideoLock::None << VideoLock::Published;
        QTest::newRow("draft in a program") << draft << VideoLock::InProgram << VideoLock::InProgram;
        QTest::newRow("draft in a career") << draft << VideoLock::InCareer << VideoLock::InCareer;
        QTest::newRow("institution's draft") << ofInstitution << VideoLock::None << VideoLock::Institution;
        QTest::newRow("no longer seen") << unseen << VideoLock::None << VideoLock::None;
    }
    void locksWhatPeopleLearnWith()
    {
        QFETCH(Course, course);
        QFETCH(VideoLock::Cause, soldIn);
        // Video "v" is used in course "c", and soldIn speaks of that same course. The key has to
        // stay "c" for the row with the unseen course to mean anything.
        VideoUse use{.courses = {{"v", {"c"}}}, .soldIn = {{"c", soldIn}}};
        QTEST(videoLocks(use, {course}).value("v").cause, "lock");
    }

    void namesAreInTheirNaturalOrder()
    {
        QStringList names{"clase 10", "Clase 2", "clase 2 bis", "Clase 007", "clase 7", "Índice", "Intro", "Anexo"};
        std::ranges::sort(names, [](const QString &one, const QString &other) { return compareNatural(one, other) < 0; });
        // Numbers count by value, so 2 comes before 7 and 7 before 10, and neither case nor
        // accents separate the words: "Índice" precedes "Intro" because d comes before t. "clase
        // 7" and "Clase 007" are equal in value, and since std::ranges::sort is not stable,
        // compareNatural itself must tell them apart to give a fixed order.
        QCOMPARE(names, QStringList({"Anexo", "Clase 2", "clase 2 bis", "clase 7", "Clase 007", "clase 10", "Índice", "Intro"}));
    }

    void aFormListsTheVideosThatItsSearchNames()
    {
        const QList<VideoFolder> folders{{.id = "f", .name = "Fracción"}};
        const QList<LibraryVideo> videos{{.id = "1", .folderId = "f", .displayName = "Repaso"},
            {.id = "2", .displayName = "repaso de FRACCIONES"}, {.id = "3", .folderId = "f", .displayName = "Examen"}};
        const auto listed = [&](const QString &query, const QString &chosenId = {}) {
            QStringList ids;
            for (const ListedVideo &video : listVideos(videos, folders, query, chosenId))
                ids.append(video.id);
            return ids.join(' ');
        };
        // A blank query lists everything: first the video without a folder, then those of the
        // folder by name, "Examen" before "Repaso".
        QCOMPARE(listed(" "), "2 3 1");
        // The chosen video moves to the front, and the others keep their order.
        QCOMPARE(listed("", "1"), "1 2 3");
        // Every word must be found, in the video's name or in its folder's, whatever the case,
        // accents and word order. Video 1 has "Repaso" in its own name and "Fracción" in its
        // folder's; video 3 lacks "repaso".
        QCOMPARE(listed("FRACCION repaso"), "2 1");
        // The folder's name "Fracción" does not contain "fracciones", so video 1 drops out and the
        // one with the plural in its own name stays.
        QCOMPARE(listed("repaso fracciónes"), "2");
    }

    void anImportSurvivesABrokenConnectionAndARestart()
    {
        start();
        const QTemporaryDir disk;
        const QDir folder(disk.filePath("Curso nuevo"));
        folder.mkpath("Extra/Vacía");
        for (const char *name : {"Clase 10.MOV", "clase 2.mp4", "notas.txt", ".oculto.mp4", "Extra/repaso.webm"}) {
            QFile file(folder.filePath(name));
            QVERIFY(file.open(QFile::WriteOnly));
            // 2500 bytes make three pieces at the 1000 bytes that start() sets, so an upload can
            // stop halfway. The size also marks these files in the query further down.
            file.write(QByteArray(2500, name[0]));
        }
        // A link back to the folder itself. If the reading followed it, the counts below would not
        // stay at three folders and three videos.
        QFile::link(folder.path(), folder.filePath("Extra/vuelta"));

        // The second video is on its way when the program ends.
        m_server->disturb({{"call", "videos/upload"}, {"times", 1}});
        // Faults of one call name are used up in the order they were queued, and an entry without
        // a kind of fault merely lets its number of calls pass. One call passes, the next is cut
        // off at 700, inside a piece of 1000, five more pass, and the one after them is held.
        m_server->disturb({{"call", "videos/upload"}, {"times", 1}, {"cut", 700}});
        m_server->disturb({{"call", "videos/upload"}, {"times", 5}});
        m_server->disturb({{"call", "videos/upload"}, {"hold", true}});
        FolderImportPlan plan = read(folder.path());
        // The folder itself, "Extra" and the empty "Vacía" count as folders. The text file and the
        // hidden file are left out of the videos.
        QCOMPARE(plan.folderCount(), 3);
        QCOMPARE(plan.videoCount(), 3);
        m_server->disturb({{"call", "rest/video_folders"}, {"lose", true}});
        m_server->disturb({{"call", "rest/video_folders"}, {"drop", true}});
        m_screen->import(plan);
        m_server->waitUntilDisturbed();
        // Stands for the end of the program: the screen goes before the shared objects it works
        // with. m_server lives on, so its database and the preferences file, which its destructor
        // would remove, outlast the restart.
        m_screen.reset();
        deleteSharedObjects();
        m_server->calmDown();

        start();
        // Nothing is imported a second time after the restart, so the queue has to finish the
        // uploads from what was kept of them.
        QTRY_VERIFY(shared<VideoUploadQueue>().all().isEmpty());
        // The join leaves out videos without a folder, and path is just the direct parent, hence
        // "Extra/" without "Curso nuevo/". The status stays at processing because start() sets the
        // processing time to an hour.
        const QJsonValue tree = m_server->database().value(R"(
            select group_concat(path || v.file_name || ' ' || v.bunny_status, ', ') from (select v.*, f.name || '/' path from videos v
                join video_folders f on f.id = v.folder_id where v.file_size_bytes = 2500 order by v.file_name) v)");
        QCOMPARE(tree.toString(),
            "Curso nuevo/Clase 10.MOV processing, Curso nuevo/clase 2.mp4 processing, Extra/repaso.webm processing");

        // The answer to one folder call was lost and another call was dropped, yet repeating them
        // may not leave a folder twice.
        QCOMPARE(m_server->database()
                     .value("select count(*) from video_folders where name in ('Curso nuevo', 'Extra', 'Vacía')")
                     .toInt(),
            3);

        plan = read(folder.path());
        QCOMPARE(plan.videoCount(), 0);
        QCOMPARE(plan.alreadyThere, 3);

        // What another computer has left unfinished is replaced after a while.
        m_server->database().run("update videos set bunny_status = 'uploading' where file_name = 'clase 2.mp4'");
        // The status was changed behind the program's back, so the store must have read it again
        // before a new plan is compared with it.
        shared<VideoLibraryStore>().reload();
        QTRY_VERIFY(!shared<VideoLibraryStore>().reading().busy);
        QCOMPARE(read(folder.path()).underWay, 1);
        // read() compares with the present time, so the two steps are called directly here with a
        // clock 31 minutes, or 1860 seconds, ahead. The same row that was under way a moment ago
        // now counts as a video to replace.
        const FolderImportPlan later = [&] {
            FolderImportPlan all = readImportFolder(folder.path());
            return withoutKnownVideos(all, QDateTime::currentDateTime().addSecs(31 * 60));
        }();
        QCOMPARE(later.replacedCount(), 1);
        QCOMPARE(later.videoCount(), 1);
    }

    // Brings a repeated call and a fresh reading of the folders together. The answer to the first
    // call is lost and the next call is held; meanwhile the store is read again, with that answer
    // delayed by 100 ms. Whichever arrives first, there may be one "Curso" in the end.
    void aFolderWhoseAnswerWasLostIsMadeOnce()
    {
        start();
        const QString folders = "rest/video_folders";
        m_server->disturb({{"close_sockets", true}});
        m_server->disturb({{"call", folders}, {"lose", true}});
        m_server->disturb({{"call", folders}, {"hold", true}});
        m_screen->import({.folders = {{{"Curso"}, {}}}});
        m_server->waitUntilDisturbed();
        m_server->disturb({{"call", folders}, {"delay_ms", 100}});
        shared<VideoFoldersStore>().reload(); // as soon as its live channel is back
        // The delay must have been taken up by a call before calmDown() withdraws the remaining
        // faults.
        m_server->waitUntilDisturbed();
        m_server->calmDown();
        QTRY_VERIFY(!changing().busy);
        QCOMPARE(changing().failure(), "");
        QCOMPARE(m_server->database().value("select count(*) from video_folders where name = 'Curso'").toInt(), 1);
    }

    // Five videos share one folder: 1 is the video of a published course, 2 that of a draft, 3 is
    // unused, 4 is shown in a published text, and 5 is already marked as deleted. Deleting the
    // folder with its videos may take 2 and 3 and has to leave the others without a folder.
    void aFolderGoesWithoutWhatCoursesUse()
    {
        m_server.emplace();
        server::Database &database = m_server->database();
        database.run(
            "insert into video_folders (id, instructor_id, name) values ('e1000000-0000-4000-8000-000000000001', ?, 'Viejos')",
            {instructor});
        for (const char *name : {"1", "2", "3", "4"}) {
            database.run(
                "insert into videos (id, instructor_id, folder_id, file_name, bunny_status) values"
                " ('e2000000-0000-4000-8000-00000000000' || ?1, ?2, 'e1000000-0000-4000-8000-000000000001', ?1 || '.mp4', 'ready')",
                {name, instructor});
        }
        database.run(
            "insert into videos (id, instructor_id, folder_id, file_name, bunny_status, bunny_deleted_at) values"
            " ('e2000000-0000-4000-8000-000000000005', ?, 'e1000000-0000-4000-8000-000000000001', 'gone', 'ready', now())",
            {instructor});
        // One step each: a video, or a text that shows one.
        const auto addCourse = [&](const QString &name, bool published, const QString &type, const QJsonObject &config) {
            const QJsonObject step{
                {"id", QUuid::createUuid().toString(QUuid::WithoutBraces)}, {"type", type}, {"config", config}};
            const QJsonArray chapters{QJsonObject{{"title", "A"}, {"steps", QJsonArray{step}}}};
            database.run(
                "insert into courses (created_by, name, origin, is_published, chapters) values (?, ?, 'personal_draft', ?, ?)",
                {instructor, name, published, QString::fromUtf8(QJsonDocument(chapters).toJson())});
        };
        addCourse("Publicado", true, "video", {{"video_id", "e2000000-0000-4000-8000-000000000001"}});
        addCourse("Borrador", false, "video",
            {{"library_video_id", "e2000000-0000-4000-8000-000000000002"}, {"duration_seconds", 60}, {"notes", "Con el plano"}});
        addCourse("Con texto", true, "article", {{"content_delta", "[{'video': 'e2000000-0000-4000-8000-000000000004'}]"}});
        start();
        QTRY_VERIFY(shared<CoursesStore>().ready());

        const auto videos = [&](const char *where) {
            return database
                .value(QByteArray("select group_concat(file_name, ' ') from (select * from videos where id like 'e2%' and ") +
                    where + " order by file_name)")
                .toString();
        };
        QSignalSpy askedForOne(m_screen.get(), &VideoLibraryScreenState::deletionChecked);
        m_screen->checkDeletion({"e2000000-0000-4000-8000-000000000002"});
        QTRY_COMPARE(askedForOne.size(), 1);
        QCOMPARE(askedForOne[0][0].value<VideoDeletion>().inSteps, QStringList("Borrador › A › Paso 1"));

        m_server->disturb({{"call", "rest/course_videos"}, {"times", 10}, {"drop", true}});
        QSignalSpy asked(m_screen.get(), &VideoLibraryScreenState::folderDeletionChecked);
        m_screen->checkFolderDeletion("e1000000-0000-4000-8000-000000000001");
        // There is no waiting here, so the answer has to come before checkFolderDeletion()
        // returns. It cannot depend on the course_videos calls that are being dropped.
        QCOMPARE(asked.size(), 1);
        const auto deletion = asked[0][0].value<FolderDeletion>();
        // The row marked as deleted is not counted, though it lies in the same folder.
        QCOMPARE(deletion.videoCount, 4);
        QCOMPARE(deletion.inSteps, QStringList("2.mp4: en «Borrador»")); // what is published keeps its own
        m_screen->deleteFolder(deletion, true);
        QTRY_VERIFY(!changing().busy);
        // When the use in published courses cannot be checked, the deletion must stop before its
        // first change: all five rows keep their folder.
        QCOMPARE(changing().failure(), "No se pudo verificar qué videos están en cursos publicados; no se eliminó ninguno.");
        QCOMPARE(m_screen->progress(), "");
        QCOMPARE(videos("folder_id is not null"), "1.mp4 2.mp4 3.mp4 4.mp4 gone");

        m_server->calmDown();
        // Videos 2 and 3 are the ones to go, and the answers to the first two calls are lost. The
        // deletion must still end without a failure.
        m_server->disturb({{"call", "functions/bunny-delete-video"}, {"times", 2}, {"lose", true}});
        const QSignalSpy partly(m_screen.get(), &VideoLibraryScreenState::endedInPart);
        m_screen->deleteFolder(deletion, true);
        QTRY_VERIFY(!changing().busy);
        QCOMPARE(changing().failure(), "");
        QVERIFY(partly.isEmpty()); // nobody has tried to delete the others
        QCOMPARE(videos("folder_id is null"), "1.mp4 4.mp4 gone");
        QCOMPARE(videos("true"), "1.mp4 4.mp4 gone");
        QVERIFY(database.value("select id from video_folders where name = 'Viejos'").isNull());
        const auto config = [&](const char *course) {
            return database.value("select json_extract(chapters, '$[0].steps[0].config') from courses where name = ?", {course})
                .toString();
        };
        // The video's id and its duration leave the step together, while the notes written beside
        // them stay.
        QCOMPARE(config("Borrador"), R"({"notes":"Con el plano"})");
        QVERIFY(config("Publicado").contains("e2000000"));

        // The backend keeps them as well.
        for (const char *id : {"e2000000-0000-4000-8000-000000000001", "e2000000-0000-4000-8000-000000000004"})
            QCOMPARE(failureOf(backend().invoke("bunny-delete-video", {{"video_id", id}})).code, "video_in_use");
        // Also for an institution whose courses the instructor no longer sees.
        database.run("update courses set created_by = null, assigned_instructor_id = null where organization_id is not null");
        const QJsonValue lent = database.value(
            "select video_id from course_videos where video_id in (select id from videos where instructor_id = ?)", {instructor});
        QCOMPARE(failureOf(backend().invoke("bunny-delete-video", {{"video_id", lent}})).code, "video_in_use");
    }

    void aVideoTakenOutOfEveryStepCanBeDeleted()
    {
        start();
        server::Database &database = m_server->database();
        // Takes a video from an institution's course that does not appear in the course's
        // presentation. The update below empties just the chapters, so a video named in the
        // presentation too would still be in use afterwards.
        const QString video =
            database
                .value(
                    "select video_id from course_videos join courses c on c.id = course_id"
                    " where c.organization_id is not null and not instr(c.presentation, video_id) and video_id in (select id from videos where instructor_id = ?)",
                    {instructor})
                .toString();
        QSignalSpy asked(m_screen.get(), &VideoLibraryScreenState::deletionChecked);
        const auto check = [&] {
            m_screen->checkDeletion({video});
            // QTRY_COMPARE returns without a value when it fails, which a lambda that returns a
            // VideoDeletion does not allow, so it gets a lambda of its own. takeFirst() then
            // empties the spy, and the next check can wait for one signal again.
            [&] { QTRY_COMPARE(asked.size(), 1); }();
            return asked.takeFirst()[0].value<VideoDeletion>();
        };
        QCOMPARE(check().locked.size(), 1);
        database.setClaims({});
        database.run("update courses set chapters = '[]' where instr(chapters, ?)", {video});
        // No store is reloaded in between, so the second check has to notice by itself that the
        // chapters are empty.
        const VideoDeletion free = check();
        QCOMPARE(free.locked.join(", "), "");
        m_screen->deleteVideos(free);
        QTRY_VERIFY(database.value("select id from videos where id = ?", {video}).isNull());
    }

    void aCourseLosesNothingWithItsVideo()
    {
        m_server.emplace();
        server::Database &database = m_server->database();
        const QString course = "c0000000-0000-4000-8000-000000000005";
        const QString video = database
                                  .value("select v.id from videos v join courses c on instr(c.chapters, v.id) "
                                         "where v.instructor_id = ? and c.id = ?",
                                      {instructor, course})
                                  .toString();
        database.run("insert into course_drafts (course_id, status) values (?, 'pending_review')", {course});
        start();
        QTRY_VERIFY(shared<CourseDraftsStore>().reading().loaded && shared<CoursesStore>().reading().loaded);
        QVERIFY(failureOf(deleteVideoWithItsSteps(video)).message.contains("cambios en revisión"));
        QVERIFY(!database.value("select id from videos where id = ?", {video}).isNull());

        // The service answers with status 200 but names an error in the body. This must count as a
        // failure, and the video must stay in the store; "none" is the code failureOf() gives when
        // the call succeeds.
        m_server->disturb({{"call", "functions/bunny-delete-video"},
            {"fail", QJsonObject{{"status", 200}, {"body", QJsonObject{{"error", "in_use"}}}}}});
        QVERIFY(failureOf(deleteLibraryVideo(video)).code != "none");
        QVERIFY(shared<VideoLibraryStore>().find(video));
    }

    void whatSomebodyElseWritesInACourseStays()
    {
        m_server.emplace();
        signIn("instructor@demo.test");
        server::Database &database = m_server->database();
        const QString ownDraft = "c0000000-0000-4000-8000-000000000009";
        // Appends to whatever chapters it is handed, so it gives the right result also when it is
        // applied again to a newer reading.
        const auto longer = [](QJsonArray chapters) {
            chapters.append(QJsonObject{{"title", "Nuevo"}});
            return chapters;
        };
        const auto stored = [&](const char *what) {
            return database.value(QByteArray("select ") + what + " from courses where id = ?", {ownDraft});
        };
        const int before = stored("json_array_length(chapters)").toInt();
        m_server->disturb({{"call", "rest/courses"}, {"method", "GET"}, {"times", 1}, {"hold", true}});
        auto changing = changeCourseChapters(ownDraft, longer);
        m_server->waitUntilDisturbed();
        // Between the reading and the writing.
        database.run("update courses set updated_at = now('+1 second'), chapters = json_set(chapters, '$[0].title', 'De otro') "
                     "where id = ?",
            {ownDraft});
        m_server->calmDown();
        wait(std::move(changing));
        // One chapter more and the other person's title together show that the change was made on
        // the newer chapters: writing back the first reading would have lost "De otro".
        QCOMPARE(stored("json_array_length(chapters)").toInt(), before + 1);
        QCOMPARE(stored("chapters ->> '$[0].title'"), "De otro");
    }

    void nothingIsUnderWayWhileFilesAreChosen()
    {
        // The file chooser stays open for 50 ms and then returns no files. The first check falls
        // into that time; the second, after 100 ms, falls behind it.
        struct SlowOutside : FakeOutside {
            Task<QStringList> pickFiles(QString, QStringList) override
            {
                co_await QCoro::sleepFor(50ms);
                co_return QStringList();
            }
        } outside;
        start();
        m_screen->uploadVideos();
        QVERIFY(!m_screen->checking().busy);
        QTest::qWait(100);
        QVERIFY(!m_screen->checking().busy);
    }

    void aServiceInTroubleIsNotAskedForEachVideo()
    {
        start();
        const QString call = "functions/bunny-delete-video";
        m_server->disturb({{"call", call}, {"times", 100}, {"fail", QJsonObject{{"status", 503}}}});
        QSignalSpy ended(m_screen.get(), &VideoLibraryScreenState::endedInPart);
        m_screen->deleteVideos({.ids = {"1", "2", "3", "4"}});
        QTRY_VERIFY(!changing().busy);
        QVERIFY(!changing().failure().isEmpty());
        // Four videos are asked for, but the list in the signal's second argument has one entry:
        // after the first 503 the rest are not tried. value() yields empty defaults if the signal
        // did not come, so the comparison fails instead of reading past the end.
        QCOMPARE(ended.value(0).value(1).toStringList().size(), 1);
    }

    void anUploadStaysInSightWhenItsFolderIsGone()
    {
        start();
        // The folder id is freshly made up and belongs to no folder. The upload must still show as
        // one row, neither missing nor doubled.
        const QString id = shared<VideoUploadQueue>().enqueue(
            {{"clase.mp4", "clase.mp4", 1}}, QUuid::createUuid().toString(QUuid::WithoutBraces))[0];
        QTRY_VERIFY(std::ranges::count(m_screen->rows()->all(), id, &LibraryRow::itemId) == 1);
    }

    void aFolderNeverEntersItself()
    {
        start();
        // The folder is created but the answer is lost, so createVideoFolder() has to come back
        // with an id without making a second "Afuera".
        m_server->disturb({{"call", "rest/video_folders"}, {"method", "POST"}, {"times", 1}, {"lose", true}});
        const QString outer = wait(createVideoFolder("Afuera", {}));
        QCOMPARE(m_server->database().value("select count(*) from video_folders where name = 'Afuera'").toInt(), 1);
        const QString inner = wait(createVideoFolder("Adentro", outer));
        // "Adentro" lies inside "Afuera", so this move would close a circle. The targets offered
        // for "Afuera" leave out both the folder itself and the one within it.
        QCOMPARE(failureOf(moveVideoFolder(outer, inner)).code, "refused");
        const QVariantList targets = m_screen->targets(outer);
        for (const QVariant &target : targets)
            QVERIFY(target.toMap()["id"] != inner && target.toMap()["id"] != outer);
        wait(moveVideoFolder(inner, {}));
        QCOMPARE(folderPathText(inner), "Mis videos › Adentro");
    }

    void aRowsMenuRenamesIt()
    {
        start();
        QQmlApplicationEngine engine;
        engine.addImportPath("qrc:/qt/qml");
        engine.loadData("import QtQuick; import Tavello.Instructor; Window { width: 1000; height: 600; visible: true"
                        "; VideoLibraryScreen { anchors.fill: parent; focus: true } }");
        auto &window = *qobject_cast<QQuickWindow *>(engine.rootObjects().value(0));
        QVERIFY(QTest::qWaitForWindowActive(&window));
        // Tells what has the focus by whether the item has a property of that name: "row" for a
        // row of the list, "selectedText" for a text field.
        const auto isFocused = [&window](const char *property) {
            return window.activeFocusItem() && window.activeFocusItem()->property(property).isValid();
        };
        // Stops at the first row that gets the focus, or after 20 presses, so that a list out of
        // reach fails the test instead of hanging it.
        for (int i = 0; i < 20 && !isFocused("row"); ++i)
            QTest::keyClick(&window, Qt::Key_Tab);
        QVERIFY(isFocused("row"));
        QTest::keyClick(&window, Qt::Key_Menu);
        QTest::keyClick(&window, Qt::Key_Return); // of a folder it is the first entry
        QTRY_VERIFY(isFocused("selectedText"));
        for (const char letter : QByteArray("Ahorro"))
            QTest::keyClick(&window, letter);
        QTest::keyClick(&window, Qt::Key_Return);
        QTRY_COMPARE(m_server->database().value("select count(*) from video_folders where name = 'Ahorro'").toInt(), 1);
    }

    void aFoldersVideosStayUnlessThePersonSaysOtherwise()
    {
        QQmlApplicationEngine engine;
        engine.addImportPath("qrc:/qt/qml");
        engine.loadData(
            "import QtQuick; import Tavello; import Tavello.Instructor; Window { width: 800; height: 600; visible: true"
            "; property string gone; property Dialog dialog; Component { id: asking; DeleteFolderDialog {} }"
            "function ask(deletion: var) { dialog = Dialogs.showAppDialog(contentItem, asking,"
            "{deletion: deletion, remove: withVideos => gone = withVideos ? 'all' : 'folder'}) } }");
        auto &window = *qobject_cast<QQuickWindow *>(engine.rootObjects().value(0));
        const QVariant folder = QVariant::fromValue(FolderDeletion{.name = "Viejos", .videoCount = 2});
        // The first round accepts the dialog as it opens and must get "folder", which shows that
        // keeping the videos is the preset choice. The second switches to the other radio button
        // and must get "all".
        for (const QString gone : {"folder", "all"}) {
            QMetaObject::invokeMethod(&window, "ask", Q_ARG(QVariant, folder));
            QObject *dialog = window.property("dialog").value<QObject *>();
            QTRY_VERIFY(dialog->property("opened").toBool());
            QQuickItem *unchecked = findItem(window.contentItem(), [](const QQuickItem *item) {
                return item->inherits("QQuickRadioButton") && !item->property("checked").toBool();
            });
            if (gone == "all")
                QMetaObject::invokeMethod(unchecked, "toggle");
            QMetaObject::invokeMethod(dialog, "tryAccept");
            QCOMPARE(window.property("gone"), gone);
            // The property turns null once the dialog is destroyed. Waiting for that keeps the
            // next round from working on the old dialog.
            QTRY_VERIFY(!window.property("dialog").value<QObject *>());
        }
    }

    void theWayBackLeadsToTheFolder()
    {
        start();
        const QString outer = wait(createVideoFolder("Zócalos", {}));
        // "Bajos" sorts before "Medianos", so the row to find is not the first one and an index of
        // 0 would not pass by chance.
        wait(createVideoFolder("Bajos", outer));
        const QString inner = wait(createVideoFolder("Medianos", outer));
        QSignalSpy opened(m_screen.get(), &VideoLibraryScreenState::opened);
        m_screen->openFolder(inner);
        m_screen->goUpTo(1);
        // The signal carries the index of a row in the list now shown. Going up to level 1,
        // "Zócalos", must point at the folder just left; going up to level 0 must point at
        // "Zócalos", since "Medianos" is no row there.
        QCOMPARE(m_screen->rows()->shown()[opened.last()[0].toInt()].itemId, inner);
        m_screen->openFolder(inner);
        m_screen->goUpTo(0);
        QCOMPARE(m_screen->rows()->shown()[opened.last()[0].toInt()].itemId, outer);
    }

private:
    const Action &changing() const { return m_screen->changing(); }

    // Keeps a server that a test has already seeded, or that outlived a restart. The sign-in comes
    // before the stores because they need the user's id, and the screen comes last. The queue's
    // pace is set on each call, since a restart deletes the shared queue along with its settings.
    void start()
    {
        if (!m_server)
            m_server.emplace();
        m_server->videoUploads().processingTime = 1h;
        signIn("instructor@demo.test");
        shared<VideoUploadQueue>().pace = {.piece = 1000, .pause = 1ms};
        shared<VideoUploadQueue>().firstPause = 5ms;
        startTeachingStores(backend().currentUserId());
        m_screen.emplace();
        QTRY_VERIFY(m_screen->reading().loaded);
    }

    // Chooses the folder as a person would and returns the plan that the screen reports. The spy
    // exists before pickFolder(), so an early signal is not missed; if none comes in time, the
    // plan is empty.
    FolderImportPlan read(const QString &path)
    {
        FakeOutside outside;
        outside.answers = {path};
        QSignalSpy asked(m_screen.get(), &VideoLibraryScreenState::importRead);
        m_screen->pickFolder();
        return waitUntil([&] { return !asked.isEmpty(); }) ? asked[0][0].value<FolderImportPlan>() : FolderImportPlan();
    }

    std::optional<TestBackend> m_server;
    // Declared after m_server, so it is also destroyed before it. emplace() builds the new screen
    // before it deletes an old one, so a test that restarts resets the screen first.
    struct Screen : std::unique_ptr<VideoLibraryScreenState> {
        void emplace() { reset(new VideoLibraryScreenState); }
    } m_screen;
};

QTEST_MAIN(VideoLibraryTest)
#include "library_test.moc"
