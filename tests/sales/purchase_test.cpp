/*
 * Plays purchases from a product's page to the access that follows, and reads the outcome from the
 * page's action, its open question and the orders in the database. ProductPurchase works as a
 * dialogue: start() or extend() leads to named questions such as "method", "sellerTerms" and
 * "payment", and a test answers the one that is open. At "payment" the page's payment() goes to an
 * OrderPaymentState, which reports a transfer or pays online. Between two steps the tests change
 * rows by SQL or disturb a named call, to see what is checked again before an order or a payment.
 */
#include "checkout.h"
#include "clock.h"
#include "fakeoutside.h"
#include "notificationsstore.h"
#include "orderpayment.h"
#include "ownorders.h"
#include "productpurchase.h"
#include "sellerterms.h"
#include "snackbars.h"
#include "storecatalogue.h"
#include "testbackend.h"
#include "userstores.h"

/// From a product's page to an access, in each way that people pay.
class PurchaseTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_service = std::make_unique<TestBackend>();
        // Orders and accesses from the sample data would disturb the counts and the first action,
        // so the buyer starts with neither.
        sql("delete from orders where user_id = ?1");
        sql("delete from course_enrollments where user_id = ?1");
        sql("update contacts set phone = '1', identification_number = '1', city = 'Salta' where registered_user_id = ?1");
        // With these acceptances and the contact data above, the page doesn't stop at "buyerData";
        // withWhatTheInstitutionMustKnow() removes both to reach that question.
        sql("insert into legal_acceptances (organization_id, user_id, document_type, version) "
            "select 'b0000000-0000-4000-8000-000000000001', ?1, column1, 'v1' from (values ('org_data_processing'), ('org_marketing'))");
        signIn("federico.luna@demo.test");
        shared<StoreCatalogue>().reload();
        QTRY_VERIFY(shared<StoreCatalogue>().reading().loaded);
    }
    void cleanup() { m_service.reset(); }

    void byATransferThatIsReported();
    void byATransferThatCameTooLate();
    void whileTheComputersClockIsWrong();
    void onlineAfterARefusal();
    void onSecurePagesOnly();
    void notOnceItIsWithdrawn();
    void notWithoutAWayToPay();
    void notWhatHasChangedMeanwhile();
    void notForWhatTheyHaveByNow();
    void whateverElseTheyHave_data();
    void whateverElseTheyHave();
    void notWhatOnlyItsStudentsStillSee();
    void whoHasPaidSaysSoThoughThePlanHasGone();
    void notWhileItIsInProcess();
    void inPersonAfterAll();
    void aReservation();
    void notAtThePriceOfYesterday();
    void notWithoutAnyCourse();
    void atThePriceThatTheySee();
    void afterTheProviderWasAsked();
    void moreTime();
    void forNothing();
    void withWhatTheInstitutionMustKnow();
    void whatTheSellerSaysIsAcceptedAsAWhole();
    void fromTwoComputers();
    void boughtElsewhereMeanwhile();
    void whileTheConnectionBreaks();
    void thoughAnAnswerIsLost();
    void whileThePageIsLeft();
    void notForTheNextPerson();

private:
    // Must be the id of the person whom init() signs in, since sql() and orders() work on this
    // one.
    static constexpr auto buyer = "a0000000-0000-4000-8000-000000000011";

    // Takes a single digit: the pattern already has eleven of the last group's twelve characters.
    static QString course(int number) { return QString("c0000000-0000-4000-8000-00000000000%1").arg(number); }
    // Binds the buyer as ?1, so the text has to use that parameter.
    void sql(const QByteArray &text) { m_service->database().run(text, {buyer}); }
    // Counts orders in whatever state, expired and paid ones included.
    int orders() { return m_service->database().value("select count(*) from orders where user_id = ?", {buyer}).toInt(); }

    // The catalogue must be loaded already, because the product is looked up there. Returns once
    // the page has read what the buyer has; start() asks nothing before that.
    static void open(ProductPurchase &page, const QString &id)
    {
        page.setProduct(shared<StoreCatalogue>().find(id));
        QTRY_VERIFY(page.reading().loaded);
    }
    /// Waits for a question and answers it; without a value its dialog is closed.
    void answer(ProductPurchase &page, const QString &question, const QVariant &value = {})
    {
        QTRY_COMPARE(page.question(), question);
        // The number says which question is answered, so it is read from the page only after the
        // expected question has come up.
        page.answer(page.property("questionNumber").toInt(), value);
        m_service->settle();
    }
    // For a first order. Where one is open already the terms aren't asked again, and a test has to
    // answer the questions one by one.
    void order(ProductPurchase &page, const QString &method)
    {
        page.start();
        answer(page, "method", method);
        answer(page, "sellerTerms", true);
    }
    // Leaves the "payment" question open, as beside a dialog that still shows. A test that goes on
    // with the page has to answer it.
    void orderUntilPayment(ProductPurchase &page, OrderPaymentState &payment, int number)
    {
        open(page, course(number));
        order(page, "bank_transfer");
        QTRY_COMPARE(page.question(), "payment");
        payment.setPayment(page.payment());
    }
    // Empty while the page is reading, so that QTRY_COMPARE waits for the new state and doesn't
    // take the old one for it.
    static QString action(const ProductPurchase &page) { return page.reading().busy ? QString() : page.offer().actionName(); }

    std::unique_ptr<TestBackend> m_service;
};

void PurchaseTest::byATransferThatIsReported()
{
    ProductPurchase page;
    open(page, course(2));
    page.start();
    page.start(); // a double click
    answer(page, "method"); // another time
    QTRY_VERIFY(page.question().isEmpty());
    // Closing the first question leaves no order behind, in spite of the two starts.
    QCOMPARE(orders(), 0);

    order(page, "bank_transfer");
    QTRY_COMPARE(page.question(), "payment");
    QVERIFY(!page.payment().destinations().isEmpty());
    OrderPaymentState payment;
    payment.setPayment(page.payment());
    m_service->database().run("update payment_destinations set notes = 'De 9 a 17'"); // nothing that their transfer depends on
    // The report reaches the service but its answer is lost. The state still has to end up as
    // reported, and not as a failure.
    m_service->disturb({{"call", "rpc/report_payment"}, {"lose", true}});
    payment.report("  TR-1 ");
    QTRY_COMPARE(payment.status(), "payment_reported");
    answer(page, "payment");
    QTRY_COMPARE(action(page), "reported");

    // No enrolment is inserted here: marking the order as paid is enough for the access to follow.
    sql("update orders set status = 'paid' where user_id = ?1");
    page.reload();
    QTRY_COMPARE(action(page), "enrolled");
    QCOMPARE(orders(), 1);
}

