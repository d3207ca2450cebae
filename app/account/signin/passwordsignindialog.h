#pragma once

#include "screenstate.h"

#include <QQmlEngine>

/// What the person reads when a sign-in or sign-up with a password was refused or got lost.
QString passwordSignInErrorText(const std::exception &error);

/// Signs in with a password, after a captcha. A request that is under way goes on when the dialog closes.
class PasswordSignInDialogState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString email MEMBER m_email NOTIFY changed)
    Q_PROPERTY(QString password MEMBER m_password NOTIFY changed)
    Q_PROPERTY(bool remember MEMBER m_remember NOTIFY changed)
    /// Somebody has to prove to be a person first. Every attempt takes a check of its own.
    Q_PROPERTY(bool captchaShown MEMBER m_captchaShown NOTIFY changed)
    /// The session.
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)

public:
    PasswordSignInDialogState();

    bool captchaShown() const { return m_captchaShown; }
    const Reading &reading() const { return m_reading; }

    /// Begins anew, for another opening of the dialog.
    Q_INVOKABLE void start(const QString &email);
    Q_INVOKABLE void submit();
    Q_INVOKABLE void cancelCaptcha();
    Q_INVOKABLE void signIn(const QString &captchaToken);
    /// The dialog has closed: what is still refused interests nobody.
    Q_INVOKABLE void stop();

Q_SIGNALS:
    void signedIn();
    /// The address has to be confirmed first.
    void confirmationNeeded();

private:
    Task<> attempt(QString captchaToken);

    QString m_email;
    QString m_password;
    bool m_remember;
    bool m_captchaShown = false;
    Reading m_reading;
};
