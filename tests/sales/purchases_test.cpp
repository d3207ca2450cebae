/*
 * Exercises the state behind a buyer's list of purchases against a test backend, whose tables are
 * changed with SQL and whose calls can be made to fail or wait. A typical test prepares rows,
 * creates the page, waits for its reading to finish, acts on an order and waits again for the
 * rows, a failure, a snack bar or the opened signal. Rows are written before the page exists, or
 * are followed by a reload or an action that makes the page notice them. Two tests go on to the
 * receipt and read the text of the PDF back.
 */
#include "clock.h"
#include "fakeoutside.h"
#include "look.h"
#include "orderpayment.h"
#include "ownaccess.h"
#include "purchasesscreen.h"
#include "receipt.h"
#include "snackbars.h"
#include "testbackend.h"

#include <QBuffer>
#include <QPdfDocument>
#include <QPdfSelection>
#include <QTemporaryDir>

class PurchasesTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void initTestCase() { prepareLook(); }
    void init()
    {
        // Each test gets a new backend, so rows and disturbances left by one don't reach the next.
        // The sign-in comes after it; a test about somebody else signs in again.
        m_service = std::make_unique<TestBackend>();
        signIn("federico.luna@demo.test");
    }
    void cleanup() { m_service.reset(); }

    void listsWhatWasBought();
    void saysWhyWhatIsPaidCannotBeUsed();
    void asksNoPaymentForWhatIsWithdrawn();
    void takesThePaymentOfWhatWasTakenOffTheStore();
    void asksAgainBeforeAPaymentIsOpened();
    void cancelsAndHides();
    void opensAPayment_data();
    void opensAPayment();
    void writesAReceipt();
    void keepsTheReasonOfACourtesyFromWhoGetsIt();

private:
    // Has to be the id of the account signed in by init(), because orders inserted for it are
    // expected on that person's page.
    static constexpr auto buyer = "a0000000-0000-4000-8000-000000000011";

    // The cast is unchecked, so purchases() must really hold a Rows<Purchase>. The list is
    // returned by value: what a caller keeps is a snapshot, and waiting for a change means calling
    // this again.
    static QList<Purchase> shown(PurchasesScreenState &page) { return static_cast<Rows<Purchase> *>(page.purchases())->all(); }

    std::unique_ptr<TestBackend> m_service;
};

void PurchasesTest::listsWhatWasBought()
{
    // Dated an hour ahead so that it comes first in the list, which is how the checks below find
    // it. A bundle is used because its contents should number more than one.
    m_service->database().run("insert into orders (user_id, organization_id, bundle_id, amount, status, created_at) "
                              "select ?, organization_id, id, 95, 'expired', now('+1 hour') from bundles limit 1",
        {buyer});
    PurchasesScreenState page;
    QTRY_VERIFY(page.reading().loaded);
    // Needs a wait of its own: contents come from another call than the orders and may arrive
    // after loaded is set.
    QTRY_VERIFY(shown(page).first().contents.size() > 1);
    // Looks the row up anew on each call, so a retried comparison sees text that arrives late. The
    // result of find is dereferenced unchecked, so the data must include a refunded order.
    const auto refunded = [&page] {
        const QList<Purchase> all = shown(page);
        return *std::ranges::find(all, "refunded", [](const Purchase &one) { return one.order.status; });
    };
    QTRY_COMPARE(refunded().withdrawalText(), "Arrepentimiento aceptado · ARR-0001");
    QVERIFY(refunded().contents.isEmpty() && !refunded().canCancel() && !refunded().canHide());
    const QList<Purchase> all = shown(page);
    QVERIFY(all.first().canCancel());
    // The expired order above can be cancelled, but not one whose gateway status is approved. A
    // pending order can't be either when it is a courtesy.
    for (const Order &settled :
        {Order{.status = "pending", .paymentMethod = "courtesy"}, Order{.status = "expired", .gatewayStatus = "approved"}})
        QVERIFY(!Purchase{.order = settled}.canCancel());

    page.setFilter("pending");
    for (const Purchase &purchase : shown(page))
        QVERIFY(purchase.order.awaitsPayment());
    QCOMPARE(shown(page).size(), page.counts()["pending"].toInt());
    // Strictly between zero and the total: the loop above had rows to check, and the filter did
    // leave some out.
    QVERIFY(page.counts()["pending"].toInt() > 0 && page.counts()["pending"].toInt() < page.counts()["all"].toInt());

    // The orders are there even when nothing else can be read of them.
    for (const char *call : {"rpc/my_order_contents", "rest/withdrawal_requests"})
        m_service->disturb({{"call", call}, {"fail", QJsonObject{{"status", 500}}}});
    // Back to every order first, so that the sizes compared after the reloads are measured against
    // the same unfiltered list.
    page.setFilter("all");
    page.reload();
    QTRY_VERIFY(!page.reading().busy);
    QCOMPARE(shown(page).size(), all.size());
    QVERIFY(!shown(page).first().contents.isEmpty()); // nor does anything go that couldn't be read again
    // This time the orders themselves can't be read: the failure is reported and the rows already
    // there stay.
    m_service->disturb({{"call", "rest/orders"}, {"drop", true}});
    page.reload();
    QTRY_VERIFY(!page.reading().failure().isEmpty());
    QCOMPARE(shown(page).size(), all.size());
}

