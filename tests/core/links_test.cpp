/*
 * Tests which links the program accepts, which it hands to the system and where files may come
 * from. queueStoreLink and queueLaunchLink leave a link in the shared PendingStoreLink, whose take
 * gives it out once. The hosts and the web site come from config(), which TAVELLO_BACKEND and
 * TAVELLO_CONFIG change. cleanup deletes the shared objects after each test and data row, but not
 * these variables, so tests that set one unset it themselves.
 */
#include "config.h"
#include "fakeoutside.h"
#include "shared.h"
#include "storelink.h"

#include <QTemporaryFile>
#include <QTest>

static const QString id = "0b9d4b0e-5c1f-4b52-9d53-7a1f3c2e8d10";

class LinksTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void cleanup() { deleteSharedObjects(); }

    void storeLinks_data()
    {
        QTest::addColumn<QString>("text");
        QTest::addColumn<QString>("path");
        QTest::newRow("own scheme") << "tavello://open/i/course/" + id << "i/course/" + id;
        // Blanks and the line break around the text are ignored, and the id comes out in small
        // letters.
        QTest::newRow("web site") << " https://www.tavello.example/s/bundle/" + id.toUpper() + "\n" << "s/bundle/" + id;
        QTest::newRow("with more to it") << "http://www.tavello.example/s/program/" + id + "?ref=mail#top" << "s/program/" + id;
        QTest::newRow("another host") << "tavello://other/i/course/" + id << "";
        // The host has to match as a whole; beginning with the right name isn't enough.
        QTest::newRow("another site") << "https://www.tavello.example.evil.example/i/course/" + id << "";
        // What stands before the @ is a user name, so the host of this link is the other one.
        QTest::newRow("site as user name") << "https://www.tavello.example@evil.example/i/course/" + id << "";
        QTest::newRow("unknown type") << "tavello://open/i/career/" + id << "";
        QTest::newRow("one part too many") << "tavello://open/x/i/course/" + id << "";
        QTest::newRow("no id") << "tavello://open/i/course/1%2F2" << "";
        // QUuid would read an id in braces, but a link with one is refused.
        QTest::newRow("id in braces") << "tavello://open/i/course/{" + id + "}" << "";
        QTest::newRow("broken") << "tavello://[open/i/course/" + id << "";
        QTest::newRow("search words") << "curso de Excel" << "";
        // Without its query this link would be accepted; with it the text has 361 characters and
        // is refused for its length.
        QTest::newRow("endless") << "tavello://open/i/course/" + id + "?" + QString(300, 'a') << "";
    }
    void storeLinks()
    {
        QFETCH(QString, text);
        QFETCH(QString, path);
        // The return value tells whether a link was queued, which has to agree with what take
        // gives out below.
        QCOMPARE(queueStoreLink(text), !path.isEmpty());
        const auto link = shared<PendingStoreLink>().take();
        QCOMPARE(link ? link->kind + '/' + link->productType + '/' + link->reference : "", path);
        // take empties the place, so a link can't be opened twice.
        QVERIFY(!shared<PendingStoreLink>().take());
    }

    void theFirstLinkOfTheArgumentsCounts()
    {
        // The program's name, an option and a link that leads nowhere are passed over. Of the two
        // good links the course comes first and wins.
        queueLaunchLink(
            {"tavello_app", "--x", "tavello://nothing", "tavello://open/i/course/" + id, "tavello://open/s/bundle/" + id});
        QCOMPARE(shared<PendingStoreLink>().take()->productType, "course");
    }

    void invitations_data()
    {
        QTest::addColumn<QStringList>("arguments");
        QTest::addColumn<QString>("token");
        QTest::newRow("invited") << QStringList{"tavello_app", "tavello://invite?token=%20a-b%20"} << "a-b";
        // The token is decoded and then trimmed, so %20 alone counts as no invitation.
        QTest::newRow("blank") << QStringList{"tavello_app", "tavello://invite?token=%20"} << "";
        QTest::newRow("another program's") << QStringList{"tavello_app", "other://invite?token=a"} << "";
        QTest::newRow("none") << QStringList{"tavello_app"} << "";
    }
    void invitations()
    {
        QFETCH(QStringList, arguments);
        QTEST(launchToken(arguments), "token");
    }

    void onlyWebPagesOpenInTheBrowser()
    {
        // Takes the place of the real outside, so that no browser opens, and records what would
        // have been opened.
        FakeOutside fake;
        QVERIFY(outside().openWebPage(QUrl("https://www.tavello.example/es/")));
        // Besides other schemes, a web address without a host and an empty one are refused.
        for (const char *other :
            {"file:///etc/passwd", "file://server/setup.exe", "javascript:alert(1)", "mailto:a@b.example", "https:///x", ""})
            QVERIFY2(!outside().openWebPage(QUrl(other)), other);
        QVERIFY(!outside().openMail(QUrl("https://www.tavello.example/")));
        // One entry, from the accepted page: the refused addresses must not get as far as being
        // opened.
        QCOMPARE(fake.opened.size(), 1);
    }

    void filesComeOnlyFromAllowedHosts_data()
    {
        QTest::addColumn<QString>("url");
        QTest::addColumn<bool>("allowed");
        QTest::newRow("backend") << "https://backend.tavello.example/x" << true;
        QTest::newRow("below the backend") << "https://files.backend.tavello.example/x" << true;
        QTest::newRow("exact host") << "https://files.tavello.example/x" << true;
        // Three kinds of entry differ here: the backend and a domain cover the hosts below them,
        // an exact host covers itself alone.
        QTest::newRow("below an exact host") << "https://x.files.tavello.example/x" << false;
        QTest::newRow("domain") << "https://video.example/x" << true;
        QTest::newRow("below a domain") << "https://upload.video.example/x" << true;
        // This host ends in "video.example" too, but without a dot before it, so comparing just
        // the endings would let it in.
        QTest::newRow("alike") << "https://evilvideo.example/x" << false;
        QTest::newRow("unencrypted") << "http://backend.tavello.example/x" << false;
    }
    void filesComeOnlyFromAllowedHosts()
    {
        QFETCH(QString, url);
        QTEST(config().allows(QUrl(url)), "allowed");
    }

    void theEnvironmentNamesTheLocalBackend()
    {
        qputenv("TAVELLO_BACKEND", "http://127.0.0.1:4000");
        // A local backend named by the environment may go without encryption, but the port has to
        // match: 4000 is allowed, 4001 isn't.
        QVERIFY(config().allows(QUrl("http://127.0.0.1:4000/storage/x")));
        QVERIFY(!config().allows(QUrl("http://127.0.0.1:4001/storage/x")));
        qunsetenv("TAVELLO_BACKEND");
    }

    void aFileReplacesSingleSettings()
    {
        QTemporaryFile file;
        QVERIFY(file.open());
        file.write("webSiteUrl=https://learn.example\n");
        // Closing writes the text out before it is read by name; the file itself lasts as long as
        // the QTemporaryFile.
        file.close();
        qputenv("TAVELLO_CONFIG", file.fileName().toUtf8());
        QVERIFY(parseStoreLink("https://learn.example/i/course/" + id));
        // The file names only the web site, so the backend keeps its built-in value.
        QCOMPARE(config().backendUrl, QUrl("https://backend.tavello.example"));
        qunsetenv("TAVELLO_CONFIG");
    }
};

QTEST_GUILESS_MAIN(LinksTest)
#include "links_test.moc"
