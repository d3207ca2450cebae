/*
 * Tests the states behind an institution's settings, logos and plan, together with the geometry
 * for cropping a logo. The page state keeps typed texts apart from stored ones, and the tests
 * change the database or fail a call in between to see that neither overwrites the other wrongly.
 * The logo state works on one institution and variant, and reports a new address by a signal that
 * the test passes on to the page.
 */
#include "institutionsettings.h"

#include "fakeoutside.h"
#include "institutioncontextstore.h"
#include "institutionlogo.h"
#include "institutionplan.h"
#include "logocrop.h"
#include "money.h"
#include "snackbars.h"
#include "testbackend.h"
#include "userstores.h"

#include <QPainter>
#include <QTemporaryDir>

class InstitutionSettingsTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init() { m_service = std::make_unique<TestBackend>(); }
    void cleanup() { m_service.reset(); }

    void keepsWhatSomebodyTypes_data();
    void keepsWhatSomebodyTypes();
    void writesOnlyWhatWasChanged();
    void changesTheLogoOfTheRightInstitution();
    void storesALogoThoughItsPageIsLeft();
    void knowsNoLimitThatItCouldNotRead();
    void pullsCornersWithinThePicture_data();
    void pullsCornersWithinThePicture();

private:
    // Called by the tests rather than by init(), so that a fault can be in place before anybody
    // signs in. On return the shared store has an institution, which valueOf() and the page need.
    static void work(const QString &email)
    {
        signIn(email);
        startOwnStores(backend().currentUserId());
        QTRY_VERIFY(!shared<InstitutionContextStore>().current().id.isEmpty());
    }
    // The column is pasted into the statement, so it can be an SQL expression such as several
    // columns joined by ||. The default institution is worked out at each call and follows the
    // current selection.
    QString valueOf(const QString &column, const QString &institution = shared<InstitutionContextStore>().current().id)
    {
        return m_service->database()
            .value("select " + column.toUtf8() + " from organizations where id = ?", {institution})
            .toVariant()
            .toString();
    }

    std::unique_ptr<TestBackend> m_service;
};

using Settings = InstitutionSettingsState;

// A row names the backend call to fail, the action that makes it, and the Action that reports on
// it. Qt Test runs the test below once for a row, with init() and cleanup() around it.
void InstitutionSettingsTest::keepsWhatSomebodyTypes_data()
{
    QTest::addColumn<QString>("call");
    QTest::addColumn<std::function<void(Settings &)>>("act");
    QTest::addColumn<std::function<Action(const Settings &)>>("how");
    using Act = std::function<void(Settings &)>;
    using How = std::function<Action(const Settings &)>;
    QTest::newRow("read") << "rpc/get_organization_admin_view" << Act(&Settings::reload) << How(&Settings::reading);
    QTest::newRow("read the rule") << "rest/organizations" << Act(&Settings::readFolderRule) << How(&Settings::folderReading);
    QTest::newRow("folders") << "rpc/set_allow_synced_folders" << Act([](Settings &page) { page.allowSyncedFolders(false); })
                             << How(&Settings::savingFolders);
    QTest::newRow("counter") << "rest/organizations" << Act([](Settings &page) { page.payAtCounter(false); })
                             << How(&Settings::savingCounter);
    QTest::newRow("save") << "rest/organizations" << Act(&Settings::save) << How(&Settings::saving);
}

void InstitutionSettingsTest::keepsWhatSomebodyTypes()
{
    QFETCH(QString, call);
    QFETCH(std::function<void(Settings &)>, act);
    QFETCH(std::function<Action(const Settings &)>, how);
    work("administracion@demo.test");
    Settings page;
    // Called too early on purpose: it must neither write texts that haven't been read nor keep the
    // page from loading.
    page.save(); // nothing has been read
    QTRY_VERIFY(page.reading().loaded && page.folderReading().loaded);
    m_service->disturb({{"call", call}, {"times", 1}, {"fail", QJsonObject{{"status", 400}}}});
    // One text is typed before the action and one while it is under way. Neither the refused call
    // nor the later successful one may reset them.
    page.write("phone", "555");
    act(page);
    page.write("email", "nuevo@lapacho.example");
    QTRY_VERIFY(!how(page).failure().isEmpty());
    QVERIFY(page.property("syncedFolders").toBool() && page.property("paidAtCounter").toBool());

    act(page);
    page.write("address", "Otra 1");
    QTRY_VERIFY(!how(page).busy);
    QCOMPARE(how(page).failure(), "");
    // For the row "save" the address was typed after the second save() had begun, so this further
    // one has to carry it.
    page.save();
    QTRY_VERIFY(!page.isUnsaved() && !page.saving().busy);
    QCOMPARE(valueOf("phone || email || address"), "555nuevo@lapacho.exampleOtra 1");
}