void PurchaseTest::byATransferThatCameTooLate()
{
    ProductPurchase page;
    OrderPaymentState payment;
    orderUntilPayment(page, payment, 2);
    // The order runs out while its payment is still open on the screen.
    sql("update orders set expires_at = now('-1 minutes') where user_id = ?1");
    payment.report("TR-1");
    // A late report is no failure: the order becomes expired, yet keeps the reference of the
    // transfer.
    QTRY_COMPARE(payment.status(), "expired");
    QVERIFY(payment.reporting().failure().isEmpty());
    QCOMPARE(wait(loadOwnOrders()).first().paymentReference, "TR-1"); // which the buyer has to tell the institution

    answer(page, "payment"); // the service itself still takes it for an open one
    QTRY_COMPARE(action(page), "buy");
    order(page, "bank_transfer");
    QTRY_COMPARE(page.question(), "payment");
    QVERIFY(page.payment().isPayable());
    // The expired order stays beside the new one.
    QCOMPARE(orders(), 2);
}

void PurchaseTest::whileTheComputersClockIsWrong()
{
    // By a clock that is 30 days ahead, an order just made could pass for expired.
    StoppedClock clock(QDateTime::currentDateTime().addDays(30));
    ProductPurchase page;
    OrderPaymentState payment;
    orderUntilPayment(page, payment, 2);
    answer(page, "payment");
    QTRY_COMPARE(action(page), "pay"); // and not "buy", which would cancel what may be paid already

    // And now the reverse: 30 days behind, an order that ended a minute ago would seem to have a
    // month left, but it has to count as over.
    clock.setTime(QDateTime::currentDateTime().addDays(-30));
    sql("update orders set expires_at = now('-1 minutes') where user_id = ?1");
    page.reload();
    QTRY_COMPARE(action(page), "buy");
}

void PurchaseTest::onlineAfterARefusal()
{
    FakeOutside browser;
    ProductPurchase page;
    OrderPaymentState payment;
    orderUntilPayment(page, payment, 3);

    // The provider's error must leave the payment where it was, not waiting for a browser, so that
    // the second attempt can start.
    m_service->disturb({{"call", "functions/mp-checkout"},
        {"fail", QJsonObject{{"status", 502}, {"body", QJsonObject{{"error", "mp_error"}}}}}});
    payment.payOnline();
    QTRY_COMPARE(payment.online().failure(), "Mercado Pago no respondió. Probá de nuevo en un momento.");
    QVERIFY(!payment.isWaiting());
    payment.payOnline();
    QTRY_VERIFY(payment.isWaiting());

    // Plays the buyer's part on the provider's page, by calling the address that was opened with a
    // decision added. It needs an opened address, hence the wait for isWaiting() before its first
    // use.
    const auto decide = [&browser](const QString &decision) {
        const QUrl address(browser.opened.first().toString() + "&decision=" + decision);
        QCOMPARE(wait(shared<HttpClient>().get(QNetworkRequest(address))).status, 200);
    };
    decide("decline");
    // After a refusal the order stays pending, and checking says merely that no confirmation has
    // come.
    payment.check();
    QTRY_COMPARE(snackBars().current().text, "Todavía no recibimos la confirmación del pago.");
    QCOMPARE(payment.status(), "pending");
    decide("pay");
    // The first check has to be over before the next one is asked for.
    QTRY_VERIFY(!payment.online().busy);
    payment.check();
    QTRY_COMPARE(payment.status(), "paid");
    answer(page, "payment");
    QTRY_COMPARE(action(page), "enrolled");
}

void PurchaseTest::onSecurePagesOnly()
{
    FakeOutside browser;
    ProductPurchase page;
    OrderPaymentState payment;
    orderUntilPayment(page, payment, 3);
    // The call itself succeeds, but the address it returns isn't https. It must be treated like a
    // missing link: nothing is opened and nothing is waited for.
    m_service->disturb({{"call", "functions/mp-checkout"}, {"times", 1},
        {"fail", QJsonObject{{"status", 200}, {"body", QJsonObject{{"url", "http://pagos.example/1"}}}}}});
    payment.payOnline();
    QTRY_COMPARE(payment.online().failure(), "Mercado Pago no devolvió el enlace de pago.");
    QVERIFY(browser.opened.isEmpty() && !payment.isWaiting());
}

void PurchaseTest::notOnceItIsWithdrawn()
{
    ProductPurchase page;
    open(page, course(2));
    page.start();
    answer(page, "method", "bank_transfer");
    QTRY_COMPARE(page.question(), "sellerTerms");
    m_service->database().setClaims({});
    // Withdrawn while the terms are open, so the page's facts are out of date when they are
    // accepted. The order has to be refused and the page read again, which also takes its price
    // away.
    m_service->database().run("update courses set lifecycle_state = 'trashed', is_published = false where id = ?", {course(2)});
    answer(page, "sellerTerms", true);
    QTRY_COMPARE(snackBars().current().text, "El curso ya no está disponible.");
    QTRY_COMPARE(action(page), "unavailable");
    QVERIFY(page.offer().price.isEmpty());
}

void PurchaseTest::notWithoutAWayToPay()
{
    // Neither an account nor a gateway is left, so no way to pay remains for an order in this
    // currency.
    m_service->database().run("update payment_destinations set is_active = false");
    m_service->database().run("delete from payment_gateways");
    ProductPurchase page;
    open(page, course(2));
    page.start();
    answer(page, "method", "bank_transfer");
    // The refusal comes right after the choice of method, in place of the terms.
    QTRY_COMPARE(snackBars().current().text, "La institución no tiene cuenta habilitada en USD.");
    QVERIFY(page.question().isEmpty()); // before they have accepted anything
}

