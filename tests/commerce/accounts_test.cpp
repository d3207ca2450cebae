/*
 * Tests how an institution keeps the accounts it is paid into: the checks of account numbers, the
 * form and the list of payment destinations, and the link to Mercado Pago. The number checks run
 * on plain texts; the other tests drive the screens' state objects against a test backend that
 * init() builds and cleanup() drops. They change the database behind a screen's back, or make the
 * backend lose an answer, and then look at both the state object and the stored row. Requests are
 * answered later, so a result is awaited with QTRY before anything is built on it.
 */
#include "accountchecks.h"
#include "fakeoutside.h"
#include "institutioncontextstore.h"
#include "mercadopago.h"
#include "paymentdestinationform.h"
#include "paymentdestinationsscreen.h"
#include "snackbars.h"
#include "testbackend.h"
#include "userstores.h"

// Qt Test runs the private slots as tests, with init() before and cleanup() after a test or a row
// of its table. Screens and forms are local to a test, so they are gone before cleanup() takes the
// server away.
class CommerceAccountsTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // The server comes first, since signing in and the stores talk to it, and the stores need the
    // id of the signed-in person. The test starts only when the current institution is known.
    void init()
    {
        // This leaves out the backend for whatever test has a data table. A new table-driven test
        // in this class that needs a server would find m_server empty.
        if (QTest::currentDataTag()) // a table of texts
            return;
        m_server.emplace();
        signIn("administracion@demo.test");
        startOwnStores(backend().currentUserId());
        QTRY_VERIFY(!shared<InstitutionContextStore>().current().id.isEmpty());
    }
    void cleanup() { m_server.reset(); }

    // The name of a row is itself the text to check. An empty problem means that the text has to
    // pass.
    void checksAccountNumbers_data()
    {
        QTest::addColumn<QString>("kind");
        QTest::addColumn<QString>("problem"); ///< a word of it

        const auto row = [](const char *text, const char *kind, const char *problem) { QTest::newRow(text) << kind << problem; };
        // The first block gives 2·7+8·1+5·3+0·9+5·7+9·1+0·3 = 81, so its check digit is 10-1 = 9.
        // The second block sums to 168, which gives 2.
        row("2850590 9 9400904180135 2", "cbu", "");
        row("2850590\u00a09 9400904180135\u00a02", "cbu", "");
        // Both check digits are wrong here, and the first block is the one to be named.
        row("2850590 8 9400904180135 3", "cbu", "primer");
        row("2850590994009041801353", "cbu", "segundo");
        row("285059099400904180135x", "cbu", "solo dígitos");
        row("285059099400904180135", "cbu", "22 dígitos");
        row(" ", "cbu", "requerido");
        // The weighted sum is 148, 148 mod 11 is 5, and 11-5 gives the digit 6.
        row("20-12345678-6", "cuit", "");
        row("20-12345678-5", "cuit", "verificador");
        row("30-50000002-9", "cuit", "CUIT/CUIL inválido"); // no digit would do
        // Without a single digit the CUIT counts as left out, which is allowed; a blank CBU above
        // is not.
        row("- -", "cuit", "");
        row("2012345678", "cuit", "11 dígitos");
        row("gb82 west 1234 5698 7654 32", "iban", "");
        row("GB82 WEST 1234 5698 7654 33", "iban", "checksum");
        row("MT84MALT011000012345MTLCAST001S", "iban", ""); // of a country whose length nobody knows here
        // 21 characters: within the general limits of 15 to 34, but one short for Germany. The
        // next row has 14 and fails the general limit already.
        row("DE8937040044053201300", "iban", "DE debe tener 22");
        row("DE893704004405", "iban", "entre 15 y 34");
        row("1E89370400440532013000", "iban", "Formato");
        row("deutdeff 500", "bic", "");
        row("DEUTDEFF5", "bic", "8 u 11");
        row("D3UTDEFF", "bic", "Formato");
        row("  ", "bic", "8 u 11");
    }
    void checksAccountNumbers()
    {
        QFETCH(QString, kind);
        QFETCH(QString, problem);
        const QString text = QTest::currentDataTag();
        const QString found = kind == "cbu" ? validateCbuCvu(text)
            : kind == "cuit"                ? validateCuitCuil(text)
            : kind == "iban"                ? validateIban(text)
                                            : validateBicSwift(text);
        // Every text contains the empty string, so contains() alone would let an unexpected
        // complaint pass. Comparing the two isEmpty() catches that.
        QVERIFY2(found.isEmpty() == problem.isEmpty() && found.contains(problem), qPrintable(found));
    }

    void keepsDetailsThatTheFormDoesNotKnow()
    {
        // Neither key is one that this test enters in the form. Saving another field must write
        // them back instead of replacing the details with the known ones only.
        m_server->database().run(
            "update payment_destinations set details = json_set(details, '$.branch', 12, '$.account_type', 'cuenta_corriente')");
        PaymentDestinationsScreenState screen;
        QTRY_VERIFY(screen.all().size() >= 2);
        for (const PaymentDestination &destination : screen.all()) {
            PaymentDestinationFormState form;
            form.setProperty("destination", QVariant::fromValue(destination));
            form.start();
            QSignalSpy saved(&form, &PaymentDestinationFormState::saved);
            form.set("notes", "Hasta las 18");
            form.save();
            // On a timeout this prints the form's own complaints as well as the failure of the
            // request, since either can keep saved() from coming.
            QTRY_VERIFY2(
                !saved.isEmpty(), qPrintable(QVariant(form.problems()).toJsonValue().toString() + form.saving().failure()));
        }
        QCOMPARE(
            m_server->database()
                .value(
                    "select group_concat(details ->> 'branch' || (details ->> 'account_type')) from payment_destinations where notes = 'Hasta las 18' order by sort_order")
                .toString(),
            QString("12cuenta_corriente,12cuenta_corriente"));
    }

    void keepsTheAccountNumberThatAColleagueHasReplaced()
    {
        PaymentDestinationsScreenState screen;
        QTRY_VERIFY(!screen.all().isEmpty());
        // A copy, so it keeps the old number while the row changes underneath.
        const PaymentDestination listed = screen.all().first();
        const auto stored = [&](const char *key) {
            return m_server->database()
                .value("select details ->> ? from payment_destinations where id = ?", {QString(key), listed.id})
                .toString();
        };
        const auto replace = [&](const char *key, const char *value) {
            m_server->database().run("update payment_destinations set details = json_set(details, '$.' || ?, ?) where id = ?",
                {QString(key), QString(value), listed.id});
        };
        replace("account_number", "2850590994009041801352"); // since the list was read
        // The form is given the outdated copy, yet start() has to bring in the stored number. That
        // must not count as an edit of the person's own.
        PaymentDestinationFormState form;
        form.setProperty("destination", QVariant::fromValue(listed));
        form.start();
        const auto shown = [&](const char *key) { return form.property("values").toMap()[key].toString(); };
        QTRY_COMPARE(shown("account_number"), "2850590994009041801352");
        QVERIFY(!form.isUnsaved());

        QSignalSpy saved(&form, &PaymentDestinationFormState::saved);
        form.set("alias", "lapacho.nuevo");
        // Two people change different fields. Saving writes the alias alone, so the colleague's
        // number stays.
        replace("account_number", "0170099220000067797370");
        form.save();
        QTRY_COMPARE(saved.size(), 1);
        QCOMPARE(stored("alias") + stored("account_number"), "lapacho.nuevo0170099220000067797370");

        // Now both change the same field. The first save is refused and names the colleague's
        // alias; the second overwrites it, because the person has been told by then. Only the
        // successful save emits saved(), hence 2 at the end.
        form.set("alias", "lapacho.mio");
        replace("alias", "lapacho.suyo");
        form.save();
        QTRY_VERIFY(!form.saving().busy);
        QVERIFY2(form.saving().failure().contains("Alias bancario: lapacho.suyo"), qPrintable(form.saving().failure()));
        QCOMPARE(stored("alias"), "lapacho.suyo");
        form.save();
        QTRY_COMPARE(saved.size(), 2);
        QCOMPARE(stored("alias"), "lapacho.mio");
    }

    void takesDownAnAccount()
    {
        PaymentDestinationFormState form;
        form.chooseCountry("INTL");
        form.chooseType("wallet");
        // The type chosen under the other country is kept when the country changes.
        form.chooseCountry("AR");
        QCOMPARE(form.property("type").toString(), QString("wallet"));
        QVERIFY(form.details().isEmpty());
        form.chooseType("bank_local");
        // Three digits are enough to recognise the bank and fill in its name.
        form.set("account_number", "285");
        QCOMPARE(form.property("values").toMap()["bank_name"].toString(), QString("Banco Macro"));
        // A name typed by hand doesn't stop the recognition: detectedBank() follows the new prefix
        // 017.
        form.set("bank_name", "Mi banco");
        form.set("account_number", "0170590");
        QCOMPARE(form.detectedBank(), QString("BBVA Argentina"));
        form.save();
        QCOMPARE(form.problems()["account_holder"].toString(), QString("Requerido"));

        form.set("account_holder", " Instituto Lapacho ");
        form.set("account_number", "2850590 9 9400904180135 2");
        // The answer to the first POST is lost and save() is called twice, yet only one account
        // may result: the list below has 3, the two of the test data and this one.
        m_server->disturb({{"call", "rest/payment_destinations"}, {"method", "POST"}, {"times", 1}, {"lose", true}});
        form.save();
        form.save();
        QTRY_VERIFY(!form.saving().busy && form.saving().failure().isEmpty());

        PaymentDestinationsScreenState screen;
        QTRY_COMPARE(screen.all().size(), 3);
        const PaymentDestination added = screen.all().last();
        QCOMPARE(added.accountHolder, QString("Instituto Lapacho"));
        // The mask leaves the last four characters of the number as it was typed, and the space
        // before the 2 is one of them.
        QCOMPARE(added.maskedNumber().right(6), QString("••35 2").right(6));
        screen.toggle(added);
        QTRY_VERIFY(!screen.all().last().isActive);

        // An account that an order refers to can't be deleted. The refusal suggests making it
        // inactive, and the list keeps its three entries.
        m_server->database().run(
            "update orders set payment_destination_id = ? where id = (select id from orders limit 1)", {added.id});
        screen.remove(added);
        QTRY_VERIFY(screen.removing().failure().contains("Marcalo como inactivo"));
        QCOMPARE(screen.all().size(), 3);
    }

    void saysWhichAccountIsTheOnlyOneOfItsCurrency()
    {
        PaymentDestinationsScreenState screen;
        QTRY_VERIFY(screen.reading().loaded);
        // Looks the account up anew at each call, because toggling changes the list. It
        // dereferences the result unchecked, so the test data must hold an account in USD.
        const auto dollars = [&screen] { return *std::ranges::find(screen.all(), "USD", &PaymentDestination::currency); };
        QVERIFY(screen.isOnlyOne(dollars()));
        screen.toggle(dollars());
        QTRY_VERIFY(!dollars().isActive);
        // Switching off the last account of a currency is carried out, with a warning, not
        // refused.
        QVERIFY2(snackBars().current().text.contains("única cuenta en USD"), qPrintable(snackBars().current().text));
        QVERIFY(!screen.isOnlyOne(dollars())); // it is none already
    }

    void connectsTheAccountForOnlinePayments()
    {
        // Must exist before connectAccount(), as it records the address that would be opened
        // outside the application.
        FakeOutside outside;
        m_server->disturb({{"call", "rest/payment_gateways"}, {"times", 1}, {"drop", true}});
        MercadoPagoState provider;
        QTRY_VERIFY(!provider.reading().failure().isEmpty());
        QVERIFY(!provider.reading().loaded); // nobody knows
        provider.reload();
        QTRY_VERIFY(provider.property("gateway").value<PaymentGateway>().isActive);

        // The disconnection takes effect though its answer is lost, and the state has to end up
        // showing that.
        m_server->disturb({{"call", "rpc/org_disconnect_gateway"}, {"times", 1}, {"lose", true}});
        provider.disconnectAccount();
        QTRY_VERIFY(!provider.property("gateway").value<PaymentGateway>().isActive);
        provider.connectAccount();
        QTRY_COMPARE(outside.opened.size(), 1);
        provider.checkConnected();
        QTRY_VERIFY(provider.connecting().failure().startsWith("Todavía no figura conectado."));
        // Plays the part of the person who agrees on the provider's page. The opened address
        // already has a query, so the decision is appended with an ampersand.
        wait(shared<HttpClient>().send("GET", QNetworkRequest(QUrl(outside.opened[0].toString() + "&decision=accept"))));
        provider.checkConnected();
        QTRY_COMPARE(provider.property("gateway").value<PaymentGateway>().currency, QString("ARS"));
        QVERIFY(!provider.property("authorisationStarted").toBool());
    }

private:
    // Optional, so that init() can build a fresh backend and the table of texts can do without
    // one.
    std::optional<TestBackend> m_server;
};

QTEST_MAIN(CommerceAccountsTest)
#include "accounts_test.moc"
