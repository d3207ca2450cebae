/*
 * Tests the resource library from its folder tree to uploads, the picker, downloads, previews and
 * the reading of texts. Tests act through the screen and picker states, the shared upload queue or
 * the plain request functions, and often check the result by SQL in the backend's own database.
 * Every test has its own backend with the instructor signed in, while the directory of local files
 * is shared by the whole run. Faults are planned with disturb before the call they concern: "lose"
 * lets the backend do the work and withholds the answer, and "hold" keeps a call open until
 * calmDown.
 */
#include "clock.h"
#include "decoder.h"
#include "fakeoutside.h"
#include "filedownloads.h"
#include "filepreview.h"
#include "resourcepicker.h"
#include "resourcesscreen.h"
#include "resourceuploads.h"
#include "snackbars.h"
#include "testbackend.h"
#include "userstores.h"

#include <QQmlComponent>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickWindow>
#include <QTemporaryDir>

using namespace std::chrono_literals;

static const QString templates = "f3000000-0000-4000-8000-000000000003"; // a folder that the instructor has made
static const QString housePlans = "f1000000-0000-4000-8000-000000000001"; // which a published course shows

class ResourcesTest : public QObject {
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
        m_outside.reset();
        m_service.reset();
    }

    void findsItsWay();
    void theWayBackLeadsToTheFolder();
    void uploadsGoWhereTheyBegan();
    void anUploadOutlivesItsFolder();
    void uploadsGoOnAtTheNextStart_data();
    void uploadsGoOnAtTheNextStart();
    void aLongUploadOutlivesItsLinks();
    void anotherFileOfThatNameIsNotTheSame();
    void nothingIsUploadedForTheNextUser();
    void whatReachesNothingFails();
    void noFolderEntersItself();
    void whatACourseUsesStays();
    void findsTheFolderOfACourse();
    void pickerUploadsAndSelects();
    void pickerLeavesNoHalfFile();
    void whatAClosedPickerSendsArrives();
    void putsAPictureIntoAText();
    void aFailedDownloadIsTold();
    void showsFiles();
    void readsTexts_data();
    void readsTexts();
    void endsTextsThatTurnAllTheTime();

private:
    // Gives the result as text whatever its type, so counts are compared with strings such as "1".
    QString value(const QByteArray &sql, const QList<QJsonValue> &values = {}) const
    {
        return m_service->database().value(sql, values).toVariant().toString();
    }
    /// What lies in a folder, by the storage's own account.
    QString inside(const QString &folderId) const
    {
        // The inner select sorts before the names are joined. Capitals come before small letters,
        // so "Rótulo" stands ahead of "fin.txt" in the expected lists.
        return value("select group_concat(original_name, ', ') from (select * from org_storage_files "
                     "where folder_id = ? order by original_name)",
            {folderId});
    }
    QString file(const QString &name, qsizetype size)
    {
        // Opening for writing empties a file of that name left by an earlier test. A size of 0
        // gives an empty file, and a failure to write ends the whole run.
        QFile file(m_files.filePath(name));
        if (!file.open(QFile::WriteOnly) || file.write(QByteArray(size, 'x')) != size)
            qFatal("%s", qPrintable(file.errorString()));
        return file.fileName();
    }
    // Looks only at the rows on show, so the state must have loaded and stand in the right folder.
    // A missing name ends the run instead of returning an empty row.
    static ResourceRow row(ResourcesScreenState &state, const QString &name)
    {
        for (const ResourceRow &row : state.rows()->shown()) {
            if (row.name == name)
                return row;
        }
        qFatal("There is no %s", qPrintable(name));
    }

    // Made once with the test object and not renewed by init, so names recur between tests.
    QTemporaryDir m_files;
    std::unique_ptr<TestBackend> m_service;
    std::unique_ptr<FakeOutside> m_outside;
};

