/*
 * Signs in with an email and a password in two steps. submit() only shows the captcha, and its
 * token then goes to signIn(), which starts the request. m_captchaShown is the gate between them:
 * it is set by submit(), required by signIn() and cleared after the attempt. An unconfirmed
 * address is not treated as a failure but leads to a signal of its own.
 */
#include "passwordsignindialog.h"

#include "authclient.h"
#include "backendclient.h"
#include "preferences.h"
#include "ratelimit.h"
#include "sessionstorage.h"
#include "shared.h"

// Looks at the message as well as the code, so an error that carries only the text is recognised
// too.
static bool isEmailNotConfirmedError(const std::exception &failure)
{
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    return error && error->kind == BackendError::Kind::Auth &&
        (error->code == "email_not_confirmed" || error->message.contains("email not confirmed", Qt::CaseInsensitive));
}

QString passwordSignInErrorText(const std::exception &failure)
{
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    // These cases come first because they say nothing about the password: not an authentication
    // error, an outage, too many requests or a banned account.
    if (!error || error->kind != BackendError::Kind::Auth || error->isOutage() || error->status == 429 ||
        error->code == "user_banned")
        return authErrorUserText(failure);
    if (isCaptchaFailure(failure))
        return PasswordSignInDialogState::tr("No se pudo completar la verificación de seguridad. Intentá de nuevo.");
    if (error->code == "invalid_credentials" || error->message.contains("invalid login credentials", Qt::CaseInsensitive))
        return PasswordSignInDialogState::tr("Email o contraseña incorrectos.");
    const QString said = textForPeople(error->message);
    return said.isEmpty() ? authErrorUserText(failure) : said;
}

PasswordSignInDialogState::PasswordSignInDialogState() : m_remember(preferences().get("remember_session", true)) {}

void PasswordSignInDialogState::start(const QString &email)
{
    m_email = email;
    // Clears what an earlier opening left behind. Its changed() also announces the new email,
    // which is why that is set first.
    stop();
}

void PasswordSignInDialogState::stop()
{
    m_password.clear();
    m_captchaShown = false;
    m_reading.forget();
    Q_EMIT changed();
}

void PasswordSignInDialogState::submit()
{
    // A second press while the check is showing must not restart it.
    if (m_captchaShown)
        return;
    m_reading.clearFailure();
    m_captchaShown = true;
    Q_EMIT changed();
}

void PasswordSignInDialogState::cancelCaptcha()
{
    // While a request runs its token is already in use, so the flag stays until attempt() clears
    // it.
    if (!m_reading.busy)
        m_captchaShown = false;
    Q_EMIT changed();
}

/// False when the address has to be confirmed first.
static Task<bool> signInWith(QString email, QString password, QString captchaToken)
{
    try {
        requireAuthAttempt();
        co_await backend().auth().signInWithPassword(email, password, captchaToken);
    } catch (const BackendError &error) {
        // The error is captured by value, because the text is made from it after this handler has
        // ended.
        if (!isEmailNotConfirmedError(error))
            throw Refusal([error] { return passwordSignInErrorText(error); });
        co_return false;
    }
    co_return true;
}

void PasswordSignInDialogState::signIn(const QString &captchaToken)
{
    // A token that arrives after the check was cancelled, or during a request, is dropped.
    if (m_captchaShown && !m_reading.busy)
        runDetached(attempt(captchaToken));
}

Task<> PasswordSignInDialogState::attempt(QString captchaToken)
{
    // Set before the request, so the choice is in place when the session arrives.
    shared<SessionStorage>().setRemembered(m_remember);
    co_await read(m_reading, signInWith(m_email, m_password, captchaToken), [this](bool confirmed) {
        if (confirmed)
            Q_EMIT signedIn();
        else
            Q_EMIT confirmationNeeded();
    });
    // From here another attempt has to go through submit() and a new check.
    m_captchaShown = false;
    Q_EMIT changed();
}

#include "moc_passwordsignindialog.cpp"
