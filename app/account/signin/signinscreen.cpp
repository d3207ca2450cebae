/*
 * Offers the ways to sign in and leaves for the program once there is a session. Email leads to a
 * password dialog by signal, a provider runs in the browser, and sign-up or recovery open further
 * screens through lead(). A session can be noticed both by the auth listener and by the end of
 * visit(), so enterApp() acts only once. m_away silences the listener while another screen is in
 * charge.
 */
#include "signinscreen.h"

#include "applocalecontroller.h"
#include "applog.h"
#include "authclient.h"
#include "backendclient.h"
#include "browsersignin.h"
#include "names.h"
#include "navigator.h"
#include "ratelimit.h"
#include "sessionstorage.h"

QString providerErrorText(const std::exception &failure)
{
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    // Status 429, too many requests, gets the general text even when it comes from the service.
    return error && error->status != 429 ? browserSignInErrorText(*error) : authErrorUserText(failure);
}

SignInScreenState::SignInScreenState()
    : m_appleLookUp(
          this, [] { return shared<SignInProviders>().offers("apple"); },
          [this](bool offered) { m_apple = offered ? Offered : NotOffered; })
{
    connect(&backend().auth(), &AuthClient::stateChanged, this, [this](AuthClient::Event event) {
        // A password recovery also brings a session, but the person still has to choose a new
        // password, so it must not open the program.
        if (event != AuthClient::Event::PasswordRecovery && backend().auth().session() && !m_away)
            enterApp();
    });
    connect(&shared<AppLocaleController>(), &AppLocaleController::changed, this, &ScreenState::changed);
    connect(&shared<FailedLookUps>(), &FailedLookUps::changed, this, &ScreenState::changed);
    // An answer from earlier in this run is used at once and saves the request.
    if (const auto offered = shared<SignInProviders>().offered("apple"))
        m_apple = *offered ? Offered : NotOffered;
    else
        m_appleLookUp.run();
}

QString SignInScreenState::errorText() const
{
    // A failure of what the person just did goes before one of the look-up in the background.
    const QString failure = m_action.generalFailure();
    return failure.isEmpty() ? m_appleLookUp.lastingFailure() : failure;
}

void SignInScreenState::continueWithEmail()
{
    // During a running action m_provider stays, since provider() names the one being visited.
    if (!m_action.busy)
        m_provider.clear();
    act(m_action, [this] { return checkEmail(); });
}

Task<> SignInScreenState::checkEmail()
{
    const QString email = m_email.trimmed();
    if (!isEmailAddress(email))
        throw Refusal([] { return tr("Escribí un email válido, como nombre@ejemplo.com."); }, "email");
    Q_EMIT passwordNeeded(email);
    co_return;
}

void SignInScreenState::signInWith(const QString &provider)
{
    if (!m_action.busy)
        m_provider = provider;
    act(m_action, [this, provider] { return visit(provider); }, providerErrorText);
}

/// The person may have left the screen by the time the browser comes back. The sign-in counts all the same.
static Task<bool> signInAndRemember(QString provider)
{
    // This is a free function so that it does not need the screen: the choice to remember is
    // stored even when the screen has gone.
    const bool signedIn = co_await signInWithBrowser(provider);
    if (signedIn)
        shared<SessionStorage>().setRemembered(true);
    co_return signedIn;
}

Task<> SignInScreenState::visit(QString provider)
{
    // Comes before the browser opens, so a refused attempt costs no visit.
    requireAuthAttempt();
    if (!co_await whileShown(signInAndRemember(provider)))
        throw Refusal([] { return tr("No se pudo completar el inicio de sesión"); });
    enterApp();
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
    // Set before the push, because a sign-in on the pushed screen would otherwise make the
    // listener replace that screen. It is cleared when the screen returns.
    m_away = true;
    const QString email = (co_await whileShown(shared<Navigator>().pushAndWait(screen, properties))).toString();
    m_away = false;
    m_email = email.isEmpty() ? properties["email"].toString() : email;
    Q_EMIT changed();
}

void SignInScreenState::enterApp()
{
    // The listener may already have started the navigation when visit() gets here.
    if (std::exchange(m_entering, true))
        return;
    writeAppLog("login: navegando a la app");
    shared<Navigator>().replaceAll("PostLoginRouter.qml");
}

#include "moc_signinscreen.cpp"
