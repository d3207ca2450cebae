#include "clock.h"
#include "fakeoutside.h"
#include "httpclient.h"
#include "institutionstorage.h"
#include "onedrivefolders.h"
#include "onedrivepanel.h"
#include "resourcestorage.h"
#include "testbackend.h"

#include <QSignalSpy>

class OneDriveTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_service = std::make_unique<TestBackend>();
        m_outside = std::make_unique<FakeOutside>();
        signIn("instructor@demo.test");
    }
    void cleanup()
    {
        // Torn down in the reverse order of init, so the backend outlives the outside world.
        m_outside.reset();
        m_service.reset();
    }

    void aFirstReadingThatFailedIsTriedAgain();
    void saysWhyAFolderIsNotListed();
    void signsInNowhereElse();
    void copiesTheChosenFolder_data()
    {
        // The folder path that the file still has after the drive is disconnected. An empty list
        // makes the course show the file itself.
        QTest::addColumn<QStringList>("folders");
        QTest::addRow("a course shows the file") << QStringList();
        QTest::addRow("its folder") << QStringList{"Clase 1"};
        QTest::addRow("the folder above") << QStringList{"Materiales de clase", "Clase 1"};
    }
    void copiesTheChosenFolder();
    void givesUpAfterAQuarterOfAnHour();

private:
    std::unique_ptr<TestBackend> m_service;
    std::unique_ptr<FakeOutside> m_outside;
};

void OneDriveTest::aFirstReadingThatFailedIsTriedAgain()
{
    // Only one call is dropped. The test asks for no reload, so the panel has to recover by
    // itself.
    m_service->disturb({{"call", "rest/onedrive_connections"}, {"times", 1}, {"drop", true}});
    OneDrivePanelState panel;
    QTRY_VERIFY(!panel.failure().isEmpty());
    QTRY_VERIFY(panel.loaded());
    QCOMPARE(panel.failure(), "");
    QVERIFY(!panel.connected());
}

void OneDriveTest::saysWhyAFolderIsNotListed()
{
    m_service->disturb({{"call", "functions/onedrive-manage"},
        {"fail", QJsonObject{{"status", 404}, {"body", QJsonObject{{"error", "not_found"}}}}}});
    // The object is const and nothing is called to start it, so making it has to begin the
    // reading.
    const OneDriveFolders drive;
    QTRY_COMPARE(drive.reading().failure(), "Esa carpeta ya no está en tu OneDrive.");
}

void OneDriveTest::signsInNowhereElse()
{
    // The call succeeds, but its link leads to a foreign host. That has to count as no link, and
    // nothing may be opened.
    m_service->disturb({{"call", "functions/onedrive-start"},
        {"fail", QJsonObject{{"status", 200}, {"body", QJsonObject{{"url", "https://login.other.example/"}}}}}});
    OneDrivePanelState panel;
    QTRY_VERIFY(panel.loaded());
    panel.connectDrive();
    QTRY_COMPARE(panel.changing().failure(), "Microsoft no devolvió el enlace.");
    QVERIFY(m_outside->opened.isEmpty());
}