void InstitutionSettingsTest::writesOnlyWhatWasChanged()
{
    work("administracion@demo.test");
    Settings page;
    QTRY_VERIFY(page.reading().loaded);
    // Changes two fields after the page was read. Neither has been typed here, so saving must not
    // write the old values back.
    m_service->database().run("update organizations set phone = '1', address = 'Nueva 2'");
    page.write("description", " ");
    page.write("name", " ");
    page.save();
    QCOMPARE(page.problems().keys(), QStringList{"name"});
    QVERIFY(!page.saving().busy);
    page.write("name", " Instituto Ceibo ");
    page.save();
    page.write("phone", "2");
    QTRY_VERIFY(!page.saving().busy);
    // Name, phone and address are followed by 1, because the blank description was stored as null.
    // The page takes over the new address but keeps the 2 typed after save(), so it remains
    // unsaved.
    QCOMPARE(valueOf("name || phone || address || (description is null)"), "Instituto Ceibo1Nueva 21");
    const QVariantMap texts = page.property("texts").toMap();
    QCOMPARE(texts["name"].toString() + texts["phone"].toString() + texts["address"].toString(), "Instituto Ceibo2Nueva 2");
    QVERIFY(page.isUnsaved());
    QTRY_COMPARE(shared<InstitutionContextStore>().current().name, "Instituto Ceibo");
}

void InstitutionSettingsTest::changesTheLogoOfTheRightInstitution()
{
    QTemporaryDir folder;
    const QString file = folder.filePath("logo.png"), photo = folder.filePath("foto.png");
    QImage picture(60, 20, QImage::Format_ARGB32);
    picture.fill(Qt::red);
    // The left half stays red and the right half becomes blue, so a crop shows where it was cut.
    // The photo holds JPEG data under a .png name and must be refused for its content.
    QPainter(&picture).fillRect(30, 0, 30, 20, Qt::blue);
    QVERIFY(picture.save(file) && picture.save(photo, "jpg"));
    FakeOutside outside;

    work("renata.vidal@demo.test");
    const QStringList both = shared<InstitutionContextStore>().administered();
    QCOMPARE(both.size(), 2);
    m_service->database().run("update organizations set logo_url = 'https://x.test/general.png'");
    for (const QString &id : both) {
        const QString other = both[id == both[0] ? 1 : 0];
        // The other institution gets a known logo, which must be unchanged at the end of the
        // round. select() then precedes the page, because the page is for the institution current
        // when it is made.
        m_service->database().run("update organizations set logo_light_url = 'https://x.test/logo.png' where id = ?", {other});
        shared<InstitutionContextStore>().select(id);
        Settings page;
        QTRY_VERIFY(page.reading().loaded);
        QCOMPARE(page.institutionId(), id);
        InstitutionLogoState logo;
        logo.setProperty("institutionId", id);
        logo.setProperty("variant", "light");
        logo.setProperty("url", page.property("logos").toMap()["light"]);
        // The new address goes to both: the page shows it, and logo needs it to compare with what
        // is stored at its next action.
        connect(&logo, &InstitutionLogoState::stored, &page, [&](const QString &url) {
            page.takeLogo("light", url);
            logo.setProperty("url", url);
        });
        const auto isDone = [&] { return !logo.changing().busy; };

        outside.answers = {photo};
        logo.replace();
        QTRY_COMPARE(logo.changing().failure(), "Solo se aceptan archivos PNG.");
        outside.answers = {file};
        m_service->disturb({{"call", "functions/upload-org-logo"}, {"times", 1}, {"lose", true}});
        logo.replace();
        QTRY_VERIFY(isDone());
        QCOMPARE(logo.changing().failure(), "");
        const QString whole = valueOf("logo_light_url", id);
        QVERIFY(!whole.isEmpty());
        QCOMPARE(page.property("logos").toMap()["light"].toString(), whole);

        logo.openToCrop();
        QTRY_VERIFY(isDone());
        m_service->disturb({{"call", "functions/upload-org-logo"}, {"times", 1},
            {"fail", QJsonObject{{"status", 413}, {"body", QJsonObject{{"error", "La imagen pesa más de 5 MB."}}}}}});
        logo.crop({0, 5, 15, 10});
        QTRY_COMPARE(logo.changing().failure(), "No se pudo recortar: La imagen pesa más de 5 MB.");
        // Covers x from 40 to 55, wholly in the blue half. Pixel 7, 5 of the result is 47, 10 of
        // the whole, while the part refused before would be red there.
        logo.crop({40, 5, 15, 10});
        QTRY_VERIFY(isDone());
        const QString part = valueOf("logo_light_url", id);
        QVERIFY(part != whole);
        const QImage kept = wait(loadPicture(part));
        QCOMPARE(kept.size(), QSize(15, 10));
        QCOMPARE(kept.pixelColor(7, 5), Qt::blue);

        // A colleague's new one stays.
        m_service->database().run("update organizations set logo_light_url = 'https://x.test/nuevo.png' where id = ?", {id});
        // Fails because the address held is no longer the stored one, and brings in the newer. The
        // next remove() is about that one and succeeds, even with its answer lost.
        logo.remove();
        QTRY_VERIFY(logo.removing().failure().contains("Logo: otro"));
        QCOMPARE(page.property("logos").toMap()["light"].toString(), "https://x.test/nuevo.png");

        m_service->disturb({{"call", "functions/delete-org-logo"}, {"times", 1}, {"lose", true}});
        logo.remove();
        QTRY_VERIFY(!logo.removing().busy);
        QCOMPARE(logo.removing().failure(), "");
        QCOMPARE(valueOf("coalesce(logo_light_url, '')", id), "");
        QCOMPARE(page.property("logos").toMap()["light"].toString(), "");
        QCOMPARE(page.property("generalLogo"), "https://x.test/general.png");
        QCOMPARE(valueOf("logo_light_url", other), "https://x.test/logo.png");
    }
}

