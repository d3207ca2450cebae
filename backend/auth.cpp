/*
 * Signs people in and keeps their accounts, answering requests for sign-up, codes by mail,
 * passwords, provider sign-in and second factors. answer() picks the handler by method and path,
 * and a failed check throws a Refusal. Sign-ins by password, mailed code or provider grant meet in
 * newSession(), which adds a row to auth_sessions; session() then turns such a row into a signed
 * access token and a refresh token. Handlers for a signed-in person need requireSession() first,
 * because it hands the caller's claims to the database, where me() and claim() read them. Tokens
 * and codes are stored as digests, while the counts behind limit() are held in m_uses.
 */
#include "auth.h"

#include "schema.h"
#include "secrets.h"

#include <QCryptographicHash>
#include <QRegularExpression>
#include <QUrl>
#include <QUrlQuery>

using namespace Qt::StringLiterals;

namespace server {

namespace {

// Life of an access token, not of the session behind it: refresh() hands out a new token for the
// same auth_sessions row.
constexpr int sessionSeconds = 3600;
// The mail that sendCode() writes promises one hour in words, so the two have to change together.
constexpr int codeSeconds = 3600;
// Compared with the wrong column of auth_codes. Once ten tries have failed, even the right code is
// refused until a new one is sent.
constexpr int mostWrongCodes = 10;

Refusal refusal(int status, const char *code, const char *message)
{
    return {status, QString::fromLatin1(code), QString::fromLatin1(message)};
}

// Applies to passwords that come in through signUp() and changeUser(); the SQL function
// set_password stores its value without this check. Five characters are refused, six pass.
void checkPassword(const QString &password)
{
    if (password.size() < 6)
        throw refusal(422, "weak_password", "Password should be at least 6 characters.");
}

} // namespace

Auth::Auth(Database &database, Mails &mails, const SqlCalls &hooks, Captcha *captcha)
    : m_database(database), m_mails(mails), m_hooks(hooks), m_captcha(captcha)
{
    // The random key is stored only if there is none yet, and the next line reads back whichever
    // one is in the table. A database that is opened again therefore keeps its key, and tokens
    // signed earlier still verify.
    database.run("INSERT OR IGNORE INTO service_settings VALUES ('signing_key', ?)", {QString::fromLatin1(randomToken())});
    m_key = database.value("SELECT value FROM service_settings WHERE name = 'signing_key'").toString().toLatin1();

    // Hashing is slow on purpose; a list of demo people with one password needs it only once.
    database.addFunction("create_account",
        [this, lastPassword = QString(), lastHash = QString()](const Database::Values &values) mutable -> QJsonValue {
            // The arguments are id, email and password, in this order. The functions registered
            // here capture this, so the object has to stay alive and in place for as long as SQL
            // can call them.
            const QString password = values.value(2).toString();
            // The inner assignment remembers the password in the same step that hashes it, so
            // lastPassword and lastHash always belong together. Accounts that share a password
            // then share the stored hash too.
            if (lastHash.isEmpty() || password != lastPassword)
                lastHash = hashed(lastPassword = password);
            return createUser(values.value(0).toString(), values.value(1).toString(), lastHash, {});
        });
    // Takes a user id and the new password. setPassword() leaves sessions alone, so they are ended
    // here, all of them, as there is no current session to spare.
    database.addFunction("set_password", [this](const Database::Values &values) -> QJsonValue {
        setPassword(values.value(0).toString(), values.value(1).toString());
        m_database.run("DELETE FROM auth_sessions WHERE user_id = ?", {values.value(0)});
        return {};
    });
    database.addFunction("send_code", [this](const Database::Values &values) -> QJsonValue {
        sendCode(values.value(0).toString(), values.value(1).toString());
        return {};
    });
}

// Gives the claims of a token whose signature fits m_key, or refuses with 401. The expiry second
// itself is already too late: a token made at 1000 has exp 4600 and fails from 4600 on. It doesn't
// look for the session's row; requireSession() does that.
QJsonObject Auth::callerByToken(const QString &token) const
{
    const auto claims = claimsOf(token.toLatin1(), m_key);
    if (!claims)
        throw refusal(401, "PGRST301", "JWSError JWSInvalidSignature");
    // Whoever hears that a token has expired asks for a new one, which a suspended account doesn't get.
    if (claims->value("exp"_L1).toInteger() <= m_database.clock().seconds() || isSuspended(claims->value("sub"_L1).toString()))
        throw refusal(401, "PGRST301", "JWT expired");
    return *claims;
}

// Empty claims mean a signed-out caller, which is no error here. A token that is present but
// invalid or expired throws instead of counting as signed out.
QJsonObject Auth::caller(const HttpRequest &request) const
{
    const QByteArray header = request.header("authorization");
    const QByteArray token = header.startsWith("Bearer ") ? header.mid(7).trimmed() : "";
    // Signed-out clients send the public key as their token.
    if (token.isEmpty() || token == request.header("apikey"))
        return {};
    return callerByToken(QString::fromLatin1(token));
}

// The order matters: settings and authorize need no session, the next three branches demand one,
// and what is left has to be a POST. The body of those last calls is parsed only after that test.
HttpResponse Auth::answer(const HttpRequest &request, const QString &path)
{
    const QByteArray &method = request.method;
    if (method == "GET" && path == "settings"_L1)
        return HttpResponse::json(Json{{"external", Json{{"email", true}, {"google", true}, {"apple", true}}},
            {"disable_signup", false}, {"mailer_autoconfirm", false}});
    if (method == "GET" && path == "authorize"_L1)
        return authorize(request);
    // Hands on the parts after the first: "factors/abc/verify" becomes "abc" and "verify", and
    // plain "factors" an empty list.
    if (path == "factors"_L1 || path.startsWith("factors/"_L1))
        return factors(request, path.split(u'/').mid(1));
    if (path == "user"_L1 && (method == "GET" || method == "PUT")) {
        requireSession(request);
        return HttpResponse::json(method == "GET" ? user(m_database.userId()) : changeUser(request.json()));
    }
    if (method == "POST" && path == "logout"_L1) {
        requireSession(request);
        signOut(request.parameter(u"scope"_s));
        return {204};
    }
    if (method != "POST")
        throw refusal(404, "not_found", "Not found");
    const Json body = request.json();
    if (path == "signup"_L1)
        return HttpResponse::json(signUp(body));
    if (path == "recover"_L1)
        return HttpResponse::json(recover(body));
    if (path == "verify"_L1)
        return HttpResponse::json(verifyCode(body));
    // For any path but token the grant stays empty, matches none of the cases below and ends in
    // the 404.
    const QString grant = path == "token"_L1 ? request.parameter(u"grant_type"_s) : QString();
    if (grant == "password"_L1)
        return HttpResponse::json(signIn(body));
    if (grant == "pkce"_L1)
        return HttpResponse::json(redeemGrant(body));
    if (grant == "refresh_token"_L1)
        return HttpResponse::json(refresh(body));
    throw refusal(404, "not_found", "Not found");
}

// The claims have to be set before the two checks, as both userId() and claim() read them. The
// second check is needed because a signed token stays valid until its exp, while signing out
// deletes the session's row at once.
void Auth::requireSession(const HttpRequest &request)
{
    m_database.setClaims(caller(request));
    if (m_database.userId().isEmpty())
        throw refusal(401, "no_authorization", "This endpoint requires a valid Bearer token");
    if (m_database.value("SELECT 1 FROM auth_sessions WHERE id = claim('session_id')").isNull())
        throw refusal(403, "session_not_found", "Session from session_id claim in JWT does not exist");
}

// Does nothing when the object was made without a captcha. The handlers call it first, so a
// request without a good token is turned away before it reaches the accounts or uses up a rate
// limit.
void Auth::requireCaptcha(const Json &body)
{
    if (!m_captcha)
        return;
    const QString token = body["gotrue_meta_security"_L1]["captcha_token"_L1].toString();
    if (token.isEmpty())
        throw refusal(400, "captcha_failed", "captcha protection: request disallowed (no captcha_token found in request)");
    if (!m_captcha->redeem(token))
        throw refusal(400, "captcha_failed", "captcha protection: request disallowed (timeout-or-duplicate)");
}

// Allows at most so many uses within the last given seconds, counted separately for each code and
// each what, whose case is ignored. With 10 uses in 900 seconds, a use at 1000 stops counting at
// 1900. A refused call isn't recorded, so trying on doesn't prolong the wait.
void Auth::limit(const QString &what, int most, int seconds, const QString &code)
{
    const qint64 now = m_database.clock().seconds();
    QList<qint64> &uses = m_uses[code + what.toLower()];
    uses.removeIf([&](qint64 use) { return use <= now - seconds; });
    if (uses.size() >= most)
        throw Refusal{429, code, u"Request rate limit reached"_s};
    uses.append(now);
}

QString Auth::hashed(const QString &password) const
{
    return hashPassword(password, m_database.isOnDisk() ? 50000 : 1); // against whoever gets hold of the file
}

// An empty id makes the database choose one, and an empty hash is stored as NULL, for an account
// without a password. The address is stored trimmed and in lower case and counts as confirmed at
// once, which suits demo people and providers; signUp() takes the confirmation back.
QString Auth::createUser(const QString &id, const QString &email, const QString &passwordHash, const Json &data)
{
    return m_database
        .value("INSERT INTO auth_users (id, email, password_hash, user_metadata, email_confirmed_at)"
               " VALUES (coalesce(?, new_id()), lower(trim(?)), ?, ?, now()) RETURNING id",
            {id.isEmpty() ? QJsonValue() : QJsonValue(id), email, passwordHash.isEmpty() ? QJsonValue() : passwordHash, data})
        .toString();
}

// Replaces only the hash. Ending the sessions opened with the old password is left to the callers,
// which differ: set_password ends all, changeUser() spares the current one.
void Auth::setPassword(const QString &userId, const QString &password)
{
    m_database.run("UPDATE auth_users SET password_hash = ?, updated_at = now() WHERE id = ?", {hashed(password), userId});
}

// An address without an account gets neither a code nor an error. The limit is ten mails in 15
// minutes for each address, whatever the type of code. signUp() calls this before its commit, so a
// refusal here also keeps a new account from being committed.
void Auth::sendCode(const QString &email, const QString &type)
{
    const QString userId = userByEmail(email)["id"_L1].toString();
    if (userId.isEmpty())
        return;
    limit(email, 10, 900, u"over_email_send_rate_limit"_s);
    const QString code = randomCode();
    // Only the digest is stored; the code itself goes out in the mail. When the row replaces an
    // earlier one, the old code is void, and columns not named here, wrong among them, start from
    // their defaults.
    m_database.run("INSERT OR REPLACE INTO auth_codes (user_id, type, code_hash, expires_at) VALUES (?, ?, ?, ?)",
        {userId, type, digest(code), m_database.clock().after(codeSeconds)});
    const bool isRecovery = type == "recovery"_L1;
    m_mails.send(email, isRecovery ? u"Tu código para cambiar la contraseña"_s : u"Tu código para activar la cuenta"_s,
        u"Tu código es %1. Vence en una hora."_s.arg(code), code);
}

// Empty when there is no such account, so callers reading "id" from it get an empty string.
QJsonObject Auth::userByEmail(const QString &email)
{
    return m_database.row("SELECT id, password_hash, email_confirmed_at FROM auth_users WHERE email = trim(?)", {email});
}

// A factor that was enrolled but never confirmed with a code doesn't count, so an abandoned
// enrolment doesn't lock anyone out of changes that need aal2.
bool Auth::hasSecondFactor(const QString &userId)
{
    return !m_database.value("SELECT 1 FROM auth_factors WHERE user_id = ? AND status = 'verified'", {userId}).isNull();
}

// The person as clients see them, which is why neither the password hash nor a factor's secret is
// selected. The loop copies each selected column under its own name, so a column added to the
// factor query also reaches the client.
QJsonObject Auth::user(const QString &userId)
{
    Json user = m_database.row("SELECT id, email, app_metadata, user_metadata, email_confirmed_at, created_at, updated_at"
                               " FROM auth_users WHERE id = ?",
        {userId});
    // Both columns hold JSON as text; without parsing, clients would get strings in place of
    // objects.
    for (const auto &key : {"app_metadata"_L1, "user_metadata"_L1})
        user[key] = parseJson(user[key].toString().toUtf8());
    QJsonArray factors;
    auto rows = m_database.prepare("SELECT id, friendly_name, factor_type, status, created_at, updated_at"
                                   " FROM auth_factors WHERE user_id = ? ORDER BY created_at",
        {userId});
    while (rows.step()) {
        Json factor;
        for (int i = 0; i < rows.columnCount(); ++i)
            factor[QString::fromLatin1(rows.columnName(i))] = rows.value(i);
        factors.append(factor);
    }
    user["factors"_L1] = factors;
    user["aud"_L1] = u"authenticated"_s;
    user["role"_L1] = u"authenticated"_s;
    return user;
}

bool Auth::isSuspended(const QString &userId) const
{
    return !m_database.value("SELECT 1 FROM suspended_accounts WHERE user_id = ?", {userId}).isNull();
}

// The common end of signIn(), redeemGrant() and verifyCode(), so the test for suspension stands
// here once. refresh() goes straight to session() and has to test for itself.
QJsonObject Auth::newSession(const QString &userId)
{
    if (isSuspended(userId))
        throw refusal(403, "user_banned", "User is banned");
    return session(m_database.value("INSERT INTO auth_sessions (user_id) VALUES (?) RETURNING id", {userId}).toString());
}

// Makes a new pair of tokens for an existing session. The aal claim is read from the row each
// time, so a change to the row shows up in the next token made here. Each call adds another
// refresh token and leaves earlier ones in place.
QJsonObject Auth::session(const QString &sessionId)
{
    const Json row = m_database.row("SELECT user_id, aal FROM auth_sessions WHERE id = ?", {sessionId});
    const Json person = user(row["user_id"_L1].toString());
    const qint64 now = m_database.clock().seconds();
    const Json claims{{"sub", person["id"_L1]}, {"email", person["email"_L1]}, {"aud", "authenticated"},
        {"role", "authenticated"}, {"aal", row["aal"_L1]}, {"session_id", sessionId}, {"app_metadata", person["app_metadata"_L1]},
        {"iat", now}, {"exp", now + sessionSeconds}};
    const QString refreshToken = QString::fromLatin1(randomToken());
    m_database.run("INSERT INTO auth_refresh_tokens (token_hash, session_id) VALUES (?, ?)", {digest(refreshToken), sessionId});
    return {{"access_token", QString::fromLatin1(signedToken(claims, m_key))}, {"token_type", "bearer"},
        {"expires_in", sessionSeconds}, {"expires_at", now + sessionSeconds}, {"refresh_token", refreshToken}, {"user", person}};
}

QJsonObject Auth::signUp(const Json &body)
{
    requireCaptcha(body);
    const QString email = body["email"_L1].toString().trimmed();
    static const QRegularExpression form(u"^[^\\s@]+@[^\\s@]+\\.[^\\s@]+$"_s);
    if (!form.match(email).hasMatch())
        throw refusal(400, "validation_failed", "Unable to validate email address: invalid format");
    checkPassword(body["password"_L1].toString());
    // The account, what the signup hook does and the code belong together: a throw from any of
    // these steps leaves the commit unreached.
    Transaction transaction(m_database);
    const Json existing = userByEmail(email);
    // A missing key reads as undefined, which is not null, so an address without an account needs
    // the second test to get past this refusal.
    if (!existing["email_confirmed_at"_L1].isNull() && !existing.isEmpty())
        throw refusal(422, "user_already_exists", "User already registered");
    QString id = existing["id"_L1].toString();
    // Whoever signs up again before the code came in has not proved to own the address: nothing of the account changes.
    if (id.isEmpty()) {
        const Json data = body["data"_L1].toObject();
        id = createUser({}, email, hashed(body["password"_L1].toString()), data);
        // createUser() confirms the address, but here it is only claimed so far. signIn() refuses
        // the account until verifyCode() fills this column again.
        m_database.run("UPDATE auth_users SET email_confirmed_at = NULL WHERE id = ?", {id});
        m_hooks.call(u"signup"_s, {{"user_id", id}, {"email", email.toLower()}, {"data", data}});
    }
    sendCode(email, u"signup"_s);
    transaction.commit();
    // When the account was already there, its metadata came from an earlier sign-up, perhaps by
    // somebody else, and is left out of the answer.
    Json answer = user(id);
    if (!existing.isEmpty())
        answer.remove("user_metadata"_L1);
    return answer;
}

QJsonObject Auth::signIn(const Json &body)
{
    requireCaptcha(body);
    const QString email = body["email"_L1].toString();
    // Counts before the password is checked, so right and wrong tries alike use up the 30 in five
    // minutes.
    limit(email, 30, 300, u"over_request_rate_limit"_s);
    const Json user = userByEmail(email);
    if (!isPassword(user["password_hash"_L1].toString(), body["password"_L1].toString()))
        throw refusal(400, "invalid_credentials", "Invalid login credentials");
    // Tested after the password, so that this answer goes to somebody who knows it.
    if (user["email_confirmed_at"_L1].isNull())
        throw refusal(400, "email_not_confirmed", "Email not confirmed");
    // A successful sign-in clears the count. The key has to be put together just as limit() does
    // it, code first and then the address in lower case, or nothing would be removed.
    m_uses.remove(u"over_request_rate_limit"_s + email.toLower());
    return newSession(user["id"_L1].toString());
}

// Second half of the provider sign-in that authorize() begins. The client proves that it started
// the flow by sending the verifier whose SHA-256, in base64url, is the challenge stored with the
// grant.
QJsonObject Auth::redeemGrant(const Json &body)
{
    // A code is good for one try.
    const Json grant = m_database.row("DELETE FROM auth_grants WHERE code_hash = ? RETURNING user_id, code_challenge, expires_at",
        {digest(body["auth_code"_L1].toString())});
    // Times are compared as text, here and in the other checks of expires_at, so they rely on the
    // clock writing them in a form that sorts by time.
    if (grant.isEmpty() || grant["expires_at"_L1].toString() < m_database.clock().after(0))
        throw refusal(404, "flow_state_not_found", "invalid flow state, no valid flow state found");
    const QByteArray verifier = body["code_verifier"_L1].toString().toUtf8();
    if (base64Url(QCryptographicHash::hash(verifier, QCryptographicHash::Sha256)) !=
        grant["code_challenge"_L1].toString().toLatin1())
        throw refusal(400, "bad_code_verifier", "code challenge does not match previously saved code verifier");
    return newSession(grant["user_id"_L1].toString());
}

// Exchanges a refresh token for a new pair. The first use marks it as used; a repeat within ten
// seconds still works, and a later one ends the whole session, as two parties may then hold the
// same token.
QJsonObject Auth::refresh(const Json &body)
{
    constexpr int graceSeconds = 10; // for two requests of one client that cross
    const QString hash = digest(body["refresh_token"_L1].toString());
    const Json token = m_database.row("SELECT session_id, used_at FROM auth_refresh_tokens WHERE token_hash = ?", {hash});
    if (token.isEmpty())
        throw refusal(400, "refresh_token_not_found", "Invalid Refresh Token: Refresh Token Not Found");
    const QString sessionId = token["session_id"_L1].toString();
    if (isSuspended(m_database.value("SELECT user_id FROM auth_sessions WHERE id = ?", {sessionId}).toString()))
        throw refusal(403, "user_banned", "User is banned");
    if (const QString usedAt = token["used_at"_L1].toString(); usedAt.isEmpty()) {
        m_database.run("UPDATE auth_refresh_tokens SET used_at = now() WHERE token_hash = ?", {hash});
    } else if (usedAt < m_database.clock().after(-graceSeconds)) {
        m_database.run("DELETE FROM auth_sessions WHERE id = ?", {sessionId});
        throw refusal(400, "refresh_token_already_used", "Invalid Refresh Token: Already Used");
    }
    return session(sessionId);
}

QJsonObject Auth::recover(const Json &body)
{
    requireCaptcha(body);
    sendCode(body["email"_L1].toString().trimmed(), u"recovery"_s);
    return {};
}

// Serves sign-up and recovery codes alike and signs the person in. After a recovery, that session
// is what lets changeUser() set a new password without the old one.
QJsonObject Auth::verifyCode(const Json &body)
{
    const QString userId = userByEmail(body["email"_L1].toString())["id"_L1].toString();
    const QString type = body["type"_L1].toString();
    const Json code =
        m_database.row("SELECT code_hash, wrong, expires_at FROM auth_codes WHERE user_id = ? AND type = ?", {userId, type});
    // A missing, expired, worn-out or wrong code gets one and the same refusal, so the answer
    // doesn't tell which it was. An unknown address has no row and ends here too.
    if (code.isEmpty() || code["expires_at"_L1].toString() < m_database.clock().after(0) ||
        code["wrong"_L1].toInteger() >= mostWrongCodes ||
        code["code_hash"_L1].toString() != digest(body["token"_L1].toString())) {
        // Counted before the transaction below begins, so the refusal that follows doesn't undo
        // the count.
        m_database.run("UPDATE auth_codes SET wrong = wrong + 1 WHERE user_id = ? AND type = ?", {userId, type});
        throw refusal(403, "otp_expired", "Token has expired or is invalid");
    }
    Transaction transaction(m_database);
    // Deleting the row makes the code good for one sign-in. If newSession() then refuses a
    // suspended account, the commit isn't reached.
    m_database.run("DELETE FROM auth_codes WHERE user_id = ? AND type = ?", {userId, type});
    // A recovery code proves the address as well as a sign-up code does, so either confirms it;
    // coalesce keeps the time of the first confirmation.
    m_database.run("UPDATE auth_users SET email_confirmed_at = coalesce(email_confirmed_at, now()) WHERE id = ?", {userId});
    const Json answer = newSession(userId);
    transaction.commit();
    return answer;
}

// Only the password can be changed; other fields of the body are ignored and the person is
// returned as is. Once there is a verified factor, the current session must have passed it as
// well.
QJsonObject Auth::changeUser(const Json &body)
{
    const QString userId = m_database.userId();
    if (body.contains("password"_L1)) {
        const QString password = body["password"_L1].toString();
        if (hasSecondFactor(userId) && m_database.claim(u"aal"_s).toString() != "aal2"_L1)
            throw refusal(401, "insufficient_aal", "AAL2 session is required to update email or password when MFA is enabled.");
        checkPassword(password);
        const QString hash = m_database.value("SELECT password_hash FROM auth_users WHERE id = ?", {userId}).toString();
        if (isPassword(hash, password))
            throw refusal(422, "same_password", "New password should be different from the old password.");
        setPassword(userId, password);
        // Other devices have to sign in again with the new password, while the session that made
        // the change goes on.
        signOut(u"others"_s);
    }
    return user(userId);
}

// Needs the claims that requireSession() sets. "local" ends the current session and "others" all
// but that one; any other scope, an empty one included, ends them all. The scope only chooses
// between fixed pieces of SQL and is never part of the statement itself.
void Auth::signOut(const QString &scope)
{
    const QByteArray which = scope == "local"_L1 ? " AND id = claim('session_id')"
        : scope == "others"_L1                   ? " AND id <> claim('session_id')"
                                                 : "";
    m_database.run("DELETE FROM auth_sessions WHERE user_id = me()" + which);
}

// Called twice in one sign-in. Without a decision it shows a page whose links repeat the request
// with one added; with a decision it redirects to the client, carrying either a one-time code for
// redeemGrant() or an error.
HttpResponse Auth::authorize(const HttpRequest &request)
{
    const QString provider = request.parameter(u"provider"_s);
    QUrl target(request.parameter(u"redirect_to"_s));
    const QStringList here{u"localhost"_s, u"127.0.0.1"_s};
    // The code is sent to this address, so only a callback on the same machine is accepted, on any
    // port. A query of its own is refused.
    if (target.scheme() != "http"_L1 || !here.contains(target.host()) || target.path() != "/auth/callback"_L1 ||
        target.hasQuery())
        throw refusal(400, "validation_failed", "redirect_to is not allowed");
    if (provider != "google"_L1 && provider != "apple"_L1)
        throw refusal(400, "validation_failed", "Unsupported provider: provider is not enabled");
    if (request.parameter(u"code_challenge"_s).isEmpty() || request.parameter(u"code_challenge_method"_s).toLower() != "s256"_L1)
        throw refusal(400, "validation_failed", "a code_challenge with method s256 is required");

    // Each provider vouches for one person; who that is can be set in auth_identities.
    const QString email = provider + u"@demo.test"_s;
    const QString decision = request.parameter(u"decision"_s);
    if (decision.isEmpty()) {
        QUrlQuery link;
        for (const auto &[key, value] : request.query)
            link.addQueryItem(key, QString::fromLatin1(QUrl::toPercentEncoding(value)));
        // The address lands in an HTML attribute, hence the escaping; the "&amp;" before decision
        // in the links below matches it. Both values go into one call of arg(), since in chained
        // calls a percent escape in the address could be taken for a place marker.
        const QString address = (u"authorize?"_s + link.toString(QUrl::FullyEncoded)).toHtmlEscaped();
        const QString name = provider == "google"_L1 ? u"Google"_s : u"Apple"_s;
        return HttpResponse::question(u"Ingresar con "_s + name,
            u"<h1>Ingresar con %1</h1><p>Tavello va a conocer tu nombre y tu correo.</p>"
            "<a href=\"%2&amp;decision=allow\">Permitir</a><a href=\"%2&amp;decision=deny\">Rechazar</a>"_s.arg(name, address));
    }
    QUrlQuery answer(target);
    // Anything other than "allow" counts as a refusal.
    if (decision == "allow"_L1) {
        Transaction transaction(m_database);
        QString userId = m_database.value("SELECT user_id FROM auth_identities WHERE provider = ?", {provider}).toString();
        // Only the first visit makes an account and calls the signup hook. Later ones find the
        // person through auth_identities, even if their email has changed since.
        if (userId.isEmpty()) {
            const Json data{{"first_name", "Alex"}, {"last_name", "Duarte"}, {"full_name", "Alex Duarte"}};
            userId = createUser({}, email, {}, data);
            m_database.run("INSERT INTO auth_identities (provider, user_id) VALUES (?, ?)", {provider, userId});
            m_hooks.call(u"signup"_s, {{"user_id", userId}, {"email", email}, {"data", data}});
        }
        const QString code = QString::fromLatin1(randomToken());
        // The grant lasts five minutes and keeps the client's challenge, which redeemGrant()
        // compares with the verifier.
        m_database.run("INSERT INTO auth_grants (code_hash, user_id, code_challenge, expires_at) VALUES (?, ?, ?, ?)",
            {digest(code), userId, request.parameter(u"code_challenge"_s), m_database.clock().after(300)});
        transaction.commit();
        answer.addQueryItem(u"code"_s, code);
    } else {
        answer.addQueryItem(u"error"_s, u"access_denied"_s);
        answer.addQueryItem(u"error_description"_s, u"The user denied the request"_s);
    }
    target.setQuery(answer);
    return {302, {}, {{"Location", target.toEncoded()}}};
}

// The path holds a factor's id and then an action; an empty one with POST enrols a new factor.
HttpResponse Auth::factors(const HttpRequest &request, const QStringList &path)
{
    requireSession(request);
    const QString userId = m_database.userId();
    if (path.isEmpty() && request.method == "POST")
        return HttpResponse::json(enrol(request.json()));

    // Looking only among the caller's own factors makes somebody else's id answer like one that
    // doesn't exist.
    const Json factor =
        m_database.row("SELECT id, status, secret FROM auth_factors WHERE id = ? AND user_id = me()", {path.value(0)});
    if (factor.isEmpty())
        throw refusal(404, "mfa_factor_not_found", "Factor not found");
    const QJsonValue id = factor["id"_L1];
    if (path.size() == 1 && request.method == "DELETE") {
        const bool isVerified = factor["status"_L1].toString() == "verified"_L1;
        if (isVerified && m_database.claim(u"aal"_s).toString() != "aal2"_L1)
            throw refusal(422, "insufficient_aal", "AAL2 required to unenroll verified factor");
        m_database.run("DELETE FROM auth_factors WHERE id = ?", {id});
        // With the last verified factor gone, nobody could reach aal2 any more, so the person's
        // sessions all go back to aal1.
        if (!hasSecondFactor(userId))
            m_database.run("UPDATE auth_sessions SET aal = 'aal1' WHERE user_id = ?", {userId});
        return HttpResponse::json(Json{{"id", id}});
    }
    if (request.method == "POST" && path.value(1) == "challenge"_L1) {
        constexpr int seconds = 300;
        const QJsonValue challenge =
            m_database.value("INSERT INTO auth_challenges (factor_id, expires_at) VALUES (?, ?) RETURNING id",
                {id, m_database.clock().after(seconds)});
        return HttpResponse::json(
            Json{{"id", challenge}, {"type", "totp"}, {"expires_at", m_database.clock().seconds() + seconds}});
    }
    if (request.method == "POST" && path.value(1) == "verify"_L1)
        return HttpResponse::json(verifyFactor(factor, request.json()));
    throw refusal(404, "not_found", "Not found");
}

// Stores a factor with a fresh secret and returns it for an authenticator app, as text, as a URI
// and as a QR code. It counts as a second factor only after verifyFactor() has accepted a code.
QJsonObject Auth::enrol(const Json &body)
{
    const QString userId = m_database.userId();
    const QString name = body["friendly_name"_L1].toString();
    if (hasSecondFactor(userId) && m_database.claim(u"aal"_s).toString() != "aal2"_L1)
        throw refusal(403, "insufficient_aal", "AAL2 required to enroll a new factor");
    Transaction transaction(m_database);
    // Clears what an abandoned enrolment left under this name, so that a person can start over.
    // What the next query still finds is a factor in use, and its name is taken.
    m_database.run("DELETE FROM auth_factors WHERE user_id = ? AND friendly_name = ? AND status = 'unverified'", {userId, name});
    if (!m_database.value("SELECT 1 FROM auth_factors WHERE user_id = ? AND friendly_name = ?", {userId, name}).isNull())
        throw refusal(422, "mfa_factor_name_conflict", "A factor with the friendly name for this user already exists");
    const QString secret = randomTotpSecret();
    const QJsonValue id = m_database.value(
        "INSERT INTO auth_factors (user_id, friendly_name, secret) VALUES (?, ?, ?) RETURNING id", {userId, name, secret});
    transaction.commit();
    const QString issuer = QString::fromLatin1(QUrl::toPercentEncoding(body["issuer"_L1].toString()));
    const QString account = QString::fromLatin1(QUrl::toPercentEncoding(m_database.claim(u"email"_s).toString()));
    // The digits and the period tell the app how to count and have to agree with totpCode() and
    // the 30-second steps in verifyFactor(). One call of arg() fills all places at once, so an
    // escape such as "%3A" in the issuer isn't mistaken for the third.
    const QString uri =
        u"otpauth://totp/%1:%2?algorithm=SHA1&digits=6&issuer=%1&period=30&secret=%3"_s.arg(issuer, account, secret);
    return {{"id", id}, {"type", "totp"}, {"friendly_name", name},
        {"totp", Json{{"qr_code", qrCodeSvg(uri)}, {"secret", secret}, {"uri", uri}}}};
}

QJsonObject Auth::verifyFactor(const Json &factor, const Json &body)
{
    const QString id = factor["id"_L1].toString();
    // Counted for each factor, with right codes included, so 15 tries in five minutes are the most
    // whatever challenge they name.
    limit(id, 15, 300, u"over_request_rate_limit"_s);
    const QString expires =
        m_database.value("SELECT expires_at FROM auth_challenges WHERE id = ? AND factor_id = ?", {body["challenge_id"_L1], id})
            .toString();
    // A challenge that doesn't exist, or belongs to another factor, gives an empty string, which
    // sorts before any time and is refused as expired.
    if (expires < m_database.clock().after(0))
        throw refusal(422, "mfa_challenge_expired",
            "MFA challenge has expired, verify against another challenge or create a new challenge.");
    const QString code = body["code"_L1].toString();
    const qint64 now = m_database.clock().seconds() / 30;
    // Accepts the code of the current 30-second step and of its two neighbours, for clocks that
    // differ a little. At 1000 seconds the step is 33, so 32, 33 and 34 are tried; reaching 35
    // means that none fitted.
    qint64 step = now - 1;
    while (step <= now + 1 && totpCode(factor["secret"_L1].toString(), step) != code)
        ++step;
    if (step > now + 1)
        throw refusal(422, "mfa_verification_failed", "Invalid TOTP code entered");

    Transaction transaction(m_database);
    // All challenges of the factor go, so the next verification has to ask for a new one.
    m_database.run("DELETE FROM auth_challenges WHERE factor_id = ?", {id});
    m_database.run("UPDATE auth_factors SET status = 'verified', updated_at = now() WHERE id = ?", {id});
    const QString sessionId = m_database.claim(u"session_id"_s).toString();
    // Has to come before the deletion below, which would otherwise take the current session along
    // with the other aal1 ones.
    m_database.run("UPDATE auth_sessions SET aal = 'aal2' WHERE id = ?", {sessionId});
    // Sessions from before the factor would still pass without it.
    if (factor["status"_L1].toString() != "verified"_L1)
        m_database.run("DELETE FROM auth_sessions WHERE user_id = me() AND aal = 'aal1'");
    // Made after the update, so that the new access token carries aal2; the one the client sent
    // still says what the session was before.
    const Json answer = session(sessionId);
    transaction.commit();
    return answer;
}

} // namespace server