void PurchaseTest::notWhatHasChangedMeanwhile()
{
    ProductPurchase page;
    OrderPaymentState payment;
    orderUntilPayment(page, payment, 2);
    // Changes the account number, which a transfer does depend on, unlike the notes in
    // byATransferThatIsReported().
    m_service->database().run(
        "update payment_destinations set details = json_set(details, '$.iban', 'ES00 1234') where currency = 'USD'");
    payment.report("TR-1");
    // The report is held back once, and the message shows the new number, so that the buyer can
    // compare it with where the money went.
    QTRY_VERIFY(payment.reporting().failure().contains("ES00 1234"));
    QCOMPARE(payment.status(), "pending");

    // With no account left, whoever has transferred still says so.
    m_service->database().run("update payment_destinations set is_active = false");
    // The first report after the change is again answered with what has changed; the same report
    // repeated below goes through.
    payment.report("TR-1");
    QTRY_VERIFY(payment.reporting().failure().contains("No hay una cuenta"));
    QVERIFY(payment.payment().destinations().isEmpty() && payment.payment().takesOnline());
    // A dialog opened afresh with the changed payment has no earlier account to compare with, and
    // must take a report all the same.
    OrderPaymentState openedAgain;
    openedAgain.setPayment(payment.payment());
    QVERIFY(payment.takesReport() && openedAgain.takesReport());
    payment.report("TR-1");
    QTRY_COMPARE(payment.status(), "payment_reported");
}

void PurchaseTest::notForWhatTheyHaveByNow()
{
    ProductPurchase page;
    open(page, course(2));
    order(page, "bank_transfer");
    QTRY_COMPARE(page.question(), "payment");
    // Two views of one order, since the same event is treated differently in each: paying online
    // can still be prevented, while a transfer may have been made.
    OrderPaymentState transfer, online;
    transfer.setPayment(page.payment());
    online.setPayment(page.payment());
    // Two years of access arrive while the payment is open, so that the order would add nothing.
    sql("insert into course_enrollments (user_id, course_id, organization_id, status, ends_at) "
        "select ?1, id, organization_id, 'approved', now('+2 years') from courses where id = 'c0000000-0000-4000-8000-000000000002'");
    online.payOnline();
    QTRY_VERIFY(!online.online().busy);
    QVERIFY(online.payment().obstacle().startsWith("No hace falta"));
    QCOMPARE(online.status(), "pending");
    QVERIFY(!online.isWaiting());
    transfer.report("TR-1"); // so that the institution gives it back
    QTRY_COMPARE(transfer.status(), "payment_reported");
}

void PurchaseTest::whateverElseTheyHave_data()
{
    QTest::addColumn<QString>("kind"); // of what is bought: a program, or a course that it and a bundle hold
    QTest::addColumn<QByteArray>("had");
    QTest::addColumn<QByteArray>("how");
    QTest::addColumn<bool>("isSold");
    // Each fragment fills three columns of an enrolment in this order: status, starts_at, ends_at.
    const QByteArray current = "'approved', now('-9 days'), now('+2 years')",
                     ended = "'approved', now('-99 days'), now('-1 days')",
                     later = "'approved', now('+90 days'), now('+2 years')",
                     paused = "'suspended', now('-9 days'), now('+2 years')";
    const auto row = [](const char *name, const char *kind, const char *had, const QByteArray &how, bool isSold) {
        QTest::newRow(name) << QString(kind) << QByteArray(had) << how << isSold;
    };
    row("the course", "course", "course", current, false);
    // Their own reservation rules out another purchase, but a reservation through a program or a
    // bundle doesn't: it opens in 90 days, and the purchase opens at once.
    row("the course, reserved", "course", "course", later, false);
    row("the course, ended", "course", "course", ended, true);
    row("its program", "course", "program", current, false);
    row("its program, reserved", "course", "program", later, true);
    row("its program, ended", "course", "program", ended, true);
    // An access through a deleted program no longer counts, so the course is sold although the
    // dates run for two more years.
    row("its program, deleted", "course", "deleted program", current, true);
    row("its program, reserved and deleted", "course", "deleted program", later, true);
    row("its bundle, paused", "course", "bundle", paused, true);
    row("the program", "program", "program", current, false);
    row("the program, ended", "program", "program", ended, true);
    // Here the deleted program is itself what would be bought, so there is nothing to sell, and no
    // more time to add either.
    row("the program, ended and deleted", "program", "deleted program", ended, false);
    row("more time with it", "more program", "program", ended, true);
    row("more time with it, deleted", "more program", "deleted program", ended, false);
    row("a bundle with its courses", "program", "bundle", current, false);
    row("a bundle with its courses, reserved", "program", "bundle", later, true);
}

