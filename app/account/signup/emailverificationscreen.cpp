#include "emailverificationscreen.h"

#include "applocalecontroller.h"
#include "authclient.h"
#include "backendclient.h"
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

static QString wrongCode()
{
    return EmailVerificationScreenState::tr("El código no es válido o expiró.");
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
    const QString code = m_code.trimmed();
    if (code.size() != 8 || !tryConsumeRateLimit("email_verification_verify", 10, 5min))
        co_return rest(wrongCode);
    setBusy();
    try {
        co_await whileShown(backend().auth().verifyCode(m_email, code, "signup"));
    } catch (const BackendError &error) {
        if (error.kind == BackendError::Kind::Connection)
            co_return rest([error] { return authErrorUserText(error); });
        co_return rest(wrongCode);
    }
    m_countdown.stop();
    beginWith(co_await whileShown(decideScreenAfterSignUp()));
}
