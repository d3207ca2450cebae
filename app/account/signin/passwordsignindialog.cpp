#include "passwordsignindialog.h"

#include "authclient.h"
#include "backendclient.h"
#include "preferences.h"
#include "ratelimit.h"
#include "sessionstorage.h"
#include "shared.h"

bool isEmailNotConfirmedError(const std::exception &failure)
{
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    return error && error->kind == BackendError::Kind::Auth &&
        (error->code == "email_not_confirmed" || error->message.contains("email not confirmed", Qt::CaseInsensitive));
}

QString passwordSignInErrorText(const std::exception &failure)
{
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    if (!error || error->kind != BackendError::Kind::Auth || error->isOutage())
        return authErrorUserText(failure);
    if (isCaptchaFailure(failure))
        return PasswordSignInDialogState::tr("No se pudo completar la verificación de seguridad. Intentá de nuevo.");
    if (error->code == "invalid_credentials" || error->message.contains("invalid login credentials", Qt::CaseInsensitive))
        return PasswordSignInDialogState::tr("Email o contraseña incorrectos.");
    return error->message.isEmpty() ? authErrorUserText(failure) : error->message;
}

PasswordSignInDialogState::PasswordSignInDialogState() : m_remember(preferences().get("remember_session", true)) {}

void PasswordSignInDialogState::start(const QString &email)
{
    stop();
    m_email = email;
    rest();
}

void PasswordSignInDialogState::stop()
{
    ++m_attempt;
    m_password.clear();
    rest();
}

void PasswordSignInDialogState::rest(const QString &errorText)
{
    m_errorText = errorText;
    m_busy = m_captchaShown = m_verifying = false;
    Q_EMIT changed();
}

void PasswordSignInDialogState::submit()
{
    if (m_busy)
        return;
    rest();
    m_busy = m_captchaShown = true;
    Q_EMIT changed();
}

void PasswordSignInDialogState::cancelCaptcha()
{
    if (!m_verifying)
        rest();
}

void PasswordSignInDialogState::signIn(const QString &captchaToken)
{
    if (m_captchaShown && !m_verifying)
        runDetached(run(captchaToken));
}

Task<> PasswordSignInDialogState::run(QString captchaToken)
{
    if (!tryConsumeAuthAttempt())
        co_return rest(tr("Demasiados intentos. Esperá unos minutos antes de reintentar."));
    m_verifying = true;
    Q_EMIT changed();
    shared<SessionStorage>().setRemembered(m_remember);
    try {
        co_await whileNewest(m_attempt, backend().auth().signInWithPassword(m_email, m_password, captchaToken));
        Q_EMIT signedIn();
    } catch (const BackendError &error) {
        if (isEmailNotConfirmedError(error))
            Q_EMIT confirmationNeeded();
        else
            rest(passwordSignInErrorText(error));
    }
}