/// The product's page, "Compras", whoever validates the payment and the service agree.
void PurchaseTest::whateverElseTheyHave()
{
    QFETCH(QString, kind);
    QFETCH(QByteArray, had);
    QFETCH(QByteArray, how);
    QFETCH(bool, isSold);
    // "more program" means more time with a program: the flag is kept and kind becomes "program".
    // A kind of one word stays as it is.
    const bool isMoreTime = kind.startsWith("more ");
    kind = kind.section(' ', -1);
    auto &database = m_service->database();
    const QHash<QByteArray, QString> ids{{"course", course(4)}, {"program", "d3000000-0000-4000-8000-000000000002"},
        {"bundle", "d5000000-0000-4000-8000-000000000001"}};
    // Gives the bundle the program's courses, so that holding it covers them. "or ignore" passes
    // over those it has already.
    database.run(
        "insert or ignore into bundle_items (bundle_id, course_id) select ?, course_id from program_courses where program_id = ?",
        {ids["bundle"], ids["program"]});
    // The last word names the tables and columns: "deleted program" gives program_enrollments,
    // program_id and programs. Names can't be bound as parameters, so they are joined into the
    // text.
    const QByteArray way = had.split(' ').last();
    database.run("insert into " + way + "_enrollments (user_id, " + way +
            "_id, organization_id, pricing_plan_id, status, starts_at, ends_at) "
            "select ?, id, organization_id, pricing_plan_id, " +
            how + " from " + way + "s where id = ?",
        {buyer, ids[way]});
    if (had.startsWith("deleted"))
        database.run("update programs set is_active = false where id = ?", {ids["program"]});

    const StoreProduct product{.id = ids[kind.toUtf8()], .kind = kind, .institutionId = "b0000000-0000-4000-8000-000000000001"};
    // The service's own rule gives null when nothing speaks against the purchase; the page's offer
    // on the next line must agree with it.
    QCOMPARE(database.value("select refused_purchase(?, ?, null) is null", {buyer, product.id}).toInt(), int(isSold));
    QCOMPARE(offerOf(wait(loadPurchaseFacts(product))).action == ProductOffer::Buy, isSold);

    const QString order = "f9000000-0000-4000-8000-000000000001";
    // extension_id is what marks an order for more time. It gets the order's own id here, and null
    // for a plain purchase.
    database.run("insert into orders (id, user_id, organization_id, " + kind.toUtf8() +
            "_id, extension_id, amount) values (?, ?, ?, ?, ?, 48)",
        {order, buyer, product.institutionId, product.id, isMoreTime ? QJsonValue(order) : QJsonValue()});
    // Six months end before the two years of a current access, and reach beyond one that ended
    // yesterday.
    database.run("update orders set access_value = 6, access_unit = 'months' where id = ?", {order});
    const QString refusal = database.value("select refused_payment(?)", {order}).toString();
    QCOMPARE(refusal.isEmpty(), isSold);
    const Order waiting = wait(findOwnOrder(order));
    QCOMPARE(wait(loadOrderPayment(waiting)).isPayable(), isSold);
    // Comes after the readings that need the buyer's session. From here the same order is judged
    // from the institution's side.
    signIn("administracion@demo.test");
    // When the product is gone, the service's refusal is the answer, and givesNothing() isn't
    // compared.
    if (refusal != "product_not_found") // the service tells them
        QCOMPARE(givesNothing(wait(loadBuyerFacts(waiting))), !isSold);
}

void PurchaseTest::notWhatOnlyItsStudentsStillSee()
{
    const QString program = "d3000000-0000-4000-8000-000000000002", institute = "b0000000-0000-4000-8000-000000000001";
    // Built by hand and not looked up in the catalogue, since it leaves the store during the test.
    const StoreProduct product{.id = program, .kind = "program", .institutionId = institute};
    auto &database = m_service->database();
    database.run("insert into program_enrollments (user_id, program_id, organization_id, status, ends_at) "
                 "values (?, ?, ?, 'approved', now('-1 days'))",
        {buyer, program, institute});
    QCOMPARE(offerOf(wait(loadPurchaseFacts(product))).action, ProductOffer::Buy);
    // The buyer's ended enrolment remains, but it must not keep a program on offer that is no
    // longer published.
    database.run("update programs set is_published = false, store_visible = false where id = ?", {program});
    QCOMPARE(offerOf(wait(loadPurchaseFacts(product))).action, ProductOffer::Unavailable);
    database.run(
        "insert into orders (user_id, organization_id, program_id, amount) values (?, ?, ?, 95)", {buyer, institute, program});
    // An order made for it can still be paid: it was withdrawn from the store, but its plan is
    // still there.
    QCOMPARE(offerOf(wait(loadPurchaseFacts(product))).action, ProductOffer::Pay);
    // Turned into an order for more time, it has nothing to lengthen once the enrolment is
    // deleted, so the page no longer leads to payment.
    sql("update orders set extension_id = new_id() where user_id = ?1"); // of an access that is gone
    sql("delete from program_enrollments where user_id = ?1");
    QCOMPARE(offerOf(wait(loadPurchaseFacts(product))).action, ProductOffer::Unavailable);
}

void PurchaseTest::whoHasPaidSaysSoThoughThePlanHasGone()
{
    ProductPurchase page;
    OrderPaymentState payment;
    orderUntilPayment(page, payment, 2);
    // The condition on ?1 changes nothing in the result; it uses the parameter that sql() binds.
    sql("update courses set pricing_plan_id = null, is_published = false, store_visible = false "
        "where id = 'c0000000-0000-4000-8000-000000000002' and ?1 is not null");
    // Coming back to the application makes the open payment read its state again, without a button
    // being pressed.
    Q_EMIT qGuiApp->applicationStateChanged(Qt::ApplicationActive); // from their bank
    QTRY_COMPARE(payment.payment().obstacle(), "Ya no está a la venta");
    QVERIFY(payment.takesReport());
    answer(page, "payment"); // closed before they said so
    // The page can't sell it any more, so its reason has to show the way to the order that is
    // still there.
    QTRY_VERIFY(page.offer().reason.contains("En Compras"));
    // The payment's state works on after the page's question has been closed.
    payment.report("TR-1");
    QTRY_COMPARE(payment.status(), "payment_reported");
}

void PurchaseTest::notWhileItIsInProcess()
{
    ProductPurchase page;
    OrderPaymentState payment;
    orderUntilPayment(page, payment, 2);
    // The provider is still deciding about an online payment. A transfer reported now could pay
    // twice, so the report isn't taken and the order isn't payable.
    sql("update orders set gateway_status = 'in_process' where user_id = ?1");
    payment.report("TR-1");
    QTRY_VERIFY(payment.payment().order().isInProcess() && !payment.reporting().busy);
    QCOMPARE(payment.status(), "pending");
    QVERIFY(!payment.payment().isPayable());
    sql("update orders set gateway_status = 'rejected' where user_id = ?1");
    QTRY_VERIFY_WITH_TIMEOUT(payment.payment().isPayable(), 10000); // by itself, as the dialog promises
    // Expired and in process at once: the second has to win, or the page would offer to buy again
    // while money may be on its way.
    sql("update orders set gateway_status = 'in_process', expires_at = now('-1 minutes') where user_id = ?1");
    answer(page, "payment");
    QTRY_COMPARE(action(page), "processing"); // it isn't over, though its time is
}

