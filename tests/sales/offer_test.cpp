#include "productoffer.h"

#include <QtTest>

/// Which button, badge and price a product's page has, for each state of person and product.
class OfferTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void offers_data();
    void offers();
};

void OfferTest::offers_data()
{
    QTest::addColumn<PurchaseFacts>("facts");
    QTest::addColumn<QString>("action");
    QTest::addColumn<QString>("badge");
    QTest::addColumn<QString>("price");
    const StoreProduct course{
        .id = "1", .kind = "course", .hasPlan = true, .price = 48, .accessValue = 6, .accessUnit = "months"};
    const PurchaseFacts stranger{.product = course, .acceptsInPerson = true};
    const ReleaseInfo announced{
        .productId = "1", .accessFrom = QDateTime({2027, 3, 5}, {9, 0}), .showPrice = false, .planPrice = 48};
    const AccessExtensionOffer extendable{.available = true, .eligible = true};
    const auto row = [&](const char *name, const QString &action, const QString &badge, const QString &price, auto change) {
        PurchaseFacts facts = stranger;
        change(facts);
        QTest::newRow(name) << facts << action << badge << price;
    };
    const QString price = "US$ 48 · 6 meses";
    row("new", "buy", "", price, [](auto &) {});
    row("free", "enroll", "", "Gratis · 6 meses", [](auto &facts) { facts.product.price = 0; });
    row("free with an old order", "enroll", "", "Gratis · 6 meses", [](auto &facts) {
        facts.product.price = 0;
        facts.openOrder = {.id = "o"};
    });
    row("no plan", "unavailable", "", "", [](auto &facts) { facts.product.hasPlan = false; });
    row("ordered", "pay", "", price, [](auto &facts) { facts.openOrder = {.id = "o"}; });
    row("paid, not confirmed", "reported", "", price,
        [](auto &facts) { facts.openOrder = {.id = "o", .status = "payment_reported"}; });
    row("enrolled", "enrolled", "Ya tenés acceso", "", [](auto &facts) { facts.isEnrolled = true; });
    row("theirs by something else", "enrolled", "Ya tenés acceso", "", [&](auto &facts) {
        facts.place = {.id = "1"};
        facts.release = announced;
        facts.release.presaleEnabled = true;
    });
    row("ending soon", "enrolled", "Podés extender tu acceso", "", [&](auto &facts) {
        facts.isEnrolled = true;
        facts.extension = extendable;
    });
    row("ended", "buy", "Tu acceso venció: podés renovarlo", price, [&](auto &facts) {
        facts.extension = extendable;
        facts.extension.expired = true;
    });
    row("announced", "notify", "Disponible el 5 de marzo de 2027", "", [&](auto &facts) { facts.release = announced; });
    row("presale", "reserve", "Disponible el 5 de marzo de 2027", "Preventa: US$ 36 · 6 meses · Al lanzamiento: US$ 48",
        [&](auto &facts) {
            facts.release = announced;
            facts.release.presaleEnabled = true;
            facts.release.presalePrice = 36;
        });
    row("reserved", "reserved", "Reservado · Disponible el 5 de marzo de 2027", "", [&](auto &facts) {
        facts.release = announced;
        facts.isEnrolled = true;
    });
}

void OfferTest::offers()
{
    QFETCH(PurchaseFacts, facts);
    const ProductOffer offer = offerOf(facts);
    QTEST(offer.actionName(), "action");
    QTEST(offer.badge, "badge");
    QTEST(offer.price, "price");
    QVERIFY(!offer.canPayInPerson);
    facts.product.kind = "bundle";
    QCOMPARE(offerOf(facts).canPayInPerson, offer.action == ProductOffer::Buy || offer.action == ProductOffer::Reserve);
}

QTEST_MAIN(OfferTest)
#include "offer_test.moc"
