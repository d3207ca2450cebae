#pragma once

#include "mailedcode.h"
#include "newpassword.h"

/// Leads somebody who forgot the password from a mailed code to a new one. It leaves nobody signed in.
class PasswordRecoveryWizardState : public NewPasswordState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Step step MEMBER m_step NOTIFY changed)
    Q_PROPERTY(QString email MEMBER m_email NOTIFY changed)
    Q_PROPERTY(QString code MEMBER m_code NOTIFY changed)
    /// Until the code may be sent again.
    Q_PROPERTY(int secondsToWait READ secondsToWait NOTIFY changed)

public:
    enum Step { EmailStep, CodeStep, PasswordStep };
    Q_ENUM(Step)

    PasswordRecoveryWizardState();
    ~PasswordRecoveryWizardState() override;

    Step step() const { return m_step; }
    int secondsToWait() const { return m_pause.seconds(); }

    /// Also sends it again. The captcha comes first.
    Q_INVOKABLE void requestCode();
    Q_INVOKABLE void verifyCode();
    Q_INVOKABLE void leave();

Q_SIGNALS:
    void captchaNeeded();
    /// The answer to that; invalid when the person called it off.
    void captchaFinished(const QVariant &token);
    /// With the address, for the sign-in screen.
    void finished(const QString &email);

protected:
    void passwordSaved() override;

private:
    Task<> sendCode();
    Task<> verify();
    void endSession();

    Step m_step = EmailStep;
    QString m_email;
    QString m_code;
    MailedCodePause m_pause;
    bool m_signedIn = false; ///< by the accepted code, only to choose a password
};
