/*
 * Signs users in and out at the auth service and keeps their access token usable. New sessions go
 * through take(), which stores them, plans the renewal and tells listeners; forget() clears all
 * that. accessToken() and the timer both rely on refreshSession(), whose callers share one running
 * request. The session can change during a co_await, so code that goes on afterwards checks whose
 * it is before it applies an answer.
 */
#include "authclient.h"

#include "applog.h"
#include "backenderror.h"
#include "clock.h"
#include "json.h"
#include "nextsignal.h"
#include "requests.h"
#include "sessionstorage.h"
#include "shared.h"

#include <QCryptographicHash>
#include <QRandomGenerator>

using namespace std::chrono_literals;

// The timer renews a minute ahead. accessToken() renews only when ten seconds or less remain, for
// the case that the timer's attempt came late or failed.
constexpr auto renewedBefore = 60s;
constexpr auto usableBefore = 10s;
constexpr auto refreshRetry = 30s;
constexpr auto longestRead = 4s;
constexpr auto longestCheck = 3s;

static QJsonObject captcha(const QString &token)
{
    return {{"captcha_token", token.isEmpty() ? QJsonValue() : token}};
}

AuthClient::AuthClient()
{
    m_refreshTimer.setSingleShot(true);
    connect(&m_refreshTimer, &QTimer::timeout, this, [this] { runDetached(refreshInTime()); });
}

Task<> AuthClient::restoreSession()
{
    const auto restoring = readSession();
    // If reading has finished already, its signal is over and waiting for it would only run into
    // the time limit.
    if (!restoring.isReady())
        co_await nextSignal(this, &AuthClient::restored, longestRead);
}

Task<> AuthClient::readSession()
{
    const QString text = co_await shared<SessionStorage>().read();
    QJsonObject stored = parseJson(text.toUtf8()).value_or(QJsonValue()).toObject();
    stored.remove("expires_in"); // counted from when it was granted
    Session session = parseSession(stored);
    // Someone may have signed in while the storage was read; the stored session must not replace
    // that one. The same is checked again after confirm().
    if (!session.refreshToken.isEmpty() && !session.userId.isEmpty() && !m_session) {
        const bool stands = co_await confirm(session);
        if (stands && !m_session)
            take(session, Event::SignedIn);
        else if (!m_session)
            shared<SessionStorage>().write({});
    }
    // Emitted without a stored session too, since restoreSession() waits for it.
    Q_EMIT restored();
}

static Session grantedSession(const QJsonObject &answer)
{
    const Session session = parseSession(answer);
    if (session.accessToken.isEmpty())
        throw BackendError(BackendError::Kind::Auth, "no_session", "The answer has no session", 502);
    return session;
}

// Tells a refusal from a service in trouble: 401 speaks against the session, while 503, 429 or a
// lost connection say nothing about it.
static bool isRefused(const BackendError &error)
{
    return error.kind == BackendError::Kind::Auth && error.status < 500 && error.status != 429;
}

Task<bool> AuthClient::confirm(Session &session)
{
    // A session that the backend has ended would open a home in which nothing can be read.
    try {
        // An unexpired token is tried on the service. If it is refused, or has expired, the
        // refresh below decides.
        if (Clock::now() < session.expiresAt) {
            co_await exchange("GET", "/user", {}, session.accessToken, longestCheck);
            co_return true;
        }
    } catch (const BackendError &error) {
        // A service that can't be reached doesn't end the session, so a start without a network
        // keeps the user signed in.
        if (!isRefused(error))
            co_return true;
    }
    try {
        // Written to the caller's session, so that readSession() takes the renewed tokens and not
        // the spent ones.
        session = grantedSession(
            co_await exchange("POST", "/token?grant_type=refresh_token", {{"refresh_token", session.refreshToken}}, {}));
    } catch (const BackendError &error) {
        co_return !isRefused(error);
    }
    co_return true;
}

Task<QJsonObject> AuthClient::exchange(
    QByteArray method, QString path, QJsonObject body, QString token, std::chrono::milliseconds longest)
{
    QNetworkRequest request = backendRequest("/auth/v1" + path, token);
    // With 0 the request keeps the timeout it came with.
    if (longest > 0ms)
        request.setTransferTimeout(int(longest.count()));
    QByteArray json;
    if (!body.isEmpty()) {
        request.setHeader(QNetworkRequest::ContentTypeHeader, "application/json");
        json = writeJson(body);
    }
    co_return authAnswer(co_await shared<HttpClient>().send(method, request, json)).toObject();
}

