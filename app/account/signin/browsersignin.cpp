/*
 * Signs in through an identity provider in the system's browser. signInWithBrowser starts a small
 * local server, opens the provider's page with that server as the return address, and waits for
 * the browser to come back with a code or an error. The server is gone before the code is
 * exchanged for a session. SignInProviders separately reads which providers the service offers and
 * keeps the answer.
 */
#include "browsersignin.h"

#include "applog.h"
#include "authclient.h"
#include "backendclient.h"
#include "names.h"
#include "navigator.h"
#include "nextsignal.h"
#include "outside.h"
#include "refusal.h"
#include "requests.h"

#include <QCoroTimer>
#include <QFile>
#include <QGuiApplication>
#include <QHttpServer>
#include <QWindow>

using namespace std::chrono_literals;

constexpr auto longestSettingsRead = 8s;
constexpr auto longestVisit = 120s;
constexpr auto timeOnTop = 300ms;

std::optional<bool> SignInProviders::offered(const QString &provider) const
{
    // Only a literal true counts: a provider that is missing from the answer is not offered.
    return m_external ? std::optional(m_external->value(provider) == QJsonValue(true)) : std::nullopt;
}

Task<bool> SignInProviders::offers(QString provider)
{
    // A request that throws leaves m_external empty, so the next call asks again.
    if (!m_external) {
        QNetworkRequest request = backendRequest("/auth/v1/settings", {});
        request.setTransferTimeout(std::chrono::milliseconds(longestSettingsRead).count());
        m_external = authAnswer(co_await shared<HttpClient>().get(request))["external"].toObject();
    }
    co_return m_external->value(provider) == QJsonValue(true);
}

// Reads a form-encoded value, where a plus sign stands for a space. The plus signs are replaced
// while the value is still encoded, so a real one survives: "a%2Bb+c" becomes "a%2Bb c" and then
// "a+b c".
static QString item(const QUrlQuery &query, const QString &key)
{
    const QString encoded = query.queryItemValue(key, QUrl::FullyEncoded).replace('+', ' ');
    return QUrl::fromPercentEncoding(encoded.toUtf8());
}

/// Where the provider sends the browser back to: an address of this computer, while one sign-in runs. The service knows this
/// address and refuses any other. Whoever finds the port has no code for this sign-in's verifier.
class BrowserReturn : public QObject {
    Q_OBJECT

public:
    BrowserReturn()
    {
        // The signal is queued so that this handler returns its response first: whoever waits for
        // the visit goes on to destroy this object, and the server with it. m_visited lets just
        // the first request emit, while a repeated one still gets its page.
        m_server.route("/auth/callback", [this](const QHttpServerRequest &request) {
            const QUrlQuery query = request.query();
            // Not before the page is on its way. A browser may ask twice.
            if (!std::exchange(m_visited, true))
                QMetaObject::invokeMethod(this, [this, query] { Q_EMIT visited(query); }, Qt::QueuedConnection);
            // The page goes by the presence of a code alone, since the exchange comes later.
            return QHttpServerResponse("text/html; charset=utf-8", page(!item(query, "code").isEmpty()).toUtf8());
        });
        m_server.setMissingHandler([](const QHttpServerRequest &, QHttpServerResponder &&responder) {
            responder.write("Not found", "text/plain", QHttpServerResponder::StatusCode::NotFound);
        });
        // No port is given, so the system picks a free one, and address() puts it into the return
        // address.
        m_port = m_server.listen(QHostAddress::LocalHost);
    }

