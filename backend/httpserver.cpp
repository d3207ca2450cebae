/*
 * Reads HTTP requests from sockets, passes them to one handler and writes the answers. Each
 * connection takes turns: read() collects head and body, the handler answers at once or later,
 * send() writes the head, and sendFile() feeds out any file and ends the turn. Further requests
 * wait in the socket meanwhile. WebSocket upgrades leave this cycle with their bytes still unread.
 */
#include "httpserver.h"

#include "refusal.h"

#include <QJsonArray>
#include <QJsonDocument>
#include <QUrl>

using namespace Qt::StringLiterals;

namespace server {

namespace {

// Plus signs become spaces before the percent codes are decoded, so an encoded plus survives:
// `a%2Bb+c` gives `a+b c`.
QString decoded(QByteArray text)
{
    return QString::fromUtf8(QByteArray::fromPercentEncoding(text.replace('+', ' ')));
}

QByteArray reason(int status)
{
    switch (status) {
    case 200:
        return "OK";
    case 201:
        return "Created";
    case 204:
        return "No Content";
    case 206:
        return "Partial Content";
    case 302:
        return "Found";
    case 404:
        return "Not Found";
    }
    return status < 400 ? "Done" : "Refused";
}

// Splits at the first separator only: `a=b=c` gives `a` and `b=c`. Without a separator the second
// half is empty.
std::pair<QByteArray, QByteArray> halves(const QByteArray &text, char separator)
{
    const qsizetype at = text.indexOf(separator);
    return at < 0 ? std::pair(text, QByteArray()) : std::pair(text.left(at), text.mid(at + 1));
}

} // namespace

HttpPairs HttpRequest::pairs(const QByteArray &encoded)
{
    HttpPairs pairs;
    // Splitting comes before decoding, so an encoded `&` or `=` stays inside its value.
    for (const QByteArray &part : encoded.split('&')) {
        const auto [key, value] = halves(part, '=');
        if (!part.isEmpty())
            pairs.append({decoded(key), decoded(value)});
    }
    return pairs;
}

QString HttpRequest::parameter(const QString &name) const
{
    for (const auto &[key, value] : query)
        if (key == name)
            return value;
    return {};
}

QJsonObject HttpRequest::json() const
{
    // An empty body counts as an object without fields, while a JSON array or broken text is
    // refused.
    if (body.trimmed().isEmpty())
        return {};
    const auto document = QJsonDocument::fromJson(body);
    if (!document.isObject())
        throw Refusal{400, u"PGRST102"_s, u"Empty or invalid json"_s};
    return document.object();
}

HttpResponse HttpResponse::json(const QJsonValue &value, int status)
{
    // A JSON document holds an array or object at its top, so a plain value is wrapped in an array
    // and the brackets are cut off again: `[5]` becomes `5`.
    const QByteArray list = QJsonDocument(QJsonArray{value}).toJson(QJsonDocument::Compact);
    return {status, list.mid(1, list.size() - 2), {{"Content-Type", "application/json; charset=utf-8"}}};
}

HttpResponse HttpResponse::page(const QByteArray &html, int status)
{
    return {status, html,
        {{"Content-Type", "text/html; charset=utf-8"},
            {"Content-Security-Policy", "default-src 'none'; style-src 'unsafe-inline'"}}};
}

HttpResponse HttpResponse::question(const QString &title, const QString &content)
{
    // Both texts are filled in by a single arg() call, so a `%2` inside the title stays as it is.
    // Neither is escaped here; the caller must do that.
    return page(u"<!doctype html><html lang=\"es\"><meta charset=\"utf-8\"><title>%1</title><style>"
                "body{font:17px sans-serif;max-width:24rem;margin:15vh auto;text-align:center}"
                "a{display:inline-block;margin:.5rem;padding:.7rem 1.4rem;border:1px solid;border-radius:.5rem;"
                "text-decoration:none;color:#222}a:first-of-type{background:#222;color:#fff}</style>%2"_s.arg(title, content)
                    .toUtf8());
}

void HttpServer::incomingConnection(qintptr descriptor)
{
    auto *socket = new QTcpSocket(this);
    socket->setSocketDescriptor(descriptor);
    // A full buffer stops Qt from taking more off the network, which slows the sender down. It
    // must stay larger than the 64 KiB that readHead() may need to see at once.
    socket->setReadBufferSize(1 << 20);
    socket->setSocketOption(QAbstractSocket::LowDelayOption, 1);
    new HttpConnection(this, socket);
}

// The connection is a child of its socket, so deleting the socket after a disconnect deletes both.
HttpConnection::HttpConnection(HttpServer *server, QTcpSocket *socket) : QObject(socket), m_server(server), m_socket(socket)
{
    connect(socket, &QTcpSocket::readyRead, this, &HttpConnection::read);
    connect(socket, &QTcpSocket::bytesWritten, this, &HttpConnection::sendFile);
    connect(socket, &QTcpSocket::disconnected, socket, &QObject::deleteLater);
}

// Runs again as bytes arrive, carrying on with the head or body where it stopped. During an answer
// it returns at once and leaves the bytes in the socket.
void HttpConnection::read()
{
    if (m_busy || (m_bodyLength < 0 && !readHead()))
        return;
    QByteArray &body = m_request.body;
    const qsizetype had = body.size();
    body.reserve(m_bodyLength);
    // The body's size follows what has arrived: with length 10, 4 bytes held and 3 waiting, it
    // grows to 7. The next line cuts it back to what was really read, also when read() gives -1.
    body.resize(std::min(m_bodyLength, had + m_socket->bytesAvailable()));
    body.resize(had + std::max(0ll, m_socket->read(body.data() + had, body.size() - had)));
    if (body.size() < m_bodyLength)
        return;
    // The state is set before the handler is called, because the handler may answer within the
    // call. Moving the request out leaves an empty one for the next turn.
    m_busy = true;
    m_bodyLength = -1;
    // The client may be gone by the time a late answer comes; the pointer is then null and the
    // answer is dropped.
    const QPointer<HttpConnection> self(this);
    m_server->m_handler(std::exchange(m_request, {}), [self](const HttpResponse &response) {
        if (self)
            self->send(response);
    });
}

bool HttpConnection::readHead()
{
    constexpr qint64 largestHead = 64 << 10;
    // Peeking leaves the bytes in place, so an incomplete head is looked at afresh next time and
    // an upgrade request can be handed on whole.
    const QByteArray seen = m_socket->peek(largestHead);
    const qsizetype end = seen.indexOf("\r\n\r\n");
    if (end < 0) {
        if (seen.size() == largestHead)
            refuse(431);
        return false;
    }
    const QByteArrayList lines = seen.left(end).split('\n');
    const QByteArrayList first = lines.first().trimmed().split(' ');
    if (first.size() != 3) {
        refuse(400);
        return false;
    }
    // Assigning only the method also clears path, query, headers and body.
    m_request = {first[0]};
    for (const QByteArray &line : lines.mid(1)) {
        const auto [name, value] = halves(line, ':');
        m_request.headers[name.toLower()] = value.trimmed();
    }
    // A page of the open web must not reach this server through a name that points here.
    const QByteArray host = m_request.header("host").split(':').first();
    // The port is already cut off, so `localhost:8080` passes. A request without a Host header is
    // refused.
    if (host != "127.0.0.1" && host != "localhost") {
        refuse(403);
        return false;
    }
    if (m_request.header("upgrade").toLower() == "websocket") {
        // This cuts the socket's signals, not its network connection. It also undoes the deletion
        // on disconnect, so whoever takes the signal must look after the socket.
        m_socket->disconnect();
        Q_EMIT m_server->upgradeRequested(m_socket);
        deleteLater();
        return false;
    }
    m_socket->skip(end + 4);
    // The query is split off before decoding, so an encoded question mark stays in the path.
    const auto [path, query] = halves(first[1], '?');
    m_request.path = QString::fromUtf8(QByteArray::fromPercentEncoding(path));
    m_request.query = HttpRequest::pairs(query);
    m_headOnly = m_request.method == "HEAD";
    m_close = m_request.header("connection").toLower() == "close" || first[2] == "HTTP/1.0";
    // Without a Content-Length this is 0, and the request is complete with its head. Chunked
    // bodies aren't read, hence the 411 below.
    m_bodyLength = m_request.header("content-length").toLongLong();
    if (m_request.headers.contains("transfer-encoding"))
        refuse(411);
    else if (m_bodyLength < 0 || m_bodyLength > HttpServer::largestBody)
        refuse(413);
    else {
        // Such a client holds its body back until it gets this interim reply.
        if (m_request.headers.contains("expect"))
            m_socket->write("HTTP/1.1 100 Continue\r\n\r\n");
        return true;
    }
    return false;
}

void HttpConnection::refuse(int status)
{
    // Busy stops further reading and lets sendFile() end the turn; close then ends the connection,
    // since the rest of the input was never sorted into requests.
    m_busy = m_close = true;
    send({status});
}

void HttpConnection::send(const HttpResponse &response)
{
    // A HEAD request still gets this length, though neither body nor file follows.
    const qint64 length = response.file ? response.fileLength : response.body.size();
    if (response.status == 0) {
        // Without a beginning the client's HTTP library would quietly ask again.
        m_socket->write("HTTP/1.1 200 OK\r\nContent-Length: 1\r\n\r\n");
        return m_socket->disconnectFromHost();
    }
    QByteArray head = "HTTP/1.1 " + QByteArray::number(response.status) + ' ' + reason(response.status) + "\r\n";
    if (response.status != 204)
        head += "Content-Length: " + QByteArray::number(length) + "\r\n";
    for (const auto &[name, value] : response.headers)
        head += name + ": " + value + "\r\n";
    if (m_close)
        head += "Connection: close\r\n";
    m_socket->write(head + "\r\n" + (m_headOnly ? QByteArray() : response.body));
    m_file = m_headOnly ? nullptr : response.file;
    m_fileLeft = m_file ? response.fileLength : 0;
    // Needed without a file too, because this is where the turn ends.
    sendFile();
}

void HttpConnection::sendFile()
{
    constexpr qint64 piece = 256 << 10;
    // Called again whenever the socket has written something. It tops the queue up only below 256
    // KiB, so less than 512 KiB of a file waits in memory.
    while (m_fileLeft > 0 && m_socket->bytesToWrite() < piece) {
        const QByteArray bytes = m_file->read(std::min(piece, m_fileLeft));
        // The length was already promised in the head, so a file that ends early or can't be read
        // breaks the connection instead of passing as complete.
        if (bytes.isEmpty())
            return m_socket->abort();
        m_fileLeft -= bytes.size();
        m_socket->write(bytes);
    }
    if (m_fileLeft > 0 || !m_busy)
        return;
    m_file.reset();
    m_busy = false;
    // Bytes that came during the answer raise no new readyRead, so read() must be called for them.
    // Queuing the call keeps a row of waiting requests from nesting ever deeper.
    if (m_close)
        m_socket->disconnectFromHost();
    else if (m_socket->bytesAvailable())
        QMetaObject::invokeMethod(this, &HttpConnection::read, Qt::QueuedConnection);
}

} // namespace server