void ResourcesTest::findsItsWay()
{
    const auto folder = [](const char *id, const char *parent, const char *name, const char *kind = "") {
        return ResourceFolder{.id = id, .name = name, .parentId = parent, .courseId = {}, .systemKind = kind};
    };
    ResourceLibrary library;
    // The folders "g" and "h" are each other's parent, a circle that following the parents would
    // never leave. The others are listed out of order so that sorting shows.
    library.folders = {folder("a", "", "Zeta"), folder("b", "", "Árbol"), folder("c", "b", "Clase 10"),
        folder("d", "b", "clase 2"), folder("e", "", "Zona OneDrive", "onedrive_root"), folder("f", "", "Zzz", "courses_root"),
        folder("g", "h", "Rueda"), folder("h", "g", "Rueda")};
    const auto names = [](const auto &records) {
        QStringList names;
        for (const auto &record : records)
            names.append(record.name);
        return names.join(", ");
    };
    // The two system folders come first, the courses before OneDrive, whatever their names. The
    // rest sort by language, so "Á" comes before "Z", which plain character codes would reverse.
    QCOMPARE(names(library.foldersIn({})), "Zzz, Zona OneDrive, Árbol, Zeta");
    // Case is ignored and digits count as numbers: 2 comes before 10.
    QCOMPARE(names(library.foldersIn("b")), "clase 2, Clase 10");
    QCOMPARE(library.pathOf("c").join('/'), "Árbol/Clase 10");
    QCOMPARE(library.pathOf("g").size(), 50); // ends, although it goes round in a circle
    // A folder counts as within itself, and the circle is walked only once.
    QCOMPARE(library.within("g"), (QSet<QString>{"g", "h"}));
}

void ResourcesTest::theWayBackLeadsToTheFolder()
{
    ResourcesScreenState screen;
    QTRY_VERIFY(screen.rows()->count() > 2);
    QSignalSpy opened(&screen, &ResourcesScreenState::opened);
    // A copy, because the rows are replaced as soon as another folder opens.
    const ResourceRow courses = screen.rows()->shown()[0];
    screen.open(screen.rows()->shown()[1].itemId);
    screen.goUpTo(0);
    screen.open(courses.itemId);
    screen.open(screen.rows()->shown()[2].itemId);
    screen.goUpTo(1);
    screen.goUpTo(0);
    QList<int> rows;
    for (const QVariantList &row : opened)
        rows.append(row[0].toInt());
    // Entering a folder reports row 0, and going back reports the row of the folder just left. So
    // opening row 1 gives 0 and returning gives 1. Opening the courses and then their row 2 gives
    // 0 and 0, and the two steps back give 2 and 0.
    QCOMPARE(rows, (QList{0, 1, 0, 0, 2, 0}));

    opened.clear();
    screen.createFolder("Zócalos");
    QTRY_COMPARE(opened.size(), 1);
    // The signal must name the row at which the new folder was sorted in, not simply the first or
    // the last.
    QCOMPARE(screen.rows()->shown()[opened[0][0].toInt()].name, "Zócalos");
}

