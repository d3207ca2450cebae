#pragma once

#include "session.h"
#include "task.h"

#include <QObject>
#include <QTimer>
#include <QUrlQuery>
#include <optional>

/// The sign-in service. Every grant stores its session and announces it before the call returns.
/// Refusals are BackendErrors of the kind Auth.
class AuthClient : public QObject {
    Q_OBJECT

public:
    AuthClient();

    enum class Event { SignedIn, SignedOut, TokenRefreshed, UserUpdated, PasswordRecovery };
    Q_ENUM(Event)

    const std::optional<Session> &session() const { return m_session; }
    /// The service's code for why it ended the last session by itself; empty when it didn't.
    const QString &endedBy() const { return m_endedBy; }

    /// Takes up the session of the last run, if there is one. A secret storage that doesn't answer is not waited for;
    /// what it brings later still signs in, unless somebody has by then.
    Task<> restoreSession();

    /// The access token of the session, refreshed first when it is about to end. Empty when nobody is signed in.
    /// However many calls wait, the refresh runs once.
    Task<QString> accessToken();

    Task<Session> signInWithPassword(const QString &email, const QString &password, const QString &captchaToken);
    /// The page of an identity provider; the verifier for its code is kept until exchangeCode().
    QUrl authorizeUrl(const QString &provider, const QUrl &redirectTo, const QUrlQuery &extra = {});
    Task<Session> exchangeCode(const QString &code);
    /// Nothing when the address must be confirmed first.
    Task<std::optional<Session>> signUp(
        const QString &email, const QString &password, const QJsonObject &data, const QString &captchaToken);
    Task<> requestRecovery(const QString &email, const QString &captchaToken);
    /// Checks a mailed code; `type` is "signup" or "recovery".
    Task<Session> verifyCode(const QString &email, const QString &code, const QString &type);
    Task<> updatePassword(const QString &password);
    Task<Session> refreshSession();
    /// Ends this session only. Answers 401, 403 and 404 count as done; the session is forgotten whatever happens.
    Task<> signOut();

    /// Another request of the sign-in service as the signed-in user, such as the second factors'.
    Task<QJsonObject> request(QByteArray method, QString path, QJsonObject body = {});
    /// Takes over a session that request() brought, such as one with a second factor.
    void adopt(const Session &session);

Q_SIGNALS:
    void stateChanged(AuthClient::Event event);
    void restored();

private:
    Task<> readSession();
    /// Whether a stored session still stands, as far as the backend can be asked. An ended token is renewed.
    Task<bool> confirm(Session &session);
    Task<QJsonObject> exchange(
        QByteArray method, QString path, QJsonObject body, QString token, std::chrono::milliseconds longest = {});
    Task<Session> grant(QString path, QJsonObject body, Event event);
    Task<> refresh(QString refreshToken);
    Task<> refreshInTime();
    QJsonObject withChallenge(QJsonObject body);
    void take(const Session &session, Event event);
    void forget();

    std::optional<Session> m_session;
    QString m_endedBy;
    bool m_forRecovery = false; ///< signed in by a mailed code to choose a new password: not kept over a restart
    Task<> m_refresh;
    QTimer m_refreshTimer;
    QByteArray m_verifier;
};
