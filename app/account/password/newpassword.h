#pragma once

#include "backenderror.h"
#include "screenstate.h"

#include <QQmlEngine>

/// At least ten characters, a letter and a digit.
bool isAcceptablePassword(const QString &password);

/// Why the sign-in service refuses to replace a temporary password.
QString passwordChangeErrorText(const BackendError &error);

/// A new password, typed twice, for the account that is signed in.
class NewPasswordState : public ScreenState
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("")
    Q_PROPERTY(QString password MEMBER m_password NOTIFY changed)
    Q_PROPERTY(QString repeated MEMBER m_repeated NOTIFY changed)
    Q_PROPERTY(bool busy MEMBER m_busy NOTIFY changed)
    Q_PROPERTY(QString errorText MEMBER m_errorText NOTIFY changed)

public:
    Q_INVOKABLE void savePassword();
    /// Whether the person confirmed the change with a code.
    Q_INVOKABLE void finishStepUp(bool verified);

Q_SIGNALS:
    /// The account has an authenticator app: its code is needed first.
    void stepUpNeeded();

protected:
    virtual QString refusalText(const BackendError &error) const = 0;
    virtual void passwordSaved() = 0;

    void setBusy();
    void fail(const QString &text);

    bool m_busy = false;

private:
    Task<> store(bool confirmed);

    QString m_password;
    QString m_repeated;
    QString m_errorText;
};