void InstitutionSettingsTest::storesALogoThoughItsPageIsLeft()
{
    QTemporaryDir folder;
    QImage picture(60, 20, QImage::Format_ARGB32);
    picture.fill(Qt::red);
    QVERIFY(picture.save(folder.filePath("logo.png")));
    FakeOutside outside;
    work("administracion@demo.test");
    const auto replaceAndLeave = [&] {
        outside.answers = {folder.filePath("logo.png")};
        // Local to the lambda, so it is destroyed at the closing brace while the upload is still
        // busy.
        InstitutionLogoState logo;
        logo.setProperty("institutionId", shared<InstitutionContextStore>().current().id);
        logo.setProperty("variant", "light");
        logo.setProperty("url", valueOf("coalesce(logo_light_url, '')"));
        logo.replace();
        QTRY_VERIFY(logo.changing().busy);
    };
    // No page is left to show this failure, so it has to appear as a snack bar. The second upload
    // goes through, and the stored address must change.
    m_service->disturb({{"call", "functions/upload-org-logo"}, {"times", 1}, {"fail", QJsonObject{{"status", 413}}}});
    replaceAndLeave();
    QTRY_VERIFY(snackBars().current().text.startsWith("No se pudo subir el logo: "));
    const QString before = valueOf("coalesce(logo_light_url, '')");
    replaceAndLeave();
    QTRY_VERIFY(valueOf("coalesce(logo_light_url, '')") != before);
}

void InstitutionSettingsTest::knowsNoLimitThatItCouldNotRead()
{
    m_service->disturb({{"call", "rpc/org_limit"}, {"times", 1}, {"fail", QJsonObject{{"status", 400}}}});
    work("administracion@demo.test");
    InstitutionPlanState plan;
    plan.setProperty("planCode", "MW3");
    QTRY_VERIFY(plan.reading().loaded && !plan.limitReading().failure().isEmpty());
    // A dash stands for a limit that couldn't be read, so a failed call isn't mistaken for a limit
    // of none; readLimits() then brings the 5.
    QCOMPARE(plan.limits().first().value, "—");
    plan.readLimits();
    QTRY_COMPARE(plan.limits().first().value, "5");
    // 999 stays in GB, while 1500 is divided by 1000 and written with a decimal comma; 2000 gets
    // no decimals.
    QCOMPARE(formatStorageGb(999) + formatStorageGb(1500) + formatStorageGb(2000), "999 GB1,5 TB2 TB");
}

void InstitutionSettingsTest::pullsCornersWithinThePicture_data()
{
    QTest::addColumn<QPoint>("corner");
    QTest::addColumn<QPointF>("to");
    QTest::addColumn<qreal>("ratio");
    QTest::addColumn<QRectF>("part");
    // Of a picture of 300 × 100 the part from 100, 20 to 200, 60.
    QTest::newRow("free") << QPoint(1, 1) << QPointF(250, 90) << 0. << QRectF(100, 20, 150, 70);
    QTest::newRow("beyond the edge") << QPoint(-1, -1) << QPointF(-50, -50) << 0. << QRectF(0, 0, 200, 60);
    // The pulled corner can't cross the fixed one: the part stops at 16 by 16.
    QTest::newRow("past the other corner") << QPoint(1, 1) << QPointF(10, 10) << 0. << QRectF(100, 20, 16, 16);
    // The pointer asks for a width of 190, but between 20 and 100 there is room for a height of
    // 80, and the ratio of 1 makes the width follow.
    QTest::newRow("square, no room below") << QPoint(1, 1) << QPointF(290, 30) << 1. << QRectF(100, 20, 80, 80);
    // The fixed corner is 200, 60. A width of 120 calls for a height of 40, so the top goes to 20
    // instead of the pointer's 50.
    QTest::newRow("three to one") << QPoint(-1, -1) << QPointF(80, 50) << 3. << QRectF(80, 20, 120, 40);
}

void InstitutionSettingsTest::pullsCornersWithinThePicture()
{
    QFETCH(QPoint, corner);
    QFETCH(QPointF, to);
    QFETCH(qreal, ratio);
    QTEST(pullCorner({100, 20, 100, 40}, corner, to, {300, 100}, ratio), "part");
}

QTEST_MAIN(InstitutionSettingsTest)
#include "institutionsettings_test.moc"
