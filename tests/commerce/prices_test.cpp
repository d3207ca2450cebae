/*
 * Checks the prices that an institution sets: its pricing plans, their extension options, and the
 * requests for more time. Most tests fill a PricingPlanEditorState, change the same rows by SQL as
 * a colleague would, or disturb a call, and then save. The rule behind them is that a save writes
 * only what the person changed, refuses once when somebody else changed the same thing, and makes
 * nothing twice when an answer is lost. init() gives each test without a table its own backend, a
 * signed-in user and a loaded PricingPlansStore, from which the editors take their plan; cleanup()
 * drops the backend again.
 */
#include "assignableproduct.h"
#include "extensionrequests.h"
#include "institutioncontextstore.h"
#include "pricingplaneditor.h"
#include "pricingplansscreen.h"
#include "testbackend.h"
#include "userstores.h"

static const QString plan = "d1000000-0000-4000-8000-000000000001"; ///< with three extensions, the first of them free

class CommercePricesTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // Runs before every test and every table row. It waits for the plans because the tests look
    // them up in the store straight away, without waiting themselves.
    void init()
    {
        if (QTest::currentDataTag()) // a table of texts
            return;
        m_server.emplace();
        signIn("administracion@demo.test");
        startOwnStores(backend().currentUserId());
        QTRY_VERIFY(shared<PricingPlansStore>().reading().loaded);
    }
    void cleanup() { m_server.reset(); }

    void checksExtensions_data()
    {
        QTest::addColumn<bool>("enabled");
        QTest::addColumn<QString>("options"); ///< length and price of each
        QTest::addColumn<QString>("days");
        QTest::addColumn<QString>("limit");
        QTest::addColumn<QString>("result"); ///< how many options remain, or a word of what is wrong

        // The upper bounds that still pass: a length of 1200, a window of 180 days and a limit of
        // 50. Rows below go one beyond each (1201, 181, 51) and are refused. The price takes a
        // decimal comma.
        QTest::newRow("all") << true << "1200:0 3:12,5" << "180" << "50" << "2";
        QTest::newRow("too long") << true << "3:0 1201:0" << "30" << "" << "duración";
        QTest::newRow("unclear") << true << "3:1.00.0" << "30" << "" << "precio";
        QTest::newRow("none") << true << "" << "30" << "" << "agregá";
        // With extensions off, an option without a length is dropped and not refused: of "3:5" and
        // ":7" one remains. The window has no such leniency, as the row for it below shows.
        QTest::newRow("off with half an option") << false << "3:5 :7" << "30" << "" << "1";
        QTest::newRow("window") << true << "3:5" << "181" << "" << "ventana";
        QTest::newRow("no window though off") << false << "" << "" << "" << "ventana";
        QTest::newRow("limit") << true << "3:0" << "0" << "51" << "máximo";
    }
    void checksExtensions()
    {
        QFETCH(QString, options);
        QFETCH(QString, days);
        QFETCH(QString, result);
        QList<ExtensionOptionRow> rows;
        // Skipping empty parts turns "" into no options at all; otherwise it would give one row
        // without length or price.
        for (const QString &option : options.split(' ', Qt::SkipEmptyParts))
            rows.append({.accessValue = option.section(':', 0, 0), .price = option.section(':', 1)});
        QString found;
        try {
            // Reads two columns straight from the row's data. The type id must match the column's
            // type, since the cast itself checks nothing.
            const auto settings = validateExtensionSettings(*static_cast<bool *>(QTest::qData("enabled", QMetaType::Bool)),
                "approval", rows, days, "7", *static_cast<QString *>(QTest::qData("limit", QMetaType::QString)));
            found = QString::number(settings.options.size());
        } catch (const Refusal &refusal) {
            // A refusal's text and the number of options end up in the same string, so one column
            // can expect either "2" or a word such as "ventana".
            found = refusal.text();
        }
        QVERIFY2(found.contains(result), qPrintable(found));
    }

    void saysWhatAPlanGives()
    {
        const auto summary = [](const QJsonValue &plan) {
            return parseAssignableProduct("course", {{"id", "1"}, {"name", " "}, {"pricing_plans", plan}}).planText;
        };
        // The price is a text, as "42000.00", and has to come out as 42.000 behind a no-break
        // space.
        QJsonObject plan{
            {"name", "Taller"}, {"price", "42000.00"}, {"currency", "ARS"}, {"access_value", 2}, {"access_unit", "months"}};
        QCOMPARE(summary(plan), QString("Plan \"Taller\": AR$\u00a042.000 — vigencia 2 meses desde el alta."));
        plan["access_unit"] = "lifetime";
        QCOMPARE(summary(plan), QString("Plan \"Taller\": AR$\u00a042.000 — acceso de por vida."));
        plan["access_unit"] = "months";
        // During a presale both halves of the sentence change: 31.500 stands in for the plan's
        // 42.000, and the two months count from the day access opens, not from enrolment.
        const ReleaseInfo presale{.productId = "1",
            .accessFrom = QDateTime(QDate(2027, 3, 5), QTime(9, 0)),
            .presaleEnabled = true,
            .presalePrice = 31500};
        QCOMPARE(parseAssignableProduct("course", {{"id", "1"}, {"pricing_plans", plan}}, presale).planText,
            QString("Preventa del plan \"Taller\": AR$\u00a031.500 — vigencia 2 meses desde el 5 de marzo de 2027."));
        plan["currency"] = " ";
        // A blank currency and an empty plan must each give no text. Joining the two checks both
        // at once, as the sum is empty only if both are.
        QCOMPARE(summary(plan) + summary({}), QString());
    }

    void makesAPlanOnceThoughTheAnswerIsLost()
    {
        PricingPlanEditorState form;
        form.start();
        form.setProperty("name", "Taller de otoño");
        QSignalSpy saved(&form, &PricingPlanEditorState::saved);
        // Nobody can say whether the first attempt arrived, and the person corrects something before the second.
        m_server->disturb({{"call", "rest/pricing_plans"}, {"times", 1}, {"lose", true}});
        // Takes the next call to the same table away as well, so the editor can't find out after
        // the lost answer whether its plan exists and has to report a failure.
        m_server->disturb({{"call", "rest/pricing_plans"}, {"times", 1}, {"drop", true}});
        form.save();
        QTRY_VERIFY(!form.saving().failure().isEmpty());
        form.setProperty("price", "12");
        form.save();
        QTRY_COMPARE(saved.size(), 1);
        // A second row would show as two prices with a comma between them. "12.0" alone means that
        // the repeated save reached the same plan and carried the corrected price.
        QCOMPARE(
            m_server->database().value("select group_concat(price) from pricing_plans where name = 'Taller de otoño'").toString(),
            "12.0");
    }

    void correctsThePriceAlone()
    {
        PricingPlanEditorState form;
        form.setProperty("plan", QVariant::fromValue(shared<PricingPlansStore>().find(plan)));
        form.start();
        form.setProperty("price", "41,5");
        QSignalSpy saved(&form, &PricingPlanEditorState::saved);
        // Saved without waiting for the extension options to be read: a new price alone must not
        // depend on them. "41,5" is stored as 41.5 and the currency stays USD.
        form.save();
        QTRY_COMPARE(saved.size(), 1);
        QCOMPARE(m_server->database().value("select price || currency from pricing_plans where id = ?", {plan}).toString(),
            QString("41.5USD"));
    }

    void keepsWhatAColleagueChangedOfAPlan()
    {
        PricingPlanEditorState form;
        form.setProperty("plan", QVariant::fromValue(shared<PricingPlansStore>().find(plan)));
        form.start();
        QTRY_VERIFY(form.reading().loaded);
        QVERIFY(!form.isUnsaved());
        const auto option = [&](int row) {
            return form.options()->data(form.options()->index(row, 0), Qt::UserRole).value<ExtensionOptionRow>();
        };
        const auto run = [&](const char *what) { m_server->database().run(what, {plan}); };
        // Both updates happen after the form has read the plan, so the form still holds the old
        // values and must not write them back.
        run("update pricing_plans set price = 70, extension_days_after = 9 where id = ?");
        run("update pricing_plan_extensions set price = 21 where access_value = 3 and plan_id = ?");
        ExtensionOptionRow first = option(0);
        first.accessValue = "5";
        form.changeOption(first);
        QSignalSpy saved(&form, &PricingPlanEditorState::saved);
        form.save();
        QTRY_COMPARE(saved.size(), 1);
        const auto stored = [this] {
            return m_server->database()
                .value(
                    "select price || ' ' || currency || ' ' || extension_days_after || (select group_concat(' ' || access_value || ':' || "
                    "price, '') from (select * from pricing_plan_extensions where plan_id = p.id order by sort_order desc)) "
                    "from pricing_plans p where id = ?",
                    {plan})
                .toString();
        };
        // Each part tells who won: 70.0 and 9 are the colleague's, 5 is the length entered in the
        // form, and 3:21.0 is an option that only the colleague touched.
        QVERIFY2(stored().startsWith("70.0 USD 9 5:0.0 ") && stored().endsWith(" 3:21.0"), qPrintable(stored()));

        // A price was meant in the currency that stood beside it.
        run("update pricing_plans set currency = 'ARS' where id = ?");
        form.setProperty("price", "80");
        form.save();
        QTRY_VERIFY(form.saving().failure().contains("moneda de este plan a ARS"));
        // The refusal has told the person about ARS, so a price entered after it counts as meant
        // in that currency and is stored.
        form.setProperty("price", "80000");
        form.save();
        QTRY_COMPARE(saved.size(), 2);
        QVERIFY2(stored().startsWith("80000.0 ARS 9 5:0.0 "), qPrintable(stored()));

        // Two at a time have a new price.
        form.setProperty("price", "90000");
        run("update pricing_plans set price = 85000 where id = ?");
        form.save();
        QTRY_VERIFY2(form.saving().failure().contains("Precio: 85.000"), qPrintable(form.saving().failure()));
        QVERIFY(stored().startsWith("85000.0"));
        // The same save again, with nothing altered: the first was refused to show the colleague's
        // 85.000, and repeating it says that 90000 should replace it.
        form.save();
        QTRY_VERIFY(stored().startsWith("90000.0"));
    }

    void keepsThePlanOfAPresaleInItsCurrency()
    {
        const QString sold =
            m_server->database()
                .value("select pricing_plan_id from products join product_releases on id = product_id where presale_price = 36")
                .toString();
        PricingPlanEditorState form;
        form.setProperty("plan", QVariant::fromValue(shared<PricingPlansStore>().find(sold)));
        form.start();
        QTRY_VERIFY(form.reading().loaded);
        const QVariant price = form.property("price");
        form.setProperty("currency", "BRL");
        form.save();
        // A number meant in USD may not be carried over into BRL, so the save stops at the form
        // until a price is entered for the new currency.
        QVERIFY(!form.priceProblem().isEmpty()); // nor does the plan keep its own number
        form.setProperty("price", "250");
        form.setProperty("currency", "USD");
        // Going back to USD brings back the plan's own price, not the 250 typed just before: that
        // number was entered while BRL was chosen.
        QCOMPARE(form.property("price"), price);
        form.setProperty("currency", "BRL");
        form.setProperty("price", "250");
        // Every extension option needs a price in the new currency as well, not just the plan.
        for (int row = 0; row < form.optionCount(); ++row) {
            auto option = form.options()->data(form.options()->index(row, 0), Qt::UserRole).value<ExtensionOptionRow>();
            option.price = "10";
            form.changeOption(option);
        }
        QSignalSpy saved(&form, &PricingPlanEditorState::saved);
        form.save();
        QTRY_VERIFY2(form.saving().failure().contains("terminá antes la preventa"), qPrintable(form.saving().failure()));
        m_server->database().run("update courses set store_visible = false"); // no screen ends it any more
        const auto presales = [this] {
            return m_server->database().value("select count(*) from product_releases where presale_price = 36").toInt();
        };
        const QVariant name = form.property("name");
        // Borrows the name of another active plan of the same institution, so that the save fails
        // for a reason unrelated to the presale.
        form.setProperty("name",
            m_server->database()
                .value("select name from pricing_plans where id <> ? and is_active and "
                       "organization_id = (select organization_id from pricing_plans where id = ?)",
                    {sold, sold})
                .toString());
        form.save();
        QTRY_VERIFY2(form.saving().failure().contains("Ya existe"), qPrintable(form.saving().failure()));
        // A save refused for its name must leave the presale alone. Only the successful one below,
        // with the old name back, ends it along with the change of currency.
        QCOMPARE(presales(), 1);
        form.setProperty("name", name);
        form.save();
        QTRY_COMPARE(saved.size(), 1);
        QCOMPARE(presales(), 0);

        // Who still sees the old currency changes no price in the new one.
        PricingPlanEditorState late;
        late.setProperty("plan", QVariant::fromValue(shared<PricingPlansStore>().find(sold)));
        late.start();
        late.setProperty("price", "55");
        late.save();
        QTRY_VERIFY(late.saving().failure().contains("moneda"));
    }

    void keepsAPriceWhileTheCurrencyIsTried()
    {
        PricingPlanEditorState form;
        form.setProperty("plan", QVariant::fromValue(shared<PricingPlansStore>().find(plan)));
        form.start();
        QTRY_VERIFY(form.reading().loaded);
        const auto option = [&form] {
            return form.options()->data(form.options()->index(2, 0), Qt::UserRole).value<ExtensionOptionRow>();
        };
        form.setProperty("price", "120");
        form.changeOption(option(), {{"price", "40"}});
        form.setCurrency("ARS");
        // Switching the currency doesn't clear what was typed: plan and option still show 120 and
        // 40.
        QCOMPARE(form.property("price").toString() + ' ' + option().price, "120 40");
        form.setProperty("price", "120000");
        form.setCurrency("USD");
        // The 120000 was typed under ARS, so returning to USD brings back 120. Each currency keeps
        // its own entry.
        QCOMPARE(form.property("price").toString() + ' ' + option().price, "120 40");
    }

    void saysInWhichCurrencyNobodyCanPay()
    {
        // Without payment in person, a currency needs some other way to be paid. PEN has none
        // here, hence the note; at a price of 0 there is nothing to pay and it goes away.
        m_server->database().run("update organizations set accepts_in_person_payment = false");
        PricingPlanEditorState form;
        form.start();
        form.setProperty("price", "10");
        form.setCurrency("PEN");
        QTRY_VERIFY(form.currencyNote().contains("PEN"));
        form.setProperty("price", "0");
        QCOMPARE(form.currencyNote(), "");
    }

    void goesOnWithAPlanWhoseExtensionsWereRefused()
    {
        PricingPlanEditorState form;
        form.start();
        form.setProperty("name", " Taller de verano ");
        form.setProperty("price", "10,5");
        form.setExtensionEnabled(true);
        ExtensionOptionRow option = form.options()->data(form.options()->index(0, 0), Qt::UserRole).value<ExtensionOptionRow>();
        option.price = "0";
        form.changeOption(option);

        // The answer has status 200 and refuses in its body with "ok" false, so the status alone
        // must not count as success. By then the plan itself is already stored, and the message
        // has to say both.
        m_server->disturb({{"call", "rpc/save_plan_extensions"}, {"times", 1},
            {"fail", QJsonObject{{"status", 200}, {"body", QJsonObject{{"ok", false}, {"code", "mfa_required"}}}}}});
        form.save();
        form.save(); // a double click
        QTRY_VERIFY(!form.saving().busy);
        QVERIFY2(form.saving().failure().startsWith("El plan se guardó, pero la extensión no: Necesitás"),
            qPrintable(form.saving().failure()));

        QSignalSpy saved(&form, &PricingPlanEditorState::saved);
        form.setProperty("name", "Taller de invierno");
        form.save();
        QTRY_COMPARE(saved.size(), 1);
        // The pattern matches "Taller de verano" as well as "Taller de invierno", so a plan left
        // from the first attempt would show up. The expected text is the name, 10.5, 1 for enabled
        // and 1 for the length.
        const auto stored = m_server->database().value(
            "select group_concat(name || price || extension_enabled || access_value) from pricing_plans where name like 'Taller de%o'");
        QCOMPARE(stored.toString(), QString("Taller de invierno10.511"));
    }

    void addsAnOptionOnceThoughItsAnswerIsLost()
    {
        PricingPlanEditorState form;
        form.setProperty("plan", QVariant::fromValue(shared<PricingPlansStore>().find(plan)));
        form.start();
        QTRY_VERIFY(form.reading().loaded);
        const int before = form.optionCount();
        form.addOption();
        // A new option goes to the end, so the number of options before it was added is its row.
        auto option = form.options()->data(form.options()->index(before, 0), Qt::UserRole).value<ExtensionOptionRow>();
        option.price = "77,00";
        form.changeOption(option);

        m_server->disturb({{"call", "rpc/save_plan_extensions"}, {"times", 1}, {"lose", true}});
        m_server->disturb({{"call", "rest/pricing_plan_extensions"}, {"times", 1}, {"delay_ms", 1}}); // read before it is saved
        // Enough dropped reads to keep the editor from seeing that its option was stored, so it
        // has to report a failure. calmDown() lifts this before the second save.
        m_server->disturb({{"call", "rest/pricing_plan_extensions"}, {"times", 9}, {"drop", true}});
        form.save();
        QTRY_VERIFY(!form.saving().failure().isEmpty());
        m_server->calmDown();

        QSignalSpy saved(&form, &PricingPlanEditorState::saved);
        form.save();
        QTRY_COMPARE(saved.size(), 1);
        // One more than before, not two: saving again must recognise the option that the first
        // attempt had already stored.
        QCOMPARE(m_server->database().value("select count(*) from pricing_plan_extensions where plan_id = ?", {plan}).toInt(),
            before + 1);
    }

    void keepsExtensionsThatWereNotRead()
    {
        m_server->disturb({{"call", "rest/pricing_plan_extensions"}, {"times", 1}, {"fail", QJsonObject{{"status", 500}}}});
        PricingPlanEditorState form;
        form.setProperty("plan", QVariant::fromValue(shared<PricingPlansStore>().find(plan)));
        form.start();
        QTRY_VERIFY(!form.reading().failure().isEmpty());

        // What a colleague has changed since stays, too.
        m_server->database().run("update pricing_plans set price = 50 where id = ?", {plan});
        QSignalSpy saved(&form, &PricingPlanEditorState::saved);
        form.setProperty("name", "A tu ritmo");
        form.save();
        QTRY_COMPARE(saved.size(), 1);
        const auto stored = [this] {
            return m_server->database()
                .value(
                    "select name || ' ' || price || ' ' || (select group_concat(access_value) from (select access_value from "
                    "pricing_plan_extensions where plan_id = p.id order by sort_order desc)) from pricing_plans p where id = ?",
                    {plan})
                .toString();
        };
        // Only the name comes from the form. The colleague's price of 50 stays, and so do the
        // three options that the form never got to see.
        QCOMPARE(stored(), QString("A tu ritmo 50.0 2,1,3"));

        form.loadOptions();
        QTRY_COMPARE(form.optionCount(), 3);
        form.addOption();
        form.removeOption(form.options()->data(form.options()->index(0, 0), Qt::UserRole).value<ExtensionOptionRow>().id);
        // One option added and one removed leaves three, so the new one is now in row 2. From
        // 2,1,3 the first goes and 9 joins at the end, which gives 1,3,9.
        ExtensionOptionRow last = form.options()->data(form.options()->index(2, 0), Qt::UserRole).value<ExtensionOptionRow>();
        last.accessValue = "9";
        last.price = "40";
        form.changeOption(last);
        form.save();
        QTRY_COMPARE(saved.size(), 2);
        QCOMPARE(stored(), QString("A tu ritmo 50.0 1,3,9"));

        // Changes the very option that the form is about to reprice. Both sides now have a new
        // price for it, so the save is refused and names the option as it stands, with length 4.
        m_server->database().run("update pricing_plan_extensions set access_value = 4, price = 90 where access_value = 1");
        ExtensionOptionRow first = form.options()->data(form.options()->index(0, 0), Qt::UserRole).value<ExtensionOptionRow>();
        first.price = "41";
        form.changeOption(first);
        form.save();
        QTRY_VERIFY2(form.saving().failure().contains("Opción de extensión: 4 "), qPrintable(form.saving().failure()));
    }

    void changesNoCurrencyOfPricesThatWereNotRead()
    {
        m_server->disturb({{"call", "rest/pricing_plan_extensions"}, {"times", 1}, {"fail", QJsonObject{{"status", 500}}}});
        PricingPlanEditorState form;
        form.setProperty("plan", QVariant::fromValue(shared<PricingPlansStore>().find(plan)));
        form.start();
        QTRY_VERIFY(!form.reading().failure().isEmpty());
        form.setProperty("currency", "EUR");
        form.setProperty("price", "50");
        form.save();
        // The options' prices are unknown, so they would end up in euros with their old numbers.
        // The whole change is refused, and the plan's currency stays as it was in the database.
        QTRY_VERIFY(form.saving().failure().contains("precios de la extensión"));
        QVERIFY(m_server->database().value("select currency from pricing_plans where id = ?", {plan}) != "EUR");
    }

    void listsPlansAsTheyStand()
    {
        PricingPlansScreenState screen;
        QTRY_COMPARE(screen.property("pendingRequests").toInt(), 4);
        const int count = screen.plans()->rowCount();
        screen.considerRemoval(shared<PricingPlansStore>().find(plan));
        QTRY_VERIFY(screen.removalText().startsWith("6 productos se siguen vendiendo con él, por US$\u00a048"));
        // Limited to PATCH, the request that a removal sends, so that reading the list isn't
        // affected. It fails once: the plan stays listed, and the second remove() takes it out.
        m_server->disturb(
            {{"call", "rest/pricing_plans"}, {"method", "PATCH"}, {"times", 1}, {"fail", QJsonObject{{"status", 403}}}});
        screen.remove();
        QTRY_VERIFY(screen.removing().failure().startsWith("No se pudo eliminar: "));
        QCOMPARE(screen.plans()->rowCount(), count);
        screen.remove();
        QTRY_COMPARE(screen.plans()->rowCount(), count - 1);
        // What is sold under it still has its price and currency.
        QTRY_COMPARE(shared<PricingPlansStore>().find(plan).price, 48);
    }

    void answersRequestsForMoreTime()
    {
        ExtensionRequestsState inbox;
        QTRY_VERIFY(inbox.reading().loaded);
        const QString first = inbox.all()[0].id;
        const QString second = inbox.all()[1].id;
        // No "times" is given, so the answers stay lost from here on. That the first request shows
        // as approved must therefore come from reading it again.
        m_server->disturb({{"call", "rpc/decide_access_extension"}, {"lose", true}});
        inbox.approve(first);
        inbox.approve(second); // one after the other
        QTRY_COMPARE(inbox.all()[0].status, QString("approved"));
        QVERIFY(inbox.all()[0].endsAtAfter > inbox.all()[0].endsAtBefore);
        // The second approval was asked for while the first was still under way, so it isn't
        // carried out and has to be asked for again.
        QCOMPARE(inbox.all()[1].status, QString("pending"));

        m_server->database().run("update course_enrollments set status = 'cancelled'"); // their access was taken away meanwhile
        inbox.approve(second);
        QTRY_COMPARE(inbox.deciding().failure(), QString("Ya no hay un acceso que extender."));

        // A colleague has decided first. The rejection must not pass as the person's own, so the
        // inbox says that somebody else already made it.
        m_server->database().run("update access_extension_requests set status = 'rejected' where id = ?", {second});
        inbox.reject(second, "Ya tuviste más tiempo.");
        QTRY_COMPARE(inbox.deciding().failure(), QString("Otra persona ya la rechazó."));
    }

private:
    std::optional<TestBackend> m_server;
};

QTEST_MAIN(CommercePricesTest)
#include "prices_test.moc"
