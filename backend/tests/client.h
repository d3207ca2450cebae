/*
 * Sends one request to a running backend, blocks until the reply is finished and hands back
 * status, body and two headers by value. call() does this work and the other methods build on it.
 * signIn() keeps the access token, which later calls send as a bearer header.
 */
#pragma once

#include "backend/localbackend.h"

#include <QNetworkAccessManager>
#include <QNetworkReply>
#include <QSignalSpy>
#include <QTest>

/// Calls the backend over HTTP and waits for the answer.
class Client {
public:
    struct Answer {
        int status;
        QByteArray body;
        QByteArray range;
        QUrl redirect;
        QJsonValue json() const { return server::parseJson(body); }
        // Numbers and booleans come back as text, and a missing field as an empty string.
        QString operator[](const char *key) const { return json()[QLatin1String(key)].toVariant().toString(); }
    };
    using Headers = QList<std::pair<QByteArray, QByteArray>>;

    explicit Client(const LocalBackend &backend) : m_url(backend.url()) {}

    Answer call(const QByteArray &method, const QString &path, const QByteArray &body = {}, const Headers &headers = {})
    {
        // A complete link, as the database may give it, is used as it stands.
        QNetworkRequest request(path.startsWith(u"http") ? QUrl(path) : QUrl(m_url + path));
        request.setHeader(QNetworkRequest::ContentTypeHeader, "application/json");
        request.setAttribute(QNetworkRequest::RedirectPolicyAttribute, QNetworkRequest::ManualRedirectPolicy);
        if (!token.isEmpty())
            request.setRawHeader("Authorization", "Bearer " + token.toUtf8());
        // Setting a header again replaces it, so a Content-Type passed here wins over the JSON
        // one.
        for (const auto &[name, value] : headers)
            request.setRawHeader(name, value);
        const std::unique_ptr<QNetworkReply> reply(
            method == "HEAD" ? m_network.head(request) : m_network.sendCustomRequest(request, method, body));
        // A reply that has finished already would not signal again, and the wait would last its
        // full minute.
        if (!reply->isFinished())
            QSignalSpy(reply.get(), &QNetworkReply::finished).wait(60'000); // on a busy machine
        // A connection closed by the server counts as status 0, even if a status had arrived.
        const bool brokenOff = reply->error() == QNetworkReply::RemoteHostClosedError;
        return {brokenOff ? 0 : reply->attribute(QNetworkRequest::HttpStatusCodeAttribute).toInt(), reply->readAll(),
            reply->rawHeader("Content-Range"), reply->attribute(QNetworkRequest::RedirectionTargetAttribute).toUrl()};
    }

    Answer post(const QString &path, const QJsonObject &body) { return call("POST", path, server::toJson(body)); }

    Answer signIn(const QString &email, const QString &password = QStringLiteral("secreta1"))
    {
        const Answer answer =
            post(QStringLiteral("/auth/v1/token?grant_type=password"), {{"email", email}, {"password", password}});
        // An answer without this field empties the token, so later calls go out signed out.
        token = answer["access_token"];
        return answer;
    }

    QString lastCode() { return call("GET", QStringLiteral("/outbox.json")).json()[0]["code"].toString(); }

    QString token;

private:
    QString m_url;
    QNetworkAccessManager m_network;
};