Task<Session> AuthClient::grant(QString path, QJsonObject body, Event event)
{
    const Session session = grantedSession(co_await exchange("POST", path, body, {}));
    take(session, event);
    co_return session;
}

void AuthClient::take(const Session &session, Event event)
{
    m_session = session;
    m_endedBy.clear();
    // An empty task counts as ready, so the next refreshSession() sends a request with this
    // session's token.
    m_refresh = Task<>();
    // Recovery lasts through refreshes and user updates, until a SignedIn event or forget().
    m_forRecovery = event == Event::PasswordRecovery || (m_forRecovery && event != Event::SignedIn);
    // A recovery session is not stored: a restart must not turn it into an ordinary sign-in.
    shared<SessionStorage>().write(m_forRecovery ? QString() : QString::fromUtf8(writeJson(sessionToJson(session))));
    const std::chrono::milliseconds left(Clock::now().msecsTo(session.expiresAt));
    // A token valid for an hour is renewed after 59 minutes. With 40 seconds left the difference
    // is negative, so the wait becomes 30 seconds, which also keeps expired sessions from being
    // retried without a pause.
    m_refreshTimer.start(std::clamp<std::chrono::milliseconds>(left - renewedBefore, refreshRetry, 24h));
    // Comes last, so listeners find the session, storage and timer already up to date.
    Q_EMIT stateChanged(event);
}

void AuthClient::forget()
{
    m_session.reset();
    m_forRecovery = false;
    m_refresh = Task<>();
    shared<SessionStorage>().write({});
    m_refreshTimer.stop();
    // A code that arrives after signing out finds no verifier to go with it.
    m_verifier.clear();
    Q_EMIT stateChanged(Event::SignedOut);
}

void AuthClient::adopt(const Session &session)
{
    // New tokens for the same user count as a refresh, so listeners don't see a second sign-in.
    const bool sameUser = m_session && m_session->userId == session.userId;
    take(session, sameUser ? Event::TokenRefreshed : Event::SignedIn);
}

Task<QString> AuthClient::accessToken()
{
    if (!m_session)
        co_return QString();
    // With 30 seconds left the token is handed out; with 8 it is refreshed first.
    if (Clock::now().addDuration(usableBefore) < m_session->expiresAt)
        co_return QString(m_session->accessToken); // a copy: co_return moves from what it names
    co_return (co_await refreshSession()).accessToken;
}

static BackendError sessionMissing()
{
    return {BackendError::Kind::Auth, "session_missing", "Auth session missing!", 400};
}

Task<Session> AuthClient::refreshSession()
{
    if (!m_session)
        throw sessionMissing();
    const QString userId = m_session->userId;
    // A new request starts only when none is running. Callers that come meanwhile await the same
    // one, so a refresh token isn't sent twice at once.
    if (m_refresh.isReady())
        m_refresh = refresh(m_session->refreshToken);
    co_await m_refresh;
    // What one user began must not go on as the next.
    if (!m_session || m_session->userId != userId)
        throw sessionMissing();
    co_return Session(*m_session);
}

Task<> AuthClient::refresh(QString refreshToken)
{
    // Compares the token and not just the user, as the same user may have signed in again
    // meanwhile.
    const auto isCurrent = [this, refreshToken] { return m_session && m_session->refreshToken == refreshToken; };
    Session session;
    try {
        session =
            grantedSession(co_await exchange("POST", "/token?grant_type=refresh_token", {{"refresh_token", refreshToken}}, {}));
    } catch (const BackendError &error) {
        if (isRefused(error) && isCurrent()) {
            // Set before forget(), which leaves it alone, so listeners of the sign-out can already
            // read the reason.
            m_endedBy = error.code;
            forget();
        }
        throw;
    }
    // If the session was ended or replaced during the request, the answer is dropped.
    if (isCurrent())
        take(session, Event::TokenRefreshed);
}

Task<> AuthClient::refreshInTime()
{
    try {
        co_await refreshSession();
    } catch (const BackendError &error) {
        debugLog("AUTH", QString("no se pudo renovar la sesión: ") + error.what());
        // A session that is still there was not refused, so another try is worthwhile. The timer
        // is single-shot and has to be started again.
        if (m_session)
            m_refreshTimer.start(refreshRetry);
    }
}

Task<Session> AuthClient::signInWithPassword(const QString &email, const QString &password, const QString &captchaToken)
{
    return grant("/token?grant_type=password",
        {{"email", email}, {"password", password}, {"gotrue_meta_security", captcha(captchaToken)}}, Event::SignedIn);
}

