/*
 * Takes a person from an e-mail address through a mailed code to a new password. sendCode() gets a
 * captcha token and requests the mail, verify() trades the code for a session, and the inherited
 * savePassword() stores the password. That session exists for this purpose alone: m_signedIn marks
 * it, and endSession() closes it after saving, on leaving and on destruction.
 */
#include "passwordrecoverywizard.h"

#include "authclient.h"
#include "backendclient.h"
#include "names.h"
#include "nextsignal.h"
#include "ratelimit.h"

using namespace std::chrono_literals;

static QString refusalText(const std::exception &failure)
{
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    if (!error || error->isOutage())
        return authErrorUserText(failure);
    return PasswordRecoveryWizardState::tr(
        "No se pudo cambiar la contraseña. Probá con otra o intentá de nuevo en unos minutos.");
}

static QString codeNotSentText(const std::exception &failure)
{
    if (isCaptchaFailure(failure)) {
        return PasswordRecoveryWizardState::tr("No se pudo completar la verificación de seguridad. Intentá de nuevo.");
    }
    return PasswordRecoveryWizardState::tr("No se pudo enviar el código. Probá de nuevo en unos minutos.");
}

PasswordRecoveryWizardState::PasswordRecoveryWizardState() : NewPasswordState(refusalText)
{
    connect(&m_pause, &MailedCodePause::changed, this, &ScreenState::changed);
}

PasswordRecoveryWizardState::~PasswordRecoveryWizardState()
{
    endSession();
}

void PasswordRecoveryWizardState::endSession()
{
    // The flag is cleared first, so the destructor does not sign out a second time after
    // passwordSaved(). The sign-out runs detached because a destructor cannot wait for it.
    if (std::exchange(m_signedIn, false))
        runDetached(backend().auth().signOut());
}

void PasswordRecoveryWizardState::requestCode()
{
    if (m_pause.seconds() == 0)
        act(m_action, [this] { return sendCode(); }, codeNotSentText);
}

Task<> PasswordRecoveryWizardState::sendCode()
{
    const QString email = m_email.trimmed();
    if (!isEmailAddress(email))
        throw Refusal([] { return tr("Escribí un email válido, como nombre@ejemplo.com."); }, "email");
    requireRateLimit("password_recovery", 5, 15min);
    auto captcha = nextSignal(this, &PasswordRecoveryWizardState::captchaFinished);
    Q_EMIT captchaNeeded();
    const QVariant token = (co_await whileShown(std::move(captcha))).value_or(QVariant());
    if (!token.isValid())
        throw FlowEnded{};
    try {
        co_await whileShown(backend().auth().requestRecovery(email, token.toString()));
    } catch (const BackendError &error) {
        // These failures are shown, and the throw skips the lines below, so the step stays and no
        // pause begins.
        if (error.isOutage() || error.kind != BackendError::Kind::Auth || isCaptchaFailure(error) || error.status == 429 ||
            error.code.contains("rate_limit"))
            throw;
        // Any other refusal looks like a sent code, or it would tell who has an account.
    }
    if (m_step == EmailStep)
        m_step = CodeStep;
    m_pause.start();
}

void PasswordRecoveryWizardState::verifyCode()
{
    act(m_action, [this] { return verify(); }, mailedCodeErrorText);
}

/// A code that is accepted after its page was left must not leave the person signed in.
static Task<> verifyFor(QPointer<QObject> page, QString email, QString code)
{
    // This works on its own copies and does not touch the page, so it can finish after the page is
    // gone. The QPointer is null by then, and the new session is closed here.
    co_await signInWithMailedCode(email, code, "recovery");
    if (!page)
        co_await backend().auth().signOut();
}

Task<> PasswordRecoveryWizardState::verify()
{
    co_await whileShown(verifyFor(this, m_email.trimmed(), m_code.trimmed()));
    m_pause.stop();
    // From here on endSession() answers for the session; until now verifyFor() did.
    m_signedIn = true;
    m_step = PasswordStep;
}

void PasswordRecoveryWizardState::passwordSaved()
{
    endSession();
    Q_EMIT finished(m_email.trimmed());
}

void PasswordRecoveryWizardState::leave()
{
    // While an action runs, leaving is ignored, as signing out could take the session away from a
    // password update under way.
    if (!m_action.busy)
        passwordSaved();
}

#include "moc_passwordrecoverywizard.cpp"
