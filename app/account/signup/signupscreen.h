#pragma once

#include "lookup.h"

#include <QQmlEngine>

/// An institution waits for somebody to join.
struct SignUpInvitation {
    Q_GADGET
    QML_VALUE_TYPE(signUpInvitation)
    Q_PROPERTY(QString email MEMBER email)
    Q_PROPERTY(QString institutionName MEMBER institutionName)

public:
    QString email;
    QString institutionName;

    bool operator==(const SignUpInvitation &) const = default;
};

/// Makes an account, from a form or through an identity provider.
class SignUpScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// What the person wants to be here, such as "instructor". Empty when nobody asked.
    Q_PROPERTY(QString intendedRole MEMBER m_intendedRole NOTIFY changed)
    Q_PROPERTY(QString firstName MEMBER m_firstName NOTIFY changed)
    Q_PROPERTY(QString lastName MEMBER m_lastName NOTIFY changed)
    Q_PROPERTY(int birthDay MEMBER m_birthDay NOTIFY changed)
    Q_PROPERTY(int birthMonth MEMBER m_birthMonth NOTIFY changed)
    Q_PROPERTY(int birthYear MEMBER m_birthYear NOTIFY changed)
    Q_PROPERTY(QString email MEMBER m_email NOTIFY changed)
    Q_PROPERTY(QString password MEMBER m_password NOTIFY changed)
    Q_PROPERTY(QString repeated MEMBER m_repeated NOTIFY changed)
    Q_PROPERTY(bool termsAccepted MEMBER m_termsAccepted NOTIFY changed)
    Q_PROPERTY(bool privacyRead MEMBER m_privacyRead NOTIFY changed)

    Q_PROPERTY(InvitationStatus invitationStatus MEMBER m_invitationStatus NOTIFY changed)
    Q_PROPERTY(SignUpInvitation invitation MEMBER m_invitation NOTIFY changed)
    Q_PROPERTY(bool appleOffered MEMBER m_appleOffered NOTIFY changed)
    /// Making the account.
    Q_PROPERTY(Action action READ action NOTIFY changed)
    /// The identity provider that the person is visiting in the browser.
    Q_PROPERTY(QString provider READ provider NOTIFY changed)
    /// What went wrong with the form, and with the providers.
    Q_PROPERTY(QString errorText READ errorText NOTIFY changed)
    Q_PROPERTY(QString providerErrorText READ providerErrorText NOTIFY changed)

public:
    enum InvitationStatus { NotInvited, Searching, Invited, InvalidInvitation };
    Q_ENUM(InvitationStatus)

    SignUpScreenState();

    const QString &lastName() const { return m_lastName; }
    const QString &firstName() const { return m_firstName; }
    const QString &email() const { return m_email; }
    InvitationStatus invitationStatus() const { return m_invitationStatus; }
    const Action &action() const { return m_action; }
    QString provider() const { return m_action.busy ? m_provider : QString(); }
    QString errorText() const { return m_provider.isEmpty() ? m_action.generalFailure() : QString(); }
    QString providerErrorText() const;

    Q_INVOKABLE void findInvitation(const QString &token);
    Q_INVOKABLE void submit();
    Q_INVOKABLE void signUpWith(const QString &provider);

Q_SIGNALS:
    void captchaNeeded();
    /// The answer to that; invalid when the person called it off.
    void captchaFinished(const QVariant &token);

private:
    QVariantList form() const;
    /// What was wrong with the form before it was changed.
    void forgetOldFailure();
    void checkForm() const;
    void checkConsent() const;
    QJsonObject metadata() const;
    void show(const QJsonValue &invitation);
    Task<> createAccount();
    Task<> visit(QString provider);
    Task<> keepIntendedRole();
    Task<> goOn();

    LookUp m_appleLookUp;
    LookUp m_invitationLookUp;
    QString m_invitationToken;
    QString m_intendedRole;
    QString m_firstName;
    QString m_lastName;
    int m_birthDay = 0;
    int m_birthMonth = 0;
    int m_birthYear = 0;
    QString m_email;
    QString m_password;
    QString m_repeated;
    bool m_termsAccepted = false;
    bool m_privacyRead = false;
    InvitationStatus m_invitationStatus = NotInvited;
    SignUpInvitation m_invitation;
    bool m_appleOffered = false;
    Action m_action;
    QVariantList m_submitted; ///< the form as it was then
    QString m_provider; ///< empty when the form was sent last
};
