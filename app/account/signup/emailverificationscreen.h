#pragma once

#include "mailedcode.h"
#include "screenstate.h"

#include <QQmlEngine>

/// Takes the mailed code that proves the address of a new account. The right one signs in.
class EmailVerificationScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString email MEMBER m_email NOTIFY changed)
    Q_PROPERTY(QString code MEMBER m_code NOTIFY changed)
    /// Until a new code may be asked for.
    Q_PROPERTY(int secondsToWait READ secondsToWait NOTIFY changed)
    /// What the person asked for last.
    Q_PROPERTY(Action action READ action NOTIFY changed)

public:
    EmailVerificationScreenState();

    int secondsToWait() const { return m_pause.seconds(); }
    const Action &action() const { return m_action; }

    /// A code has just been sent.
    Q_INVOKABLE void startCountdown() { m_pause.start(); }
    Q_INVOKABLE void resend();
    Q_INVOKABLE void verify();

private:
    Task<> requestCode();
    Task<> checkCode();

    QString m_email;
    QString m_code;
    MailedCodePause m_pause;
    Action m_action;
};
