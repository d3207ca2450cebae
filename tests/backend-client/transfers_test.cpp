/*
 * Tests how the HTTP client and the uploads and downloads built on it behave: which hosts they
 * reach, how much they accept, what they do when a connection breaks, and whether long transfers
 * hold up short calls. Some tests use the backend of the other tests; those about single
 * connections put a bare TCP server in its place, which counts requests or answers by hand. For
 * that they delete the shared objects and set the backend's address before the client is used
 * again. Tests about time stop the clock and move it on themselves instead of waiting.
 */
#include "anaandbeto.h"
#include "clock.h"
#include "institutionstorage.h"

#include <QCryptographicHash>

using namespace std::chrono_literals;

class TransfersTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // Writes the numbers from 0 to 299,999, each padded to 10 bytes, which makes 3,000,000 bytes.
    // Number n starts at byte 10 * n, so the content at an offset can be told by arithmetic. The
    // folder comes first, as path() reads it.
    void init()
    {
        m_folder.emplace();
        QFile file(path());
        QVERIFY(file.open(QIODevice::WriteOnly));
        for (int i = 0; i < 300'000; ++i)
            file.write(QByteArray::number(i).rightJustified(10));
        m_server.emplace();
        signIn("ana@example.com");
    }

    void cleanup() { m_server.reset(); }

    // Each row runs the test below once, with the address asked for directly and then as the
    // target of a redirection.
    void refusesOtherHosts_data()
    {
        QTest::addColumn<QString>("url");
        QTest::newRow("unknown") << "https://other.example/x";
        QTest::newRow("not encrypted") << "http://files.tavello.example/x";
        QTest::newRow("another program of this computer") << "http://127.0.0.1:9/x";
        QTest::newRow("a file") << "file:///etc/passwd";
    }

    void refusesOtherHosts()
    {
        QFETCH(QString, url);
        const BackendError direct = failureOf(shared<HttpClient>().get(QNetworkRequest(url)));
        QCOMPARE(direct.code, "host_not_allowed");
        QCOMPARE(direct.message, "Host " + QUrl(url).host() + " no está en la allowlist de SecureHttpService");

        // The first request goes to an allowed host, so only a check of the redirection itself can
        // refuse the second one.
        m_server->serve("/away", [&](const auto &, const auto &answer) { answer({302, {}, {{"Location", url.toUtf8()}}}); });
        const BackendError redirected = failureOf(shared<HttpClient>().get(QNetworkRequest(m_server->url() + "/away")));
        QCOMPARE(redirected.code, QUrl(url).isLocalFile() ? "" : "host_not_allowed"); // Qt follows none to a file
    }

    // The limit is inclusive: 100,000 bytes pass a limit of 100,000 and fail at 50,000.
    void takesNoMoreThanWasExpected()
    {
        m_server->serve("/large", [](const auto &, const auto &answer) { answer({.body = QByteArray(100'000, 'a')}); });
        const QNetworkRequest request(m_server->url() + "/large");
        QCOMPARE(failureOf(shared<HttpClient>().get(request, {.largest = 50'000})).code, "too_large");
        QCOMPARE(wait(shared<HttpClient>().get(request, {.largest = 100'000})).status, 200);
    }

    // The server takes the request and cuts the connection without an answer. The client can't
    // know whether the call was carried out, so sending it again might place the same order twice;
    // it has to report a lost connection instead.
    void sendsNothingTwice()
    {
        QTcpServer server;
        QVERIFY(server.listen(QHostAddress::LocalHost));
        int requests = 0;
        connect(&server, &QTcpServer::newConnection, [&] {
            QTcpSocket *socket = server.nextPendingConnection();
            connect(socket, &QTcpSocket::readyRead, [&, socket] {
                ++requests;
                socket->abort();
            });
        });
        deleteSharedObjects();
        qputenv("TAVELLO_BACKEND", "http://127.0.0.1:" + QByteArray::number(server.serverPort()));
        QCOMPARE(failureOf(backend().call("order")).kind, BackendError::Kind::Connection);
        QCOMPARE(requests, 1);
    }

    void aLostConnectionHoldsNothingUp()
    {
        QTcpServer server;
        QVERIFY(server.listen(QHostAddress::LocalHost));
        QList<QTcpSocket *> lost; // as all that were open when a train enters a tunnel
        connect(&server, &QTcpServer::newConnection, [&] {
            QTcpSocket *socket = server.nextPendingConnection();
            connect(socket, &QTcpSocket::readyRead, [&, socket] {
                // While the list is empty every socket is answered. Once it is filled, the sockets
                // in it stay open but silent, and only new connections get an answer.
                if (!lost.contains(socket))
                    socket->write("HTTP/1.1 200 OK\r\nContent-Length: 0\r\n\r\n");
            });
        });
        deleteSharedObjects();
        const QByteArray address = "http://127.0.0.1:" + QByteArray::number(server.serverPort());
        qputenv("TAVELLO_BACKEND", address);
        const QNetworkRequest request(QUrl::fromEncoded(address));
        StoppedClock clock;
        std::list<Task<HttpAnswer>> atOnce;
        // Three requests at once need three connections, since one HTTP/1.1 connection carries one
        // request at a time here. All three stay open afterwards for reuse.
        for (int i = 0; i < 3; ++i)
            atOnce.push_back(shared<HttpClient>().get(request));
        for (Task<HttpAnswer> &answer : atOnce)
            QCOMPARE(wait(std::move(answer)).status, 200);
        // QTcpServer is the parent of the sockets it accepts, so its children are the connections
        // opened so far.
        lost = server.findChildren<QTcpSocket *>();
        QCOMPARE(lost.size(), 3);

        // Goes out on one of the silent connections and gets no answer. After 10 seconds on the
        // stopped clock the next request must not pick another of them, but open a new one; the
        // first is still waiting at the end, which shows that it was not what got answered.
        const Task<HttpAnswer> unheard = shared<HttpClient>().get(request);
        clock.advance(10s);
        QCOMPARE(wait(shared<HttpClient>().get(request)).status, 200);
        QVERIFY(!unheard.isReady());
    }

    // After 30 seconds of rest, a mere movement of the mouse must open a second connection. The
    // request that follows uses it, so the count stays at 2 and the user doesn't wait for the
    // connection to be made.
    void connectsAgainBeforeTheFirstClickAfterARest()
    {
        QTcpServer server;
        QVERIFY(server.listen(QHostAddress::LocalHost));
        int connections = 0;
        connect(&server, &QTcpServer::newConnection, [&] {
            ++connections;
            QTcpSocket *socket = server.nextPendingConnection();
            connect(socket, &QTcpSocket::readyRead, [socket] { socket->write("HTTP/1.1 200 OK\r\nContent-Length: 0\r\n\r\n"); });
        });
        deleteSharedObjects();
        const QByteArray address = "http://127.0.0.1:" + QByteArray::number(server.serverPort());
        qputenv("TAVELLO_BACKEND", address);
        const QNetworkRequest request(QUrl::fromEncoded(address));
        StoppedClock clock;
        HttpClient &client = shared<HttpClient>();
        wait(client.get(request));
        clock.advance(30s);
        QEvent move(QEvent::MouseMove);
        // Handed straight to the filter, as a program without a window gets no mouse events.
        client.eventFilter(nullptr, &move);
        QTRY_COMPARE(connections, 2);
        wait(client.get(request));
        QCOMPARE(connections, 2);
    }

    // The client believes it talks TLS, so the first bytes to reach this plain server are its
    // greeting, which lists in clear the protocols it offers.
    void offersNoHttp2()
    {
        QTcpServer server;
        QVERIFY(server.listen(QHostAddress::LocalHost));
        QByteArray greeting;
        connect(&server, &QTcpServer::newConnection, [&] {
            QTcpSocket *socket = server.nextPendingConnection();
            connect(socket, &QTcpSocket::readyRead, [&, socket] {
                greeting = socket->readAll();
                socket->abort();
            });
        });
        deleteSharedObjects();
        qputenv("TAVELLO_BACKEND", "https://127.0.0.1:" + QByteArray::number(server.serverPort()));
        QCOMPARE(failureOf(backend().call("order")).kind, BackendError::Kind::Connection);
        // Each protocol name in that list follows a byte with its length, so HTTP/2 would appear
        // as a 2 and then "h2". The greeting must also have arrived, or its lack of the name would
        // mean nothing.
        QVERIFY(!greeting.isEmpty() && !greeting.contains("\x02h2"));
    }

    void uploadsAForm()
    {
        m_server->answerAnything();
        QJsonObject received;
        m_server->addFunction("keep", [&](const QJsonObject &body) {
            received = body;
            return server::HttpResponse::json(QJsonObject{{"file_id", "1"}});
        });
        QList<qint64> progress;
        // The accent and the quotation marks need care when the form is written: the field must
        // arrive as it was, and the quotes must not end the file's name early.
        const HttpForm form{{{"kind", "árbol"}}, HttpForm::File{.field = "file", .name = "a \"b\".txt", .path = path()}};
        const QJsonObject answer =
            wait(uploadToInstitutionStorage("keep", form, {[&](qint64 done, qint64) { progress.append(done); }}));
        QCOMPARE(answer["file_id"], "1");
        QCOMPARE(received["kind"], "árbol");
        QCOMPARE(received["file"].toObject()["size_bytes"], 3'000'000);
        // Progress counts the whole body, the form's own lines included, so it ends above the
        // file's 3,000,000 bytes. More than one report shows that the file goes out in pieces.
        QVERIFY(progress.size() > 1 && progress.last() > 3'000'000);
    }

    // Qt opens at most six HTTP/1.1 connections to one host per access manager. Six held uploads
    // would fill them, and a query sharing them would wait forever.
    void callsDoNotWaitForUploads()
    {
        m_server->disturb({{"call", "functions/keep"}, {"times", 6}, {"hold", true}});
        const HttpForm form{{}, HttpForm::File{.field = "file", .name = "a.txt", .path = path()}};
        std::list<Task<QJsonValue>> uploads;
        for (int i = 0; i < 6; ++i)
            uploads.push_back(backend().upload("keep", form));
        m_server->waitUntilDisturbed();
        QCOMPARE(wait(backend().from("profiles").select("id").eq("id", ana).rows()).size(), 1);
    }

    void callsDoNotWaitForDownloads()
    {
        std::vector<server::HttpServer::Answer> asked;
        // Keeps the means to answer without using it, so all six downloads stay open while the
        // query runs.
        m_server->serve("/large", [&](const auto &, const auto &answer) { asked.push_back(answer); });
        std::list<Task<>> downloads;
        for (int i = 0; i < 6; ++i)
            downloads.push_back(
                shared<HttpClient>().download(QNetworkRequest(m_server->url() + "/large"), path() + QString::number(i)));
        QTRY_COMPARE(asked.size(), 6u);
        QCOMPARE(wait(backend().from("profiles").select("id").eq("id", ana).rows()).size(), 1);
    }

    void abortsAnUpload()
    {
        m_server->disturb({{"call", "functions/keep"}, {"delay_ms", 5000}});
        std::stop_source stop;
        const HttpForm form{{}, HttpForm::File{.field = "file", .name = "a.txt", .path = path()}};
        // The stop is asked for from the progress report, so the upload is already under way. The
        // server's delay of 5 seconds keeps an answer from coming before it.
        Task<QJsonValue> upload =
            backend().upload("keep", form, {[&](qint64, qint64) { stop.request_stop(); }, stop.get_token()});
        QCOMPARE(failureOf(std::move(upload)).code, "aborted");
    }

    // Offset 2,999,980 is the start of number 299,998. Fifteen bytes take its 10 and the first 5
    // of the next number, four spaces and a "2". The server's etag is the MD5 of what it received,
    // in quotes, which proves that just this part was sent.
    void putsAPartOfAFile()
    {
        const QString id = "c3c3c3c3-0000-4000-8000-000000000003";
        const QNetworkRequest link(m_server->database().value("select upload_url(?, 60)", {id}).toString());
        const HttpAnswer answer = wait(shared<HttpClient>().sendFile("PUT", link, path(), 2'999'980, 15));
        QCOMPARE(answer.status, 200);
        const QByteArray part = "    299998    2";
        QCOMPARE(answer.header("etag"), '"' + QCryptographicHash::hash(part, QCryptographicHash::Md5).toHex() + '"');
        // Only 20 bytes are left from this offset, so asking for 21 must fail.
        QCOMPARE(failureOf(shared<HttpClient>().sendFile("PUT", link, path(), 2'999'980, 21)).code, "file_unreadable");
    }

    void downloadsIntoAFolder()
    {
        const auto download = [this](const QString &id, const QString &name) {
            return downloadInstitutionFile(id, name, m_folder->path());
        };
        m_server->files().import(ana, path(), "x");
        m_server->addFunction("org-storage-download", [&](const QJsonObject &body) {
            if (body["file_id"] != ana)
                return server::HttpResponse::json(QJsonObject{{"error", "file_not_found"}}, 404);
            return server::HttpResponse::json(QJsonObject{{"url", m_server->files().link("/files/" + ana, 60)}});
        });
        // Two downloads of one name run together, and neither may overwrite the other. The slash
        // becomes "_", so the name can't lead into another folder; which of the two gets the "(2)"
        // is open, hence the comparison as sets.
        Task<QString> first = download(ana, "a/b.txt");
        const QString second = wait(download(ana, "a/b.txt"));
        QCOMPARE(
            (QSet{wait(std::move(first)), second}), (QSet{m_folder->filePath("a_b.txt"), m_folder->filePath("a_b (2).txt")}));
        QCOMPARE(QFileInfo(second).size(), 3'000'000);

        const BackendError missing = failureOf(download("other", "c.txt"));
        QCOMPARE(missing.code, "file_not_found");
        QCOMPARE(errorUserText(missing), "El archivo no existe o fue borrado.");

        m_server->disturb({{"call", "files/" + ana}, {"drop", true}});
        QCOMPARE(failureOf(download(ana, "c.txt")).kind, BackendError::Kind::Connection);
        // The three are numbers.txt and the two finished downloads: the one cut off must leave no
        // partial file behind.
        QCOMPARE(QDir(m_folder->path()).entryList(QDir::Files).size(), 3);
    }

private:
    QString path() const { return m_folder->filePath("numbers.txt"); }

    // Declared before the server, so at the end it is destroyed after it.
    std::optional<QTemporaryDir> m_folder;
    std::optional<BackendOfAnaAndBeto> m_server;
};

QTEST_GUILESS_MAIN(TransfersTest)
#include "transfers_test.moc"
