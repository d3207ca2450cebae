/*
 * Signs somebody in with a mailed code and counts down the wait before another one.
 * signInWithMailedCode checks the length and the rate limit, then asks the service. When no answer
 * comes, it keeps type, address and code in a shared LostCode, so that a later refusal of the same
 * three can be told from a wrong code.
 */
#include "mailedcode.h"

#include "authclient.h"
#include "backendclient.h"
#include "ratelimit.h"
#include "refusal.h"
#include "shared.h"

using namespace std::chrono_literals;

constexpr int secondsBetweenCodes = 60;

namespace {
class LostCode : public QObject {
    Q_OBJECT

public:
    QStringList code; ///< the last one that no answer came for
};

struct Texts {
    Q_DECLARE_TR_FUNCTIONS(MailedCode)
};

QString usedSignupCode()
{
    return Texts::tr("Tu cuenta ya puede estar activada: volvé al inicio de sesión y entrá con tu contraseña.");
}

QString usedRecoveryCode()
{
    return Texts::tr("Ese código ya se usó cuando se cortó la conexión. Tocá \"Reenviar código\" y usá el nuevo.");
}
}

Task<> signInWithMailedCode(QString email, QString code, QString type)
{
    if (code.size() != 8)
        throw BackendError(BackendError::Kind::Auth, "otp_expired", "Codes have eight digits", 403);
    requireRateLimit("mailed_code:" + type, 10, 5min);
    const QStringList mine{type, email, code};
    try {
        co_await backend().auth().verifyCode(email, code, type);
    } catch (const BackendError &error) {
        QStringList &lost = shared<LostCode>().code;
        if (error.isOutage())
            lost = mine;
        // A refusal of the very code whose answer was lost suggests that the first try went
        // through. The person is then told how to go on, not that the code is wrong.
        if (error.isOutage() || error.status == 429 || lost != mine)
            throw;
        throw Refusal(type == "signup" ? usedSignupCode : usedRecoveryCode); // a code works only once
    }
}

QString mailedCodeErrorText(const std::exception &failure)
{
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    if (!error || error->isOutage() || error->status == 429)
        return authErrorUserText(failure);
    return Texts::tr("El código no es válido o expiró.");
}

MailedCodePause::MailedCodePause()
{
    m_timer.setInterval(1s);
    connect(&m_timer, &QTimer::timeout, this, [this] {
        // The tick that reaches 0 stops the timer but still emits, so the screen learns that the
        // wait is over.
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

#include "mailedcode.moc"
#include "moc_mailedcode.cpp"
