#include "backendclient.h"

#include "authclient.h"
#include "json.h"
#include "realtimeclient.h"
#include "requests.h"
#include "shared.h"

BackendClient::BackendClient()
    : m_auth(std::make_unique<AuthClient>()), m_realtime(std::make_unique<RealtimeClient>(*m_auth))
{
}

BackendClient::~BackendClient() = default;

BackendClient &backend()
{
    return shared<BackendClient>();
}

QString BackendClient::currentUserId() const
{
    return m_auth->session() ? m_auth->session()->userId : QString();
}

Task<HttpAnswer> BackendClient::send(
    QByteArray method, QString path, QByteArray json, QList<std::pair<QByteArray, QByteArray>> headers)
{
    QNetworkRequest request = backendRequest(path, co_await m_auth->accessToken());
    if (!json.isEmpty())
        request.setHeader(QNetworkRequest::ContentTypeHeader, "application/json");
    for (const auto &[name, value] : headers)
        request.setRawHeader(name, value);
    co_return co_await shared<HttpClient>().send(method, request, json);
}

static Task<QJsonValue> callProcedure(QString path, QByteArray json)
{
    co_return databaseAnswer(co_await backend().send("POST", path, json));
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
    const QNetworkRequest request = backendRequest(path, co_await backend().auth().accessToken());
    co_return functionAnswer(co_await shared<HttpClient>().sendForm(request, form, transfer));
}

Task<QJsonValue> BackendClient::upload(const QString &function, const HttpForm &form, const Transfer &transfer)
{
    return uploadForm("/functions/v1/" + function, form, transfer);
}