void ResourcesTest::uploadsGoWhereTheyBegan()
{
    ResourcesScreenState state;
    QTRY_VERIFY(state.reading().loaded);
    state.open(templates);
    // These are the files that the file dialog will return. 21 << 20 is 22,020,096 bytes, which is
    // large enough to be sent in parts and finished by complete-upload.
    m_outside->answers = {
        file("lleno.txt", 10), file("nota.txt", 10), file("programa.exe", 10), file("planos.pdf", 21 << 20), file("fin.txt", 10)};
    // The first fault meets lleno.txt, the first file in the queue, and the second meets
    // planos.pdf when its parts are to be joined.
    m_service->disturb({{"call", "functions/org-storage-upload"}, {"fail", QJsonObject{{"status", 507}}}});
    m_service->disturb({{"call", "functions/org-storage-complete-upload"}, {"drop", true}});
    auto &uploads = shared<ResourceUploads>();
    // An hour keeps the queue from trying again by itself, so the interrupted state stays to be
    // examined until retry is called.
    uploads.firstPause = 1h;
    state.upload();
    // The user leaves the folder while the files are still going. They must arrive in the one
    // where the upload began.
    state.goUpTo(0);

    const QStringList refused{"lleno.txt: El almacenamiento no tiene más lugar.", "programa.exe: No se pueden subir programas."};
    QTRY_COMPARE(uploads.property("message"), "Sin conexión. La subida sigue sola cuando vuelva.");
    // The queue stands at its fourth file, planos.pdf. A refused file is noted and passed over,
    // but a lost connection stops the queue, so fin.txt has not had its turn.
    QCOMPARE(uploads.number(), 4);
    QCOMPARE(uploads.count(), 5);
    QCOMPARE(uploads.failures(), refused);

    // The parts that are there already aren't sent again.
    m_service->database().run("create temp table sent as select id from files");
    uploads.retry();
    QTRY_VERIFY(!uploads.isBusy());
    // The retry takes up the refused files as well. lleno.txt now finds room, while the program is
    // refused again and alone remains.
    QCOMPARE(uploads.failures(), refused.mid(1));
    QCOMPARE(inside(templates), "Rótulo del instituto.pdf, fin.txt, lleno.txt, nota.txt, planos.pdf");
    // The three new rows match the files that the retry finished: lleno.txt, planos.pdf and
    // fin.txt. Parts stored a second time would add to them.
    QCOMPARE(value("select count(*) from files where id not in (select id from sent)"), "3");
}

void ResourcesTest::anUploadOutlivesItsFolder()
{
    ResourceUploads &uploads = shared<ResourceUploads>();
    // No folder has this id, as if it had been deleted after the upload was begun.
    uploads.add({file("nota.txt", 10)}, {"f3000000-0000-4000-8000-0000000000ff", {}, {}, {}});
    QTRY_COMPARE(uploads.failures(), QStringList("nota.txt: La carpeta no existe o no es tuya."));
    uploads.retry();
    QTRY_VERIFY(!uploads.isBusy());
    QCOMPARE(uploads.failures(), QStringList());
    // The retry drops the missing folder and stores the file outside any folder, exactly once.
    QCOMPARE(value("select count(*) from org_storage_files where original_name = 'nota.txt' and folder_id is null"), "1");
}

void ResourcesTest::uploadsGoOnAtTheNextStart_data()
{
    QTest::addColumn<QString>("function");
    // With "drop" the work is still to be done at the next start. With "lose" it is already done,
    // and the next start has to find that out instead of storing the file twice.
    QTest::addColumn<QString>("fault");
    QTest::newRow("in parts") << "complete-upload" << "drop";
    QTest::newRow("in parts, without an answer") << "complete-upload" << "lose";
    QTest::newRow("in one, without an answer") << "upload" << "lose";
}

void ResourcesTest::uploadsGoOnAtTheNextStart()
{
    QFETCH(QString, function);
    QFETCH(QString, fault);
    const QString user = backend().currentUserId();
    shared<ResourceUploads>().start(user);
    // Holds off the automatic retry, so the upload is still unfinished when the shared objects go.
    // The setting goes with them and does not slow down the second start.
    shared<ResourceUploads>().firstPause = 1h;
    m_service->disturb({{"call", "functions/org-storage-" + function}, {fault, true}});
    // The size decides the path: 1000 bytes go in one "upload" call, 21 MiB go in parts.
    shared<ResourceUploads>().add(
        {file("planos.pdf", function == "upload" ? 1000 : 21 << 20), file("fin.txt", 10)}, {templates, {}, {}, {}});
    QTRY_VERIFY(!shared<ResourceUploads>().property("message").toString().isEmpty());
    // Stands for closing the program. Only what the queue has saved outside these objects can
    // bring the upload back.
    deleteSharedObjects();
    if (function == "complete-upload" && fault == "lose")
        QVERIFY(QFile::remove(m_files.filePath("planos.pdf"))); // what has arrived is the only copy

    signIn("coordinacion@demo.test");
    shared<ResourceUploads>().start(backend().currentUserId());
    // Unfinished uploads belong to the user who began them, so another user on the same computer
    // must not continue them.
    QVERIFY(!shared<ResourceUploads>().isBusy());
    signIn("instructor@demo.test");
    shared<ResourceUploads>().start(user);
    QTRY_VERIFY(!shared<ResourceUploads>().isBusy());
    QCOMPARE(shared<ResourceUploads>().failures(), QStringList());
    // Each name appears once, so the resumed upload recognized what had already arrived.
    QCOMPARE(inside(templates), "Rótulo del instituto.pdf, fin.txt, planos.pdf");
}