    QUrl address() const { return QUrl(QString("http://localhost:%1/auth/callback").arg(m_port)); }

Q_SIGNALS:
    void visited(const QUrlQuery &query);

private:
    static QString page(bool succeeded)
    {
        QFile page(":/pages/browser-return.html");
        if (!page.open(QIODevice::ReadOnly))
            return {};
        // Passing all the texts in one call fills the placeholders in a single pass, so a percent
        // sign within a text is not taken for another placeholder.
        return QString::fromUtf8(page.readAll())
            .arg(succeeded ? "#4CAF50" : "#F59E0B", tr("Aprender y enseñar, a tu ritmo"), succeeded ? "✓" : "!",
                succeeded ? tr("Inicio de sesión exitoso") : tr("No se completó el inicio de sesión"),
                tr("Ya podés cerrar esta ventana y volver a Tavello."));
    }

    QHttpServer m_server;
    quint16 m_port = 0;
    bool m_visited = false;
};

/// The person is still in the browser: the program comes up over it, and then no longer insists.
static Task<> bringWindowToFront()
{
    // The window may be destroyed during the sleep below, and the pointer is then null.
    QPointer<QWindow> window;
    for (QWindow *other : QGuiApplication::topLevelWindows()) {
        // With several visible windows the last one in the list wins.
        if (other->isVisible())
            window = other;
    }
    if (window) {
        window->setFlag(Qt::WindowStaysOnTopHint);
        Navigator::comeToFront(window);
    }
    co_await QCoro::sleepFor(timeOnTop);
    if (window)
        window->setFlag(Qt::WindowStaysOnTopHint, false);
}

Task<bool> signInWithBrowser(QString provider)
{
    AuthClient &auth = backend().auth();
    // Declared outside the block so that it outlives the server.
    QUrlQuery answer;
    {
        // Lives to the end of the block, also when a Refusal leaves it early, so the port is not
        // held longer than the visit.
        BrowserReturn browser;
        QUrlQuery extra;
        // Has Google show its account chooser rather than go on with the account that is already
        // signed in.
        if (provider == "google")
            extra.addQueryItem("prompt", "select_account");
        writeAppLog(provider + ": abriendo navegador");
        if (!outside().openWebPage(auth.authorizeUrl(provider, browser.address(), extra)))
            throw Refusal([] { return BrowserReturn::tr("No se pudo abrir el navegador"); });
        // Empty when nobody came back within longestVisit, for example because the person closed
        // the browser.
        const std::optional<QUrlQuery> visit = co_await nextSignal(&browser, &BrowserReturn::visited, longestVisit);
        if (!visit)
            throw Refusal([] { return BrowserReturn::tr("Tiempo agotado. Intentá de nuevo."); });
        answer = *visit;
        writeAppLog(provider + ": vuelta del navegador");
        // Awaited inside the block, so the server can still answer the browser during this short
        // time.
        co_await bringWindowToFront();
    }
    const QString code = item(answer, "code");
    if (code.isEmpty()) {
        writeAppLog(provider + ": sin código: " + item(answer, "error"));
        // The description comes first because it tells more than the bare error. When
        // textForPeople leaves nothing of either, the program's own texts below take over.
        for (const char *reason : {"error_description", "error"}) {
            if (const QString said = textForPeople(shownName(item(answer, reason))); !said.isEmpty())
                throw Refusal(said);
        }
        if (item(answer, "error") == "access_denied")
            throw Refusal([] { return BrowserReturn::tr("En el navegador no se dio permiso para iniciar sesión."); });
        throw Refusal([] { return BrowserReturn::tr("No se recibió código de autorización"); });
    }
    co_await auth.exchangeCode(code);
    writeAppLog(provider + ": sesion obtenida");
    // The caller gets what the client holds now, not merely that the exchange did not throw.
    co_return auth.session().has_value();
}

QString browserSignInErrorText(const BackendError &error)
{
    // The service's own message is shown only for authentication errors. A banned account and the
    // other kinds get the general text, as does a message of which textForPeople leaves nothing.
    const bool saysWhy = error.kind == BackendError::Kind::Auth && error.code != "user_banned";
    const QString said = saysWhy ? textForPeople(error.message) : QString();
    return said.isEmpty() ? authErrorUserText(error) : said;
}

#include "browsersignin.moc"

#include "moc_browsersignin.cpp"
