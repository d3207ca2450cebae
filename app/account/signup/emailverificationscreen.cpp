#include "emailverificationscreen.h"

#include "applocalecontroller.h"
#include "backendclient.h"
#include "mailedcode.h"
#include "onboardingsteps.h"
#include "ratelimit.h"

using namespace std::chrono_literals;

constexpr int secondsBetweenCodes = 60;

EmailVerificationScreenState::EmailVerificationScreenState()
{
    connect(&shared<AppLocaleController>(), &AppLocaleController::changed, this, &ScreenState::changed);
    m_countdown.setInterval(1s);
    connect(&m_countdown, &QTimer::timeout, this, [this] {
        if (--m_secondsToWait <= 0)
            m_countdown.stop();
        Q_EMIT changed();
    });
}

void EmailVerificationScreenState::startCountdown()
{
    m_secondsToWait = secondsBetweenCodes;
    m_countdown.start();
    Q_EMIT changed();
}

void EmailVerificationScreenState::setBusy()
{
    m_busy = true;
    m_error = {};
    Q_EMIT changed();
}

void EmailVerificationScreenState::rest(const Error &error)
{
    m_busy = false;
    m_error = error;
    Q_EMIT changed();
}

static QString notSent()
{
    return EmailVerificationScreenState::tr("No se pudo enviar el código. Probá de nuevo en unos minutos.");
}

Task<> EmailVerificationScreenState::requestCode()
{
    if (m_busy || m_secondsToWait > 0)
        co_return;
    if (!tryConsumeRateLimit("email_verification", 5, 15min))
        co_return rest(notSent);
    setBusy();
    try {
        const QJsonValue answer = co_await whileShown(backend().invoke("resend-activation-code", {{"email", m_email}}));
        if (answer["ok"] == QJsonValue(false))
            co_return rest(notSent);
    } catch (const BackendError &) {
        co_return rest(notSent);
    }
    rest({});
    startCountdown();
}

Task<> EmailVerificationScreenState::checkCode()
{
    if (m_busy)
        co_return;
    setBusy();
    try {
        co_await whileShown(signInWithMailedCode(m_email, m_code.trimmed(), "signup"));
    } catch (const BackendError &error) {
        co_return rest([error] { return mailedCodeErrorText(error); });
    }
    m_countdown.stop();
    beginWith(co_await whileShown(decideScreenAfterSignUp()));
}
