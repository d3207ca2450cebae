/*
 * Checks a six-digit code and reports the outcome by signals. check() refuses bad input before it
 * becomes busy, then finds the factor and has authfactors verify the code. Each failure passes
 * through fail(), which ends the busy state.
 */
#include "authenticatorcode.h"

#include "authfactors.h"
#include "backenderror.h"
#include "ratelimit.h"

using namespace std::chrono_literals;

void AuthenticatorCode::fail(const QString &text)
{
    m_busy = false;
    m_errorText = text;
    Q_EMIT changed();
    Q_EMIT failed();
}

Task<> AuthenticatorCode::check(QString code)
{
    if (m_busy)
        co_return;
    if (code.size() != 6)
        co_return fail(tr("Ingresá los 6 dígitos del código."));
    if (m_factorId.isEmpty() && !tryConsumeRateLimit("mfa_verify", 10, 5min))
        co_return fail(tr("Demasiados intentos. Esperá unos minutos antes de reintentar."));

    // Nothing is awaited before this, so a second call on the same thread finds it set and
    // returns.
    m_busy = true;
    m_errorText.clear();
    Q_EMIT changed();
    try {
        const QString factorId = m_factorId.isEmpty() ? (co_await whileShown(selectVerificationFactor())).id : m_factorId;
        if (factorId.isEmpty()) {
            fail({});
            Q_EMIT missingApp();
            co_return;
        }
        co_await whileShown(challengeAndVerifyFactor(code, factorId));
        Q_EMIT verified();
    } catch (const std::exception &error) {
        fail(authErrorUserText(error));
        Q_EMIT refused();
    }
}

#include "moc_authenticatorcode.cpp"
