#pragma once

#include "captcha.h"
#include "mails.h"
#include "sqlcalls.h"

namespace server {

/// Accounts, sessions, one-time codes and second factors: /auth/v1.
class Auth {
public:
    /// The hooks are SQL files that run beside what happens here. Without a captcha nobody has to prove to be a person.
    Auth(Database &database, Mails &mails, const SqlCalls &hooks, Captcha *captcha);

    HttpResponse answer(const HttpRequest &request, const QString &path);
    /// The access token's claims, empty for a caller who is signed out. Refuses a wrong or expired token.
    QJsonObject caller(const HttpRequest &request) const;
    QJsonObject callerByToken(const QString &token) const;
    bool isSuspended(const QString &userId) const; ///< by the operator, everywhere
    const QByteArray &key() const { return m_key; }

private:
    using Json = QJsonObject;

    Json signUp(const Json &body);
    Json signIn(const Json &body);
    Json redeemGrant(const Json &body);
    Json refresh(const Json &body);
    Json recover(const Json &body);
    Json verifyCode(const Json &body);
    Json changeUser(const Json &body);
    void signOut(const QString &scope);
    HttpResponse authorize(const HttpRequest &request);
    HttpResponse factors(const HttpRequest &request, const QStringList &path);
    Json enrol(const Json &body);
    Json verifyFactor(const Json &factor, const Json &body);

    QString hashed(const QString &password) const;
    QString createUser(const QString &id, const QString &email, const QString &passwordHash, const Json &data);
    void setPassword(const QString &userId, const QString &password);
    void sendCode(const QString &email, const QString &type);
    Json newSession(const QString &userId);
    Json session(const QString &sessionId);
    Json user(const QString &userId);
    Json userByEmail(const QString &email);
    bool hasSecondFactor(const QString &userId);
    void requireSession(const HttpRequest &request);
    void requireCaptcha(const Json &body);
    void limit(const QString &what, int most, int seconds, const QString &code);

    Database &m_database;
    Mails &m_mails;
    const SqlCalls &m_hooks;
    Captcha *const m_captcha;
    QByteArray m_key;
    QHash<QString, QList<qint64>> m_uses;
};

} // namespace server
