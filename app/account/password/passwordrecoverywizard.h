#pragma once

#include "newpassword.h"

#include <QTimer>

/// Leads somebody who forgot the password from a mailed code to a new one. It leaves nobody signed in.
class PasswordRecoveryWizardState : public NewPasswordState
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Step step MEMBER m_step NOTIFY changed)
    Q_PROPERTY(QString email MEMBER m_email NOTIFY changed)
    Q_PROPERTY(QString code MEMBER m_code NOTIFY changed)
    /// Until the code may be sent again.
    Q_PROPERTY(int secondsToWait MEMBER m_secondsToWait NOTIFY changed)

public:
    enum Step { EmailStep, CodeStep, PasswordStep };
    Q_ENUM(Step)

    PasswordRecoveryWizardState();
    ~PasswordRecoveryWizardState() override;

    /// Also sends it again. The captcha comes first.
    Q_INVOKABLE void requestCode();
    Q_INVOKABLE void sendCode(const QString &captchaToken) { runDetached(send(captchaToken)); }
    Q_INVOKABLE void verifyCode() { runDetached(verify()); }
    Q_INVOKABLE void leave();

Q_SIGNALS:
    void captchaNeeded();
    /// With the address, for the sign-in screen.
    void finished(const QString &email);

protected:
    QString refusalText(const BackendError &error) const override;
    void passwordSaved() override;

private:
    Task<> send(QString captchaToken);
    Task<> verify();
    void endSession();

    Step m_step = EmailStep;
    QString m_email;
    QString m_code;
    QTimer m_countdown;
    int m_secondsToWait = 0;
    bool m_signedIn = false; ///< by the accepted code, only to choose a password
};
