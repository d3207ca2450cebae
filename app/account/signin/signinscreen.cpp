#include "signinscreen.h"

#include "applocalecontroller.h"
#include "applog.h"
#include "authclient.h"
#include "backendclient.h"
#include "browsersignin.h"
#include "navigator.h"
#include "ratelimit.h"
#include "sessionstorage.h"

#include <QRegularExpression>

bool isEmailAddress(const QString &text)
{
    static const QRegularExpression form("\\A[^@\\s]+@[^@\\s]+\\.[^@\\s]+\\z");
    return form.match(text).hasMatch();
}

Task<bool> isAppleOffered()
{
    SignInProviders &providers = shared<SignInProviders>();
    const bool offered = co_await providers.offers("apple");
    if (!providers.offered("apple"))
        throw BackendError(BackendError::Kind::Connection, {}, "The sign-in service doesn't say what it works with");
    co_return offered;
}

SignInScreenState::SignInScreenState()
    : m_appleLookUp(this, "[AUTH] no se pudo leer qué proveedores hay:", [this] { return askForApple(); })
{
    connect(&backend().auth(), &AuthClient::stateChanged, this, [this](AuthClient::Event event) {
        if (event != AuthClient::Event::PasswordRecovery && backend().auth().session() && !m_away)
            enterApp();
    });
    connect(&shared<AppLocaleController>(), &AppLocaleController::changed, this, &ScreenState::changed);
    connect(&m_appleLookUp, &LookUp::changed, this, &ScreenState::changed);
    if (const auto offered = shared<SignInProviders>().offered("apple"))
        m_apple = *offered ? Offered : NotOffered;
    else
        m_appleLookUp.start();
}

Task<> SignInScreenState::askForApple()
{
    m_apple = co_await whileShown(isAppleOffered()) ? Offered : NotOffered;
    Q_EMIT changed();
}

void SignInScreenState::fail(const Error &error)
{
    m_error = error;
    Q_EMIT changed();
}

void SignInScreenState::continueWithEmail()
{
    if (!m_provider.isEmpty())
        return;
    const QString email = m_email.trimmed();
    if (!isEmailAddress(email))
        return fail([] { return tr("Escribí un email válido, como nombre@ejemplo.com."); });
    fail({});
    Q_EMIT passwordNeeded(email);
}

/// The person may have left the screen by the time the browser comes back. The sign-in counts all the same.
static Task<bool> signInAndRemember(QString provider)
{
    const bool signedIn = co_await signInWithBrowser(provider);
    if (signedIn)
        shared<SessionStorage>().setRemembered(true);
    co_return signedIn;
}

Task<> SignInScreenState::visit(QString provider)
{
    if (!m_provider.isEmpty())
        co_return;
    if (!tryConsumeAuthAttempt())
        co_return fail([] { return tr("Demasiados intentos. Esperá unos minutos antes de reintentar."); });
    m_provider = provider;
    fail({});
    Error error;
    try {
        if (co_await whileShown(signInAndRemember(provider)))
            enterApp();
        else
            error = [] { return tr("No se pudo completar el inicio de sesión"); };
    } catch (const BackendError &failure) {
        error = [text = browserSignInErrorText(failure)] { return text; };
    }
    m_provider.clear();
    fail(error);
}

void SignInScreenState::verifyEmail(const QString &email)
{
    runDetached(lead("EmailVerificationScreen.qml", {{"email", email}}));
}

void SignInScreenState::recoverPassword(const QString &email)
{
    runDetached(lead("PasswordRecoveryWizard.qml", {{"email", email}}));
}

Task<> SignInScreenState::lead(QString screen, QVariantMap properties)
{
    m_away = true;
    const QString email = (co_await whileShown(shared<Navigator>().pushAndWait(screen, properties))).toString();
    m_away = false;
    m_email = email.isEmpty() ? properties["email"].toString() : email;
    Q_EMIT changed();
}

void SignInScreenState::enterApp()
{
    if (std::exchange(m_entering, true))
        return;
    writeAppLog("login: navegando a la app");
    shared<Navigator>().replaceAll("PostLoginRouter.qml");
}
