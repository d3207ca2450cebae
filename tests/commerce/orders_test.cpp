/*
 * Tests the handling of orders by an institution's administration: the list, confirming and
 * cancelling, sales at the desk, income and withdrawals. Most tests put rows into the database
 * with addOrder(), let an OrdersScreenState read them, open a question with consider() and answer
 * it with confirm() or cancel(); withdrawals go through accept(). Between question and answer they
 * often change the data, as a colleague would, or have the backend lose or delay an answer. What
 * counts is that a decision rests on what the person was shown, and that it takes effect once. Two
 * tests load the real screen in a window and work it by keyboard.
 */
#include "adminorder.h"
#include "dates.h"
#include "desksale.h"
#include "finditem.h"
#include "income.h"
#include "institutioncontextstore.h"
#include "look.h"
#include "notificationsstore.h"
#include "ordersscreen.h"
#include "snackbars.h"
#include "testbackend.h"
#include "userstores.h"

#include <QQmlApplicationEngine>
#include <QQuickItem>
#include <QQuickWindow>

// Unlike a screen's state, m_server and m_institution belong to the test object; init() sets them
// anew before a test and before a row of a data table.
class OrdersTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_server.emplace();
        signIn("administracion@demo.test");
        startOwnStores(backend().currentUserId());
        QTRY_VERIFY(!shared<InstitutionContextStore>().current().id.isEmpty());
        m_institution = shared<InstitutionContextStore>().current().id;
        // Withdrawal requests name an order by its id, so they go before the orders. With both
        // tables empty, the tests can count on seeing only the rows they add.
        m_server->database().run("delete from withdrawal_requests");
        m_server->database().run("delete from orders");
    }
    void cleanup() { m_server.reset(); }

    // Runs on orders made in memory; the backend plays no part in the sums.
    void sumsWhatWasPaidInAMonth()
    {
        const auto paid = [](const QString &currency, double amount, const char *at, const QString &method = "bank_transfer") {
            return Order{.productName = "A",
                .status = "paid",
                .amount = amount,
                .currency = currency,
                .paymentMethod = method,
                .confirmedAt = QDateTime::fromString(at, Qt::ISODate)};
        };
        // March 2027 takes 1500 + 500.5 = 2000.5 pesos and 20 dollars, including payments at the
        // very edges of the month. The 7 belongs to February, the 9 to the year before, and the
        // 800 is a courtesy, which brings no money.
        const QList<Order> orders{paid("ARS", 1500, "2027-03-31T23:30:00"), paid("USD", 20, "2027-03-01T00:10:00"),
            paid("ARS", 500.5, "2027-03-02T10:00:00"), paid("ARS", 7, "2027-02-28T23:30:00"),
            paid("ARS", 9, "2026-03-05T10:00:00"), paid("ARS", 800, "2027-03-05T10:00:00", "courtesy")};
        QCOMPARE(incomeOf(orders, QDate(2027, 3, 10)), QString("AR$\u00a02.000,50 · US$\u00a020"));
        // A month without payments reads as a bare 0, without a currency.
        QCOMPARE(incomeOf(orders, QDate(2027, 4, 1)), QString("0"));
        const QList<BestSeller> best = bestSellers(orders);
        QCOMPARE(best.size(), 1);
        // Best sellers are counted over all months and in all currencies, and the courtesy counts
        // as a sale too, so all six orders are in.
        QCOMPARE(best[0].sales, 6);

        // Only what has no product any more was deleted: a suspended institution's team can't read its courses.
        Order hidden = paid("ARS", 5, "2027-03-05T10:00:00"), deleted = hidden;
        // deleted was copied before this line, so only hidden has a product id. That id is what
        // tells a course out of sight from one that is gone, as both names are empty.
        hidden.productId = "1";
        hidden.productName = deleted.productName = "";
        QCOMPARE(bestSellers({hidden})[0].name, QString("Curso que ahora no podés ver"));
        QCOMPARE(bestSellers({deleted})[0].name, QString("(producto eliminado)"));
    }

    void standsWhatWaitsBeforeTheRest()
    {
        // Added in a mixed order, so that the sorted list can't come about by accident. The status
        // doubles as the payment reference.
        for (const char *status : {"paid", "refunded", "pending", "payment_reported", "cancelled"})
            addOrder(status, status);
        OrdersScreenState screen;
        QTRY_VERIFY(!screen.reading().busy);
        QStringList statuses;
        for (const QVariant &row : rowsOf(screen))
            statuses.append(row.value<Order>().status);
        // Reported payments come first, since they wait for the institution, then pending ones,
        // then the rest.
        QCOMPARE(statuses, QStringList({"payment_reported", "pending", "paid", "cancelled", "refunded"}));
        // After the only reported payment nothing is offered, although a pending order follows it
        // in the list.
        QVERIFY(screen.nextReported(rowsOf(screen)[0].value<Order>().id).isEmpty()); // nobody says that the next one is paid
    }

    void tellsHowFarAnOnlinePaymentIs()
    {
        addOrder("pending", "");
        // addOrder() makes bank transfers, so the row is turned into an online payment here.
        m_server->database().run("update orders set payment_method = 'mercadopago', gateway_status = 'in_process'");
        OrdersScreenState screen;
        QTRY_COMPARE(screen.orders()->rowCount(), 1);
        Order order = rowsOf(screen)[0].value<Order>();
        QCOMPARE(order.methodText(), "Mercado Pago · en proceso");
        QVERIFY(OrderCase{order}.cancellationText().startsWith("Hay un pago en línea en proceso"));
        // Changed only in the copy: the texts are worked out from the Order itself, without
        // another request.
        order.gatewayStatus = "approved";
        order.gatewayIssue = "amount_mismatch";
        QVERIFY(OrderCase{order}.confirmationText().contains("hay que revisar ese pago"));
        // The 48 dollars are the amount that addOrder() gives to its orders.
        QVERIFY(reviewText(order).contains("cuánto llegó: si son los US$\u00a048"));
    }

    void findsAnAmountAsTheBankWritesIt()
    {
        addOrder("payment_reported", "A");
        m_server->database().run("update orders set amount = 42000");
        OrdersScreenState screen;
        QTRY_VERIFY(!screen.reading().busy);
        // One amount, 42000, in four ways of writing it: plain, with a point for the thousands,
        // with comma and point the English way, and with a decimal comma. Neither separator can be
        // given one fixed meaning.
        for (const char *typed : {"42000", "42.000", "42,000.00", "42000,00"}) {
            screen.orders()->setSearch(typed);
            QVERIFY2(screen.orders()->count() == 1, typed);
        }
    }

    void confirmsATransferThatSomebodyElseConfirms()
    {
        addOrder("payment_reported", "A");
        OrdersScreenState screen;
        QTRY_VERIFY(!screen.reading().busy);
        // A copy from before the payment is confirmed. It serves below as the outdated list of a
        // colleague.
        const Order order = rowsOf(screen)[0].value<Order>();
        const QString buyer = m_server->database().value("select user_id from orders").toString();
        const auto enrolments = [&] {
            return m_server->database()
                .value("select count(*) from course_enrollments where user_id = ? and status = 'approved'", {buyer})
                .toInt();
        };
        // The person may have other courses, so the test compares with the count before instead of
        // with 1.
        const int before = enrolments();

        screen.consider(order);
        screen.confirm();
        // The second call comes while the first is still under way. It must neither fail nor enrol
        // the person twice.
        screen.confirm(); // a double click
        QTRY_VERIFY(!screen.deciding().busy);
        QVERIFY2(screen.deciding().failure().isEmpty(), qPrintable(screen.deciding().failure()));
        QCOMPARE(rowsOf(screen)[0].value<Order>().status, QString("paid"));
        QCOMPARE(enrolments(), before + 1);
        // The counts follow the decision: the status payment_reported has left the map altogether
        // instead of staying there with 0.
        QCOMPARE(screen.property("counts").toMap(), (QVariantMap{{"", 1}, {"paid", 1}}));

        // A colleague has the list of a moment ago.
        QSignalSpy decided(&screen, &OrdersScreenState::decided);
        screen.consider(order);
        screen.confirm();
        // Confirming what is already paid counts as done, since the person wanted just that, and
        // gives no second enrolment. Cancelling it would undo another's decision, so that is
        // refused below.
        QTRY_COMPARE(decided.size(), 1);
        QCOMPARE(rowsOf(screen)[0].value<Order>().status, QString("paid"));
        QCOMPARE(enrolments(), before + 1);
        QTRY_VERIFY(!screen.deciding().busy);
        screen.consider(order);
        screen.cancel();
        QTRY_VERIFY(!screen.deciding().busy);
        QVERIFY(screen.deciding().failure().contains("otro admin"));
        QCOMPARE(rowsOf(screen)[0].value<Order>().status, QString("paid"));
    }

    void saysThatAPlanIsMissing()
    {
        addOrder("payment_reported", "A");
        // Without a plan nobody can tell how long the access lasts, so confirming must fail with a
        // text that names the plan.
        m_server->database().run("update courses set pricing_plan_id = null, is_published = false, store_visible = false");
        OrdersScreenState screen;
        QTRY_VERIFY(!screen.reading().busy);
        screen.consider(rowsOf(screen)[0].value<Order>());
        screen.confirm();
        QTRY_VERIFY(!screen.deciding().busy);
        QVERIFY2(screen.deciding().failure().contains("plan de precios"), qPrintable(screen.deciding().failure()));

        m_server->database().run("update courses set organization_id = null"); // a loan has ended: no plan would help
        screen.reload();
        QTRY_VERIFY(!screen.reading().busy);
        // The failed confirmation has left the order open to a decision, so the same order can be
        // considered again.
        screen.consider(rowsOf(screen)[0].value<Order>());
        screen.confirm();
        QTRY_VERIFY(!screen.deciding().busy);
        QVERIFY2(screen.deciding().failure().contains("retirado"), qPrintable(screen.deciding().failure()));
    }

    // In a row, meanwhile is the statement that runs after the question has been shown, and said
    // is what the person must then be told.
    void promisesNoAccessThatAPaymentDoesNotGive_data()
    {
        QTest::addColumn<QString>("meanwhile");
        QTest::addColumn<QString>("said");
        QTest::newRow("withdrawn") << "update courses set master_disabled = true" << "está retirado por Tavello";
        QTest::newRow("blocked") << "insert into student_restrictions (organization_id, user_id, kind, reason) "
                                    "select organization_id, user_id, 'blocked', 'Compartió su cuenta' from orders"
                                 << "tiene bloqueado el acceso";
        // Two years are meant to outlast what the payment would give. The ten days that the test
        // itself adds don't.
        QTest::newRow("has it for longer")
            << "insert into course_enrollments (user_id, course_id, organization_id, status, starts_at, ends_at) "
               "select user_id, course_id, organization_id, 'approved', now(), now('+2 years') from orders"
            << "este pago no le da nada";
        QTest::newRow("was deleted") << "delete from courses where id in (select course_id from orders)" << "se eliminó";
    }
    void promisesNoAccessThatAPaymentDoesNotGive()
    {
        QFETCH(QString, meanwhile);
        QFETCH(QString, said);
        addOrder("payment_reported", "A");
        // Whoever has ten days left does gain.
        m_server->database().run(
            "insert into course_enrollments (user_id, course_id, organization_id, status, starts_at, ends_at) "
            "select user_id, course_id, organization_id, 'approved', now(), now('+10 days') from orders");
        OrdersScreenState screen;
        QTRY_VERIFY(!screen.reading().busy);
        screen.consider(rowsOf(screen)[0].value<Order>());
        // The text is awaited because what the payment gives has to be looked up first; only then
        // can it promise access.
        QTRY_VERIFY(screen.confirmationText().contains("le da acceso inmediato"));
        // Looks for an end more than 9 days away, which finds the enrolment of ten days inserted
        // above. The date is formatted with the application's own functions, so that it matches
        // the text.
        const QString end = formatLastDay(parseTimestamp(m_server->database().value(
            "select ends_at from course_enrollments join orders using (user_id, course_id) where ends_at > now('+9 days')")));
        QVERIFY2(screen.confirmationText().contains("ya lo tiene hasta el " + end + ", y con este pago hasta el "),
            qPrintable(screen.confirmationText()));
        m_server->database().run(meanwhile.toUtf8());
        // confirm() must look at the facts again. The promise of a moment ago no longer holds, so
        // it fails with the new reason, the question changes to say the same, and the order stays
        // as reported.
        screen.confirm();
        QTRY_VERIFY2(screen.deciding().failure().contains(said), qPrintable(screen.deciding().failure()));
        QVERIFY(screen.confirmationText().contains(said));
        QCOMPARE(m_server->database().value("select status from orders").toString(), "payment_reported");
        // The next question says it from the beginning, though it looks at the same product.
        screen.consider(rowsOf(screen)[0].value<Order>());
        QTRY_VERIFY(screen.confirmationText().contains(said));
    }

    void decidesOnlyWhatTheQuestionNamed()
    {
        addOrder("pending", "");
        OrdersScreenState screen;
        QTRY_VERIFY(!screen.reading().busy);
        // Cancels in the first round and confirms in the second; the question was about a pending
        // order both times.
        for (const bool confirms : {false, true}) {
            // Puts the order back, as the round before left it reported with a reference.
            m_server->database().run("update orders set status = 'pending', payment_reference = null");
            screen.reload();
            QTRY_VERIFY(!screen.reading().busy);
            screen.consider(rowsOf(screen)[0].value<Order>());
            // The buyer reports the payment while the question stands open. Whoever answers has
            // not seen that, so neither answer may go through; instead the question is put again
            // with the reference TR-9.
            m_server->database().run("update orders set status = 'payment_reported', payment_reference = 'TR-9'");
            confirms ? screen.confirm() : screen.cancel();
            QTRY_VERIFY(!screen.deciding().busy);
            const QString said = screen.deciding().failure();
            QVERIFY2(said.contains("\"TR-9\""), qPrintable(said));
            QVERIFY((confirms ? screen.confirmationText() : screen.cancellationText()).contains("\"TR-9\""));
            QCOMPARE(m_server->database().value("select status from orders").toString(), "payment_reported");
        }
        // No consider() is needed: the question that is open by now names the reference, so the
        // same answer is accepted.
        screen.confirm();
        QTRY_COMPARE(rowsOf(screen)[0].value<Order>().status, "paid");
    }

    // The money has arrived for an order that was already cancelled. The way out is to sell the
    // same product again at the desk and confirm that new order.
    void leadsToPaymentsThatCameTooLate()
    {
        addOrder("cancelled", "");
        m_server->database().run(
            "update orders set payment_method = 'mercadopago', gateway_status = 'approved', gateway_issue = 'order_cancelled'");
        OrdersScreenState screen;
        QTRY_COMPARE(strayPayments(screen).size(), 1);
        QVERIFY(screen.reviewText(strayPayments(screen).first()).contains("cuando la orden ya estaba cancelada"));

        DeskSaleState sale;
        sale.setProperty("institutionId", m_institution);
        sale.start(strayPayments(screen).first());
        // start() takes over the buyer and the product from the old order, but the product is only
        // there once the offer has been read.
        QTRY_VERIFY(!sale.property("product").value<AssignableProduct>().id.isEmpty());
        QSignalSpy sold(&sale, &DeskSaleState::sold);
        sale.sell();
        QTRY_VERIFY2(sold.size() == 1, qPrintable(sale.selling().failure()));
        screen.reload();
        QTRY_COMPARE(screen.orders()->total(), 2);
        // The new order is pending and therefore stands above the cancelled one, so row 0 is the
        // one to confirm.
        screen.consider(rowsOf(screen)[0].value<Order>());
        screen.confirm();
        // Once the buyer has a paid order for the product, the late payment no longer asks for
        // attention.
        QTRY_COMPARE(strayPayments(screen).size(), 0);
    }

    // Repeating a request must be harmless, but only as long as it means the same. After the
    // plan's access_value has changed, the waiting order no longer stands for what the desk is
    // selling, so the request fails instead of returning it.
    void takesNoOrderOnOtherTermsForTheOneOfTheDesk()
    {
        const char *course = "c0000000-0000-4000-8000-000000000030", *presale = "c0000000-0000-4000-8000-000000000005";
        // An ordinary course and a presale, as both must keep to this.
        for (const char *product : {course, presale}) {
            const AdminOrder order{.userId = "a2000040-0000-4000-8000-0000000000aa", .kind = "course", .productId = product};
            wait(adminCreateOrder(order));
            QCOMPARE(wait(adminCreateOrder(order)), "pending"); // the answer may have been lost
            m_server->database().run("update pricing_plans set access_value = access_value + 1");
            QVERIFY(failureOf(adminCreateOrder(order)).message.contains("espera su pago"));
        }
    }

    void sellsAnewWhatWasNotPaidInTime()
    {
        const AdminOrder order{.userId = "a2000040-0000-4000-8000-0000000000aa",
            .kind = "course",
            .productId = "c0000000-0000-4000-8000-000000000030"};
        wait(adminCreateOrder(order));
        OrdersScreenState screen;
        QTRY_COMPARE(screen.orders()->total(), 1);
        // Makes the waiting order overdue, so that the next request can't simply return it.
        m_server->database().run("update orders set expires_at = now('-1 minutes')");
        wait(adminCreateOrder(order));
        QSignalSpy revealed(screen.orders(), &ShownList::revealed);
        screen.reveal(rowsOf(screen)[0].value<Order>().studentEmail, order.productId);
        QTRY_COMPARE(revealed.size(), 1);
        // The signal's second argument is the order that was found. It must be the one still open
        // to payment, not the overdue one of the same person and product.
        QVERIFY(!revealed[0][1].value<Order>().isOverdue());
        // The inner select sorts the rows before they are joined into one text. The old order
        // ended a minute ago, so it comes first, as expired; the new one follows.
        QCOMPARE(
            m_server->database()
                .value(
                    "select group_concat(status) from (select status from orders where expires_at is not null order by expires_at)")
                .toString(),
            "expired,pending");
    }

    // The account is created, but the answer that carries its password is lost. The sale goes on,
    // and both facts have to be in one message, because the test reads just the current one.
    void tellsOfADeskSaleAndOfItsLostPasswordTogether()
    {
        DeskSaleState sale;
        sale.setProperty("institutionId", m_institution);
        sale.load();
        QTRY_VERIFY(!sale.reading().busy);
        // The same text does for all three fields, as only the email has to look like one.
        for (const char *field : {"email", "firstName", "lastName"})
            sale.setProperty(field, "nueva@correo.example");
        // Makes sell() create an account for the buyer before it places the order.
        sale.setProperty("isNewStudent", true);
        sale.setProperty("product", QVariant::fromValue(sale.property("products").value<QList<AssignableProduct>>().first()));
        m_server->disturb({{"call", "functions/create-student-account"}, {"times", 1}, {"lose", true}});
        QSignalSpy sold(&sale, &DeskSaleState::sold);
        sale.sell();
        QTRY_VERIFY2(sold.size() == 1, qPrintable(sale.selling().failure()));
        const QString said = snackBars().current().text;
        QVERIFY2(said.contains("orden pendiente") && said.contains("contraseña"), qPrintable(said));
    }

    // The backend has confirmed the order, and only the answer fails to arrive. Reporting a
    // failure here would be wrong, so the screen has to find out for itself and count the decision
    // once.
    void countsAPaymentAsConfirmedThoughTheAnswerIsLost()
    {
        addOrder("payment_reported", "A");
        OrdersScreenState screen;
        QTRY_VERIFY(!screen.reading().busy);
        QSignalSpy decided(&screen, &OrdersScreenState::decided);
        m_server->disturb({{"call", "rpc/confirm_order"}, {"times", 1}, {"lose", true}});
        screen.consider(rowsOf(screen)[0].value<Order>());
        screen.confirm();
        QTRY_VERIFY(!screen.deciding().busy);
        QCOMPARE(screen.deciding().failure(), QString());
        QCOMPARE(decided.size(), 1);
    }

    void showsAPaymentThatIsReportedMeanwhile()
    {
        OrdersScreenState screen;
        // Both have to be ready before the order is added. Otherwise the first reading could find
        // it, and the test would pass without the notification having done anything.
        QTRY_VERIFY(shared<NotificationsStore>().ready() && screen.reading().loaded);
        addOrder("payment_reported", "A");
        // The screen is never told to reload; this notification is its only cue.
        m_server->database().run(
            "insert into notifications (user_id, type, title) values (?, 'order_payment_reported', 'Informaron un pago')",
            {backend().currentUserId()});
        QTRY_COMPARE(screen.orders()->count(), 1);
    }

    void confirmsOneTransferAfterTheOtherFromTheKeyboard()
    {
        for (const char *reference : {"A", "B", "C"})
            addOrder("payment_reported", reference);
        prepareLook();
        QQmlApplicationEngine engine;
        engine.addImportPath("qrc:/qt/qml");
        // The Loader has the focus, because without it the keys would not reach the screen inside.
        engine.loadData(
            "import QtQuick\nimport Tavello\n"
            "Window { width: 1280; height: 720; visible: true; Loader { anchors.fill: parent; focus: true; source: Navigator.urlOf('OrdersScreen.qml') } }");
        auto &window = *qobject_cast<QQuickWindow *>(engine.rootObjects().first());
        auto &screen = *window.findChild<OrdersScreenState *>();
        // Confirmed orders drop out of this list, so there is a next row to move to until the last
        // one is done.
        screen.orders()->filter("status", "payment_reported");
        // Types declared in QML get a generated suffix to their class name, so only its beginning
        // is compared. The focus item can be null for a while as dialogs open and close.
        const auto hasKeyboard = [&window](const char *type) {
            return window.activeFocusItem() && QByteArray(window.activeFocusItem()->metaObject()->className()).startsWith(type);
        };
        QTRY_COMPARE(screen.orders()->count(), 3);
        // The list needs a name: find_if on a temporary would give back no usable iterator.
        const QObjectList all = window.findChildren<QObject *>();
        QObject *table = *std::ranges::find_if(
            all, [](const QObject *object) { return QByteArray(object->metaObject()->className()).startsWith("DataTable"); });
        for (int confirmed = 1; confirmed <= 3; ++confirmed) {
            // Only the first row is chosen by the test. After that the screen must put the focus
            // on the next row itself, or the wait for TableRow runs out.
            if (confirmed == 1)
                QMetaObject::invokeMethod(table, "go", Q_ARG(int, 0));
            QTRY_VERIFY(hasKeyboard("TableRow"));
            QTest::keyClick(&window, Qt::Key_Return);
            // The first Return opens the question. The second may be sent only when a button has
            // the focus, or it would go to the row again.
            QTRY_VERIFY(hasKeyboard("Button"));
            QTest::keyClick(&window, Qt::Key_Return);
            QTRY_COMPARE(m_server->database().value("select count(*) from orders where status = 'paid'").toInt(), confirmed);
        }
    }

    void showsTheOrdersOfTheInstitutionThatThePersonTurnsTo()
    {
        addOrder("paid", "A");
        const QString other = m_server->database()
                                  .value("select id from organizations where id <> ? and is_active limit 1", {m_institution})
                                  .toString();
        // The person becomes an administrator of a second institution, one that has no orders
        // here. refresh() then lets the store know of it, so that select() can switch to it.
        m_server->database().run(
            "insert into organization_members (organization_id, user_id, role, is_active) values (?, ?, 'org_admin', true)",
            {other, backend().currentUserId()});
        wait(shared<InstitutionContextStore>().refresh());
        OrdersScreenState orders;
        IncomeScreenState income;
        QTRY_COMPARE(income.monthText(), QString("US$\u00a048"));
        // Holds back the next answer about orders for 300 ms, so that it is still on its way when
        // the institution changes.
        m_server->disturb({{"call", "rest/orders"}, {"times", 1}, {"delay_ms", 300}});
        orders.reload(); // its answer comes when the person has turned away
        shared<InstitutionContextStore>().select(other);
        QTRY_VERIFY(!orders.reading().busy && !income.reading().busy);
        QCOMPARE(orders.orders()->total(), 0);
        QCOMPARE(income.monthText(), QString("0"));
        // Waits longer than the 300 ms. By then the late answer has come, and it must not fill the
        // list with the orders of the institution left behind.
        QTest::qWait(400);
        QCOMPARE(orders.orders()->total(), 0);
    }

    // One person has two paid orders for the same course. Accepting the first withdrawal must
    // leave the access, as the second order still gives it; accepting the second takes it away.
    void leavesTheAccessThatAnotherPurchaseGives()
    {
        addOrder("pending", "A");
        m_server->database().run("update orders set status = 'paid', confirmed_at = now()");
        // Copied by hand, because addOrder() never picks a person who already has an order.
        m_server->database().run("insert into orders (user_id, course_id, organization_id, amount, currency, status) "
                                 "select user_id, course_id, organization_id, amount, currency, status from orders");
        const QString ask = "insert into withdrawal_requests (code, order_id, organization_id, user_id) "
                            "select ?, id, organization_id, user_id from orders where status = 'paid' limit 1";
        m_server->database().run(ask.toUtf8(), {"ARR-1"});
        // Counts pairs of an approved enrolment and a paid order: two at first, one after the
        // first withdrawal. It is 0 as soon as no order is paid, whatever the enrolment says, so
        // the last check of the test looks at the enrolment itself.
        const auto enrolments = [&] {
            return m_server->database()
                .value("select count(*) from course_enrollments e join orders o using (user_id, course_id) "
                       "where e.status = 'approved' and o.status = 'paid'")
                .toInt();
        };
        OrdersScreenState screen;
        for (const int left : {1, 0}) {
            QTRY_VERIFY(screen.withdrawalCount() == 1 && !screen.reading().busy);
            // Neither a lost answer nor an order that can't be read afterwards undoes it.
            if (left) {
                m_server->disturb({{"call", "rpc/org_resolve_withdrawal"}, {"times", 1}, {"lose", true}});
            } else {
                m_server->disturb({{"call", "rest/orders"}, {"times", 1}, {"delay_ms", 1}}); // as it is read before
                // The delay set just before uses up the reading that precedes the decision, so
                // this failure meets the one that follows it.
                m_server->disturb({{"call", "rest/orders"}, {"times", 1}, {"fail", QJsonObject{{"status", 400}}}});
            }
            screen.accept(
                screen.withdrawals()->data(screen.withdrawals()->index(0, 0), Qt::UserRole).value<WithdrawalRequest>(), {}, true);
            QTRY_VERIFY(!screen.deciding().busy);
            QCOMPARE(screen.deciding().failure(), QString());
            QCOMPARE(enrolments(), left);
            QVERIFY(snackBars().current().text.contains("Recordá hacer la devolución"));
            // Only in the first round is there another purchase, so only then must the message say
            // that the access was kept.
            QCOMPARE(snackBars().current().text.contains("El acceso NO se quitó"), left == 1);
            snackBars().close();
            // Both lists have to be read to the end before the next request is added, so that the
            // coming reload is the one that shows it.
            QTRY_VERIFY(!screen.reading().busy && !screen.withdrawalReading().busy);
            if (left) {
                // The first order is no longer paid, so the statement now finds the other one.
                m_server->database().run(ask.toUtf8(), {"ARR-2"});
                screen.reload();
            }
        }
        // The enrolment was really cancelled, once, and with the withdrawal as its reason.
        QCOMPARE(m_server->database()
                     .value("select count(*) from course_enrollments where cancelled_reason = 'withdrawal' "
                            "and user_id in (select user_id from orders)")
                     .toInt(),
            1);
    }

    void asksBeforeARefund()
    {
        addOrder("paid", "A");
        m_server->database().run("insert into withdrawal_requests (code, order_id, organization_id, user_id) "
                                 "select 'ARR-1', id, organization_id, user_id from orders");
        prepareLook();
        QQmlApplicationEngine engine;
        engine.addImportPath("qrc:/qt/qml");
        // setSource() passes the property along while the screen is created, so it opens on the
        // withdrawals from the start.
        engine.loadData(
            "import QtQuick\nimport Tavello\nWindow { width: 1280; height: 720; visible: true; Loader { anchors.fill: parent; "
            "Component.onCompleted: setSource(Navigator.urlOf('OrdersScreen.qml'), {withdrawalsFirst: true}) } }");
        auto &window = *qobject_cast<QQuickWindow *>(engine.rootObjects().first());
        const auto find = [&window](const QString &text) {
            return findItem(window.contentItem(),
                [&text](const QQuickItem *item) { return item->isVisible() && item->property("text") == text; });
        };
        QTRY_VERIFY(find("Aceptar"));
        // Emits the button's signal directly, without a mouse. The wait before it makes sure that
        // find() doesn't return null.
        QMetaObject::invokeMethod(find("Aceptar"), "clicked");
        QTRY_VERIFY(find("Quitarle el acceso"));
        // The focus must rest on the button that goes back, so that a hasty Return refunds
        // nothing.
        QTRY_VERIFY(window.activeFocusItem() && window.activeFocusItem()->property("text") == "Volver");
        QTest::keyClick(&window, Qt::Key_Return);
        // Lets what is under way come to its end first. A refund sent by mistake could otherwise
        // arrive after the check and go unnoticed.
        m_server->settle();
        QCOMPARE(m_server->database().value("select status from orders").toString(), "paid");
    }

    void doesNotTakeAReportedPaymentForMoneyThatCame()
    {
        addOrder("payment_reported", "A");
        m_server->database().run("insert into withdrawal_requests (code, order_id, organization_id, user_id) "
                                 "select 'ARR-1', id, organization_id, user_id from orders");
        OrdersScreenState screen;
        QTRY_COMPARE(screen.withdrawalCount(), 1);
        const auto request =
            screen.withdrawals()->data(screen.withdrawals()->index(0, 0), Qt::UserRole).value<WithdrawalRequest>();
        QVERIFY2(request.facts().contains("pago sin validar"), qPrintable(request.facts()));
        screen.accept(request, {}, true);
        QTRY_COMPARE(screen.withdrawalCount(), 0);
        // A reported payment is only the buyer's word. The reminder to give the money back is
        // therefore put as a condition, unlike the one for a paid order.
        QVERIFY2(snackBars().current().text.contains("Si el pago te llegó"), qPrintable(snackBars().current().text));
    }

    void tellsWhoDecidesARefundWhatWasAcceptedAndUsed()
    {
        addOrder("paid", "A");
        const auto run = [this](const char *what) { m_server->database().run(what); };
        // The payment is nine days old but the access began two days ago, so the two dates can't
        // be mistaken for each other in the evidence.
        run("update orders set confirmed_at = now('-9 days')");
        run("insert into course_enrollments (user_id, course_id, organization_id, status, enrolled_at, starts_at) "
            "select user_id, course_id, organization_id, 'approved', confirmed_at, now('-2 days') from orders");
        // Gives two rows, one for each kind of document; column1 is SQLite's name for the first
        // column of a values list.
        run("insert into legal_acceptances (user_id, document_type, version, context) select user_id, column1, 'v1', "
            "json_object('product_id', course_id) from orders, (values ('checkout_immediate_access'), ('checkout_withdrawal_ack'))");
        run("insert into withdrawal_requests (code, order_id, organization_id, user_id) select 'ARR-1', id, organization_id, user_id from orders");
        OrdersScreenState screen;
        QTRY_COMPARE(screen.withdrawalCount(), 1);
        const auto shown = [&screen] {
            return screen.withdrawals()->data(screen.withdrawals()->index(0, 0), Qt::UserRole).value<WithdrawalRequest>();
        };
        // Kept as it was first shown, so that it is out of date once the person has begun the
        // course.
        const WithdrawalRequest request = shown();
        const QString day = formatLocalDate(parseTimestamp(
            m_server->database().value("select starts_at from course_enrollments join orders using (user_id, course_id)")));
        QVERIFY2(request.evidence.contains("No empezó el contenido · Al comprar aceptó el acceso desde el " + day),
            qPrintable(request.evidence));

        run("insert into step_progress (user_id, course_id, step_id, status) select user_id, course_id, "
            "(select id from playable_steps s where s.course_id = o.course_id limit 1), 'in_progress' from orders o");
        // The evidence changed after it was read, so the first acceptance is refused and the list
        // is brought up to date. The same request is accepted the second time, as the person has
        // now been shown that one step was begun.
        screen.accept(request, {}, true);
        QTRY_VERIFY(screen.deciding().failure().contains("Empezó 1 de"));
        QVERIFY(shown().evidence.contains("Empezó 1 de"));
        screen.accept(request, {}, true);
        QTRY_COMPARE(screen.withdrawalCount(), 0);
    }