void ResourcesTest::aLongUploadOutlivesItsLinks()
{
    StoppedClock clock;
    bool isLate = false;
    const InstitutionUploadReport report{.progress =
                                             [&](double part) {
                                                 // The exchange lets the clocks jump only once,
                                                 // although progress is reported many times. The zero
                                                 // timer puts the jump off until the progress
                                                 // callback has returned.
                                                 if (part > 0.4 && !std::exchange(isLate, true)) // the first part is there
                                                     QTimer::singleShot(0, this, [&] {
                                                         // One second more than an hour, on the client's
                                                         // clock and the backend's together, so both agree
                                                         // that links given at the start are old.
                                                         clock.advance(3601s);
                                                         m_service->disturb({{"clock_offset_s", 3601}});
                                                     });
                                             },
        .started = {}};
    wait(uploadResource(file("planos.pdf", 21 << 20), templates, report));
    QCOMPARE(value("select size_bytes from org_storage_files where original_name = 'planos.pdf' and status = 'ready'"),
        QString::number(21 << 20));
}

void ResourcesTest::anotherFileOfThatNameIsNotTheSame()
{
    // The path is used again below for other content with the same name and the same 10 bytes, so
    // neither name nor size can tell the two files apart.
    const StartedUpload upload{.upload = {.path = file("nota.txt", 10), .folderId = templates}, .fileId = {}};
    const QString stored = wait(uploadResource(upload.upload.path, templates, {}));
    QCOMPARE(wait(findUploadedResource(upload)), stored);
    QFile written(upload.upload.path);
    QVERIFY(written.open(QFile::WriteOnly) && written.write("0123456789") == 10);
    written.close();
    // An empty id means that no stored file matches. Taking the old one for this file would lose
    // the new content.
    QCOMPARE(wait(findUploadedResource(upload)), "");
}

void ResourcesTest::nothingIsUploadedForTheNextUser()
{
    const QString before = value("select count(*) from org_storage_files");
    // Holds the request for uno.txt on its way while the user changes, so dos.txt is still waiting
    // its turn.
    m_service->disturb({{"call", "functions/org-storage-upload"}, {"hold", true}});
    shared<ResourceUploads>().add({file("uno.txt", 10), file("dos.txt", 10)}, {templates, {}, {}, {}});
    m_service->waitUntilDisturbed();
    // The stores must stop before the next user signs in, or the queue would go on under that
    // user's session.
    stopUserStores();
    signIn("coordinacion@demo.test");
    m_service->calmDown();
    QVERIFY(!shared<ResourceUploads>().isBusy());
    QCOMPARE(value("select count(*) from org_storage_files where original_name = 'dos.txt'"), "0");
    // uno.txt may have arrived, since its request was already out. Hence one file more is allowed,
    // but not two.
    QVERIFY(value("select count(*) from org_storage_files").toInt() <= before.toInt() + 1);
}