void PurchasesTest::saysWhyWhatIsPaidCannotBeUsed()
{
    signIn("valentina.sosa@demo.test");
    const auto notes = [this](const char *status) {
        // With the career enrollments deleted below, the status given here is what decides the
        // note.
        m_service->database().run("update course_enrollments set status = ? where user_id like '%0008'", {status});
        m_service->database().run("delete from career_enrollments where user_id like '%0008'");
        // Created before the page so that the signal can't be missed. The wait then asks for both
        // readings, since a note depends on the access as well as on the order.
        const QSignalSpy accessRead(&shared<OwnAccess>(), &OwnAccess::changed);
        PurchasesScreenState page;
        waitUntil([&] { return page.reading().loaded && !accessRead.isEmpty(); });
        // A set merges equal notes, so comparing it with a single text demands that every purchase
        // say the same. With no purchases it would be empty and even the comparison with a blank
        // note would fail.
        QSet<QString> notes;
        for (const Purchase &purchase : shown(page))
            notes.insert(purchase.note());
        return notes;
    };
    QCOMPARE(notes("approved"), QSet<QString>{""});
    QCOMPARE(notes("suspended"), QSet<QString>{"Instituto Lapacho pausó tu acceso: consultale cuándo lo reactiva"});
    QCOMPARE(notes("cancelled"), QSet<QString>{"La institución te quitó el acceso: consultale el motivo."});
}

void PurchasesTest::asksNoPaymentForWhatIsWithdrawn()
{
    m_service->database().run("insert into orders (user_id, organization_id, bundle_id, amount, status, created_at) "
                              "select ?, organization_id, id, 95, 'pending', now('+1 hour') from bundles limit 1",
        {buyer});
    // Held back so that the page can be seen loaded while this answer is outstanding; until it
    // comes, the order is not payable.
    m_service->disturb({{"call", "rpc/org_online_payments"}, {"hold", true}});
    PurchasesScreenState page;
    QTRY_VERIFY(page.reading().loaded); // without what takes longer
    m_service->waitUntilDisturbed();
    QVERIFY(!shown(page).first().isPayable());
    m_service->calmDown();
    // Each round must start from a payable order. The first disables the store, which is undone at
    // the end with a reload, and the wait at the top of the second sees that take effect. The
    // second removes the plan and needs no undoing, being the last.
    for (const char *meanwhile : {"store_disabled_by_master = true", "plan_code = null, plan = null"}) {
        QTRY_VERIFY(shown(page).first().isPayable());
        m_service->database().run(QByteArray("update organizations set ") + meanwhile);
        page.reload();
        QTRY_COMPARE(shown(page).first().obstacle.value_or(""), "Ya no está a la venta");
        QVERIFY(!shown(page).first().isPayable());
        m_service->database().run("update organizations set store_disabled_by_master = false");
        page.reload();
    }
}

void PurchasesTest::takesThePaymentOfWhatWasTakenOffTheStore()
{
    auto &database = m_service->database();
    for (const QByteArray kind : {"program", "bundle"}) {
        // Picks a product this buyer isn't refused, so that the obstacle seen later comes from the
        // changes made below.
        const QString id =
            database
                .value("select id from products where kind = ? and refused_purchase(?, id, null) is null", {QString(kind), buyer})
                .toString();
        database.run("delete from orders where user_id = ?", {buyer});
        // The kind is pasted into column and table names: "program" gives program_id here and
        // programs in the updates below. That works only for kinds whose names follow this
        // pattern.
        database.run("insert into orders (user_id, organization_id, " + kind +
                "_id, status) select ?, organization_id, id, 'pending' "
                "from products where id = ?",
            {buyer, id});
        database.run("update " + kind + "s set is_published = false, store_visible = false where id = ?", {id});
        database.run("update courses set is_published = false, store_visible = false"); // nor are its courses sold alone
        PurchasesScreenState page;
        QTRY_VERIFY(page.reading().loaded && shown(page).first().obstacle);
        // An obstacle alone doesn't prevent payment: an order already placed stays payable after
        // its product is unpublished.
        QVERIFY2(shown(page).first().isPayable(), qPrintable(*shown(page).first().obstacle));

        // Without a pricing plan the obstacle becomes the one for things no longer sold.
        database.run("update " + kind + "s set pricing_plan_id = null where id = ?", {id});
        page.reload();
        QTRY_COMPARE(shown(page).first().obstacle.value_or(""), "Ya no está a la venta");
    }
}

