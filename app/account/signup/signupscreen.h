#pragma once

#include "lookup.h"

#include <QQmlEngine>
#include <functional>

/// An institution waits for somebody to join.
struct SignUpInvitation {
    Q_GADGET
    QML_VALUE_TYPE(signUpInvitation)
    Q_PROPERTY(QString email MEMBER email)
    Q_PROPERTY(QString organizationName MEMBER organizationName)

public:
    QString email;
    QString organizationName;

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
    Q_PROPERTY(bool busy MEMBER m_busy NOTIFY changed)
    /// The identity provider that the person is visiting in the browser.
    Q_PROPERTY(QString provider MEMBER m_provider NOTIFY changed)
    Q_PROPERTY(QString errorText READ errorText NOTIFY changed)

public:
    enum InvitationStatus { NotInvited, Searching, Invited, InvalidInvitation };
    Q_ENUM(InvitationStatus)

    SignUpScreenState();

    QString errorText() const { return m_error ? m_error() : m_appleLookUp.lastingFailure(); }

    Q_INVOKABLE void findInvitation(const QString &token);
    Q_INVOKABLE void submit();
    /// Goes on once the person has proved to be one.
    Q_INVOKABLE void signUp(const QString &captchaToken) { runDetached(createAccount(captchaToken)); }
    Q_INVOKABLE void signUpWith(const QString &provider) { runDetached(visit(provider)); }

Q_SIGNALS:
    void captchaNeeded();

private:
    using Error = std::function<QString()>; ///< made again when the language changes

    Error formError() const;
    Error consentError() const;
    QJsonObject metadata() const;
    Task<> askForApple();
    Task<> resolveInvitation();
    Task<> createAccount(QString captchaToken);
    Task<> visit(QString provider);
    Task<> keepIntendedRole();
    Task<> goOn();
    void rest(const Error &error);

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
    bool m_busy = false;
    QString m_provider;
    Error m_error;
};