void ResourcesTest::whatReachesNothingFails()
{
    ResourcesScreenState state;
    QTRY_VERIFY(state.reading().loaded);
    // The rows are taken before the database loses them, so the screen goes on acting on ids that
    // no longer exist.
    const ResourceRow folder = row(state, "Plantillas");
    const ResourceRow photos = row(state, "Fotos de obra.pdf");
    m_service->database().setClaims({});
    m_service->database().run("delete from resource_folders where id = ?", {folder.itemId});
    m_service->database().run("delete from org_storage_files where id = ?", {photos.itemId});

    // Hides the general failureOf inside this test. It starts a change on the screen, waits until
    // it is over and returns its message, which would be empty if a change that reached nothing
    // passed for a success.
    const auto failureOf = [&state](const std::function<void()> &act) {
        act();
        waitUntil([&state] { return !state.changing().busy; });
        return state.changing().failure();
    };
    QVERIFY(failureOf([&] { state.renameFolder(folder.itemId, "Modelos"); }).startsWith("No se pudo renombrar la carpeta"));
    QVERIFY(failureOf([&] { state.moveFolder(folder.itemId, {}); }).startsWith("No se pudo mover la carpeta"));
    QVERIFY(failureOf([&] { state.renameFile(photos.itemId, "Fotos.pdf"); }).startsWith("No se pudo renombrar el archivo"));
    QVERIFY(failureOf([&] { state.moveFile(photos.itemId, {}); }).startsWith("No se pudo mover el archivo"));
}

void ResourcesTest::noFolderEntersItself()
{
    // The folder is made but the answer never comes. Creating it must still give the id, and
    // trying again must not make a second "Adentro", which the count below checks.
    m_service->disturb({{"call", "rest/resource_folders"}, {"method", "POST"}, {"times", 1}, {"lose", true}});
    const QString inner = wait(createResourceFolder("Adentro", templates));
    QCOMPARE(m_service->database().value("select count(*) from resource_folders where name = 'Adentro'").toInt(), 1);
    const QString innermost = wait(createResourceFolder("Más adentro", inner));
    ResourcesScreenState state;
    QTRY_VERIFY(state.reading().loaded);
    QStringList targets;
    for (const QVariant &target : state.targets(templates))
        targets.append(target.toMap()["name"].toString());
    QCOMPARE(targets, QStringList{""}); // neither itself, nor what it holds, nor the courses

    // Another computer may have moved them since.
    for (const QString &target : {templates, innermost})
        QVERIFY(failureOf(moveResourceFolder(templates, target)).code != "none");
    // Moving up within the same branch closes no circle and stays allowed.
    wait(moveResourceFolder(innermost, templates));
    QCOMPARE(value("select parent_id from resource_folders where id = ?", {innermost}), templates);
}

void ResourcesTest::whatACourseUsesStays()
{
    ResourcesScreenState state;
    QTRY_VERIFY(state.reading().loaded);
    // The words are searched one by one: "patio casa" finds a name in which "casa" comes first.
    state.rows()->setSearch("patio casa");
    QVERIFY(row(state, "Planos de la casa patio.pdf").courses.contains("Modelado de edificios desde cero"));
    QCOMPARE(failureOf(deleteResourceFile(housePlans)).code, "resource_in_use");

    // A course shows a whole folder of another instructor.
    signIn("paula.gimenez@demo.test");
    const QString shown = "f3000000-0000-4000-8000-000000000004";
    QCOMPARE(
        errorUserText(failureOf(deleteResourceFolder(shown))), "Un curso usa esta carpeta. Sacala del curso antes de borrarla.");
    QVERIFY(!inside(shown).isEmpty());
    // Signing in alone does not start the stores, and the screen needs the teacher's courses to
    // say which ones show a folder. They are stopped again before the next user signs in.
    startTeachingStores(backend().currentUserId());
    ResourcesScreenState others;
    const auto nameOf = [&](const QString &id) {
        return value("select name from resource_folders where id = '" + id.toUtf8() + "'");
    };
    // The test for loading has to come first, because row() ends the run when the name is not on
    // show yet.
    QTRY_VERIFY(others.reading().loaded && !row(others, nameOf(shown)).courses.isEmpty());
    others.open(shown);
    QVERIFY(!others.rows()->shown().first().showing.isEmpty());
    stopUserStores();

    signIn("instructor@demo.test");
    // Only the answers get lost.
    const QString photos = value("select id from org_storage_files where original_name = 'Fotos de obra.pdf'");
    for (const char *call : {"rpc/rename_resource", "rpc/move_resources", "functions/org-storage-delete-file"})
        m_service->disturb({{"call", call}, {"times", 1}, {"lose", true}});
    // The extension is kept although the new name leaves it out. Here and in the next two calls, a
    // repeat that finds the work done must count as a success.
    QCOMPARE(wait(renameResourceFile(photos, "Obra")), "Obra.pdf");
    wait(moveResourceFile(photos, templates));
    wait(deleteResourceFile(photos));

    // Files stay when their folder goes.
    wait(deleteResourceFolder(templates));
    QCOMPARE(value("select count(*) from org_storage_files where original_name = 'Rótulo del instituto.pdf' "
                   "and file_type = 'resource' and folder_id is null"),
        "1");
}

