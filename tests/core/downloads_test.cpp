/*
 * Tests how a downloaded file gets its name and reaches the disk. The name tests call
 * cleanFileName and freePath directly. The others serve "/file" from a LocalBackend in this
 * process, put its address into TAVELLO_BACKEND and run saveDownload in a detached coroutine while
 * the QTRY macros turn the event loop. The coroutine leaves its path or error in a local variable,
 * so a test has to wait for that before it returns.
 */
#include "authclient.h"
#include "backend/localbackend.h"
#include "backendclient.h"
#include "backenderror.h"
#include "downloads.h"
#include "screenstate.h"
#include "shared.h"

#include <QTemporaryDir>
#include <QTest>
#include <csignal>
#include <sys/resource.h>
#include <sys/xattr.h>

class DownloadsTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void names_data()
    {
        QTest::addColumn<QString>("name");
        QTest::addColumn<QString>("clean");
        QTest::newRow("kept") << "Guía 1.2 (final).pdf" << "Guía 1.2 (final).pdf";
        QTest::newRow("path") << "../../etc\\passwd" << ".._.._etc_passwd";
        // The line break becomes an underscore while the outer blanks vanish, so characters are
        // replaced before the ends are trimmed; the other order would give "a_b__c".
        QTest::newRow("refused") << " a:b?\"c\n " << "a_b__c_";
        QTest::newRow("parent") << " .. " << "archivo";
        QTest::newRow("ending") << "Guía. ." << "Guía";
        // Windows reserves "con" as a device name whatever ending follows; "contrato" merely
        // begins with it and stays.
        QTest::newRow("device") << "con.txt" << "_con.txt";
        QTest::newRow("no device") << "contrato.txt" << "contrato.txt";
        QTest::newRow("nothing") << "" << "archivo";
        // U+202E shows what follows it from right to left, so this program would look like
        // "fotoexe.jpg". The character is dropped, not replaced.
        QTest::newRow("turned around") << QString("foto\u202Egpj.exe") << "fotogpj.exe";
    }
    void names()
    {
        QFETCH(QString, name);
        QTEST(cleanFileName(name), "clean");
    }

    void longNamesFit_data()
    {
        QTest::addColumn<QString>("name");
        QTest::addColumn<QString>("ending");
        // 200 of these letters take 400 bytes in UTF-8, while common Linux file systems allow a
        // name 255 bytes. The cut has to come before the ending.
        QTest::newRow("letters of two bytes") << QString(200, u'ñ') + ".pdf" << "ñ.pdf";
        // Each of these takes two UTF-16 units, and the "a" shifts them to odd positions, so a cut
        // at an even position would split one.
        QTest::newRow("letters of four bytes") << "a" + QString("😀").repeated(80) << "😀";
        QTest::newRow("a dot that begins no ending") << "1." + QString(300, u'b') << "b";
    }
    void longNamesFit()
    {
        QFETCH(QString, name);
        QFETCH(QString, ending);
        const QTemporaryDir folder;
        const QString clean = cleanFileName(name);
        QVERIFY2(clean.endsWith(ending), qPrintable(clean));
        // Opening a path creates the file, so the second round finds both names taken, and the
        // longer names freePath then picks must fit as well.
        for (int copy = 0; copy < 2; ++copy) {
            for (const QString &path : {freePath(folder.path(), clean), freePath(folder.path(), clean, ".descargando")}) {
                QFile file(path);
                QVERIFY2(file.open(QIODevice::WriteOnly), qPrintable(file.errorString()));
            }
        }
    }

    void downloadsOfOneNameStayApart()
    {
        LocalBackend server({.demoData = false});
        server.serve("/file", [](const server::HttpRequest &request, const server::HttpServer::Answer &answer) {
            answer({.body = request.parameter("n").toUtf8()});
        });
        qputenv("TAVELLO_BACKEND", server.url().toUtf8());
        QTemporaryDir folder;

        QStringList ends;
        const auto save = [&](const QString &path) -> Task<> {
            try {
                ends.append(co_await saveDownload(QUrl(server.url() + path), "guía.pdf", folder.path()));
            } catch (const BackendError &error) {
                ends.append(QString::number(error.status));
            }
        };
        runDetached(save("/file?n=1&token=secret"));
        runDetached(save("/file?n=2"));
        runDetached(save("/gone"));
        // All three coroutines use this function's variables by reference and must have ended
        // before it goes on.
        QTRY_COMPARE(ends.size(), 3);
        QVERIFY(ends.contains("404"));
        QCOMPARE(QDir(folder.path()).entryList(QDir::Files), QStringList({"guía (2).pdf", "guía.pdf"}));
        QSet<QByteArray> contents;
        for (const QString name : {"guía.pdf", "guía (2).pdf"}) {
            QFile file(folder.filePath(name));
            QVERIFY(file.open(QIODevice::ReadOnly));
            contents.insert(file.readAll());
            char origin[200] = {};
            // Just the server's address may be stored, without the path and the token in the
            // query. getxattr adds no closing zero; the zeroed buffer supplies it. Where the file
            // system has no such attributes (ENOTSUP), the comparison is skipped.
            const auto size =
                getxattr(QFile::encodeName(file.fileName()).constData(), "user.xdg.origin.url", origin, sizeof origin);
            if (size > 0 || errno != ENOTSUP)
                QCOMPARE(QString(origin), server.url());
        }
        // Compared as a set, since either download may get the plain name.
        QCOMPARE(contents, QSet<QByteArray>({"1", "2"}));
        deleteSharedObjects();
    }

    void endsWithItsSession()
    {
        LocalBackend server({.demoData = false});
        bool asked = false;
        // The request is noted but never answered, so the download is still open when the session
        // ends.
        server.serve("/file", [&asked](const server::HttpRequest &, const server::HttpServer::Answer &) { asked = true; });
        qputenv("TAVELLO_BACKEND", server.url().toUtf8());
        const QTemporaryDir folder;
        QString end;
        const auto save = [&]() -> Task<> {
            try {
                end = co_await saveDownload(QUrl(server.url() + "/file"), "guía.pdf", folder.path());
            } catch (const std::exception &error) {
                end = error.what();
            }
        };
        runDetached(save());
        QTRY_VERIFY(asked);
        Q_EMIT backend().auth().stateChanged(AuthClient::Event::SignedOut);
        QTRY_COMPARE(end, "aborted");
        QVERIFY(QDir(folder.path()).isEmpty());
        deleteSharedObjects();
    }

    void whatDoesNotFitIsNoDownload_data()
    {
        QTest::addColumn<int>("size");
        // The limit is half the size: 100 bytes of 200, or 100,000 of 200,000. A small body may
        // wait in a buffer until the file is flushed, so its failure can show later than that of a
        // large one.
        QTest::newRow("small") << 200;
        QTest::newRow("large") << 200'000;
    }
    void whatDoesNotFitIsNoDownload()
    {
        QFETCH(int, size);
        LocalBackend server({.demoData = false});
        server.serve("/file", [size](const server::HttpRequest &, const server::HttpServer::Answer &answer) {
            answer({.body = QByteArray(size, 'x')});
        });
        qputenv("TAVELLO_BACKEND", server.url().toUtf8());
        const QTemporaryDir folder;

        // As on a full disk, the last bytes before the limit are still written.
        signal(SIGXFSZ, SIG_IGN);
        rlimit before;
        getrlimit(RLIMIT_FSIZE, &before);
        // Only the soft limit is lowered, because a process without privileges couldn't raise the
        // hard one again.
        const rlimit small{rlim_t(size / 2), before.rlim_max};
        setrlimit(RLIMIT_FSIZE, &small);
        QString end;
        const auto save = [&]() -> Task<> {
            try {
                end = co_await saveDownload(QUrl(server.url() + "/file"), "guía.pdf", folder.path());
            } catch (const std::exception &error) {
                end = error.what();
            }
        };
        runDetached(save());
        QTRY_VERIFY(!end.isEmpty());
        // The limit holds for the whole process, so it is lifted before the comparisons, which
        // leave the function when they fail.
        setrlimit(RLIMIT_FSIZE, &before);
        QCOMPARE(end, "file_unwritable");
        QVERIFY(QDir(folder.path()).isEmpty());
        deleteSharedObjects();
    }
};

QTEST_GUILESS_MAIN(DownloadsTest)
#include "downloads_test.moc"
