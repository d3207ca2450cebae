#include "newpassword.h"

#include "authclient.h"
#include "authfactors.h"
#include "backendclient.h"

#include <QRegularExpression>

bool isAcceptablePassword(const QString &password)
{
    static const QRegularExpression letter("[A-Za-z]");
    static const QRegularExpression digit("[0-9]");
    return password.size() >= 10 && password.contains(letter) && password.contains(digit);
}

QString passwordChangeErrorText(const BackendError &error)
{
    const QString message = error.message.toLower();
    if (error.code == "same_password" || message.contains("different from the old"))
        return NewPasswordState::tr("La contraseña nueva tiene que ser distinta de la temporal.");
    if (error.code == "weak_password" || message.contains("weak") || message.contains("pwned") || message.contains("leaked"))
        return NewPasswordState::tr("Esa contraseña es débil o apareció en filtraciones conocidas. Elegí otra.");
    if (error.code == "reauthentication_needed")
        return NewPasswordState::tr("Por seguridad, cerrá sesión y volvé a entrar para elegir tu contraseña.");
    return NewPasswordState::tr("No se pudo guardar la contraseña. Probá de nuevo.");
}

void NewPasswordState::setBusy()
{
    m_busy = true;
    m_errorText.clear();
    Q_EMIT changed();
}

void NewPasswordState::fail(const QString &text)
{
    m_busy = false;
    m_errorText = text;
    Q_EMIT changed();
}

void NewPasswordState::savePassword()
{
    if (m_busy)
        return;
    if (!isAcceptablePassword(m_password))
        return fail(tr("La contraseña no cumple con los requisitos."));
    if (m_repeated != m_password)
        return fail(tr("Las contraseñas no coinciden"));
    setBusy();
    runDetached(store(false));
}

void NewPasswordState::finishStepUp(bool verified)
{
    if (verified)
        runDetached(store(true));
    else
        fail(tr("Para cambiar la contraseña necesitás el código de tu app de autenticación."));
}

Task<> NewPasswordState::store(bool confirmed)
{
    if (!confirmed && isStepUpRequired())
        co_return Q_EMIT stepUpNeeded();
    try {
        co_await whileShown(backend().auth().updatePassword(m_password));
        passwordSaved();
    } catch (const BackendError &error) {
        const bool needsCode = error.code == "insufficient_aal" || error.message.contains("aal2", Qt::CaseInsensitive);
        if (needsCode && !confirmed)
            Q_EMIT stepUpNeeded();
        else
            fail(error.isOutage() ? authErrorUserText(error) : refusalText(error));
    }
}