void ResourcesTest::findsTheFolderOfACourse()
{
    // It is made when there is none yet.
    const QString course = "c0000000-0000-4000-8000-000000000002";
    const QString folder = wait(courseFolderOf(course));
    QCOMPARE(value("select course_id from resource_folders where id = ?", {folder}), course);
    // Asking again gives the same folder and makes no second one.
    QCOMPARE(wait(courseFolderOf(course)), folder);
    QCOMPARE(wait(courseFolderOf("ninguno")), "");

    // Spaces around the name and its case are ignored, so the existing folder is found.
    QCOMPARE(wait(folderNamed(" PLANTILLAS ")), templates);
    // A blank name stands for "Sin curso", which is made on first use and found again afterwards.
    const QString made = wait(folderNamed(" "));
    QCOMPARE(value("select name from resource_folders where id = ?", {made}), "Sin curso");
    QCOMPARE(wait(folderNamed("sin curso")), made);
}

void ResourcesTest::pickerUploadsAndSelects()
{
    ResourcePicker picker;
    picker.setProperty("imagesOnly", true);
    m_service->disturb({{"call", "rest/resource_folders"}, {"times", 1}, {"drop", true}});
    picker.start("c0000000-0000-4000-8000-000000000001", {});
    QTRY_VERIFY(!picker.reading().failure().isEmpty());
    picker.reload();
    QTRY_COMPARE(picker.folderName(), "Modelado de edificios desde cero");
    QCOMPARE(picker.count(), 0); // its plans are no picture

    m_outside->answers = {file("uno.png", 0), file("dos.exe", 10), file("tres.png", 0)};
    // Replaces the empty files with real pictures of 8 by 8 pixels. The program between them is
    // left as it is.
    for (const QString &picture : {m_outside->answers[0], m_outside->answers[2]})
        QVERIFY(QImage(8, 8, QImage::Format_RGB32).save(picture));
    picker.upload();
    // Leaves the folder while the upload runs. The pictures must still go into the course's
    // folder.
    picker.open({});
    QTRY_VERIFY(!picker.uploading().busy);
    QCOMPARE(picker.uploading().failure(), "dos.exe: Elegí una imagen PNG, JPG o WEBP.");
    // The refused program does not stop the pictures on either side of it, and both are selected
    // when they arrive.
    QCOMPARE(picker.chosen().size(), 2);
    QVERIFY(inside("f3000000-0000-4000-8000-000000000002").contains("tres.png, uno.png"));
}

void ResourcesTest::pickerLeavesNoHalfFile()
{
    ResourcePicker picker;
    m_service->disturb({{"call", "rest/resource_folders"}, {"fail", QJsonObject{{"status", 500}}}});
    picker.start({}, " plantillas ");
    QTRY_VERIFY(!picker.reading().failure().isEmpty());
    // The reload has to remember the name given to start, since the folder was not found the first
    // time.
    picker.reload();
    QTRY_COMPARE(picker.folderName(), "Plantillas");

    m_service->disturb({{"call", "functions/org-storage-complete-upload"}, {"drop", true}});
    const QString plans = file("planos.pdf", 21 << 20);
    // The first round loses the connection when the parts are to be joined, and the picker tells
    // this at once instead of waiting. The second sends the same file again and passes.
    for (const QString &failure : {"planos.pdf: No hay conexión con el servidor. Revisá tu internet y probá de nuevo.", ""}) {
        m_outside->answers = {plans};
        picker.upload();
        QTRY_VERIFY(!picker.uploading().busy);
        QCOMPARE(picker.uploading().failure(), failure);
    }
    // The file stands there once, so the broken attempt left nothing beside it.
    QTRY_COMPARE(inside(templates), "Rótulo del instituto.pdf, planos.pdf");
}

