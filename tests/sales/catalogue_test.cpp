/*
 * Runs the store's catalogue, the release cache and the ordering calls against a TestBackend that
 * is created before each test and destroyed after it. init() signs a buyer in, reloads the shared
 * StoreCatalogue and waits for it, so a test starts from a loaded product list. The tests then
 * change rows in the backend's database, or drop or hold a named call, and check what the
 * catalogue offers afterwards. The stores are reached through shared<>(), so stopping the user
 * stores inside a test empties what catalogue() returns.
 */
#include "checkout.h"
#include "instructorprofilecache.h"
#include "ownaccess.h"
#include "ownorders.h"
#include "productcontents.h"
#include "releaseinfo.h"
#include "storecatalogue.h"
#include "storescreen.h"
#include "testbackend.h"
#include "userstores.h"

class CatalogueTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // reload() returns before the products are in. Both conditions are needed: loaded alone can be
    // true while a reading still runs, as when part of it is repeated.
    void init()
    {
        m_service = std::make_unique<TestBackend>();
        signIn("federico.luna@demo.test");
        catalogue().reload();
        QTRY_VERIFY(catalogue().reading().loaded && !catalogue().reading().busy);
    }
    void cleanup() { m_service.reset(); }

    void findsProducts_data();
    void findsProducts();
    void findsWhatWasPublishedMeanwhile();
    void keepsWhatItHasWhenAKindFails();
    void offersNothingOfASuspendedInstitution();
    void anInvitationIsNobodyElses();
    void holdsCoursesThatAreNotSoldAlone();
    void asksForReleasesTogether();
    void buysOnce();

private:
    // Looked up at each use, so that a test which stops the user stores holds no reference from
    // before.
    static StoreCatalogue &catalogue() { return shared<StoreCatalogue>(); }

    std::unique_ptr<TestBackend> m_service;
};

void CatalogueTest::findsProducts_data()
{
    QTest::addColumn<QString>("query");
    QTest::addColumn<QString>("kind");
    QTest::addColumn<QString>("found");
    const QString program = "Proyecto y documentación digital";
    QTest::newRow("no accents, any order") << "DIGITAL documentacion" << "program" << program;
    // Parts of words match too: "docum" is found in "documentación" and "digit" in "digital".
    QTest::newRow("inside words") << "docum digit" << "program" << program;
    QTest::newRow("by a course of it") << "computo" << "program" << program;
    QTest::newRow("by what one learns") << "ordenar datos" << "program" << "Datos para decidir";
    // For an empty result value(0) gives a default StoreProduct, whose name equals the empty
    // string expected here.
    QTest::newRow("nothing") << "zapatos" << "" << "";
}

void CatalogueTest::findsProducts()
{
    QFETCH(QString, query);
    QFETCH(QString, kind);
    QFETCH(QString, found);
    const QList<StoreProduct> products = catalogue().search(query, kind);
    QCOMPARE(products.value(0).name, found);
    // A row's query may match one product at most, so a new row needs words that single it out in
    // the sample data.
    QVERIFY(products.size() <= 1);

    const QList<StoreProduct> courses = catalogue().products("course");
    const std::optional<InstructorPublicProfile> teacher =
        wait(shared<InstructorProfileCache>().get(courses[0].instructorIds[0]));
    // Repeated until there is a hit, since the teacher's name comes from a profile and not from
    // the course itself.
    QTRY_VERIFY(!catalogue().search(teacher->name, "course").isEmpty());
}

void CatalogueTest::findsWhatWasPublishedMeanwhile()
{
    StoreScreenState store;
    QTRY_VERIFY(!store.reading().busy);
    // Renamed after the reading has ended, so "huerta" is not in what the catalogue holds. The row
    // can appear only if the query leads to a new reading.
    m_service->database().run("update courses set name = 'Huerta en el patio' where name = 'Diseño accesible'");
    store.setQuery("huerta");
    QTRY_COMPARE(store.found()->rowCount(), 1);
}

void CatalogueTest::keepsWhatItHasWhenAKindFails()
{
    const qsizetype all = catalogue().products().size();
    m_service->disturb({{"call", "rest/programs"}, {"drop", true}});
    catalogue().reload();
    QTRY_VERIFY(!catalogue().reading().busy);
    QVERIFY(!catalogue().reading().failure().isEmpty());
    QCOMPARE(catalogue().products().size(), all);

    // Now there is nothing earlier to fall back on: the list is shorter than before, but it counts
    // as loaded and still has the courses.
    stopUserStores();
    QVERIFY(catalogue().products().isEmpty() && !catalogue().reading().loaded);
    m_service->disturb({{"call", "rest/careers"}, {"drop", true}});
    catalogue().reload();
    QTRY_VERIFY(!catalogue().reading().busy);
    QVERIFY(!catalogue().reading().failure().isEmpty());
    QVERIFY(catalogue().reading().loaded);
    QVERIFY(catalogue().products().size() < all && !catalogue().products("course").isEmpty());
}

