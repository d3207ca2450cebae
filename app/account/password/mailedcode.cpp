#include "mailedcode.h"

#include "authclient.h"
#include "backendclient.h"
#include "ratelimit.h"

using namespace std::chrono_literals;

Task<> signInWithMailedCode(QString email, QString code, QString type)
{
    using enum BackendError::Kind;
    if (code.size() != 8)
        throw BackendError(Auth, "otp_expired", "Codes have eight digits", 403);
    if (!tryConsumeRateLimit("mailed_code:" + type, 10, 5min))
        throw BackendError(Auth, "over_request_rate_limit", "Too many attempts", 429);
    co_await backend().auth().verifyCode(email, code, type);
}

QString mailedCodeErrorText(const BackendError &error)
{
    if (error.isOutage() || error.status == 429)
        return authErrorUserText(error);
    return QCoreApplication::translate("MailedCode", "El código no es válido o expiró.");
}