void ResourcesTest::whatAClosedPickerSendsArrives()
{
    auto picker = std::make_unique<ResourcePicker>();
    picker->start({}, "plantillas");
    QTRY_COMPARE(picker->folderName(), "Plantillas");
    m_outside->answers = {file("uno.pdf", 10), file("vacío.pdf", 0), file("dos.pdf", 10)};
    picker->upload();
    QVERIFY(picker->uploading().busy);
    // The picker goes in the middle of its upload. The files still have to arrive, and with no
    // picker left to show it, the failure is told in the snack bar.
    picker.reset();
    QTRY_COMPARE(snackBars().current().text, "vacío.pdf: El archivo está vacío.");
    // Compared without waiting, so the message may come only after the last file has been stored.
    QCOMPARE(inside(templates), "Rótulo del instituto.pdf, dos.pdf, uno.pdf");
}

void ResourcesTest::putsAPictureIntoAText()
{
    const QString picture = wait(uploadResource(file("corte.png", 10), templates));
    QQmlEngine engine;
    engine.addImportPath("qrc:/qt/qml");
    QQuickWindow window;
    window.show();
    QQmlComponent component(&engine);
    component.setData("import Tavello\nRichTextField { images: true; deltaKey: 'delta'; textKey: 'text' }", QUrl());
    // Declared after the engine, the window and the component, so it is destroyed before them.
    const std::unique_ptr<QQuickItem> field(qobject_cast<QQuickItem *>(component.create()));
    QVERIFY2(field, qPrintable(component.errorString()));
    field->setParentItem(window.contentItem());

    QMetaObject::invokeMethod(field.get(), "pickImage");
    auto *picker = field->findChild<ResourcePicker *>();
    QTRY_VERIFY(picker->reading().loaded);
    picker->toggle(picture);
    // Walks up from the picker to the first object that has a tryAccept() method, which is taken
    // for the dialog. The loop has no other end, so the picker must sit inside such an object.
    QObject *dialog = picker;
    while (dialog->metaObject()->indexOfMethod("tryAccept()") < 0)
        dialog = dialog->parent();
    QMetaObject::invokeMethod(dialog, "tryAccept");
    QTRY_VERIFY(qvariant_cast<QObject *>(field->property("editor"))->property("json").toString().contains(picture));
}

void ResourcesTest::aFailedDownloadIsTold()
{
    m_outside->downloads = m_files.path();
    FileDownloads downloads;
    // No file has this id, so the download fails and its message is the first one on show.
    downloads.download("gone", "Techos.pdf");
    QTRY_VERIFY(snackBars().showing());
    downloads.download(housePlans, "Planos.pdf");
    QTRY_COMPARE(downloads.downloaded(), QStringList(housePlans));
    // The success that follows does not push the failure away. It waits behind it and appears when
    // the failure is closed.
    QVERIFY(snackBars().current().text.startsWith("Techos.pdf: "));
    snackBars().close();
    QCOMPARE(snackBars().current().text, "Planos.pdf guardado en Descargas.");

    FileDownloads others;
    others.download(housePlans, "Cortes.pdf");
    QTRY_COMPARE(others.downloaded(), QStringList(housePlans));
    // Nobody closed the earlier success, yet the newer one is on show: it takes the other's place
    // instead of queuing behind it.
    QCOMPARE(snackBars().current().text, "Cortes.pdf guardado en Descargas.");
}

