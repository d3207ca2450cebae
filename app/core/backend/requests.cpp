/*
 * Builds requests to the backend and turns its answers into values or a thrown BackendError. The
 * answer functions share succeeded() and decoded(), and differ in the field names from which they
 * fill the error. A body that has to be decoded but can't be is a Connection error even when the
 * status says success, since nothing can be learned from it.
 */
#include "requests.h"

#include "backenderror.h"
#include "config.h"
#include "json.h"

#include <QCoroFuture>
#include <QtConcurrentRun>

using Kind = BackendError::Kind;

constexpr qsizetype quicklyRead = 100'000; // bytes
constexpr int longestFunction = 150'000; // the service ends them then

QNetworkRequest backendRequest(const QString &path, const QString &token)
{
    QUrl url = config().backendUrl;
    const int query = int(path.indexOf('?'));
    // Without a question mark the index is -1, and left(-1) takes the whole path.
    url.setPath(url.path() + path.left(query));
    if (query >= 0)
        url.setQuery(path.mid(query + 1));
    QNetworkRequest request(url);
    const QByteArray key = config().backendKey.toLatin1();
    request.setRawHeader("apikey", key);
    // Without a token the key itself is the bearer, so the header is never empty-handed.
    request.setRawHeader("Authorization", "Bearer " + (token.isEmpty() ? key : token.toLatin1()));
    if (path.startsWith("/functions/"))
        request.setTransferTimeout(longestFunction);
    return request;
}

static bool succeeded(const HttpAnswer &answer)
{
    return answer.status >= 200 && answer.status < 300;
}

static QJsonValue decoded(const HttpAnswer &answer, const std::optional<QJsonValue> &body)
{
    if (!body)
        throw BackendError(Kind::Connection, {}, "Unreadable answer: " + QString::fromUtf8(answer.body.left(200)), answer.status);
    return *body;
}

static QJsonValue decoded(const HttpAnswer &answer)
{
    return decoded(answer, parseJson(answer.body));
}

Task<QJsonValue> readDatabaseAnswer(HttpAnswer answer)
{
    // Only a large success is worth a thread. There the worker merely parses; decoded() throws
    // after the wait, on the caller's side.
    if (!succeeded(answer) || answer.body.size() < quicklyRead)
        co_return databaseAnswer(answer);
    co_return decoded(answer, co_await QtConcurrent::run(parseJson, answer.body));
}

QByteArray databaseText(const HttpAnswer &answer)
{
    // For a failure databaseAnswer() always throws, so the conversion behind it only gives both
    // branches one type.
    return succeeded(answer) ? answer.body : databaseAnswer(answer).toString().toUtf8();
}

QJsonValue databaseAnswer(const HttpAnswer &answer)
{
    const QJsonValue body = decoded(answer);
    if (succeeded(answer))
        return body;
    BackendError error(Kind::Database, body["code"].toString(), body["message"].toString(), answer.status, body);
    error.details = body["details"].toString();
    error.hint = body["hint"].toString();
    throw error;
}

QJsonValue functionAnswer(const HttpAnswer &answer)
{
    // A function may answer with plain text, which is passed on as a string instead of failing as
    // unreadable JSON.
    if (succeeded(answer) && !answer.header("Content-Type").contains("json") && !answer.body.isEmpty())
        return QString::fromUtf8(answer.body);
    const QJsonValue body = decoded(answer);
    if (succeeded(answer))
        return body;
    throw BackendError(Kind::Function, body["error"].toString(), body["message"].toString(), answer.status, body);
}

QJsonValue authAnswer(const HttpAnswer &answer)
{
    const QJsonValue body = decoded(answer);
    if (succeeded(answer))
        return body;
    // The service has used several forms over time.
    const auto first = [&body](std::initializer_list<const char *> keys) {
        // The first key with a non-empty string wins. With {"code": 400, "error": "x"} the number
        // is no string, so the search goes on and finds "x".
        for (const char *key : keys) {
            if (const QString text = body[QLatin1String(key)].toString(); !text.isEmpty())
                return text;
        }
        return QString();
    };
    throw BackendError(Kind::Auth, first({"error_code", "code", "error"}),
        first({"msg", "message", "error_description", "error"}), answer.status, body);
}
