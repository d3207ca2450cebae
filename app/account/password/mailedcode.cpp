#include "mailedcode.h"

#include "authclient.h"
#include "backendclient.h"
#include "ratelimit.h"

using namespace std::chrono_literals;

constexpr int secondsBetweenCodes = 60;

Task<> signInWithMailedCode(QString email, QString code, QString type)
{
    if (code.size() != 8)
        throw BackendError(BackendError::Kind::Auth, "otp_expired", "Codes have eight digits", 403);
    requireRateLimit("mailed_code:" + type, 10, 5min);
    co_await backend().auth().verifyCode(email, code, type);
}

QString mailedCodeErrorText(const std::exception &failure)
{
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    if (!error || error->isOutage() || error->status == 429)
        return authErrorUserText(failure);
    return QCoreApplication::translate("MailedCode", "El código no es válido o expiró.");
}

MailedCodePause::MailedCodePause()
{
    m_timer.setInterval(1s);
    connect(&m_timer, &QTimer::timeout, this, [this] {
        if (--m_seconds <= 0)
            m_timer.stop();
        Q_EMIT changed();
    });
}

void MailedCodePause::start()
{
    m_seconds = secondsBetweenCodes;
    m_timer.start();
    Q_EMIT changed();
}

#include "moc_mailedcode.cpp"