private:
    // Adds an order of 48 dollars for a published course of the institution. It picks a person
    // with no order at all and no enrolment in that course, so repeated calls give different
    // buyers. If nobody fits, nothing is inserted and no error is raised; the test then fails
    // later, where it waits for the order.
    void addOrder(const QString &status, const QString &reference)
    {
        m_server->database().run(
            "insert into orders (user_id, course_id, organization_id, amount, currency, status, payment_method, payment_reference, expires_at) "
            "select p.id, c.id, c.organization_id, 48, 'USD', ?, 'bank_transfer', ?, now('+3 days') from courses c, profiles p "
            "where c.organization_id = ? and c.is_published and p.id not in (select user_id from orders) "
            "and not exists (select 1 from course_enrollments e where (e.user_id, e.course_id) = (p.id, c.id)) limit 1",
            {status, reference, m_institution});
    }
    static QList<Order> strayPayments(const OrdersScreenState &screen)
    {
        return screen.property("strayPayments").value<QList<Order>>();
    }
    // Returns copies of the rows shown at this moment, in their order and after any filter. An
    // Order taken from them doesn't follow later changes, which the tests use to play somebody
    // with an old list.
    static QVariantList rowsOf(OrdersScreenState &screen)
    {
        QVariantList rows;
        for (int row = 0; row < screen.orders()->rowCount(); ++row)
            rows.append(screen.orders()->data(screen.orders()->index(row, 0), Qt::UserRole));
        return rows;
    }

    std::optional<TestBackend> m_server;
    // The institution that is current after signing in. addOrder() takes its courses from there.
    QString m_institution;
};

QTEST_MAIN(OrdersTest)
#include "orders_test.moc"