void PurchaseTest::inPersonAfterAll()
{
    ProductPurchase page;
    open(page, course(2));
    order(page, "bank_transfer");
    answer(page, "payment");
    QTRY_COMPARE(action(page), "pay");
    page.start();
    // Choosing another method changes the open order, so the count below stays at 1.
    answer(page, "method", "in_person");
    answer(page, "inPerson");
    QTRY_COMPARE(action(page), "pay");
    QCOMPARE(page.openOrder().paymentMethod, "in_person");
    QCOMPARE(orders(), 1);

    m_service->database().run("update organizations set accepts_in_person_payment = false");
    // The order goes back to a transfer so that choosing to pay in person is a change again, which
    // the institution now refuses.
    sql("update orders set payment_method = 'bank_transfer' where user_id = ?1");
    page.start();
    answer(page, "method", "in_person");
    QTRY_COMPARE(snackBars().current().text, "La institución ya no recibe pagos en persona. Elegí otra forma de pagar.");
    QTRY_COMPARE(action(page), "pay");
    sql("update orders set payment_method = 'in_person' where user_id = ?1");
    page.start(); // which isn't asked about any more
    answer(page, "payment");
    QTRY_COMPARE(action(page), "pay");

    // And by transfer in the end, as the receipt will say.
    OrderPaymentState payment, elsewhere, phone;
    // Three views that all start from the order as it is payable in person.
    payment.setPayment(page.payment());
    elsewhere.setPayment(page.payment());
    phone.setPayment(page.payment());
    // Reported without a reference. The order is then already reported when the next view sends
    // its own.
    phone.report({});
    QTRY_COMPARE(phone.status(), "payment_reported");
    // A second report has to fill in the missing reference and isn't refused for coming later.
    payment.report("TR-1"); // whose number is still missing
    QTRY_VERIFY(!payment.reporting().busy);
    QTRY_COMPARE(payment.status(), "payment_reported");
    QCOMPARE(m_service->database()
                 .value("select payment_method || ' ' || payment_reference from orders where user_id = ?", {buyer})
                 .toString(),
        "bank_transfer TR-1");

    // Who still looks at where to pay is told that it is done.
    startOwnStores(buyer);
    QTRY_VERIFY(shared<NotificationsStore>().ready());
    // Paid first and notified afterwards, so that the reading which the notification sets off
    // finds the new status.
    sql("update orders set status = 'paid' where user_id = ?1");
    sql("insert into notifications (user_id, type, title) values (?1, 'order_paid', 'Confirmaron tu compra')");
    QTRY_COMPARE(elsewhere.status(), "paid");
}

void PurchaseTest::aReservation()
{
    ProductPurchase page;
    open(page, course(5));
    QCOMPARE(action(page), "reserve");
    order(page, "bank_transfer");
    QTRY_COMPARE(page.question(), "payment");
    // The presale price, which is what this course costs before it opens.
    QCOMPARE(page.openOrder().amount, 36);
    sql("update orders set status = 'paid' where user_id = ?1");
    answer(page, "payment");
    QTRY_VERIFY(page.offer().badge.startsWith("Reservado · Disponible el "));
}

void PurchaseTest::notAtThePriceOfYesterday()
{
    StoppedClock clock;
    // One page waits with its terms open while the other stays idle; both have to notice that the
    // release is gone.
    ProductPurchase page, other;
    open(page, course(5));
    open(other, course(5));
    page.start();
    answer(page, "method", "bank_transfer");
    QTRY_COMPARE(page.question(), "sellerTerms");
    const QString before = page.offer().priceLine;
    m_service->database().run("delete from product_releases where product_id = ?", {course(5)}); // its day has come
    // A day's step of the stopped clock makes the pages look again, with no call from the test.
    clock.advance(std::chrono::hours(24));
    QTRY_COMPARE(action(other), "buy");
    QTRY_VERIFY(page.offer().priceLine != before); // in the terms that are still open
    // The price that was accepted isn't the one shown at the start, so the terms are asked again
    // and nothing is ordered.
    answer(page, "sellerTerms", true);
    QTRY_COMPARE(page.question(), "sellerTerms");
    // Nor for another day, or less time.
    m_service->database().run(
        "insert into product_releases (product_type, product_id, access_from, presale_enabled, presale_price) "
        "values ('course', ?, now('+90 days'), true, 48)",
        {course(5)});
    answer(page, "sellerTerms", true);
    QTRY_VERIFY(page.property("termsNote").toString().contains("Se abre el"));
    m_service->database().run("delete from product_releases where product_id = ?", {course(5)});
    answer(page, "sellerTerms", true);
    QTRY_COMPARE(page.question(), "sellerTerms");
    // The price stays but the period shrinks to a week, which also calls for a new acceptance.
    m_service->database().run("update pricing_plans set access_value = 1, access_unit = 'weeks'");
    answer(page, "sellerTerms", true);
    QTRY_COMPARE(page.question(), "sellerTerms");
    QVERIFY(page.offer().priceLine.endsWith("1 semana"));
    // Four acceptances were given above, and none of them may have made an order.
    QCOMPARE(orders(), 0);
}

void PurchaseTest::notWithoutAnyCourse()
{
    const QString program = "d3000000-0000-4000-8000-000000000001";
    ProductPurchase page;
    open(page, program);
    page.start();
    // For this program the terms come first, with no question about the method.
    QTRY_COMPARE(page.question(), "sellerTerms");
    // Emptied between the question and its answer, so the check has to happen on accepting.
    m_service->database().run("delete from program_courses where program_id = ?", {program});
    answer(page, "sellerTerms", true);
    QTRY_COMPARE(snackBars().current().text, "Se quedó sin cursos");
    QTRY_COMPARE(action(page), "unavailable");
    QCOMPARE(orders(), 0);
}

void PurchaseTest::atThePriceThatTheySee()
{
    ProductPurchase page;
    open(page, course(2));
    const QString seen = page.offer().price;
    // Raised after the page was read: the page still shows the old price when the purchase starts.
    m_service->database().run("update pricing_plans set price = price + 20");
    page.start();
    answer(page, "method", "bank_transfer");
    QTRY_COMPARE(page.question(), "sellerTerms");
    QVERIFY(page.offer().price != seen && page.property("termsNote").toString().contains(page.offer().price)); // before the boxes

    // What they have ordered on another computer keeps its price.
    const QString agreed = page.offer().price;
    // Stands for the other computer. The price rises once more afterwards, so the order and the
    // plan now differ by 20.
    wait(startOrder({.product = page.product()}, "bank_transfer"));
    m_service->database().run("update pricing_plans set price = price + 20");
    // Accepting finds the open order and takes it over, at its own price and without a note about
    // a change.
    answer(page, "sellerTerms", true);
    QTRY_COMPARE(page.question(), "payment");
    QCOMPARE(page.openOrder().amountText(), agreed);
    QCOMPARE(page.property("termsNote").toString(), "");
    QCOMPARE(orders(), 1);
}

