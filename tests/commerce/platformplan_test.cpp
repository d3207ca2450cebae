/*
 * Checks how an institution's billing state becomes a banner and a plan card's button, then drives
 * desk sales, checkout and plan changes against a test backend. The table tests feed plain values
 * to planBannerOf and planCardActionOf and need no server. The others call start() first, which
 * brings up the backend, signs in and fills m_institution. From there they follow one pattern:
 * alter rows by SQL or arrange a disturbed answer, act on a screen state, wait with the QTRY
 * macros until it settles, and compare its texts and signals with the database.
 */
#include "desksale.h"
#include "fakeoutside.h"
#include "institutioncontextstore.h"
#include "plandialogs.h"
#include "planpaymentwait.h"
#include "platformplanscreen.h"
#include "snackbars.h"
#include "testbackend.h"
#include "userstores.h"
#include "videodelivery.h"

// The banner tests pass this fixed moment in place of the clock, so their dates keep their side of
// it: 2027-03-01 has passed and 2027-04-01 is still ahead.
static const QDateTime now = QDateTime::fromString("2027-03-10T12:00:00", Qt::ISODate);

class PlatformPlanTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // Runs after every test and every table row. Where start() was never called the optional is
    // empty and reset() does nothing.
    void cleanup() { m_server.reset(); }

    void saysHowThePlanStands_data()
    {
        QTest::addColumn<QJsonObject>("answer");
        QTest::addColumn<int>("weight");
        QTest::addColumn<QString>("said");
        QTest::addColumn<QString>("action");
        const auto row = [](const char *name, const QJsonObject &answer, PlanBanner::Weight weight, const char *said,
                             const char *action = "") { QTest::newRow(name) << answer << int(weight) << said << action; };
        using enum PlanBanner::Weight;
        const QJsonObject live{{"has_subscription", true}, {"status", "active"}, {"interval", "year"},
            {"current_period_end", "2027-05-01T12:00:00Z"}};
        // Takes the answer by value, so each row changes its own copy and "live" stays as it is
        // for the rows after it. Nested calls set two keys, the inner one first.
        const auto with = [](QJsonObject answer, const char *key, const QJsonValue &value) {
            answer[QLatin1String(key)] = value;
            return answer;
        };
        row("nothing", {}, Neutral, "");
        row("active", live, Neutral, "Próximo cobro: 01/05/2027", "Facturación");
        row("cancelled", with(with(live, "cancel_at_period_end", true), "renewal_due_at", "2027-05-01T00:00:00Z"), Neutral,
            "anual cancelada", "Facturación");
        row("past due", with(with(live, "status", "past_due"), "paid_through", "2027-01-01T00:00:00Z"), Warning,
            "No se pudo cobrar", "Actualizar medio de pago");
        row("suspended", with(with(live, "status", "unpaid"), "suspended", true), Danger, "suspendido", "Regularizar pago");
        row("suspended by contract", {{"suspended", true}, {"managed_by_contract", true}}, Danger, "suspendido");
        row("archived", {{"suspended", true}, {"archived_at", "2027-01-01T00:00:00Z"}}, Danger, "archivada");
        // Paid through 1 March, nine days before "now", so the plan has run out. The next row has
        // the same field at 1 April and reads as paid instead.
        row("run out", {{"managed_by_contract", true}, {"paid_through", "2027-03-01T12:00:00Z"}}, Warning,
            "Escribinos para renovarlo.");
        row("paid", {{"paid_through", "2027-04-01T12:00:00Z"}}, Neutral, "Plan pagado hasta el 01/04/2027.");
        row("over", {{"has_subscription", true}, {"status", "canceled"}}, Quiet, "La suscripción terminó");
        // Differs from the row above only in the type of has_subscription: the text "true" must
        // not count as the boolean, so the ended subscription isn't reported and the banner stays
        // empty.
        row("a text is no flag", {{"has_subscription", "true"}, {"status", "canceled"}}, Neutral, "");
    }
    void saysHowThePlanStands()
    {
        QFETCH(QJsonObject, answer);
        QFETCH(QString, said);
        const PlanBanner banner = planBannerOf(parseBillingStatus(answer), now);
        QTEST(banner.weightNumber(), "weight");
        QTEST(banner.actionText, "action");
        // Every string contains the empty string, so a row that expects no text has to check for
        // an empty banner explicitly. The other rows compare only a fragment of the sentence.
        QVERIFY2(said.isEmpty() ? banner.text.isEmpty() : banner.text.contains(said), qPrintable(banner.text));
    }

    void offersTheRightThing_data()
    {
        QTest::addColumn<QString>("billing"); ///< status, plan and interval of a subscription, or contract
        QTest::addColumn<QString>("plan"); ///< the institution has A
        QTest::addColumn<bool>("annual");
        QTest::addColumn<QString>("text");
        QTest::addColumn<int>("kind");
        using enum PlanCardAction::Kind;
        QTest::newRow("by contract, another plan") << "contract" << "B" << true << "Contratar" << int(Contact);
        QTest::newRow("by contract, its own") << "contract" << "A" << true << "Tu plan actual" << int(Nothing);
        // A canceled subscription still names plan A, yet counts as none: the institution's own
        // plan can be paid for again, and another one goes to checkout too, not to a change.
        QTest::newRow("no subscription, its own") << "canceled A month" << "A" << true << "Pagar con tarjeta" << int(Checkout);
        QTest::newRow("no subscription, another") << "canceled A month" << "B" << true << "Contratar" << int(Checkout);
        QTest::newRow("subscribed, same period") << "active A month" << "A" << false << "Tu plan actual" << int(Nothing);
        // The subscription runs by the month and the card shows the annual price, so even the
        // institution's own plan offers a change. With annual false, the row above, the same plan
        // offers nothing.
        QTest::newRow("subscribed, other period") << "active A month" << "A" << true << "Pasar a anual" << int(Change);
        QTest::newRow("subscribed, another plan") << "active A month" << "B" << false << "Cambiar a este plan" << int(Change);
        // An unpaid period blocks a change of plan: the card says to settle the payment first and
        // has no action, unlike the active subscription in the row above.
        QTest::newRow("past due") << "past_due A month" << "B" << false << "Regularizá el pago primero" << int(Nothing);
    }
    void offersTheRightThing()
    {
        QFETCH(QString, billing);
        QFETCH(QString, plan);
        QFETCH(bool, annual);
        const QStringList said = billing.split(' ');
        // Three words make a subscription: "active A month" gives status active, plan A and
        // interval month. The single word "contract" gives a status that is managed by contract
        // and has no subscription.
        const BillingStatus status = said.size() == 3
            ? BillingStatus{.hasSubscription = true, .subscriptionPlan = said[1], .status = said[0], .interval = said[2]}
            : BillingStatus{.managedByContract = true};
        const PlanCardAction action = planCardActionOf({.code = plan, .monthlyPrice = 10, .annualPrice = 8}, "A", status, annual);
        QTEST(action.text, "text");
        QTEST(action.kindNumber(), "kind");
    }

    void offersNoYearThatIsntSold()
    {
        const BillingStatus monthly{.hasSubscription = true, .subscriptionPlan = "A", .status = "active", .interval = "month"};
        // No annual price is given here. With one, a monthly subscriber who looks at annual prices
        // is offered "Pasar a anual", as in the table above; without one the card must offer
        // nothing.
        QCOMPARE(
            planCardActionOf({.code = "A", .monthlyPrice = 10}, "A", monthly, true).kindNumber(), int(PlanCardAction::Nothing));
    }

    // Midnight UTC on 1 April is 21:00 on 31 March in Buenos Aires but 02:00 on 1 April in Madrid.
    // The banner has to say 31/03/2027 in all three zones, so its day can't come from the
    // machine's local time.
    void aPaidThroughDayIsTheSameEverywhere()
    {
        const QByteArray before = qgetenv("TZ");
        for (const char *zone : {"America/Argentina/Buenos_Aires", "UTC", "Europe/Madrid"}) {
            qputenv("TZ", zone);
            // Changing the variable alone isn't enough: tzset() makes the C library read TZ again,
            // so the next conversion uses the new zone.
            tzset();
            QCOMPARE(planBannerOf(parseBillingStatus({{"paid_through", "2027-04-01T00:00:00Z"}}), now).text,
                QString("Plan pagado hasta el 31/03/2027."));
        }
        // The environment belongs to the whole process, so the earlier zone is put back for the
        // tests that run afterwards.
        qputenv("TZ", before);
        tzset();
    }

    // Walks one sale through its stops in order: a changed price, a full quota, a failed order,
    // then success. Each sell() goes on from what the one before left behind, so the steps can't
    // be reordered.
    void sellsAtTheDeskThoughTheFirstOrderFails()
    {
        start();
        DeskSaleState sale;
        sale.setProperty("institutionId", m_institution);
        sale.load();
        QTRY_VERIFY(!sale.reading().busy);
        sale.setProperty("isNewStudent", true);
        // Typed with capitals on purpose: the query further down finds the profile only under the
        // address in lower case.
        sale.setProperty("email", "Nueva@Correo.example");
        sale.setProperty("firstName", "Nueva");
        sale.setProperty("lastName", "Alumna");
        sale.setProperty("product", QVariant::fromValue(sale.property("products").value<QList<AssignableProduct>>().first()));
        QSignalSpy accounts(&sale, &DeskSaleState::accountMade), sold(&sale, &DeskSaleState::sold);

        // Nobody sells for an amount that they haven't seen.
        m_server->database().run("update pricing_plans set price = price + 7");
        // Reads the property anew at each call, so after the refusal it shows the plan text that
        // the sale has loaded since, not the one from before.
        const auto shown = [&sale] { return sale.property("product").value<AssignableProduct>().planText; };
        const QString before = shown();
        sale.sell();
        QTRY_VERIFY(sale.selling().failure().startsWith("El precio cambió"));
        // The refusal does two things: it puts the new price on show, so that a second sell()
        // agrees to it, and it comes before an account is made.
        QVERIFY(shown() != before && accounts.isEmpty());
        m_server->database().run("update pricing_plans set name = name || ' 2027'"); // which costs nobody more

        // The account function answers 402 with the limit's key. That has to reach the shared
        // PlanDialogs as limitReached, and nothing may be sold.
        m_server->disturb({{"call", "functions/create-student-account"}, {"times", 1},
            {"fail",
                QJsonObject{{"status", 402}, {"body", QJsonObject{{"error", "quota_exceeded"}, {"limitKey", "max_students"}}}}}});
        QSignalSpy told(&shared<PlanDialogs>(), &PlanDialogs::limitReached);
        sale.sell();
        QTRY_COMPARE(told.size(), 1);
        QTRY_VERIFY(!sale.selling().busy);
        QCOMPARE(sold.size(), 0);

        m_server->disturb({{"call", "rpc/admin_create_order"}, {"times", 1}, {"fail", QJsonObject{{"status", 400}}}});
        sale.sell();
        QTRY_VERIFY(!sale.selling().busy);
        // The account was made before the order failed, so the state keeps it. The next sell()
        // only has to order, which is why accountMade has fired just once in the end.
        QVERIFY2(sale.hasAccount(), qPrintable(sale.selling().failure()));
        QVERIFY(!sale.selling().failure().isEmpty());
        sale.sell();
        QTRY_VERIFY(!sale.selling().busy);
        QVERIFY2(sale.selling().failure().isEmpty(), qPrintable(sale.selling().failure()));
        QCOMPARE(accounts.size(), 1);
        QCOMPARE(sold.size(), 1);
        QCOMPARE(
            m_server->database()
                .value("select count(*) from orders o join profiles p on p.id = o.user_id where p.email = 'nueva@correo.example'")
                .toInt(),
            1);

        // Whoever has ordered it otherwise isn't sold it a second time.
        m_server->database().run("update orders set payment_method = 'bank_transfer', status = 'payment_reported' "
                                 "where user_id = (select id from profiles where email = 'nueva@correo.example')");
        QSignalSpy ordered(&sale, &DeskSaleState::alreadyOrdered);
        sale.sell();
        QTRY_COMPARE(ordered.size(), 1);
        // The first argument of alreadyOrdered equals that of sold: the state points to the order
        // that exists and makes no second one.
        QCOMPARE(ordered[0][0], sold[0][0]);
        QCOMPARE(sold.size(), 1);

        // Nor is whoever has it for longer.
        m_server->database().run("update orders set status = 'paid', confirmed_at = now()");
        // The order call is set to answer 400, yet whoever sells must read that the student
        // already has access, not a bare failure.
        m_server->disturb({{"call", "rpc/admin_create_order"}, {"times", 1}, {"fail", QJsonObject{{"status", 400}}}});
        sale.sell();
        QTRY_VERIFY2(sale.selling().failure().contains("ya tiene acceso"), qPrintable(sale.selling().failure()));
        m_server->calmDown();
    }

    void showsAPlanThatIsPaidAfterThePersonStoppedWaiting()
    {
        start();
        m_server->database().run("delete from organization_billing");
        FakeOutside outside;
        PlatformPlanScreenState screen;
        QTRY_VERIFY(screen.billingReading().loaded && !screen.plans().isEmpty());
        const PlatformPlan plan = screen.plans().first().plan;
        QSignalSpy begun(&screen, &PlatformPlanScreenState::paymentBegun);
        screen.checkOut(plan);
        screen.checkOut(plan); // a double click
        // Two calls in a row may begin just one payment and open one page, or the institution
        // could pay twice.
        QTRY_COMPARE(begun.size(), 1);
        QCOMPARE(outside.opened.size(), 1);

        // Stands for the payment itself: the subscription appears in the database without the
        // screen being told.
        m_server->database().run(
            "insert into organization_billing (organization_id, subscription_plan, status, interval, current_period_end) "
            "values (?, ?, 'active', 'year', now('+1 years'))",
            {m_institution, plan.code});
        VideoDeliveryState video; // beside it
        video.setInstitutionId(m_institution);
        QTRY_VERIFY(video.reading().loaded);
        const QString included = video.includedText();
        m_server->database().run("update organizations set plan_code = ? where id = ?", {plan.code, m_institution});
        // The video state was loaded before plan_code changed and still shows the old allowance.
        // finishPayment has to make it read again, along with the screen's own plan cards.
        screen.finishPayment(plan, {});
        QTRY_VERIFY(video.includedText() != included);
        QTRY_VERIFY(screen.plans().first().isCurrent);
        QTRY_COMPARE(screen.plans().first().action.kindNumber(), int(PlanCardAction::Nothing));
    }

    void tellsWhicheverPlanWasPaid()
    {
        start();
        m_server->database().run("update organization_billing set status = 'canceled'");
        PlanPaymentWait wait;
        wait.setProperty("institutionId", m_institution);
        const QSignalSpy ended(&wait, &PlanPaymentWait::ended);
        // Arranged only to know that the status was asked for. Once the call was met and the
        // backend has settled, an empty spy proves that a canceled subscription doesn't end the
        // wait; without this it would be empty merely because nothing had happened yet.
        m_server->disturb({{"call", "rpc/org_billing_status"}});
        m_server->waitUntilDisturbed();
        m_server->settle();
        QVERIFY(ended.isEmpty());
        // The page of another plan was still open in the browser.
        m_server->database().run("update organization_billing set status = 'active', subscription_plan = 'MW2'");
        QTRY_COMPARE(ended.size(), 1);
        QCOMPARE(ended[0][0], "MW2");

        PlatformPlanScreenState screen;
        QTRY_VERIFY(screen.billingReading().loaded && !screen.plans().isEmpty());
        // The payment was begun for MW4 but MW2 is what got paid. The message must warn that the
        // page for "Grande" is still open and should be closed without paying.
        screen.finishPayment({.code = "MW4", .label = "Grande"}, "MW2");
        QVERIFY(snackBars().current().text.contains("el pago del plan Grande: cerralo sin pagar"));
    }

    void changesNoPlanAtAnotherPriceThanWasRead()
    {
        start();
        m_server->database().run("delete from organization_billing");
        m_server->database().run(
            "insert into organization_billing (organization_id, subscription_plan, status, interval, current_period_end) "
            "values (?, 'MW1', 'active', 'year', now('+1 years'))",
            {m_institution});
        PlatformPlanScreenState screen;
        QTRY_VERIFY(screen.billingReading().loaded && !screen.plans().isEmpty());
        const auto paid = [this] {
            return m_server->database().value("select subscription_plan || ' ' || interval from organization_billing").toString();
        };
        const QList<OfferedPlan> offers = screen.plans();
        const auto ask = [&](const char *code) {
            // The result is dereferenced without a check, so the code asked for must be among the
            // offers.
            screen.askToChange(std::ranges::find(offers, code, [](const OfferedPlan &offer) { return offer.plan.code; })->plan);
        };
        // What is sold lasts longer than a month's plan allows: nobody is asked to agree to that first.
        const QSignalSpy asked(&screen, &PlatformPlanScreenState::changeAsked),
            refused(&screen, &PlatformPlanScreenState::refused);
        screen.setProperty("annual", false);
        ask("MW1");
        QTRY_COMPARE(refused.size(), 1);
        // The third argument lists the products that last too long. Its length must match what the
        // database's own long_products function finds for this institution.
        QCOMPARE(refused[0][2].toStringList().size(),
            m_server->database().value("select json_array_length(long_products(?))", {m_institution}).toInt());
        QVERIFY(asked.isEmpty());
        screen.setProperty("annual", true);
        QTRY_VERIFY(!screen.paying().busy);
        ask("MW3");
        QTRY_VERIFY(asked.size() == 1 && !screen.paying().busy);
        // annual_price is a monthly amount: 203 times 12 months is the 2.436 a year expected
        // below. Raised after the question was shown, it makes change() fail, renew the text and
        // leave MW1 in place.
        m_server->database().run("update tvlo_plans set annual_price = 203 where code = 'MW3'");
        screen.change();
        QTRY_VERIFY(screen.paying().failure().contains("US$\u00a02.436 por año"));
        QVERIFY(screen.changeText().contains("US$\u00a02.436 por año"));
        QCOMPARE(paid(), "MW1 year");

        // The difference is to what a colleague has chosen meanwhile.
        m_server->database().run("update organization_billing set subscription_plan = 'MW2'");
        screen.change();
        QTRY_VERIFY(screen.paying().failure().contains("Lo que pagás hoy"));
        // The refusal before this one has shown the new difference, so repeating the call counts
        // as agreement and the change goes through.
        screen.change();
        QTRY_COMPARE(paid(), "MW3 year");

        // What they have more of than a plan allows is said before they agree to it.
        QTRY_VERIFY(!screen.paying().busy);
        ask("MW1");
        QTRY_COMPARE(refused.size(), 2);
        QCOMPARE(asked.size(), 1);
    }

    void paysOnSecurePagesOnly()
    {
        start();
        m_server->database().run("delete from organization_billing");
        FakeOutside outside;
        PlatformPlanScreenState screen;
        QTRY_VERIFY(screen.billingReading().loaded && !screen.plans().isEmpty());
        QSignalSpy begun(&screen, &PlatformPlanScreenState::paymentBegun);
        for (const char *url : {"http://pagos.example/1", "file:///etc/passwd"}) {
            // Despite the key "fail", this is a successful answer with status 200; only the
            // address in it is unacceptable. Neither plain http nor a local file may be opened,
            // and no payment counts as begun.
            m_server->disturb({{"call", "functions/stripe-checkout"}, {"times", 1},
                {"fail", QJsonObject{{"status", 200}, {"body", QJsonObject{{"url", url}}}}}});
            screen.checkOut(screen.plans().first().plan);
            QTRY_VERIFY(!screen.paying().busy);
            QVERIFY(!m_server->control().isWaiting());
            QVERIFY(outside.opened.isEmpty() && begun.isEmpty());
        }
    }

    void namesThePlansFeaturesWhenNoSalesTextIsLeft()
    {
        start();
        PlatformPlanScreenState screen;
        QTRY_VERIFY(!screen.plans().isEmpty());
        PlatformPlan plan = screen.plans().first().plan;
        // Works on a copy, so the screen's own plan keeps its text. Without marketing the list
        // comes from the plan's features, and once those are cleared too it is empty.
        plan.marketing = PlanMarketing();
        QVERIFY(screen.featuresOf(plan).size() > 1);
        plan.features.clear();
        QVERIFY(screen.featuresOf(plan).isEmpty());
    }

    void plansAreAskedForByMailWhileBillingIsUnknown()
    {
        start();
        m_server->disturb({{"call", "rpc/org_billing_status"}, {"times", 1}, {"fail", QJsonObject{{"status", 400}}}});
        PlatformPlanScreenState screen;
        QTRY_VERIFY(!screen.billingReading().busy && !screen.reading().busy);
        QVERIFY(!screen.billingReading().loaded && !screen.billingReading().failure().isEmpty());
        const QList<OfferedPlan> offers = screen.plans();
        const auto other = std::ranges::find_if(offers, [](const OfferedPlan &offer) { return !offer.isCurrent; });
        // With the billing status unread, nobody knows whether a subscription exists, so another
        // plan leads to contact and not to checkout. The failure is arranged for one call, so the
        // load() below succeeds.
        QCOMPARE(other->action, (PlanCardAction{"Contratar", PlanCardAction::Contact}));
        screen.load();
        QTRY_VERIFY(screen.billingReading().loaded);
    }

private:
    // The order matters: the backend must exist before anyone signs in, the stores need the user's
    // id, and the institution is known only once its store has loaded.
    void start()
    {
        m_server.emplace();
        signIn("administracion@demo.test");
        startOwnStores(backend().currentUserId());
        QTRY_VERIFY(!shared<InstitutionContextStore>().current().id.isEmpty());
        m_institution = shared<InstitutionContextStore>().current().id;
    }

    std::optional<TestBackend> m_server;
    QString m_institution;
};

QTEST_MAIN(PlatformPlanTest)
#include "platformplan_test.moc"
