#pragma once

#include <QFile>
#include <QHash>
#include <QJsonValue>
#include <QPointer>
#include <QTcpServer>
#include <QTcpSocket>

#include <functional>
#include <memory>

namespace server {

using HttpPairs = QList<std::pair<QString, QString>>;

struct HttpRequest {
    QByteArray method;
    QString path;
    HttpPairs query;
    QHash<QByteArray, QByteArray> headers; ///< names in lower case
    QByteArray body;

    QByteArray header(const char *name) const { return headers.value(name); }
    QString parameter(const QString &name) const;
    QJsonObject json() const; ///< refuses a body that is no JSON object

    static HttpPairs pairs(const QByteArray &encoded);
};

struct HttpResponse {
    int status = 200; ///< 0 breaks off
    QByteArray body;
    QList<std::pair<QByteArray, QByteArray>> headers;
    std::shared_ptr<QFile> file; ///< sent in place of the body
    qint64 fileLength = 0; ///< from the file's position

    static HttpResponse json(const QJsonValue &value, int status = 200);
    static HttpResponse page(const QByteArray &html, int status = 200);
    /// The page of another service that asks a person something. Its content is HTML; the first link stands out.
    static HttpResponse question(const QString &title, const QString &content);
};

/// HTTP/1.1 on the loopback address. Upgrades to a WebSocket are handed on untouched.
class HttpServer : public QTcpServer {
    Q_OBJECT

public:
    using Answer = std::function<void(const HttpResponse &)>; ///< may be called later
    using Handler = std::function<void(const HttpRequest &, const Answer &)>;

    explicit HttpServer(Handler handler) : m_handler(std::move(handler)) {}

    static constexpr qint64 largestBody = 64 << 20;

Q_SIGNALS:
    void upgradeRequested(QTcpSocket *socket); ///< the request is still unread

protected:
    void incomingConnection(qintptr descriptor) override;

private:
    friend class HttpConnection;
    Handler m_handler;
};

/// One client's requests, one after the other.
class HttpConnection : public QObject {
    Q_OBJECT

public:
    HttpConnection(HttpServer *server, QTcpSocket *socket);

private:
    void read();
    bool readHead();
    void refuse(int status);
    void send(const HttpResponse &response);
    void sendFile();

    HttpServer *m_server;
    QTcpSocket *m_socket;
    HttpRequest m_request;
    qint64 m_bodyLength = -1; ///< -1 while the head is awaited
    bool m_busy = false;
    bool m_close = false;
    bool m_headOnly = false;
    std::shared_ptr<QFile> m_file;
    qint64 m_fileLeft = 0;
};

} // namespace server
