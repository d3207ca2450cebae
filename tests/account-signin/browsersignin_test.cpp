/*
 * Signs in through a pretended browser that fetches real addresses over HTTP. Starting a sign-in
 * opens an address, whose redirect_to leads back to a listener in the program. A test either
 * decides on the opened page with choose, or calls the listener directly with a query of its own.
 * The pages, the screen's error text and the session then show how the program took it.
 */
#include "browsersignin.h"
#include "clock.h"
#include "fakeoutside.h"
#include "frontscreen.h"
#include "preferences.h"
#include "signinscreen.h"
#include "testbackend.h"

#include <QSignalSpy>

/// The person's own browser, with the person in front of it.
class Browser : public FakeOutside {
public:
    // When false, open reports failure without passing the address on, as on a machine with no
    // browser.
    bool works = true;

    // Fetches a page and blocks until it is there. The wait runs the event loop, which a listener
    // living in the same thread needs in order to answer.
    static QByteArray read(const QUrl &url, int *status = nullptr)
    {
        QNetworkAccessManager network;
        const std::unique_ptr<QNetworkReply> reply(network.get(QNetworkRequest(url)));
        QSignalSpy(reply.get(), &QNetworkReply::finished).wait();
        if (status)
            *status = reply->attribute(QNetworkRequest::HttpStatusCodeAttribute).toInt();
        return reply->readAll();
    }

protected:
    bool open(const QUrl &url) override { return works && FakeOutside::open(url); }
};

class BrowserSignInTest : public QObject {
    Q_OBJECT

private:
    StoppedClock m_clock;

    // Takes the address to come back to from the first opened page. The loopback number replaces
    // localhost, so that the request does not depend on how that name resolves.
    static QUrl callback(const Browser &browser)
    {
        return QUrl(QUrlQuery(browser.opened.value(0))
                .queryItemValue("redirect_to", QUrl::FullyDecoded)
                .replace("localhost", "127.0.0.1"));
    }
    // Appends the decision as a further query item, so the opened address must already have a
    // query. The fully encoded form keeps the nested redirect_to from falling apart at its own
    // separators.
    static QByteArray choose(const Browser &browser, const QByteArray &decision)
    {
        return Browser::read(QUrl(browser.opened.value(0).toString(QUrl::FullyEncoded) + "&decision=" + decision));
    }

private Q_SLOTS:
    void init() { m_clock.advance(std::chrono::hours(1)); } // past every limit

    void allowed()
    {
        TestBackend service;
        Browser browser;
        // Starts from false, so that true at the end shows that signing in by browser turned it
        // on.
        preferences().set("remember_session", false);
        shared<Navigator>().replaceAll("SignInScreen.qml");
        auto screen = std::make_unique<SignInScreenState>();
        QTRY_COMPARE(int(screen->apple()), int(SignInScreenState::Offered));
        screen->signInWith("google");
        screen->signInWith("google"); // a double click
        QCOMPARE(browser.opened.size(), 1);
        QCOMPARE(QUrlQuery(browser.opened[0]).queryItemValue("prompt"), "select_account");

        int status = 0;
        // Browsers ask for an icon on their own. Such a request gets a 404 and must not use up the
        // wait for the real callback, which still works below.
        QCOMPARE(Browser::read(callback(browser).resolved(QUrl("/favicon.ico")), &status), "Not found");
        QCOMPARE(status, 404);
        QVERIFY(!backend().auth().session());

        // The sign-in does not belong to the screen: the answer arrives after it is destroyed and
        // still opens a session.
        screen.reset(); // the person went on elsewhere
        QVERIFY(choose(browser, "allow").contains("Inicio de sesión exitoso"));
        QTRY_VERIFY(backend().auth().session());
        QTRY_VERIFY(preferences().get("remember_session", false));
    }

    void leadsInFromTheSignUp()
    {
        TestBackend service;
        Browser browser;
        SignInScreenState screen;
        screen.signInWith("google");
        // The front screen changes while the browser is open, and the answer must lead on from
        // there too.
        screen.createAccount();
        QCOMPARE(frontScreen(), "RoleChoicePage.qml");
        choose(browser, "allow");
        QTRY_COMPARE(frontScreen(), "PostLoginRouter.qml");
    }

    void refused_data()
    {
        QTest::addColumn<QString>("query");
        QTest::addColumn<QString>("text");
        QTest::newRow("by the person") << "error=access_denied&error_description=You+said+no"
                                       << "En el navegador no se dio permiso para iniciar sesión.";
        QTest::newRow("for a reason") << "error=server_error&error_description=Hoy+no+se+puede." << "Hoy no se puede.";
        QTest::newRow("without a description") << "error=server_error" << "No se recibió código de autorización";
        QTest::newRow("without anything") << "code=" << "No se recibió código de autorización";
        QTest::newRow("with a wrong code") << "code=invented" << "No se pudo completar la operación. Probá de nuevo.";
    }
    void refused()
    {
        QFETCH(QString, query);
        TestBackend service;
        Browser browser;
        SignInScreenState screen;
        screen.signInWith("apple");
        // Only the Google address carries prompt; the test above expects select_account there.
        QVERIFY(!QUrlQuery(browser.opened.value(0)).hasQueryItem("prompt"));
        QUrl back = callback(browser);
        back.setQuery(query);
        // The page can speak of success as soon as any code arrives. That the invented one is
        // worthless turns out later, when it is exchanged, so the error appears on the screen
        // alone.
        QCOMPARE(Browser::read(back).contains("exitoso"), query.startsWith("code=i"));
        // An empty provider means that no browser sign-in is running, so the screen can be used
        // again.
        QTRY_COMPARE(screen.provider(), "");
        QTEST(screen.errorText(), "text");
    }

    void withoutABrowser()
    {
        TestBackend service;
        Browser browser;
        browser.works = false;
        SignInScreenState screen;
        screen.signInWith("google");
        QTRY_COMPARE(screen.errorText(), "No se pudo abrir el navegador");
        QCOMPARE(screen.provider(), "");
    }
};

QTEST_GUILESS_MAIN(BrowserSignInTest)

#include "browsersignin_test.moc"