void PurchaseTest::afterTheProviderWasAsked()
{
    ProductPurchase page;
    open(page, course(2));
    order(page, "bank_transfer");
    QTRY_COMPARE(page.question(), "payment");
    sql("update orders set expires_at = now('-1 minutes') where user_id = ?1");
    answer(page, "payment");
    QTRY_COMPARE(action(page), "buy");
    // Before an expired order is replaced, the provider is asked about it. Holding that call gives
    // time to change the order underneath.
    m_service->disturb({{"call", "functions/mp-checkout"}, {"hold", true}});
    page.start();
    answer(page, "method", "bank_transfer");
    QTRY_COMPARE(page.question(), "sellerTerms");
    page.answer(page.property("questionNumber").toInt(), true);
    m_service->waitUntilDisturbed();
    sql("update orders set status = 'paid' where user_id = ?1"); // which nobody had been told of
    m_service->calmDown();
    // The payment shown is the old order's, now paid, and no second order has been made.
    QTRY_COMPARE(page.question(), "payment");
    QCOMPARE(page.payment().order().status, "paid");
    QCOMPARE(orders(), 1);
}

void PurchaseTest::moreTime()
{
    const QString free = "e1000000-0000-4000-8000-000000000001", paid = "e1000000-0000-4000-8000-000000000002";
    // A subquery that is joined into the statements below. It is evaluated anew in each, so it
    // finds the plan only while course 6 has one.
    const QByteArray plan = "(select pricing_plan_id from courses where id = 'c0000000-0000-4000-8000-000000000006')";
    auto &database = m_service->database();
    database.run("update pricing_plans set extension_enabled = true, extension_free_mode = 'direct' where id = " + plan);
    database.run("delete from pricing_plan_extensions where plan_id = " + plan);
    // Two ways to lengthen the access: one that costs nothing and takes effect directly, and one
    // for 10 that needs an order.
    database.run("insert into pricing_plan_extensions (id, plan_id, access_value, price) values (?, " + plan + ", 1, 0)", {free});
    database.run(
        "insert into pricing_plan_extensions (id, plan_id, access_value, price) values (?, " + plan + ", 2, 10)", {paid});
    // Two days before its end the access is near enough to it for an extension to be offered.
    sql("insert into course_enrollments (user_id, course_id, organization_id, pricing_plan_id, status, starts_at, ends_at) "
        "select ?1, id, organization_id, pricing_plan_id, 'approved', now('-30 days'), now('+2 days') from courses "
        "where id = 'c0000000-0000-4000-8000-000000000006'");

    ProductPurchase page;
    open(page, course(6));
    QCOMPARE(action(page), "enrolled");
    QVERIFY(page.offer().canExtend);
    const QDateTime end = page.extension().endsAt;
    page.extend();
    // After a dropped request the question stays open with a message, and the same answer can be
    // given again.
    m_service->disturb({{"call", "rpc/request_access_extension"}, {"drop", true}});
    answer(page, "extension", free);
    QTRY_VERIFY(!page.property("extensionFailure").toString().isEmpty());
    answer(page, "extension", free);
    // A month has at least 28 days, so 25 leaves some margin. With the end that far off, no
    // extension is offered any more.
    QTRY_VERIFY(!page.offer().canExtend && page.extension().endsAt > end.addDays(25));

    // Near its end again, for the option that is paid.
    sql("update course_enrollments set ends_at = now('+2 days') where user_id = ?1");
    page.reload();
    QTRY_VERIFY(action(page) == "enrolled" && page.offer().canExtend);
    page.extend();
    QTRY_COMPARE(page.question(), "extension");
    // The option changes while the dialog shows two months for 10. What was chosen no longer
    // exists, so the new terms are shown and no order is made.
    database.run("update pricing_plan_extensions set access_value = 1, access_unit = 'weeks', price = 60 where id = ?", {paid});
    answer(page, "extension", paid);
    answer(page, "method", "bank_transfer");
    QTRY_VERIFY(page.property("extensionFailure").toString().contains("+ 1 semana · US$\u00a060")); // and not what was chosen
    QCOMPARE(orders(), 0);
    database.run("update pricing_plan_extensions set access_value = 2, access_unit = 'months', price = 10 where id = ?", {paid});
    page.reload();
    // Waits until the page has the restored option; an answer before that would be compared with
    // the 60 it last saw.
    QTRY_COMPARE(page.extension().options.last().price, 10);
    answer(page, "extension", paid);
    answer(page, "method", "bank_transfer");
    QTRY_COMPARE(page.question(), "payment");
    QCOMPARE(page.openOrder().amount, 10);
    // An order for more time that runs out leaves the access as it was, and the extension can be
    // ordered again.
    sql("update orders set expires_at = now('-1 minutes') where user_id = ?1 and status = 'pending'");
    answer(page, "payment");
    QTRY_COMPARE(action(page), "enrolled");
    page.extend(); // which isn't paid for yet
    answer(page, "extension", paid);
    answer(page, "method", "bank_transfer");
    QTRY_COMPARE(page.question(), "payment");
    // Remembered now, because the subquery finds nothing once the course has lost its plan.
    const QString sold = database.value("select " + plan).toString();
    const auto sellUnder = [&](const QJsonValue &id) {
        database.run("update courses set pricing_plan_id = ? where id = ?", {id, course(6)});
    };
    // A plain purchase would lose its basis here, as in whoHasPaidSaysSoThoughThePlanHasGone(),
    // but more time for an access they hold stays payable.
    sellUnder(QJsonValue()); // it has left the catalogue, and stays with them
    QVERIFY(wait(loadOrderPayment(page.openOrder())).isPayable());
    sellUnder(sold);
    sql("update orders set status = 'paid' where user_id = ?1 and status = 'pending'");
    answer(page, "payment");
    // Two months are at least 59 days, counted from an end that was set back to where it first
    // stood; 55 leaves some margin.
    QTRY_VERIFY(action(page) == "enrolled" && page.extension().endsAt > end.addDays(55));

    // With the access goes what they had ordered to lengthen it.
    sql("update course_enrollments set ends_at = now('+2 days') where user_id = ?1");
    // Fixes the full price, so that the amount at the end can be told from the extension's 10.
    database.run("update pricing_plans set price = 48 where id = " + plan);
    page.reload();
    QTRY_VERIFY(action(page) == "enrolled" && page.offer().canExtend);
    page.extend();
    answer(page, "extension", paid);
    answer(page, "method", "bank_transfer");
    QTRY_COMPARE(page.question(), "payment");
    sql("update course_enrollments set status = 'cancelled' where user_id = ?1");
    answer(page, "payment");
    QTRY_COMPARE(action(page), "buy");
    order(page, "bank_transfer");
    QTRY_COMPARE(page.question(), "payment");
    QVERIFY(page.payment().isPayable());
    // The order for the extension isn't taken over: the new one is a full purchase at 48.
    QCOMPARE(page.openOrder().amount, 48);
}

