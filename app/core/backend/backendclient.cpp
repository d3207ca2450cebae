/*
 * Carries requests to the backend as the signed-in user. Procedure calls, function calls and form
 * uploads only build a path and a body; they all end in the send() that takes an `exchange`, which
 * gets the token, makes the request and repeats it at most once when the token had expired.
 * Refusing statuses come back from send() as plain answers, and readDatabaseAnswer() or
 * functionAnswer() turns them into a result.
 */
#include "backendclient.h"

#include "authclient.h"
#include "clock.h"
#include "json.h"
#include "realtimeclient.h"
#include "requests.h"
#include "shared.h"

// RealtimeClient is built on the AuthClient, so m_auth must stay declared before m_realtime:
// members are made in that order and destroyed in reverse.
BackendClient::BackendClient() : m_auth(std::make_unique<AuthClient>()), m_realtime(std::make_unique<RealtimeClient>(*m_auth)) {}

// Stands here because the header only declares AuthClient and RealtimeClient, and unique_ptr needs
// the whole types to delete them.
BackendClient::~BackendClient() = default;

BackendClient &backend()
{
    return shared<BackendClient>();
}

QString BackendClient::currentUserId() const
{
    return m_auth->session() ? m_auth->session()->userId : QString();
}

Task<HttpAnswer> BackendClient::send(QString path, std::function<Task<HttpAnswer>(QNetworkRequest request)> exchange)
{
    // Taken before the first wait, since somebody else may be signed in by the time the answer
    // comes.
    const QString userId = currentUserId();
    const QString token = co_await m_auth->accessToken();
    const HttpAnswer answer = co_await exchange(backendRequest(path, token));
    QDateTime time = QLocale::c().toDateTime(answer.header("Date"), "ddd, dd MMM yyyy HH:mm:ss 'GMT'");
    // The parsed text counts as local time at first. This keeps the digits and only names the
    // zone: 10:00:00 GMT stays 10:00:00, now as UTC.
    time.setTimeSpec(Qt::UTC);
    if (time.isValid())
        Clock::setOfService(time);
    // The backend's clock decides, and this computer's may have been set back.
    const bool expired = answer.status == 401 && (answer.body.isEmpty() || answer.body.contains("JWT expired"));
    // A 401 for another reason goes back as it is, and a request begun by one user is never
    // repeated as another.
    if (!expired || userId.isEmpty() || currentUserId() != userId)
        co_return HttpAnswer(answer);
    // If the session still has the refused token, a refresh is forced, as accessToken() might hand
    // out the same one again. If another call has renewed it meanwhile, the new one is enough. The
    // session exists here because its user id was just compared.
    const bool isCurrent = m_auth->session()->accessToken == token;
    const QString renewed = isCurrent ? (co_await m_auth->refreshSession()).accessToken : co_await m_auth->accessToken();
    // This answer is final, even another 401. `exchange` may thus run twice and has to build its
    // body anew each time.
    co_return co_await exchange(backendRequest(path, renewed));
}

Task<HttpAnswer> BackendClient::send(
    QByteArray method, QString path, QByteArray json, QList<std::pair<QByteArray, QByteArray>> headers)
{
    co_return co_await send(path, [&](QNetworkRequest request) {
        if (!json.isEmpty())
            request.setHeader(QNetworkRequest::ContentTypeHeader, "application/json");
        for (const auto &[name, value] : headers)
            request.setRawHeader(name, value);
        return shared<HttpClient>().send(method, request, json);
    });
}

// Takes its arguments by value because it outlives call(), which is no coroutine and returns as
// soon as the path and JSON are made.
static Task<QJsonValue> callProcedure(QString path, QByteArray json)
{
    co_return co_await readDatabaseAnswer(co_await backend().send("POST", path, json));
}

Task<QJsonValue> BackendClient::call(const QString &procedure, const QJsonObject &parameters)
{
    return callProcedure("/rest/v1/rpc/" + procedure, writeJson(parameters));
}

static Task<QJsonValue> callFunction(QString path, QByteArray json)
{
    co_return functionAnswer(co_await backend().send("POST", path, json));
}

Task<QJsonValue> BackendClient::invoke(const QString &function, const QJsonObject &body)
{
    return callFunction("/functions/v1/" + function, writeJson(body));
}

static Task<QJsonValue> uploadForm(QString path, HttpForm form, Transfer transfer)
{
    co_return functionAnswer(co_await backend().send(
        path, [&](QNetworkRequest request) { return shared<HttpClient>().sendForm(request, form, transfer); }));
}

Task<QJsonValue> BackendClient::upload(const QString &function, const HttpForm &form, const Transfer &transfer)
{
    return uploadForm("/functions/v1/" + function, form, transfer);
}

#include "moc_backendclient.cpp"
