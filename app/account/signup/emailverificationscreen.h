#pragma once

#include "screenstate.h"

#include <QQmlEngine>
#include <QTimer>
#include <functional>

/// Takes the mailed code that proves the address of a new account. The right one signs in.
class EmailVerificationScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString email MEMBER m_email NOTIFY changed)
    Q_PROPERTY(QString code MEMBER m_code NOTIFY changed)
    Q_PROPERTY(bool busy MEMBER m_busy NOTIFY changed)
    /// Until a new code may be asked for.
    Q_PROPERTY(int secondsToWait MEMBER m_secondsToWait NOTIFY changed)
    Q_PROPERTY(QString errorText READ errorText NOTIFY changed)

public:
    EmailVerificationScreenState();

    QString errorText() const { return m_error ? m_error() : QString(); }

    /// A code has just been sent.
    Q_INVOKABLE void startCountdown();
    Q_INVOKABLE void resend() { runDetached(requestCode()); }
    Q_INVOKABLE void verify() { runDetached(checkCode()); }

private:
    using Error = std::function<QString()>; ///< made again when the language changes

    Task<> requestCode();
    Task<> checkCode();
    void setBusy();
    void rest(const Error &error);

    QString m_email;
    QString m_code;
    bool m_busy = false;
    QTimer m_countdown;
    int m_secondsToWait = 0;
    Error m_error;
};