void PurchaseTest::forNothing()
{
    const QList<StoreProduct> courses = shared<StoreCatalogue>().products("course");
    ProductPurchase page;
    // Needs a course with a price of 0 in the sample data, as the result of find() is used at
    // once.
    open(page, std::ranges::find(courses, 0, &StoreProduct::price)->id);
    QCOMPARE(action(page), "enroll");
    // The enrolment is made but its answer is lost. The buyer must still be told that it worked.
    m_service->disturb({{"call", "rpc/enroll_in_course"}, {"lose", true}});
    page.start();
    QTRY_COMPARE(snackBars().current().text, "¡Listo! Ya podés empezar el curso.");
    QTRY_COMPARE(action(page), "enrolled");
    QCOMPARE(orders(), 0);
}

void PurchaseTest::withWhatTheInstitutionMustKnow()
{
    // Two fields are emptied, and they are what missing() has to name below.
    sql("update contacts set identification_number = null, city = null where registered_user_id = ?1");
    sql("delete from legal_acceptances where organization_id is not null and user_id = ?1");
    ProductPurchase page;
    open(page, course(2));
    page.start();
    answer(page, "method", "in_person");
    QTRY_COMPARE(page.question(), "buyerData");
    BuyerDataState form;
    // Hands the form what the page would give its dialog: the institution, and what is known about
    // the buyer.
    form.setProperty("institutionId", page.product().institutionId);
    form.setProperty("status", page.property("buyerData"));
    QCOMPARE(form.missing(), QStringList({"identification", "city"}));
    const QSignalSpy saved(&form, &BuyerDataState::saved);
    // A city of blanks counts as missing. The identification is in order, so the city is the one
    // problem reported.
    QJsonObject fields{{"identification_type", "DNI"}, {"identification_number", "30111222"}, {"city", " "}};
    form.save(fields, true, false, {});
    QCOMPARE(form.problems(), (QVariantMap{{"city", "Ingresá tu ciudad."}}));
    fields["city"] = "Salta";
    // The second argument is the consent to the use of the data; without it saving stops, even
    // with complete fields.
    form.save(fields, false, false, {});
    QCOMPARE(form.problems().keys(), QStringList("data_consent"));
    form.save(fields, true, false, {});
    QTRY_COMPARE(saved.size(), 1);
    answer(page, "buyerData", true);
    // The terms are declined after the data was saved: no order is made, but the data remains and
    // isn't asked for again.
    answer(page, "sellerTerms"); // and no
    QTRY_VERIFY(page.question().isEmpty());
    QCOMPARE(orders(), 0);
    QVERIFY(!wait(loadBuyerDataStatus(page.product().institutionId)).needsForm());
}

void PurchaseTest::whatTheSellerSaysIsAcceptedAsAWhole()
{
    SellerTermsState terms;
    const QSignalSpy accepted(&terms, &SellerTermsState::accepted);
    // Waits for the recording to end and returns its failure, which is empty when everything was
    // recorded.
    const auto accept = [&](const QStringList &texts) {
        terms.accept(texts, "course", course(2), "Excel");
        waitUntil([&] { return !terms.recording().busy; });
        return terms.recording().failure();
    };
    QCOMPARE(accept({"Términos", "Acceso"}), "Para comprar, marcá las tres casillas.");
    // One of the consents fails to be recorded. Then accepted() must not be emitted, since the
    // purchase would go on with part of them.
    m_service->disturb({{"call", "rpc/legal_record_consent"}, {"times", 1}, {"drop", true}});
    QCOMPARE(accept({"Términos", "Acceso", "Devolución"}), "No se pudo registrar tu aceptación. Probá de nuevo.");
    QVERIFY(accepted.isEmpty());
    QCOMPARE(accept({"Términos", "Acceso", "Devolución"}), "");
    QCOMPARE(accepted.size(), 1);
}

void PurchaseTest::fromTwoComputers()
{
    ProductPurchase one, other;
    open(one, course(2));
    open(other, course(2));
    // Both pages are brought as far as the terms before either accepts, so that neither has seen
    // an order.
    for (ProductPurchase *page : {&one, &other}) {
        page->start();
        answer(*page, "method", "bank_transfer");
        QTRY_COMPARE(page->question(), "sellerTerms");
    }
    // Neither finds the other's order, and one is refused.
    for (ProductPurchase *page : {&one, &other})
        page->answer(page->property("questionNumber").toInt(), true);
    QTRY_COMPARE(one.question(), "payment");
    QTRY_COMPARE(other.question(), "payment");
    // The page that was refused takes over the order that the other one made.
    QCOMPARE(one.openOrder().id, other.openOrder().id);
    QCOMPARE(orders(), 1);

    // And nobody pays twice.
    sql("update orders set status = 'paid' where user_id = ?1");
    // Both views still hold the order as unpaid. Each has to find out that it is paid before it
    // pays or reports, and show that as a result and not as an error.
    OrderPaymentState online, transfer;
    online.setPayment(one.payment());
    transfer.setPayment(other.payment());
    online.payOnline();
    transfer.report("TR-1");
    QTRY_COMPARE(online.status(), "paid");
    QTRY_COMPARE(transfer.status(), "paid");
    QTRY_VERIFY(!online.online().busy && !transfer.reporting().busy);
    QCOMPARE(online.online().failure() + transfer.reporting().failure(), "");
}

