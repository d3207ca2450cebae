/*
 * Checks how offerOf() turns a PurchaseFacts value into an action, a badge and a price line, and
 * how pointlessPaymentText(), lengthens() and givesNothing() judge whether a payment would bring
 * anything. The facts are built by hand, without a backend. Where the result depends on how much
 * time is left, dates are counted from the present moment; where a date is printed in a badge, it
 * is mostly fixed. The last test sets the computer's clock apart from the service's time.
 */
#include "clock.h"
#include "dates.h"
#include "productoffer.h"

#include <QtTest>

/// Which button, badge and price a product's page has, for each state of person and product.
class OfferTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void offers_data();
    void offers();
    void isPaidForATimeThatTheyDontHave_data();
    void isPaidForATimeThatTheyDontHave();
    void isNotPaidOnceItIsFree();
    void neverEndsSoonerByPaying();
    void isSoldWhateverThisComputersClockSays();
};

void OfferTest::offers_data()
{
    QTest::addColumn<PurchaseFacts>("facts");
    QTest::addColumn<QString>("action");
    QTest::addColumn<QString>("badge");
    QTest::addColumn<QString>("price");
    // The course behind the rows below: 48 for 6 months, which gives the line "US$ 48 · 6 meses".
    const StoreProduct course{
        .id = "1", .kind = "course", .hasPlan = true, .price = 48, .accessValue = 6, .accessUnit = "months"};
    const PurchaseFacts stranger{.product = course, .acceptsInPerson = true};
    // showPrice is off, so a plain announcement has an empty price line although planPrice is set.
    const ReleaseInfo announced{
        .productId = "1", .accessFrom = QDateTime({2027, 3, 5}, {9, 0}), .showPrice = false, .planPrice = 48};
    const AccessExtensionOffer extendable{.available = true, .eligible = true};
    // Changes a fresh copy of the stranger's facts, so that no row depends on another and each one
    // states just what differs.
    const auto row = [&](const char *name, const QString &action, const QString &badge, const QString &price, auto change) {
        PurchaseFacts facts = stranger;
        change(facts);
        QTest::newRow(name) << facts << action << badge << price;
    };
    // A no-break space stands between currency and amount; with a plain space the comparison
    // fails.
    const QString price = "US$\u00a048 · 6 meses";
    // An access of their own, with no end set.
    const auto has = [](ProductAccess::State state) {
        return [state](PurchaseFacts &facts) { facts.access = {.state = state, .isOwn = true, .institution = "Lapacho"}; };
    };
    row("new", "buy", "", price, [](auto &) {});
    row("free", "enroll", "", "Gratis · 6 meses", [](auto &facts) { facts.product.price = 0; });
    // An order left from when it had a price doesn't turn "enroll" into "pay".
    row("free with an old order", "enroll", "", "Gratis · 6 meses", [](auto &facts) {
        facts.product.price = 0;
        facts.openOrder = {.id = "o"};
    });
    row("no plan", "unavailable", "", "", [](auto &facts) { facts.product.hasPlan = false; });
    row("nothing in it any more", "unavailable", "", price, [](auto &facts) { facts.isEmpty = true; });
    // The amount is the order's 40 and not the product's 48. The order names no period, so "6
    // meses" comes from the product.
    row("ordered before the price rose", "pay", "", "US$\u00a040 · 6 meses",
        [](auto &facts) { facts.openOrder = {.id = "o", .amount = 40}; });
    row("paid, not confirmed", "reported", "", "US$\u00a040 · 6 meses",
        [](auto &facts) { facts.openOrder = {.id = "o", .status = "payment_reported", .amount = 40}; });
    // Here the order names its own period: one month for 12 reads "+ 1 mes", in place of the
    // product's six.
    row("more time ordered", "pay", "Tu acceso venció: podés renovarlo", "US$\u00a012 · + 1 mes", [&](auto &facts) {
        facts.openOrder = {.id = "o", .extensionId = "x", .accessValue = 1, .accessUnit = "months", .amount = 12};
        facts.extension = extendable;
        facts.extension.expired = true;
    });
    row("theirs", "enrolled", "Ya tenés acceso", "", has(ProductAccess::Open));
    // isOwn stays unset, which marks an access that comes with something else, such as a bundle or
    // a program.
    const auto hasWithAnother = [](ProductAccess::State state, int days) {
        return
            [=](PurchaseFacts &facts) { facts.access = {.state = state, .until = QDateTime::currentDateTime().addDays(days)}; };
    };
    // Formatted by the helper that the offer's text has to agree with, as this date moves with the
    // day of the run.
    const QString tenDays = "Lo tenés hasta el " + formatLastDay(QDateTime::currentDateTime().addDays(10));
    // Six months bought now reach beyond the ten days that are left, so it is for sale; against
    // 400 days they add nothing, and the next row has "enrolled".
    row("theirs with a bundle that ends soon", "buy", tenDays, price, hasWithAnother(ProductAccess::Open, 10));
    row("theirs with a bundle for longer", "enrolled", "Ya tenés acceso", "", hasWithAnother(ProductAccess::Open, 400));
    // As long as in the row above, but locked: buying would open it, so the 400 days don't count
    // against it.
    row("locked in their program", "buy", "", price, hasWithAnother(ProductAccess::Locked, 400));
    // Ten days left would make it "buy", but it is withdrawn, so what remains is to use the
    // access.
    row("theirs with a bundle, and not sold", "enrolled", "Ya tenés acceso", "", [&](auto &facts) {
        hasWithAnother(ProductAccess::Open, 10)(facts);
        facts.isWithdrawn = true;
    });
    row("theirs, and opening for others", "enrolled", "Ya tenés acceso", "", [&](auto &facts) {
        has(ProductAccess::Open)(facts);
        facts.release = announced;
    });
    // These states come before whatever else is true: neither the extension on offer nor the open
    // order gives a button to pay.
    for (const auto state : {ProductAccess::Paused, ProductAccess::Blocked, ProductAccess::Suspended, ProductAccess::Withdrawn}) {
        row(ProductAccess{.state = state}.stateName().toUtf8().constData(), "shut", "", "", [&](auto &facts) {
            has(state)(facts);
            facts.extension = extendable;
            facts.openOrder = {.id = "o"};
        });
    }
    // The extension's end is the access's own end, so lengthening it would help.
    row("ending soon", "enrolled", "Podés extender tu acceso", "", [&](auto &facts) {
        facts.access = {.state = ProductAccess::Open, .until = QDateTime({2027, 1, 10}, {}), .isOwn = true};
        facts.extension = extendable;
        facts.extension.endsAt = facts.access.until;
    });
    // Their own access ends on 10 January but the bundle's on 23 October, so the badge doesn't
    // invite them to extend.
    row("ending soon, but a bundle has it for longer", "enrolled", "Ya tenés acceso", "", [&](auto &facts) {
        facts.access = {.state = ProductAccess::Open, .until = QDateTime({2027, 10, 23}, {})};
        facts.extension = extendable;
        facts.extension.endsAt = QDateTime({2027, 1, 10}, {});
    });
    row("ended", "buy", "Tu acceso venció: podés renovarlo", price, [&](auto &facts) {
        has(ProductAccess::Ended)(facts);
        facts.extension = extendable;
        facts.extension.expired = true;
    });
    row("announced", "notify", "Disponible el 5 de marzo de 2027", "", [&](auto &facts) { facts.release = announced; });
    // Both prices are shown because they differ: 36 now and 48 at the launch.
    row("presale", "reserve", "Disponible el 5 de marzo de 2027", "Preventa: US$\u00a036 · 6 meses · Al lanzamiento: US$\u00a048",
        [&](auto &facts) {
            facts.release = announced;
            facts.release.presaleEnabled = true;
            facts.release.presalePrice = 36;
        });
    // The plan costs 36 as well, so the line leaves out the launch price that the row above has.
    row("presale of what a bundle has until before then", "reserve", "Disponible el 5 de marzo de 2027",
        "Preventa: US$\u00a036 · 6 meses", [&](auto &facts) {
            hasWithAnother(ProductAccess::Reserved, 10)(facts);
            facts.release = announced;
            facts.release.presaleEnabled = true;
            facts.release.presalePrice = 36;
            facts.release.planPrice = 36;
        });
    // With a price of 0 there is nothing to reserve at 36: the action falls back to "notify",
    // though the presale is enabled.
    row("presale of what is free", "notify", "Disponible el 5 de marzo de 2027", "Gratis", [&](auto &facts) {
        facts.product.price = 0;
        facts.release = announced;
        facts.release.presaleEnabled = facts.release.showPrice = true;
        facts.release.presalePrice = 36;
        facts.release.planPrice = 0;
    });
    row("reserved", "reserved", "Reservado · Disponible el 5 de marzo de 2027", "", [&](auto &facts) {
        facts.release = announced;
        facts.access = {.state = ProductAccess::Reserved, .from = announced.accessFrom};
    });
}