void OneDriveTest::copiesTheChosenFolder()
{
    OneDrivePanelState panel;
    QTRY_VERIFY(panel.loaded());
    const QSignalSpy signedIn(&panel, &OneDrivePanelState::signedIn);
    panel.connectDrive();
    QTRY_COMPARE(m_outside->opened.size(), 1);
    // Plays the user accepting in the browser, without which signedIn would not arrive.
    wait(shared<HttpClient>().get(QNetworkRequest(QUrl(m_outside->opened.first().toString() + "&decision=accept"))));
    QTRY_COMPARE(signedIn.size(), 1);

    OneDriveFolders drive;
    QTRY_COMPARE(drive.folders().size(), 3);
    QVERIFY(drive.isTop());
    drive.open(drive.folders().first());
    QCOMPARE(drive.folder(), "Materiales de clase");
    QTRY_VERIFY(drive.reading().loaded);
    const QSignalSpy chosen(&drive, &OneDriveFolders::chosen);
    drive.choose();
    QTRY_COMPARE(chosen.size(), 1);

    const QSignalSpy changes(&shared<ResourceChanges>(), &ResourceChanges::happened);
    server::Database &database = m_service->database();
    // A first synchronization must have ended before the refresh, or the panel could still read a
    // connection without results.
    QTRY_VERIFY(!database.value("select last_sync_at from onedrive_connections").isNull());
    panel.refresh();
    QTRY_VERIFY(panel.connection().hasFolder() && !panel.syncing());
    QVERIFY(!changes.isEmpty());
    QStringList skipped;
    for (const QVariant &group : panel.skipped())
        skipped.append(group.toMap()["state"].toString());
    QCOMPARE(skipped, (QStringList{"not_allowed", "too_large"}));

    const ResourceLibrary library = wait(loadResourceLibrary());
    const auto plan = std::ranges::find(library.files, "Planta de referencia.pdf", &ResourceFile::name);
    QVERIFY(plan != library.files.end() && plan->isSynced && plan->size > 0);
    QCOMPARE(library.pathOf(plan->folderId).join('/'), "Materiales de clase/Clase 1");

    // The copy is for reading.
    QVERIFY(isReadOnly(library, plan->folderId));
    QCOMPARE(failureOf(deleteResourceFile(plan->id)).code, "onedrive_managed");
    QVERIFY(errorUserText(failureOf(renameResourceFile(plan->id, "Otro.pdf"))).startsWith("Este archivo viene de OneDrive"));
    QVERIFY(failureOf(createResourceFolder("Nueva", plan->folderId)).code != "none");

    // What a course shows stays when the drive goes, and its students can open it.
    QFETCH(QStringList, folders);
    // For the empty list this searches for an empty name and may give end(), so shown is
    // dereferenced below only when there are folders.
    const auto shown = std::ranges::find(library.folders, folders.value(0), &ResourceFolder::name);
    const QString fileId = plan->id;
    database.setClaims({});
    database.run(
        "update courses set course_files = json_array(?) where id like 'c0%01'", {folders.isEmpty() ? fileId : shown->id});
    panel.disconnectDrive();
    QTRY_VERIFY(!panel.disconnecting().busy && !panel.connected());
    const ResourceLibrary left = wait(loadResourceLibrary());
    const auto kept = std::ranges::find(left.files, fileId, &ResourceFile::id);
    QVERIFY(kept != left.files.end());
    // When the course shows "Clase 1", that folder moves up to the top, because "Materiales de
    // clase" goes. When it shows the upper folder, both stay. A file shown alone ends up in no
    // folder.
    QCOMPARE(left.pathOf(kept->folderId), folders);
    QVERIFY(std::ranges::none_of(left.files, &ResourceFile::isSynced));
    QVERIFY(std::ranges::none_of(left.folders, &ResourceFolder::isSynced));
    signIn("estudiante@demo.test");
    QVERIFY(wait(getInstitutionFileDownloadUrl(fileId)).isValid());
}

void OneDriveTest::givesUpAfterAQuarterOfAnHour()
{
    // Stopped before the panel exists, so that time passes for it only through advance.
    StoppedClock clock;
    OneDrivePanelState panel;
    QTRY_VERIFY(panel.loaded());
    panel.connectDrive();
    // The sign-in has to be waiting before the clock jumps, or the 16 minutes would not count
    // against it.
    QTRY_COMPARE(panel.property("signIn").toInt(), OneDrivePanelState::Waiting);
    clock.advance(std::chrono::minutes(16));
    QTRY_COMPARE(panel.property("signIn").toInt(), OneDrivePanelState::Expired);
}

QTEST_MAIN(OneDriveTest)
#include "onedrive_test.moc"
