#pragma once

#include "lookup.h"

#include <QQmlEngine>
#include <QVariantMap>

/// Why the way through an identity provider led nowhere.
QString providerErrorText(const std::exception &error);

/// The ways into the program. Once somebody is signed in, by whatever way, it gives place to the person's first screen.
class SignInScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString email MEMBER m_email NOTIFY changed)
    Q_PROPERTY(QString errorText READ errorText NOTIFY changed)
    Q_PROPERTY(Action action READ action NOTIFY changed)
    /// The identity provider that the person is visiting in the browser.
    Q_PROPERTY(QString provider READ provider NOTIFY changed)
    Q_PROPERTY(Offer apple MEMBER m_apple NOTIFY changed)

public:
    enum Offer { Unknown, Offered, NotOffered };
    Q_ENUM(Offer)

    SignInScreenState();

    const QString &email() const { return m_email; }
    Offer apple() const { return m_apple; }
    QString errorText() const;
    const Action &action() const { return m_action; }
    QString provider() const { return m_action.busy ? m_provider : QString(); }

    Q_INVOKABLE void continueWithEmail();
    Q_INVOKABLE void signInWith(const QString &provider);
    Q_INVOKABLE void verifyEmail(const QString &email);
    Q_INVOKABLE void recoverPassword(const QString &email);
    Q_INVOKABLE void createAccount() { runDetached(lead("RoleChoicePage.qml", {})); }

Q_SIGNALS:
    void passwordNeeded(const QString &email);

private:
    Task<> checkEmail();
    Task<> visit(QString provider);
    Task<> lead(QString screen, QVariantMap properties);
    void enterApp();

    LookUp m_appleLookUp;
    QString m_email;
    Action m_action;
    QString m_provider;
    Offer m_apple = Unknown;
    bool m_away = false; ///< on a screen that leads on by itself
    bool m_entering = false;
};