void ResourcesTest::showsFiles()
{
    // The capitals in the extension must not keep the file from being shown as a PDF.
    const StoredFile plans{.id = housePlans, .name = "Planos.PDF", .size = 2000, .folder = {}};
    const StoredFile archive{.id = "a", .name = "Obra.zip", .size = 2000, .folder = {}};
    // One byte more than 60 MiB, which is 62,914,560 bytes.
    const StoredFile large{.id = "b", .name = "Obra.pdf", .size = 62'914'561, .folder = {}};
    const StoredFile unready{.id = "c", .name = "Obra.png", .size = 1, .folder = {}, .isReady = false};
    FilePreviewState preview;
    preview.show({archive, large, unready}, plans);
    // The file to begin with is not in the list, so it is added to the three others.
    QCOMPARE(preview.count(), 4);
    QTRY_VERIFY(preview.reading().loaded);
    const auto pages = preview.property("pages").value<OpenPdf>();
    QVERIFY(pages.count() > 0);
    // The ratio is height to width, so a page 300 pixels wide keeps its shape.
    const QImage page = Platform::Decoder().drawPdfPage(pages.file, 0, {300, int(300 * pages.ratio(0))});
    QImage blank(page.size(), page.format());
    blank.fill(Qt::white);
    // The pixel near the corner must be white paper, while the page as a whole must differ from an
    // empty one. Together they show that something was drawn on a white ground.
    QCOMPARE(page.pixel(1, 1), blank.pixel(1, 1));
    QVERIFY(page != blank);

    QList<int> views;
    for (int i = 0; i < 4; ++i) {
        views.append(preview.view());
        // Stepping back from the first file goes round to the last, so the views come as plans,
        // unready, large and archive. The fourth step returns to the plans, which are loaded again
        // below.
        preview.step(-1);
    }
    QCOMPARE(views,
        (QList<int>{
            FilePreviewState::Pages, FilePreviewState::Unfinished, FilePreviewState::TooLarge, FilePreviewState::Unknown}));

    // What was on its way for another file shows nothing.
    m_service->disturb({{"call", "functions/org-storage-download"}, {"hold", true}});
    preview.load();
    m_service->waitUntilDisturbed();
    preview.step(1);
    m_service->calmDown();
    // The held answer arrives after the step to another file. It must be thrown away without
    // leaving pages or a failure there.
    QCOMPARE(preview.property("pages").value<OpenPdf>().count(), 0);
    QCOMPARE(preview.reading().failure(), "");
}

void ResourcesTest::readsTexts_data()
{
    QTest::addColumn<QByteArray>("content");
    QTest::newRow("UTF-8") << QByteArray("\xc3\xb1\xe2\x82\xac");
    QTest::newRow("with a mark") << QByteArray("\xef\xbb\xbf\xc3\xb1\xe2\x82\xac");
    // These two bytes are not valid UTF-8, so the decoder has to fall back to the Windows-1252
    // reading, where they are the same two characters.
    QTest::newRow("of old programs") << QByteArray("\xf1\x80");
    // The length is given because the text holds a zero byte, at which the array would otherwise
    // end after three bytes.
    QTest::newRow("UTF-16") << QByteArray("\xff\xfe\xf1\0\xac\x20", 6);
}

void ResourcesTest::readsTexts()
{
    QFETCH(QByteArray, content);
    QCOMPARE(decodeText(content), "ñ€");
}

void ResourcesTest::endsTextsThatTurnAllTheTime()
{
    const QString marks = QString("\u200fa").repeated(100'000), hebrew = QString("\u05d0\u05d1 \u05d2, abc 12 ").repeated(1000);
    QVERIFY(shownLength(marks) < 10'000);
    // The 13 characters repeated 1000 times make 13,000, more than the limit tested above, and all
    // are shown. So the cut depends on how often the direction turns, not on length alone.
    QCOMPARE(shownLength(hebrew), hebrew.size());
}

QTEST_MAIN(ResourcesTest)
#include "resources_test.moc"