void PurchasesTest::asksAgainBeforeAPaymentIsOpened()
{
    auto &database = m_service->database();
    database.run("update orders set status = 'pending' where user_id = ? and status = 'payment_reported'", {buyer});
    // Gives the buyer approved access to the very course the pending order is for, which is why
    // the payment opened at the end isn't payable.
    database.run(
        "insert into course_enrollments (user_id, course_id, organization_id, status) select user_id, course_id, organization_id, "
        "'approved' from orders where user_id = ? and status = 'pending'",
        {buyer});
    // Two failures: one for the page's own reading and one for the first pay(), which ends in a
    // snack bar with nothing opened. The second pay() gets its answer and opens.
    m_service->disturb({{"call", "rest/program_enrollments"}, {"times", 2}, {"fail", QJsonObject{{"status", 500}}}});
    PurchasesScreenState page;
    page.setFilter("pending");
    QTRY_COMPARE(shown(page).size(), 1);
    m_service->settle();
    QVERIFY(!shown(page).first().isPayable()); // nobody knows
    QSignalSpy opened(&page, &PurchasesScreenState::opened);
    page.pay(shown(page).first().order);
    QTRY_VERIFY(snackBars().showing());
    QVERIFY(opened.isEmpty());
    page.pay(shown(page).first().order);
    QTRY_COMPARE(opened.size(), 1);
    QVERIFY(!opened[0][0].value<OrderPayment>().isPayable());
}

void PurchasesTest::cancelsAndHides()
{
    m_service->database().run(
        "update orders set status = 'pending', payment_reference = null where user_id = ? and status = 'payment_reported'",
        {buyer});
    PurchasesScreenState page;
    page.setFilter("pending");
    QTRY_COMPARE(shown(page).size(), 1);
    // A copy that keeps saying pending while the row changes underneath, which is what lets the
    // page notice the difference.
    const Order order = shown(page).first().order;
    m_service->disturb({{"call", "rpc/cancel_my_order"}, {"lose", true}});
    m_service->database().run("update orders set status = 'payment_reported' where id = ?", {order.id});
    page.cancel(order); // which was asked of one that nobody had paid
    QTRY_COMPARE(page.changing().failure(),
        "Esto cambió mientras lo mirabas, y ahora dice:\nEstado: Pago reportado\nRevisalo y confirmá de nuevo.");
    m_service->database().run("update orders set status = 'pending' where id = ?", {order.id});
    page.cancel(order);
    QTRY_VERIFY(shown(page).isEmpty());
    QCOMPARE(page.changing().failure(), "");
    // The same old copy again, now that the order is cancelled: it is refused with a message
    // instead of passing silently.
    page.cancel(order);
    QTRY_COMPARE(page.changing().failure(), "La orden ya no se puede cancelar.");
    page.setFilter("all");
    // Counted after the filter is removed, because hiding is expected to take exactly one row from
    // this list.
    const qsizetype all = shown(page).size();
    m_service->database().run(
        "update orders set gateway_status = 'approved', payment_method = 'mercadopago' where id = ?", {order.id});
    page.hide(order); // and with it that the money has to come back
    QTRY_VERIFY(page.changing().failure().contains("Pago recibido: Mercado Pago"));
    // Repeating the request after the change was shown counts as confirming it, so this one goes
    // through.
    page.hide(order);
    QTRY_COMPARE(shown(page).size(), all - 1);
}

void PurchasesTest::opensAPayment_data()
{
    // Each row holds the SET part of an SQL update, applied to the buyer's reported order. The
    // last one leaves the status alone, so that order stays reported.
    QTest::addColumn<QString>("order");
    QTest::addColumn<bool>("takesReport");
    QTest::newRow("by a transfer to an account that is gone") << "status = 'pending', currency = 'GBP'" << true;
    QTest::newRow("online only") << "status = 'pending'" << false;
    QTest::newRow("in person") << "status = 'pending', currency = 'GBP', payment_method = 'in_person'" << false;
    QTest::newRow("reported") << "currency = 'GBP'" << false;
}