// Begins a PKCE exchange: the hash goes out with the body, and the verifier stays here for
// exchangeCode(). Another call replaces it, so only the flow begun last can be completed.
QJsonObject AuthClient::withChallenge(QJsonObject body)
{
    // 48 bytes become 64 Base64 characters, within the 43 to 128 that PKCE allows.
    QByteArray random(48, Qt::Uninitialized);
    QRandomGenerator::system()->generate(random.begin(), random.end());
    const auto encoding = QByteArray::Base64UrlEncoding | QByteArray::OmitTrailingEquals;
    m_verifier = random.toBase64(encoding);
    body["code_challenge"] =
        QString::fromLatin1(QCryptographicHash::hash(m_verifier, QCryptographicHash::Sha256).toBase64(encoding));
    body["code_challenge_method"] = "s256";
    return body;
}

QUrl AuthClient::authorizeUrl(const QString &provider, const QUrl &redirectTo, const QUrlQuery &extra)
{
    QUrl url = backendRequest("/auth/v1/authorize", {}).url();
    QUrlQuery query = extra;
    query.addQueryItem("provider", provider);
    // QUrlQuery expects encoded values; a bare "&" in the address would begin another item.
    query.addQueryItem("redirect_to", QUrl::toPercentEncoding(redirectTo.toString()));
    query.addQueryItem("flow_type", "pkce");
    const QJsonObject challenge = withChallenge({});
    for (const QString &key : challenge.keys())
        query.addQueryItem(key, challenge[key].toString());
    url.setQuery(query);
    return url;
}

Task<Session> AuthClient::exchangeCode(const QString &code)
{
    // The verifier is removed as it is read, so it serves one exchange.
    const QString verifier = QString::fromLatin1(std::exchange(m_verifier, {}));
    return grant("/token?grant_type=pkce", {{"auth_code", code}, {"code_verifier", verifier}}, Event::SignedIn);
}

Task<std::optional<Session>> AuthClient::signUp(
    const QString &email, const QString &password, const QJsonObject &data, const QString &captchaToken)
{
    const QJsonObject body{
        {"email", email}, {"password", password}, {"data", data}, {"gotrue_meta_security", captcha(captchaToken)}};
    const Session session = parseSession(co_await exchange("POST", "/signup", withChallenge(body), {}));
    // Unlike in grant(), a missing token is no error: the account may have to be confirmed first.
    if (session.accessToken.isEmpty())
        co_return std::nullopt;
    take(session, Event::SignedIn);
    co_return session;
}

Task<> AuthClient::requestRecovery(const QString &email, const QString &captchaToken)
{
    co_await exchange("POST", "/recover", withChallenge({{"email", email}, {"gotrue_meta_security", captcha(captchaToken)}}), {});
}

Task<Session> AuthClient::verifyCode(const QString &email, const QString &code, const QString &type)
{
    const QJsonObject noCaptcha{{"captchaToken", QJsonValue()}};
    // For "recovery" the event makes take() keep the session out of the storage.
    return grant("/verify",
        {{"email", email}, {"token", code}, {"type", type}, {"redirect_to", QJsonValue()}, {"gotrue_meta_security", noCaptcha}},
        type == "recovery" ? Event::PasswordRecovery : Event::SignedIn);
}

Task<> AuthClient::updatePassword(const QString &password)
{
    if (!m_session)
        throw sessionMissing();
    const QJsonObject user = co_await request("PUT", "/user", {{"password", password}});
    // Another user may have signed in during the request; this answer must not alter their
    // session.
    if (!m_session || user["id"] != m_session->userId)
        co_return;
    Session session = parseSession({{"user", user}});
    // Read after the request, so tokens renewed in the meantime are kept.
    session.accessToken = m_session->accessToken;
    session.refreshToken = m_session->refreshToken;
    session.expiresAt = m_session->expiresAt;
    take(session, Event::UserUpdated);
}

Task<> AuthClient::signOut()
{
    if (!m_session)
        co_return;
    // Copied first, because forget() clears the session that holds it.
    const QString token = m_session->accessToken;
    // The user is signed out here before the service is told, so a failed request doesn't keep
    // them signed in.
    forget();
    try {
        co_await exchange("POST", "/logout?scope=local", {}, token);
    } catch (const BackendError &error) {
        // These answers mean that the service no longer knows the session, which is what was
        // wanted.
        if (error.status != 401 && error.status != 403 && error.status != 404)
            throw;
    }
}

Task<QJsonObject> AuthClient::request(QByteArray method, QString path, QJsonObject body)
{
    // May refresh first; without a session the token is empty.
    const QString token = co_await accessToken();
    co_return co_await exchange(method, path, body, token);
}

#include "moc_authclient.cpp"
