#include "passwordrecoverywizard.h"

#include "authclient.h"
#include "backendclient.h"
#include "mailedcode.h"
#include "ratelimit.h"

#include <QRegularExpression>

using namespace std::chrono_literals;

constexpr int secondsBetweenCodes = 60;

PasswordRecoveryWizardState::PasswordRecoveryWizardState()
{
    m_countdown.setInterval(1s);
    connect(&m_countdown, &QTimer::timeout, this, [this] {
        if (--m_secondsToWait <= 0)
            m_countdown.stop();
        Q_EMIT changed();
    });
}

PasswordRecoveryWizardState::~PasswordRecoveryWizardState()
{
    endSession();
}

void PasswordRecoveryWizardState::endSession()
{
    if (std::exchange(m_signedIn, false))
        runDetached(backend().auth().signOut());
}

void PasswordRecoveryWizardState::requestCode()
{
    if (m_busy || m_secondsToWait > 0)
        return;
    static const QRegularExpression form("^[^@\\s]+@[^@\\s]+\\.[^@\\s]+$");
    if (!form.match(m_email.trimmed()).hasMatch())
        return fail(tr("Escribí un email válido, como nombre@ejemplo.com."));
    if (!tryConsumeRateLimit("password_recovery", 5, 15min))
        return fail(tr("No se pudo enviar el código. Probá de nuevo en unos minutos."));
    setBusy();
    Q_EMIT captchaNeeded();
}

Task<> PasswordRecoveryWizardState::send(QString captchaToken)
{
    try {
        co_await whileShown(backend().auth().requestRecovery(m_email.trimmed(), captchaToken));
    } catch (const BackendError &error) {
        if (isCaptchaFailure(error))
            co_return fail(tr("No se pudo completar la verificación de seguridad. Intentá de nuevo."));
        if (error.kind != BackendError::Kind::Auth || error.isOutage() || error.status == 429 ||
            error.code.contains("rate_limit"))
            co_return fail(tr("No se pudo enviar el código. Probá de nuevo en unos minutos."));
        // Any other refusal looks like a sent code, or it would tell who has an account.
    }
    if (m_step == EmailStep)
        m_step = CodeStep;
    m_secondsToWait = secondsBetweenCodes;
    m_countdown.start();
    fail({});
}

/// A code that is accepted after its page was left must not leave the person signed in.
static Task<> verifyFor(QPointer<QObject> page, QString email, QString code)
{
    co_await signInWithMailedCode(email, code, "recovery");
    if (!page)
        co_await backend().auth().signOut();
}

Task<> PasswordRecoveryWizardState::verify()
{
    if (m_busy)
        co_return;
    setBusy();
    try {
        co_await whileShown(verifyFor(this, m_email.trimmed(), m_code.trimmed()));
    } catch (const BackendError &error) {
        co_return fail(mailedCodeErrorText(error));
    }
    m_countdown.stop();
    m_signedIn = true;
    m_step = PasswordStep;
    fail({});
}

QString PasswordRecoveryWizardState::refusalText(const BackendError &) const
{
    return tr("No se pudo cambiar la contraseña. Probá con otra o intentá de nuevo en unos minutos.");
}

void PasswordRecoveryWizardState::passwordSaved()
{
    endSession();
    Q_EMIT finished(m_email.trimmed());
}

void PasswordRecoveryWizardState::leave()
{
    if (!m_busy)
        passwordSaved();
}