void PurchasesTest::opensAPayment()
{
    QFETCH(QString, order);
    // No destination is active in any of the cases, yet the pending transfer in GBP must still
    // take a report.
    m_service->database().run("update payment_destinations set is_active = false");
    m_service->database().run(
        "update orders set " + order.toUtf8() + " where user_id = ? and status = 'payment_reported'", {buyer});
    PurchasesScreenState page;
    page.setFilter("pending");
    QTRY_COMPARE(shown(page).size(), 1);
    const QSignalSpy opened(&page, &PurchasesScreenState::opened);
    page.pay(shown(page).first().order);
    QTRY_COMPARE(opened.size(), 1);
    OrderPaymentState payment;
    payment.setPayment(opened[0][0].value<OrderPayment>());
    QTEST(payment.takesReport(), "takesReport");
}

void PurchasesTest::writesAReceipt()
{
    // Fixes the issue time printed on the receipt, expected below as 06/03/2027 09:07. It has to
    // stay in scope until the receipt is written.
    const StoppedClock clock(QDateTime(QDate(2027, 3, 6), QTime(9, 7)));
    m_service->database().run(
        "update orders set status = 'paid', confirmed_at = '2027-03-05T12:00:00Z' where user_id = ? and status = 'payment_reported'",
        {buyer});
    PurchasesScreenState page;
    page.setFilter("paid");
    QTRY_VERIFY(!shown(page).isEmpty());
    // Kept in a variable because find returns an iterator into it; a temporary list would be gone
    // before the order is copied.
    const QList<Purchase> paid = shown(page);
    const Order order =
        std::ranges::find(paid, "TR-55180", [](const Purchase &one) { return one.order.paymentReference; })->order;

    const QTemporaryDir folder;
    FakeOutside outside;
    outside.answers = {folder.filePath("recibo.pdf")};
    page.saveReceipt(order);
    // The message marks the end of the saving, so the PDF is opened only after it.
    QTRY_VERIFY(snackBars().showing());
    QVERIFY2(snackBars().current().text.startsWith("Guardamos el comprobante"), qPrintable(snackBars().current().text));

    QPdfDocument pdf;
    pdf.load(folder.filePath("recibo.pdf"));
    QCOMPARE(pdf.pageCount(), 1);
    // Runs of whitespace become single spaces, so a label and its value match as "Estado Pagada"
    // even if the PDF separates them with a line break.
    const QString text = pdf.getAllText(0).text().simplified();
    for (const QString &part : {"Orden " + order.shortId(), QString("Estado Pagada"), QString("Referencia del pago TR-55180"),
             "Curso " + order.productName, QString("Institución Instituto Lapacho"), QString("Nombre Federico Luna"),
             QString("Email federico.luna@demo.test"), QString("95,00"), QString("Emitido el 06/03/2027 09:07")})
        QVERIFY2(text.contains(part), qPrintable(part + " / " + text));
}

void PurchasesTest::keepsTheReasonOfACourtesyFromWhoGetsIt()
{
    // The reason for the courtesy is stored as the payment reference, a field that the receipt of
    // an ordinary payment does print.
    m_service->database().run(
        "insert into orders (user_id, organization_id, bundle_id, status, payment_method, payment_reference, created_at) "
        "select ?, organization_id, id, 'paid', 'courtesy', 'No puede pagar', now('+1 hour') from bundles limit 1",
        {buyer});
    PurchasesScreenState page;
    QTRY_VERIFY(page.reading().loaded);
    const Order order = shown(page).first().order;
    QCOMPARE(order.methodText(), "Cortesía");
    QBuffer file;
    // The data goes in before opening, as QBuffer doesn't accept setData while open. The buffer is
    // also declared before the document that reads from it, and so outlives it.
    file.setData(buildReceipt(order, {}));
    QVERIFY(file.open(QBuffer::ReadOnly));
    QPdfDocument pdf;
    pdf.load(&file);
    const QString text = pdf.getAllText(0).text().simplified();
    // Finding the payment method proves that text was extracted; without it, the absence of the
    // reason would also hold for an empty page.
    QVERIFY2(text.contains("Medio de pago Cortesía") && !text.contains("No puede pagar"), qPrintable(text));
}

QTEST_MAIN(PurchasesTest)
#include "purchases_test.moc"