void OfferTest::offers()
{
    QFETCH(PurchaseFacts, facts);
    const ProductOffer offer = offerOf(facts);
    QTEST(offer.actionName(), "action");
    QTEST(offer.badge, "badge");
    QTEST(offer.priceLine, "price");
    QVERIFY(!offer.canPayInPerson);
    // The rows hold a course, which has no payment in person although acceptsInPerson is set. The
    // same facts with a bundle have it exactly where the action is to buy or reserve.
    facts.product.kind = "bundle";
    QCOMPARE(offerOf(facts).canPayInPerson, offer.action == ProductOffer::Buy || offer.action == ProductOffer::Reserve);
}

void OfferTest::isPaidForATimeThatTheyDontHave_data()
{
    QTest::addColumn<ProductAccess>("access");
    QTest::addColumn<Order>("order");
    QTest::addColumn<bool>("pointless");
    const QDateTime now = QDateTime::currentDateTime();
    const Order months{.id = "o", .accessValue = 3, .accessUnit = "months"};
    // Two weeks added to an end in two days reach day 16: more than open(2) below, less than
    // open(30).
    const Order more{.id = "o", .extensionId = "x", .accessValue = 2, .accessUnit = "weeks"}; // own access ends in two days
    const auto open = [&](int days) { return ProductAccess{.state = ProductAccess::Open, .until = now.addDays(days)}; };
    QTest::newRow("nothing") << ProductAccess() << months << false;
    QTest::newRow("ended") << ProductAccess{.state = ProductAccess::Ended, .until = now.addDays(-1)} << months << false;
    QTest::newRow("ten days left") << open(10) << months << false;
    QTest::newRow("two years given") << open(730) << months << true;
    // By the time it is judged, three months from then end slightly later than this access. So
    // small a gain still counts as none, while the start of that same day, two rows on, leaves
    // enough to pay for.
    QTest::newRow("paid a moment ago") << ProductAccess{.state = ProductAccess::Open, .until = now.addMonths(3)} << months
                                       << true;
    QTest::newRow("without an end") << ProductAccess{.state = ProductAccess::Open} << months << true;
    QTest::newRow("a day less") << ProductAccess{.state = ProductAccess::Open, .until = now.addMonths(3).date().startOfDay()}
                                << months << false;
    // A program's access opens in nine days, whereas the order gives access at once, so it is
    // worth paying. With isOwn set, the same dates are their own reservation, and a second payment
    // adds nothing.
    ProductAccess reserved{.state = ProductAccess::Reserved, .from = now.addDays(9), .until = now.addDays(400)};
    QTest::newRow("later with a program") << reserved << months << false;
    reserved.isOwn = true;
    QTest::newRow("reserved") << reserved << months << true;
    QTest::newRow("more time") << open(2) << more << false;
    QTest::newRow("more time, but a program has it for longer") << open(30) << more << true;
    // Its extension has no access to lengthen, which the test expresses by leaving
    // extension.endsAt unset.
    const Order taken{.id = "o", .extensionId = "taken away", .accessValue = 2, .accessUnit = "weeks"};
    QTest::newRow("more time with what was taken away") << ProductAccess() << taken << true;
    QTest::newRow("more time with what a bundle still has") << open(10) << taken << true;
    QTest::newRow("blocked") << ProductAccess{.state = ProductAccess::Blocked} << months << true;
}