void PurchaseTest::boughtElsewhereMeanwhile()
{
    sql("insert into course_enrollments (user_id, course_id, organization_id, pricing_plan_id, status, ends_at) "
        "select ?1, id, organization_id, pricing_plan_id, 'approved', now('-1 day') from courses "
        "where id = 'c0000000-0000-4000-8000-000000000002'");
    ProductPurchase page;
    open(page, course(2));
    QCOMPARE(action(page), "buy"); // again
    page.start();
    answer(page, "method", "bank_transfer");
    QTRY_COMPARE(page.question(), "sellerTerms");
    // The ended access now has no end, as if it had been bought elsewhere while the terms were
    // open.
    sql("update course_enrollments set ends_at = null where user_id = ?1");
    answer(page, "sellerTerms", true);
    QTRY_COMPARE(action(page), "enrolled");
    QCOMPARE(orders(), 0);
    QVERIFY(!snackBars().showing()); // nothing was refused

    // Nor does anybody pay for what was shut to them.
    sql("delete from course_enrollments where user_id = ?1");
    page.reload();
    QTRY_COMPARE(action(page), "buy");
    page.start();
    answer(page, "method", "bank_transfer");
    QTRY_COMPARE(page.question(), "sellerTerms");
    // The restriction is made after the terms came up, so it has to be noticed on accepting.
    sql("insert into student_restrictions (organization_id, user_id, kind, reason) "
        "values ('b0000000-0000-4000-8000-000000000001', ?1, 'blocked', 'Compartió su clave')");
    answer(page, "sellerTerms", true);
    QTRY_COMPARE(action(page), "shut");
    QCOMPARE(orders(), 0);
}

void PurchaseTest::whileTheConnectionBreaks()
{
    ProductPurchase page;
    open(page, course(2));
    // The order is made, but how things stand can't be read any more.
    m_service->disturb({{"call", "rest/course_enrollments"}, {"times", 1}}); // before the order
    m_service->disturb({{"call", "rest/course_enrollments"}, {"drop", true}});
    order(page, "bank_transfer");
    answer(page, "payment");
    QTRY_VERIFY(!page.reading().failure().isEmpty());
    QVERIFY(!page.reading().loaded);
    // Without a complete reading the page doesn't know what the buyer has, so it starts nothing.
    page.start();
    QVERIFY(page.question().isEmpty());

    page.reload();
    QTRY_COMPARE(action(page), "pay");
    page.start();
    answer(page, "method", "bank_transfer");
    // The order from before the failure is found, hence no terms and no second order.
    QTRY_COMPARE(page.question(), "payment");
    QCOMPARE(orders(), 1);

    // Nobody buys what they may have with a bundle.
    ProductPurchase other;
    // A refused reading must not be taken for "has no bundle". open() isn't used here, as it would
    // wait for a reading that succeeds.
    m_service->disturb({{"call", "rest/bundle_enrollments"}, {"fail", QJsonObject{{"status", 403}}}});
    other.setProduct(shared<StoreCatalogue>().find(course(3)));
    QTRY_VERIFY(!other.reading().failure().isEmpty());
}

void PurchaseTest::thoughAnAnswerIsLost()
{
    ProductPurchase page;
    open(page, course(2));
    // The service has made the order, but the page doesn't hear of it; sending it again must not
    // make another.
    m_service->disturb({{"call", "rest/orders"}, {"method", "POST"}, {"lose", true}});
    order(page, "bank_transfer");
    QTRY_COMPARE(page.question(), "payment");
    QCOMPARE(orders(), 1);
}

void PurchaseTest::whileThePageIsLeft()
{
    auto page = std::make_unique<ProductPurchase>();
    open(*page, course(2));
    m_service->disturb({{"call", "rest/orders"}, {"method", "POST"}, {"hold", true}});
    order(*page, "bank_transfer");
    // The order is in the database while its answer is held, so the page is left at the moment
    // between the two.
    QTRY_COMPARE(orders(), 1);
    page.reset();
    m_service->calmDown();
    QVERIFY(!snackBars().showing());
    ProductPurchase next;
    open(next, course(2));
    // The order outlives the page that made it, and the next page continues with it.
    QCOMPARE(action(next), "pay");

    const QList<StoreProduct> courses = shared<StoreCatalogue>().products("course");
    auto free = std::make_unique<ProductPurchase>();
    open(*free, std::ranges::find(courses, 0, &StoreProduct::price)->id);
    m_service->disturb({{"call", "rpc/enroll_in_course"}, {"delay_ms", 200}, {"drop", true}});
    free->start();
    m_service->waitUntilDisturbed();
    free.reset();
    // Twice the delay of the call, so that its failure has come before the check that nothing is
    // shown.
    QTest::qWait(400);
    QVERIFY(!snackBars().showing());
}

void PurchaseTest::notForTheNextPerson()
{
    m_service->disturb({{"call", "functions/mp-checkout"}, {"hold", true}});
    // An ended order is given so that the provider is asked about it first. That call is held, and
    // the person changes before the new order is made.
    auto order = startOrder({.product = shared<StoreCatalogue>().find(course(2)), .endedOrder = {.id = "o"}}, "bank_transfer");
    m_service->waitUntilDisturbed();
    signIn("instructor@demo.test");
    m_service->calmDown();
    // The order has to fail and not go through under the session that came after it.
    QVERIFY(failureOf(std::move(order)).code != "none");
    QCOMPARE(
        m_service->database().value("select count(*) from orders where user_id = 'a0000000-0000-4000-8000-000000000002'").toInt(),
        0);
}

QTEST_MAIN(PurchaseTest)
#include "purchase_test.moc"
