/*
 * Checks a new password and stores it for the account that is signed in. savePassword() runs
 * store() as an action, which validates both entries, has the person confirm with the
 * authenticator app where needed, updates the password and ends in the subclass's passwordSaved().
 * Refusals and errors leave store() before that call.
 */
#include "newpassword.h"

#include "authclient.h"
#include "authfactors.h"
#include "backendclient.h"
#include "nextsignal.h"

#include <QRegularExpression>

bool isAcceptablePassword(const QString &password)
{
    static const QRegularExpression letter("[A-Za-z]");
    static const QRegularExpression digit("[0-9]");
    return password.size() >= 10 && password.contains(letter) && password.contains(digit);
}

QString passwordChangeErrorText(const std::exception &failure)
{
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    if (!error || error->isOutage())
        return authErrorUserText(failure);
    const QString message = error->message.toLower();
    // The message was put in lower case above, so the words looked for here must be lower case
    // too.
    if (error->code == "same_password" || message.contains("different from the old"))
        return NewPasswordState::tr("La contraseña nueva tiene que ser distinta de la temporal.");
    if (error->code == "weak_password" || message.contains("weak") || message.contains("pwned") || message.contains("leaked"))
        return NewPasswordState::tr("Esa contraseña es débil o apareció en filtraciones conocidas. Elegí otra.");
    if (error->code == "reauthentication_needed")
        return NewPasswordState::tr("Por seguridad, cerrá sesión y volvé a entrar para elegir tu contraseña.");
    return NewPasswordState::tr("No se pudo guardar la contraseña. Probá de nuevo.");
}

void NewPasswordState::savePassword()
{
    act(m_action, [this] { return store(); }, m_sayRefusal);
}

/// False when the service wants the code of the authenticator app first.
static Task<bool> updatePassword(QString password)
{
    try {
        co_await backend().auth().updatePassword(password);
    } catch (const BackendError &error) {
        if (error.code != "insufficient_aal" && !error.message.contains("aal2", Qt::CaseInsensitive))
            throw;
        // A co_await may not stand in a catch block, so the need for a code goes back as false and
        // store() asks for it outside the handler.
        co_return false;
    }
    co_return true;
}

Task<> NewPasswordState::store()
{
    if (!isAcceptablePassword(m_password))
        throw Refusal([] { return tr("La contraseña no cumple con los requisitos."); }, "password");
    if (m_repeated != m_password)
        throw Refusal([] { return tr("Las contraseñas no coinciden"); }, "repeated");
    if (isStepUpRequired())
        co_await whileShown(confirm());
    try {
        if (!co_await whileShown(updatePassword(m_password))) {
            co_await whileShown(confirm());
            co_await whileShown(backend().auth().updatePassword(m_password));
        }
    } catch (const BackendError &error) {
        // The update may have gone through although no answer came. If "Abcdefgh12" is lost this
        // way and the next try with it gets "same_password", it counts as saved; with a different
        // password the error is passed on.
        if (error.isOutage())
            m_unanswered = m_password;
        if (error.code != "same_password" || m_unanswered != m_password)
            throw;
    }
    passwordSaved();
}

Task<> NewPasswordState::confirm()
{
    // The wait is set up before the signal goes out, so that a screen answering at once is not
    // missed. No answer counts as a no.
    auto answer = nextSignal(this, &NewPasswordState::stepUpFinished);
    Q_EMIT stepUpNeeded();
    if (!(co_await answer).value_or(false)) {
        throw Refusal([] { return tr("Para cambiar la contraseña necesitás el código de tu app de autenticación."); });
    }
}

#include "moc_newpassword.cpp"