void OfferTest::isPaidForATimeThatTheyDontHave()
{
    QFETCH(ProductAccess, access);
    QFETCH(Order, order);
    PurchaseFacts facts{.access = access, .openOrder = order};
    // Sets the end that an order for more time is counted from; it matches the two days assumed in
    // the table.
    if (order.extensionId != "taken away")
        facts.extension.endsAt = QDateTime::currentDateTime().addDays(2);
    QTEST(!pointlessPaymentText(facts).isEmpty(), "pointless");
}

void OfferTest::isNotPaidOnceItIsFree()
{
    const StoreProduct free{.kind = "course", .hasPlan = true};
    QVERIFY(!pointlessPaymentText({.product = free, .openOrder = {.id = "o"}}).isEmpty());
    // An order for more time is judged by the extension and not by the product's price, so it can
    // still be paid. One already reported, as below, gets no warning either.
    const AccessExtensionOffer extendable{.endsAt = QDateTime::currentDateTime()};
    QVERIFY(
        pointlessPaymentText({.product = free, .openOrder = {.id = "o", .extensionId = "x"}, .extension = extendable}).isEmpty());
    QVERIFY(pointlessPaymentText({.product = free, .openOrder = {.id = "o", .status = "payment_reported"}}).isEmpty());
}

void OfferTest::neverEndsSoonerByPaying()
{
    // Three months from now end before the 300 days of the career. Buying may unlock the product,
    // but it doesn't lengthen the access, and lengthens() answers just that.
    const ProductAccess lockedInACareer{.state = ProductAccess::Locked, .until = QDateTime::currentDateTime().addDays(300)};
    QVERIFY(!lengthens({.access = lockedInACareer, .openOrder = {.id = "o", .accessValue = 3, .accessUnit = "months"}}));
}

void OfferTest::isSoldWhateverThisComputersClockSays()
{
    const QDateTime now = QDateTime::currentDateTime();
    // By the local clock, a year behind, the bundle would last a year and ten days, longer than
    // three months. By the service's time it has ten days left, so the purchase does give
    // something.
    const StoppedClock late(now.addYears(-1));
    Clock::setOfService(now);
    const ProductAccess byABundle{.state = ProductAccess::Open, .until = now.addDays(10)};
    QVERIFY(!givesNothing({.product = {.accessValue = 3, .accessUnit = "months"}, .access = byABundle}));
}

QTEST_MAIN(OfferTest)
#include "offer_test.moc"
