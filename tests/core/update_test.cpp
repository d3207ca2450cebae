/*
 * Checks how UpdateGate finds a newer version, offers it, and downloads and starts its installer.
 * A local server stands in for the real one: release() puts a version into its table, and init()
 * serves a small shell script as the installer. The script writes its arguments into the data
 * folder, which is how a test sees that it ran. The gate works in the background, so the tests
 * call check() or update() and then wait for the state to change.
 */
#include "datafolder.h"
#include "installation.h"
#include "testbackend.h"
#include "updategate.h"

#include <QTest>

/// An installer that notes how it was started.
static const QByteArray installer = "#!/bin/sh\necho \"$@\" > \"$TAVELLO_DATA/started\"\n";

class UpdateTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        // Leaves out the demo data, so the tests put in the releases that they need themselves.
        m_server.emplace(LocalBackendOptions{.demoData = false});
        m_server->serve("/setup.exe", [](const server::HttpRequest &, const server::HttpServer::Answer &answer) {
            answer(server::HttpResponse{.body = installer});
        });
    }

    void cleanup()
    {
        m_server.reset();
        dataFolder().removeRecursively();
    }

    // Parts are compared as numbers, because as text "1.10.0" would come before "1.9.0". A part
    // left out counts as zero, so "1.2" equals "1.2.0".
    void versionsCompareAsNumbers_data()
    {
        QTest::addColumn<QString>("installed");
        QTest::addColumn<QString>("newest");
        QTest::addColumn<QString>("minimum");
        QTest::addColumn<UpdateGate::State>("state");
        QTest::newRow("newer by number") << "1.9.0" << "1.10.0" << "1.0.0" << UpdateGate::Available;
        QTest::newRow("newer than the feed") << "1.10.0" << "1.9.0" << "" << UpdateGate::UpToDate;
        QTest::newRow("the same, written shorter") << "1.2.0" << "1.2" << "1.2" << UpdateGate::UpToDate;
        // There is a newer version here too, but 1.9.9 lies below the minimum 1.10.0, and that
        // weighs more than a mere offer.
        QTest::newRow("too old") << "1.9.9" << "2.0.0" << "1.10.0" << UpdateGate::Required;
        QTest::newRow("no release") << "1.0.0" << "" << "" << UpdateGate::UpToDate;
    }
    void versionsCompareAsNumbers()
    {
        QFETCH(QString, installed);
        QFETCH(QString, newest);
        QFETCH(QString, minimum);
        QTEST(updateState(installed, {newest, minimum}), "state");
    }

    void installs_data()
    {
        QTest::addColumn<QString>("address");
        QTest::addColumn<QByteArray>("sha256");
        QTest::addColumn<bool>("isSigned");
        QTest::addColumn<bool>("starts");
        const QByteArray right = QCryptographicHash::hash(installer, QCryptographicHash::Sha256).toHex();
        // The checksum is given in capitals here and in small letters below, as the case of its
        // digits must not matter.
        QTest::newRow("as announced") << "/setup.exe" << right.toUpper() << true << true;
        QTest::newRow("unsigned") << "/setup.exe" << right << false << false;
        QTest::newRow("other contents") << "/setup.exe" << QByteArray(64, '0') << true << false;
        QTest::newRow("without a checksum") << "/setup.exe" << QByteArray() << true << false;
        QTest::newRow("missing") << "/gone.exe" << right << true << false;
        // A full address stays as it is when it is resolved, while the others are taken as paths
        // on the test server. The checksum and signature would be right, yet nothing may start.
        QTest::newRow("another host") << "http://localhost:1/setup.exe" << right << true << false;
    }
    void installs()
    {
        QFETCH(QString, address);
        QFETCH(QByteArray, sha256);
        QFETCH(bool, isSigned);
        QFETCH(bool, starts);
        release("99.0.0", QUrl(m_server->url()).resolved(address).toString(), sha256);
        auto &gate = shared<UpdateGate>();
        // Takes the place of the real signature check. It also fails for an empty publisher, so
        // the gate has to say whose signature it expects.
        gate.setSignatureCheck([=](const QString &, const QString &publisher) { return isSigned && !publisher.isEmpty(); });
        gate.check();
        // Even the broken releases are offered: what is wrong with them only shows when the
        // download is tried.
        QTRY_COMPARE(int(gate.state()), int(UpdateGate::Available));

        gate.update();
        // Asked first because the download may have ended already, and then later() would really
        // put the offer off. While it runs, later() must change nothing, so the state below is
        // still Available.
        if (gate.downloading())
            gate.later(); // too late
        QTRY_VERIFY(!gate.downloading());
        // The offer stands after a failure too, so the person can try again.
        QCOMPARE(int(gate.state()), int(UpdateGate::Available));
        QCOMPARE(gate.errorText().isEmpty(), starts);
        QFile started(dataFolder().filePath("started"));
        if (starts) {
            // The installer is a process of its own, and the shell makes the file before it fills
            // it. Waiting for the file alone could find it empty.
            QTRY_VERIFY(started.size() > 0);
            QVERIFY(started.open(QIODevice::ReadOnly));
            QCOMPARE(started.readAll(), "/SILENT /SUPPRESSMSGBOXES /NORESTART /CLOSEAPPLICATIONS\n");
        } else {
            // A download that is refused must not stay on the disk, where it could be started
            // later.
            QVERIFY(!QFile::exists(dataFolder().filePath("update/tavello-setup.exe")));
        }
    }

    // Putting off holds for one version: 98.0.0 stays put off until 99.0.0 appears, and that is
    // offered again.
    void anOfferPutOffComesBackWithTheNextVersion()
    {
        auto &gate = shared<UpdateGate>();
        const auto state = [&] { return int(gate.state()); };
        release("98.0.0");
        m_server->disturb({{"call", "rest/app_releases"}, {"drop", true}}); // it looks again by itself
        // Called once, though the first request is dropped, so the offer below can only come from
        // a second try of the gate itself.
        gate.check();
        QTRY_COMPARE(state(), int(UpdateGate::Available));
        gate.later();
        QCOMPARE(state(), int(UpdateGate::PutOff));

        release("99.0.0");
        gate.check();
        QTRY_COMPARE(state(), int(UpdateGate::Available));
        QCOMPARE(gate.newVersion(), "99.0.0");
    }

private:
    // The address and checksum may be left empty by tests that never download. The minimum is the
    // same for all of these releases.
    void release(const QString &version, const QString &address = {}, const QByteArray &sha256 = {})
    {
        m_server->database().run(
            "insert into app_releases (version, minimum_version, download_url, sha256) values (?, '1.0.0', ?, ?)",
            {version, address, QString::fromLatin1(sha256)});
    }

    std::optional<TestBackend> m_server;
};

QTEST_GUILESS_MAIN(UpdateTest)
#include "update_test.moc"
