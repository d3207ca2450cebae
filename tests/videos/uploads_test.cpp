/*
 * Runs the upload queue against a backend inside the same program and checks what ends up in its
 * database and among its stored bytes. A test usually lines up faults with disturb(), puts files
 * from video() into the queue, and lets events pass until the queue is empty or shows an error.
 * Faults for one call are used up in the order they were added, so entries that merely let calls
 * pass decide which later call is hit. The queue is a shared object: stopping the stores acts as a
 * sign-out, while deleting the shared objects acts as the end of the program, and several tests
 * rest on that difference.
 */
#include "clock.h"
#include "storedimage.h"
#include "testbackend.h"
#include "userstores.h"
#include "videoarrival.h"
#include "videolibrary.h"
#include "videouploadqueue.h"

using namespace std::chrono_literals;

static const QString uploads = "videos/upload"; // as the backend's faults call it

class VideoUploadsTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // The order matters: signing in needs the backend, and start() needs the signed-in user's id.
    // Each emplace() also destroys the folder or backend of the test before.
    void init()
    {
        m_folder.emplace();
        m_server.emplace();
        m_server->videoUploads().processingTime = 1h; // so that the bytes stay
        signIn("instructor@demo.test");
        start();
    }

    void cleanup()
    {
        stopUserStores(); // or the next one would go on with what is left
        m_server.reset();
    }

    // An entry without "call" is meant for the upload address. One without a fault just lets calls
    // pass, once or as often as "times" says.
    void goesOnWhereTheConnectionBroke_data()
    {
        const QString request = "functions/bunny-create-upload-url";
        const QJsonObject busy{{"status", 503}}, ended{{"status", 401}};
        QTest::addColumn<QJsonArray>("faults");
        QTest::newRow("in the middle of a piece") << QJsonArray{QJsonObject{{"cut", 700}}};
        QTest::newRow("before the answer") << QJsonArray{QJsonObject{{"lose", true}}};
        // Counted on from the two calls that the test itself lets pass, the third call passes too,
        // the fourth is carried out but its answer is lost, and the fifth is told 404.
        QTest::newRow("before the last answer, and the service forgets what is whole") << QJsonArray{
            QJsonObject{{"times", 1}}, QJsonObject{{"lose", true}}, QJsonObject{{"fail", QJsonObject{{"status", 404}}}}};
        QTest::newRow("busy") << QJsonArray{QJsonObject{{"fail", busy}}};
        QTest::newRow("with a lock that stays") << QJsonArray{QJsonObject{{"times", 8}, {"fail", QJsonObject{{"status", 423}}}}};
        QTest::newRow("long enough to give up") << QJsonArray{QJsonObject{{"drop", true}, {"times", 15}}};
        QTest::newRow("until the authorization has ended")
            << QJsonArray{QJsonObject{{"drop", true}, {"times", 6}}, QJsonObject{{"fail", ended}}};
        QTest::newRow("before the library's answer") << QJsonArray{QJsonObject{{"call", request}, {"lose", true}}};
        // The 401 makes the queue ask the library again. The first request, made at the start,
        // passes by the entry without a fault, so it is the second one whose answer is lost.
        QTest::newRow("before the library's second answer") << QJsonArray{
            QJsonObject{{"fail", ended}}, QJsonObject{{"call", request}}, QJsonObject{{"call", request}, {"lose", true}}};
        QTest::newRow("the backend is down, after a night without a connection") << QJsonArray{
            QJsonObject{{"call", request}, {"drop", true}, {"times", 31}}, QJsonObject{{"call", request}, {"fail", busy}}};
    }
    // Nothing here calls retryFailed(), so the queue has to get over each row's faults by itself.
    // The second file shows that the queue still moves on after the trouble with the first.
    void goesOnWhereTheConnectionBroke()
    {
        QFETCH(QJsonArray, faults);
        const StoppedClock fast(QDateTime::currentDateTime().addSecs(600));
        m_server->disturb({{"call", uploads}, {"times", 2}}); // the creation and a piece pass
        for (const QJsonValue &value : std::as_const(faults)) {
            QJsonObject fault = value.toObject();
            if (!fault.contains("call"))
                fault["call"] = uploads;
            m_server->disturb(fault);
        }
        queue().enqueue({video("clase.mp4"), video("otra.mp4")}, {});
        QTRY_VERIFY(queue().all().isEmpty());
        QCOMPARE(arrived("clase.mp4"), m_contents["clase.mp4"]);
        QCOMPARE(arrived("otra.mp4"), m_contents["otra.mp4"]);
        // A request that is repeated because its answer was lost must not leave a second row for
        // the same video.
        QCOMPARE(m_server->database().value("select count(*) from videos where file_name = 'clase.mp4'").toInt(), 1);
    }

    void sendsToTheVideoServiceOnly()
    {
        const QJsonObject target{{"endpoint", "https://files.tavello.example/upload"}}; // which the program talks to for others
        // A "fail" with status 200 replaces the answer with a successful one, so the foreign
        // endpoint is the only thing the queue can object to.
        m_server->disturb({{"call", "functions/bunny-create-upload-url"},
            {"fail", QJsonObject{{"status", 200}, {"body", QJsonObject{{"video_id", "1"}, {"tus", target}}}}}});
        queue().enqueue({video("clase.mp4")}, {});
        QTRY_COMPARE(queue().all()[0].state, "error");
        QCOMPARE(queue().all()[0].message, "Endpoint de subida no permitido.");
    }

    // One file that the service has no room for must not keep the next from arriving. The one call
    // that passes first is the creation, so the refusals meet an upload that has already begun.
    void saysThatTheServiceIsFull()
    {
        m_server->disturb({{"call", uploads}, {"times", 1}});
        m_server->disturb({{"call", uploads}, {"times", 6}, {"fail", QJsonObject{{"status", 507}}}});
        queue().enqueue({video("grande.mp4"), video("chico.mp4")}, {});
        QTRY_COMPARE(queue().all().size(), 1);
        QTRY_COMPARE(queue().all()[0].state, "error");
        QCOMPARE(queue().all()[0].message, "No se pudo retomar la subida: el servidor de video no tiene más lugar.");
        QCOMPARE(arrived("chico.mp4"), m_contents["chico.mp4"]);
        QTRY_COMPARE(status("grande.mp4"), "failed");

        queue().retryFailed();
        QTRY_VERIFY(queue().all().isEmpty());
        QCOMPARE(arrived("grande.mp4"), m_contents["grande.mp4"]);
        // The retry has to end with a single row, not with a new one beside the failed one.
        QCOMPARE(m_server->database().value("select count(*) from videos where file_name = 'grande.mp4'").toInt(), 1);
    }

    void aFileThatIsChosenAgainReplacesItsFailure()
    {
        m_server->disturb({{"call", uploads}, {"times", 1}});
        m_server->disturb({{"call", uploads}, {"times", 6}, {"fail", QJsonObject{{"status", 507}}}});
        const LocalVideo file = video("clase.mp4");
        queue().enqueue({file}, {});
        QTRY_COMPARE(status("clase.mp4"), "failed");
        // The same path is queued again without a retry or dismissal. The queue can only become
        // empty if the failed entry is gone as well.
        queue().enqueue({file}, {});
        QTRY_VERIFY(queue().all().isEmpty());
        QCOMPARE(m_server->database().value("select count(*) from videos where file_name = 'clase.mp4'").toInt(), 1);
    }

    // The folder id names no folder, and nothing creates one before the retry. The upload can
    // therefore only succeed by doing without its folder.
    void anUploadOutlivesItsFolder()
    {
        queue().enqueue({video("clase.mp4")}, "f3000000-0000-4000-8000-0000000000ff");
        QTRY_COMPARE(queue().all()[0].message, "La carpeta de destino ya no existe.");
        queue().retryFailed();
        QTRY_VERIFY(queue().all().isEmpty());
        QCOMPARE(arrived("clase.mp4"), m_contents["clase.mp4"]);
    }

    // Three uploads share one file name: a row from elsewhere, one that the library refused, and
    // one whose first answer is lost. The last must find its own row again, and dismissing the
    // refused one must touch neither of the others.
    void leavesOtherUploadsOfTheSameFileAlone()
    {
        // A second computer has begun one a while ago.
        m_server->database().run("insert into videos (instructor_id, file_name, file_size_bytes, bunny_status, created_at)"
                                 " values (?, 'clase.mp4', 2500, 'pending_upload', now('-1 hours'))",
            {backend().currentUserId()});
        const QString request = "functions/bunny-create-upload-url";
        m_server->disturb({{"call", request}, {"fail", QJsonObject{{"status", 403}}}});
        LocalVideo file = video("clase.mp4");
        const QString refused = queue().enqueue({file}, {})[0];
        QTRY_COMPARE(queue().find(refused)->state, "error");

        m_server->disturb({{"call", request}, {"lose", true}});
        m_server->disturb({{"call", uploads}, {"delay_ms", 200}});
        // The copy has another path but the same name and size. With the same path it would
        // replace the refused entry, which has to stay until it is dismissed below.
        QVERIFY(QFile::copy(file.path, file.path + ".copy"));
        file.path += ".copy";
        const QString id = queue().enqueue({file}, {})[0];
        // The delay keeps the upload in the queue long enough to read its video id here, since a
        // finished entry leaves the queue.
        m_server->waitUntilDisturbed();
        const QString videoId = queue().find(id)->videoId;
        queue().dismiss(refused);
        QTRY_VERIFY(queue().all().isEmpty());
        QCOMPARE(m_server->database()
                     .value("select group_concat(bunny_status) from (select bunny_status from videos"
                            " where file_name = 'clase.mp4' order by created_at)")
                     .toString(),
            "pending_upload,processing");
        QCOMPARE(m_server->database().value("select bunny_status from videos where id = ?", {videoId}).toString(), "processing");
    }

    void neverMixesTwoVersionsOfAFile_data()
    {
        QTest::addColumn<int>("newSize");
        QTest::addColumn<QString>("message");
        QTest::newRow("rewritten") << 5000 << "El archivo cambió mientras se subía.";
        QTest::newRow("shorter") << 1500 << "El archivo cambió mientras se subía.";
        // A size below zero means that the file is removed instead of rewritten.
        QTest::newRow("gone") << -1 << "No se pudo leer el archivo.";
    }
    void neverMixesTwoVersionsOfAFile()
    {
        QFETCH(int, newSize);
        m_server->disturb({{"call", uploads}, {"times", 2}});
        // The creation and one piece pass, then the next call is held. The file thus changes when
        // part of the old version has already been sent.
        m_server->disturb({{"call", uploads}, {"hold", true}});
        const LocalVideo file = video("clase.mp4");
        queue().enqueue({file}, {});
        m_server->waitUntilDisturbed();
        if (newSize < 0)
            QFile::remove(file.path);
        else
            write(file.path, QByteArray(newSize, 'x'));
        m_server->calmDown();
        QTRY_COMPARE(queue().all()[0].state, "error");
        QTEST(queue().all()[0].message, "message");
    }

    void endsWhenTheServiceNeverGetsFurther()
    {
        // Replaces the upload address with a service that accepts the creation but answers each
        // PATCH with a conflict and gives the offset as 0 every time. No single answer ends the
        // upload, so the queue itself must notice that it is getting nowhere.
        m_server->serve('/' + uploads, [](const server::HttpRequest &request, const server::HttpServer::Answer &answer) {
            if (request.method == "POST")
                return answer({201, {}, {{"Location", "/videos/upload?of=x"}}});
            answer({request.method == "PATCH" ? 409 : 200, {}, {{"Upload-Offset", "0"}}});
        });
        queue().enqueue({video("clase.mp4")}, {});
        QTRY_COMPARE(queue().all()[0].message, "El servidor de video no avanza con la subida.");
    }

    void leavesAloneWhatHadArrivedBeforeTheProgramEnded()
    {
        m_server->disturb({{"call", uploads}, {"times", 3}});
        m_server->disturb({{"call", uploads}, {"hold", true}});
        queue().enqueue({video("clase.mp4")}, {});
        m_server->waitUntilDisturbed();
        // The queue is gone before the held call is released, so nobody hears its answer. The next
        // start has only what was saved to go by.
        deleteSharedObjects();
        m_server->calmDown();
        // A status that changed in the meantime: the resumed queue has to drop its entry without
        // writing over it.
        m_server->database().run("update videos set bunny_status = 'archived' where file_name = 'clase.mp4'");

        signIn("instructor@demo.test");
        start();
        QTRY_VERIFY(queue().all().isEmpty());
        QCOMPARE(status("clase.mp4"), "archived");
    }

    void tellsAFormWhenItsVideoCanBePlayed()
    {
        // Short enough for the processing to end within the test, which the hour set in init()
        // would prevent.
        m_server->videoUploads().processingTime = 50ms;
        VideoArrival arrival;
        QSignalSpy arrived(&arrival, &VideoArrival::arrived);
        arrival.follow(queue().enqueue({video("clase.mp4")}, {})[0]);
        QTRY_COMPARE(arrived.size(), 1);
        QCOMPARE(arrived[0][0].value<LibraryVideo>().fileName, "clase.mp4");
        QCOMPARE(arrival.uploadId(), "");
    }

    void takesBackWhatIsCancelled()
    {
        m_server->disturb({{"call", uploads}, {"times", 2}});
        m_server->disturb({{"call", uploads}, {"hold", true}});
        const QStringList ids = queue().enqueue({video("clase.mp4"), video("otra.mp4")}, {});
        m_server->waitUntilDisturbed();
        // The first request to delete fails, so the row only disappears if the cancellation is
        // tried again. That is checked before calmDown(), while the upload call is still held.
        m_server->disturb({{"call", "functions/bunny-delete-video"}, {"fail", QJsonObject{{"status", 503}}}});
        queue().cancel(ids[0]);
        QTRY_COMPARE(status("clase.mp4"), "");
        m_server->calmDown();
        QTRY_VERIFY(queue().all().isEmpty());
        QCOMPARE(status("otra.mp4"), "processing");

        // Also when no answer has said that the library knows of it.
        queue().firstPause = 1h;
        m_server->disturb({{"call", "functions/bunny-create-upload-url"}, {"lose", true}});
        const QString id = queue().enqueue({video("tercera.mp4")}, {})[0];
        QTRY_VERIFY(!queue().totals().message.isEmpty());
        QCOMPARE(status("tercera.mp4"), "pending_upload");
        queue().firstPause = 1ms;
        // Cancelling also has to get over a dropped call to the table.
        m_server->disturb({{"call", "rest/videos"}, {"drop", true}});
        queue().cancel(id);
        QTRY_COMPARE(status("tercera.mp4"), "");
    }

    // Stopping the stores empties the queue for good: neither the next user nor the first one,
    // once back, finds anything left to upload.
    void nothingGoesIntoTheNextUsersLibrary()
    {
        m_server->disturb({{"call", uploads}, {"hold", true}});
        queue().enqueue({video("clase.mp4"), video("otra.mp4")}, {});
        m_server->waitUntilDisturbed();
        stopUserStores();
        m_server->calmDown();
        QVERIFY(queue().all().isEmpty());

        signIn("coordinacion@demo.test");
        start();
        m_server->settle();
        QVERIFY(queue().all().isEmpty());
        QCOMPARE(status("otra.mp4"), "");

        // Nor when the first one is back.
        deleteSharedObjects();
        signIn("instructor@demo.test");
        start();
        QVERIFY(queue().all().isEmpty());
    }

    // Unlike after a sign-out, the unfinished upload is kept here. The second user's queue must
    // become empty without it, and it goes on once its own user is back.
    void whatIsLeftWaitsForItsUserWhileSomebodyElseUploads()
    {
        m_server->disturb({{"call", uploads}, {"hold", true}});
        queue().enqueue({video("clase.mp4")}, {});
        m_server->waitUntilDisturbed();
        deleteSharedObjects(); // without a sign-out
        m_server->calmDown();

        signIn("bruno.castro@demo.test");
        start();
        queue().enqueue({video("ajena.mp4")}, {});
        QTRY_VERIFY(queue().all().isEmpty());
        deleteSharedObjects();

        signIn("instructor@demo.test");
        start();
        QTRY_COMPARE(status("clase.mp4"), "processing");
    }

    // Each answer carries a new number, and the counter tells whether the backend was asked at
    // all. The second call is answered from the cache, while the same name asked for by another
    // user costs a new request.
    void linksAreKeptForOneUserOnly()
    {
        int asked = 0;
        m_server->serve("/functions/v1/org-storage-download",
            [&asked](const server::HttpRequest &, const server::HttpServer::Answer &answer) {
                answer(server::HttpResponse::json(QJsonObject{{"url", "https://example.test/" + QString::number(++asked)}}));
            });
        wait(cachedDownloadUrl("picture"));
        wait(cachedDownloadUrl("picture"));
        QCOMPARE(asked, 1);
        signIn("coordinacion@demo.test");
        wait(cachedDownloadUrl("picture"));
        QCOMPARE(asked, 2);
    }

