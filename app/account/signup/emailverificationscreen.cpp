/*
 * Has an activation code mailed and checks the one that the person types. Both requests share
 * m_action, so the screen shows the state of the latest. A correct code signs in, and the next
 * screen is then decided from the new session's account.
 */
#include "emailverificationscreen.h"

#include "applocalecontroller.h"
#include "backendclient.h"
#include "onboardingsteps.h"
#include "ratelimit.h"

using namespace std::chrono_literals;

// Gives one text for every failure to send, whatever the cause.
static QString notSentText(const std::exception &)
{
    return EmailVerificationScreenState::tr("No se pudo enviar el código. Probá de nuevo en unos minutos.");
}

EmailVerificationScreenState::EmailVerificationScreenState()
{
    connect(&shared<AppLocaleController>(), &AppLocaleController::changed, this, &ScreenState::changed);
    connect(&m_pause, &MailedCodePause::changed, this, &ScreenState::changed);
}

void EmailVerificationScreenState::resend()
{
    // A request during the countdown is ignored without a message.
    if (m_pause.seconds() == 0)
        act(m_action, [this] { return requestCode(); }, notSentText);
}

Task<> EmailVerificationScreenState::requestCode()
{
    // A second limit next to the countdown: five requests within 15 minutes.
    requireRateLimit("email_verification", 5, 15min);
    const QJsonValue answer = co_await whileShown(backend().invoke("resend-activation-code", {{"email", m_email}}));
    // The call can succeed and still report that nothing was sent. Only an explicit false counts,
    // so an answer without "ok" passes.
    if (answer["ok"] == QJsonValue(false))
        throw BackendError(BackendError::Kind::Function, "not_sent", "No code was sent");
    // Starts only after a success, so a failed request can be repeated without waiting.
    m_pause.start();
}

void EmailVerificationScreenState::verify()
{
    act(m_action, [this] { return checkCode(); }, mailedCodeErrorText);
}

Task<> EmailVerificationScreenState::checkCode()
{
    // Trims the spaces that pasting may add. A wrong code throws here, so the next screen is not
    // decided without a sign-in.
    co_await whileShown(signInWithMailedCode(m_email, m_code.trimmed(), "signup"));
    beginWith(co_await whileShown(decideScreenAfterSignUp()));
}

#include "moc_emailverificationscreen.cpp"