void CatalogueTest::offersNothingOfASuspendedInstitution()
{
    signIn("estudiante@demo.test"); // who still sees what she takes there
    m_service->database().run("update organizations set is_active = false where name = 'Instituto Lapacho'");
    catalogue().reload();
    QTRY_VERIFY(!catalogue().reading().busy);
    const QList<StoreProduct> products = catalogue().products();
    // none_of() would also pass on an empty list, hence this check first.
    QVERIFY(!products.isEmpty());
    QVERIFY(std::ranges::none_of(products, [](const StoreProduct &one) { return one.institutionName == "Instituto Lapacho"; }));
}

void CatalogueTest::anInvitationIsNobodyElses()
{
    const QString course = "c0000000-0000-4000-8000-000000000002";
    m_service->disturb({{"call", "rpc/store_link_item"}, {"hold", true}});
    auto opening = catalogue().open({.kind = "s", .productType = "course", .reference = course});
    m_service->waitUntilDisturbed();
    // The person changes while the link's answer is held. Whoever asked still gets the product,
    // but the next person's catalogue must not find it.
    stopUserStores();
    signIn("estudiante@demo.test");
    m_service->calmDown();
    QCOMPARE(wait(std::move(opening)).id, course);
    QVERIFY(catalogue().find(course).id.isEmpty());
}

void CatalogueTest::holdsCoursesThatAreNotSoldAlone()
{
    m_service->database().setClaims({});
    m_service->database().run("update courses set is_published = false, store_visible = false");
    // Taken from what was loaded before the courses were withdrawn; its contents are then read
    // afresh, for buyers.
    const StoreProduct program = catalogue().products("program")[0];
    QVERIFY(!wait(loadProductContents("program", program.id, ContentsFor::Buyers)).isEmpty());
}

void CatalogueTest::asksForReleasesTogether()
{
    ReleaseInfoCache &releases = shared<ReleaseInfoCache>();
    m_service->disturb({{"call", "rpc/release_info"}, {"times", 1}, {"drop", true}});
    QList<Task<ReleaseInfo>> asked;
    const QList<StoreProduct> courses = catalogue().products("course");
    std::list<Task<ReleaseInfo>> answers;
    for (const StoreProduct &course : courses)
        answers.push_back(releases.get("course", course.id));
    // All went with the one call that failed; the next question goes out anew.
    for (auto &answer : answers)
        QVERIFY(failureOf(std::move(answer)).isOutage());
    int reserved = 0;
    // Adds 1 for each course that can be reserved, to be compared with the count of presales in
    // the database.
    for (const StoreProduct &course : courses)
        reserved += wait(releases.get("course", course.id)).canReserve();
    QCOMPARE(reserved,
        m_service->database()
            .value("select count(*) from product_releases where product_type = 'course' and presale_enabled")
            .toInt());
}

void CatalogueTest::buysOnce()
{
    const QList<StoreProduct> courses = catalogue().products("course");
    // The predicate below reads OwnAccess without waiting for it, so it has to be loaded by now.
    wait(shared<OwnAccess>().get());
    // The result is dereferenced at once: the sample data must hold a priced course that this
    // buyer neither has nor has ordered.
    const StoreProduct course = *std::ranges::find_if(courses, [](const StoreProduct &one) {
        return one.price > 0 && !shared<OwnAccess>().to(one).isHeld() && wait(findOpenOrder("course", one.id)).id.isEmpty();
    });
    const Order first = wait(startOrder({.product = course}, "bank_transfer"));
    QCOMPARE(first.amount, course.price);
    // Another way to pay doesn't make a second order; the open one is returned.
    QCOMPARE(wait(startOrder({.product = course}, "in_person")).id, first.id);
    const auto free = std::ranges::find(courses, 0, &StoreProduct::price);
    QCOMPARE(failureOf(startOrder({.product = *free}, "bank_transfer")).message, "Este curso no requiere pago.");
}

QTEST_MAIN(CatalogueTest)
#include "catalogue_test.moc"