private:
    // Fetched anew at each use, because deleteSharedObjects() would leave a kept reference
    // dangling.
    static VideoUploadQueue &queue() { return shared<VideoUploadQueue>(); }

    // The pace is set before the stores start, since starting them may take up uploads left from
    // an earlier run. It has to be set again after deleteSharedObjects(), as the new queue knows
    // nothing of it. A failed wait returns from here only, not from the calling test.
    void start()
    {
        queue().pace = {.piece = 1000, .pause = 1ms};
        queue().firstPause = 1ms;
        startTeachingStores(backend().currentUserId());
        QTRY_VERIFY(shared<VideoLibraryStore>().ready());
    }

    // Opening with WriteOnly empties an existing file first, so a shorter content leaves no old
    // bytes behind. The content is flushed when the file closes at the end.
    static void write(const QString &path, const QByteArray &content)
    {
        QFile file(path);
        QVERIFY(file.open(QFile::WriteOnly));
        file.write(content);
    }

    LocalVideo video(const QString &name)
    {
        QByteArray &content = m_contents[name];
        // Multiples of 7 repeat after 256 bytes, so i / 256 shifts each such block by one, and the
        // name's length sets files apart. For "clase.mp4", with 9 characters, byte 0 is 9 and byte
        // 256 is 1792 + 9 + 1, which is 10 as a char. A piece at the wrong offset or from the
        // other file therefore shows in a comparison.
        for (int i = 0; i < 2500; ++i)
            content += char(i * 7 + name.size() + i / 256);
        write(m_folder->filePath(name), content);
        return {m_folder->filePath(name), name, content.size()};
    }

    // Empty when there is no such row, which the tests use to see that a video is gone or was
    // never created.
    QString status(const QString &name)
    {
        return m_server->database().value("select bunny_status from videos where file_name = ?", {name}).toString();
    }

    // Looks only at a row that is being processed, so it also checks that the upload was
    // completed. If the file cannot be opened the result is empty and the comparison fails.
    QByteArray arrived(const QString &name)
    {
        const QString id = m_server->database()
                               .value("select id from videos where file_name = ? and bunny_status = 'processing'", {name})
                               .toString();
        QFile file(m_server->videoUploads().fileOf(id));
        return file.open(QFile::ReadOnly) ? file.readAll() : QByteArray();
    }

    std::optional<QTemporaryDir> m_folder;
    std::optional<TestBackend> m_server;
    // What video() wrote under each name, to compare with what arrived() reads back.
    QHash<QString, QByteArray> m_contents;
};

QTEST_MAIN(VideoUploadsTest)
#include "uploads_test.moc"
