#include "httpclient.h"

#include "backenderror.h"
#include "clock.h"
#include "config.h"
#include "refusal.h"
#include "replacefile.h"

#include <QBuffer>
#include <QCoroNetworkReply>
#include <QFile>
#include <QHostAddress>
#include <QHttpMultiPart>
#include <QTimer>

namespace {

constexpr int longestIdle = 25; // seconds
constexpr int longestSilence = 8; // seconds
constexpr char heardAt[] = "heardAt";

void requireAllowed(const QUrl &url)
{
    const QString host = url.host();
    const bool safe = url.scheme() == "https" || host == "localhost" || QHostAddress(host).isLoopback();
    if (!safe || !config().allows(url))
        throw BackendError(
            BackendError::Kind::State, "host_not_allowed", "Host " + host + " no está en la allowlist de SecureHttpService");
}

/// What a request sends, read as it goes out. It goes out once: when a connection breaks, Qt would send it again by
/// itself, even an order that has arrived.
class Body : public QIODevice {
public:
    explicit Body(std::unique_ptr<QIODevice> source, qint64 offset = 0, qint64 length = -1)
        : m_source(std::move(source)), m_offset(offset)
    {
        if (!m_source->open(QIODevice::ReadOnly))
            return;
        const qint64 rest = m_source->size() - offset;
        m_length = length < 0 ? rest : length;
        if (offset >= 0 && m_length >= 0 && m_length <= rest)
            open(QIODevice::ReadOnly | QIODevice::Unbuffered);
    }

    qint64 size() const override { return m_length; }
    bool reset() override { return pos() == 0; }
    /// The disk didn't give what it has.
    bool isBroken() const { return m_isBroken; }

protected:
    qint64 readData(char *data, qint64 most) override
    {
        if (pos() >= m_length)
            return 0;
        if (m_source->pos() != m_offset + pos() && !m_source->seek(m_offset + pos()))
            return -1;
        const qint64 read = m_source->read(data, std::min(most, m_length - pos()));
        m_isBroken = read < 0;
        return read == 0 ? -1 : read; // the file has become shorter since
    }
    qint64 writeData(const char *, qint64) override { return -1; }

private:
    const std::unique_ptr<QIODevice> m_source;
    const qint64 m_offset;
    qint64 m_length = 0;
    bool m_isBroken = false;
};

Refusal unreadable()
{
    return {"file_unreadable", ErrorTexts::tr("No se pudo leer el archivo.")};
}

Refusal unwritable(const QFile &file)
{
    return {"file_unwritable", whyNotWritten(file)};
}

Body *bodyOf(const QByteArray &data)
{
    auto buffer = std::make_unique<QBuffer>();
    buffer->setData(data);
    return new Body(std::move(buffer));
}

Body *bodyOf(const QString &path, qint64 offset = 0, qint64 length = -1)
{
    auto body = std::make_unique<Body>(std::make_unique<QFile>(path), offset, length);
    if (!body->isOpen())
        throw unreadable();
    return body.release();
}

QNetworkReply *sendBody(QNetworkAccessManager &network, const QByteArray &method, const QNetworkRequest &request, Body *body)
{
    QNetworkReply *reply = network.sendCustomRequest(request, method, body);
    body->setParent(reply);
    return reply;
}

/// A full disk may still take a part.
bool writeAll(QFile &file, const QByteArray &data)
{
    return file.write(data) == data.size();
}

/// A request that never went out: when one connection breaks, Qt gives up all that wait for a free one.
struct Unsent : BackendError {
    using BackendError::BackendError;
};

/// Speaks HTTP/1.1 alone. Over HTTP/2 Qt 6.4 fails what it has just sent when the server ends a connection in good order, and
/// the video service knows its headers by their capitals.
class Network : public QNetworkAccessManager {
protected:
    QNetworkReply *createRequest(Operation operation, const QNetworkRequest &request, QIODevice *body) override
    {
        QNetworkRequest sent = request;
        sent.setAttribute(QNetworkRequest::Http2AllowedAttribute, false);
        return QNetworkAccessManager::createRequest(operation, sent, body);
    }
};

struct LaterDeleter {
    void operator()(QObject *object) const { object->deleteLater(); }
};

/// With a file, the body of a status 200 goes there as it comes; the answer keeps the rest. `sent` is what was read from a
/// disk.
Task<HttpAnswer> answerOf(QNetworkReply *started, Transfer transfer, QFile *file = nullptr, const Body *sent = nullptr)
{
    const std::unique_ptr<QNetworkReply, LaterDeleter> reply(started);
    // Also the end of all connections to what stands here, since the reply lives on for a moment. Qt's own would begin anew with
    // every few kilobytes that are sent.
    QTimer silence;
    silence.setInterval(transfer.longestSilence);
    QObject::connect(&silence, &QTimer::timeout, started, &QNetworkReply::abort, Qt::QueuedConnection);
    const auto hear = [started, &silence] {
        started->setProperty(heardAt, Clock::now());
        if (started->request().transferTimeout() == 0)
            silence.start();
    };
    hear();
    QObject::connect(started, &QNetworkReply::uploadProgress, &silence, hear);
    QObject::connect(started, &QNetworkReply::downloadProgress, &silence, hear);
    if (transfer.progress) {
        const auto report = [progress = transfer.progress](qint64 done, qint64 total) {
            if (total != 0) // as it says when there was nothing to send; -1 is an unknown length
                progress(done, total);
        };
        const bool receives = reply->operation() == QNetworkAccessManager::GetOperation;
        QObject::connect(started, receives ? &QNetworkReply::downloadProgress : &QNetworkReply::uploadProgress, started, report);
    }

    std::exception_ptr refusal;
    QObject::connect(
        started, &QNetworkReply::downloadProgress, &silence, [started, &refusal, largest = transfer.largest](qint64 done) {
            if (done <= largest)
                return;
            refusal = std::make_exception_ptr(Refusal("too_large", ErrorTexts::tr("El archivo es demasiado grande.")));
            started->abort();
        });
    QObject::connect(started, &QNetworkReply::redirected, &silence, [started, &refusal](const QUrl &url) {
        try {
            requireAllowed(url);
            Q_EMIT started->redirectAllowed();
        } catch (const BackendError &) {
            refusal = std::current_exception();
            started->abort();
        }
    });

    bool isSent = false;
    QObject::connect(started, &QNetworkReply::requestSent, &silence, [&isSent] { isSent = true; });
    bool isWritten = true;
    if (file) {
        QObject::connect(started, &QNetworkReply::readyRead, &silence, [started, file, &isWritten] {
            if (started->attribute(QNetworkRequest::HttpStatusCodeAttribute) != 200 || !isWritten)
                return;
            isWritten = writeAll(*file, started->readAll());
            if (!isWritten)
                started->abort();
        });
    }

    {
        std::stop_callback end(transfer.stop, [started] { started->abort(); });
        co_await started;
    }

    if (refusal)
        std::rethrow_exception(refusal);
    if (transfer.stop.stop_requested())
        throw Refusal("aborted", ErrorTexts::tr("La transferencia se canceló."));
    if (sent && sent->isBroken())
        throw unreadable(); // it looks like a lost connection
    if (!isWritten)
        throw unwritable(*file);
    const auto error = reply->error();
    const int status = reply->attribute(QNetworkRequest::HttpStatusCodeAttribute).toInt();
    // Qt has an error for every refusing status, among those of its own troubles.
    const bool complete = error == QNetworkReply::NoError || error == QNetworkReply::ProtocolInvalidOperationError ||
        (error > 200 && error < 300) || error > 400;
    const auto *body = reply->findChild<QIODevice *>({}, Qt::FindDirectChildrenOnly);
    if (error == QNetworkReply::RemoteHostClosedError && !isSent && (!body || body->pos() == 0))
        throw Unsent(BackendError::Kind::Connection, {}, reply->errorString());
    if (!complete || status == 0)
        throw BackendError(BackendError::Kind::Connection, {}, reply->errorString(), status);
    co_return HttpAnswer{status, reply->readAll(), reply->rawHeaderPairs()};
}

/// The same for what `start` sends, which it does once more when it never went out.
template <class Start> Task<HttpAnswer> answerOf(Start start, Transfer transfer)
{
    try {
        co_return co_await answerOf(start(), transfer);
    } catch (const Unsent &) {
    }
    co_return co_await answerOf(start(), transfer);
}

}

QByteArray HttpAnswer::header(QByteArrayView name) const
{
    for (const auto &[key, value] : headers) {
        if (key.compare(name, Qt::CaseInsensitive) == 0)
            return value;
    }
    return {};
}

static bool isSilent(const QNetworkReply *reply, const QDateTime &now)
{
    return reply->isRunning() && reply->property(heardAt).toDateTime().secsTo(now) > longestSilence;
}

bool HttpClient::hasRested() const
{
    return m_lastRequest.secsTo(Clock::now()) > longestIdle;
}

bool HttpClient::eventFilter(QObject *, QEvent *event)
{
    const bool moves = event->type() == QEvent::MouseMove || event->type() == QEvent::KeyPress;
    if (moves && m_network && hasRested()) {
        const QUrl &url = config().backendUrl;
        QNetworkAccessManager &network = networkFor(QNetworkRequest(url));
        if (url.scheme() == "https")
            network.connectToHostEncrypted(url.host(), quint16(url.port(443)));
        else
            network.connectToHost(url.host(), quint16(url.port(80)));
    }
    return false;
}

HttpClient::Network HttpClient::makeNetwork()
{
    std::erase_if(m_left, [](const Network &left) { return left->findChildren<QNetworkReply *>().isEmpty(); });
    auto network = std::make_unique<::Network>();
    network->setRedirectPolicy(QNetworkRequest::UserVerifiedRedirectPolicy);
    network->setAutoDeleteReplies(false);
    return network;
}

QNetworkAccessManager &HttpClient::networkFor(const QNetworkRequest &request)
{
    requireAllowed(request.url());
    // A connection may be dead, after a long rest or since a train's tunnel, and only a new one is sure to answer.
    const QDateTime now = Clock::now();
    if (!m_network || hasRested() ||
        std::ranges::any_of(m_network->findChildren<QNetworkReply *>(), [&now](auto *reply) { return isSilent(reply, now); })) {
        // What still runs on the old one may yet end well.
        if (Network old = std::exchange(m_network, makeNetwork()))
            m_left.push_back(std::move(old));
    }
    m_lastRequest = now;
    return *m_network;
}

QNetworkAccessManager &HttpClient::networkForFile(const QNetworkRequest &request)
{
    requireAllowed(request.url());
    return *m_left.emplace_back(makeNetwork());
}

Task<HttpAnswer> HttpClient::get(const QNetworkRequest &request, const Transfer &transfer)
{
    return answerOf([this, request] { return networkFor(request).get(request); }, transfer);
}

Task<HttpAnswer> HttpClient::send(
    const QByteArray &method, const QNetworkRequest &request, const QByteArray &body, const Transfer &transfer)
{
    const auto start = [=, this] {
        QNetworkAccessManager &network = networkFor(request);
        // An answer to HEAD has a length and no body, which a request of an unknown kind would wait for.
        return method == "HEAD" ? network.head(request)
            : body.isEmpty()    ? network.sendCustomRequest(request, method)
                                : sendBody(network, method, request, bodyOf(body));
    };
    return answerOf(start, transfer);
}

Task<HttpAnswer> HttpClient::sendForm(const QNetworkRequest &request, const HttpForm &form, const Transfer &transfer)
{
    QNetworkAccessManager &network = networkForFile(request);
    const auto quoted = [](QString text) {
        return '"' + text.replace('"', "%22").replace('\r', "%0D").replace('\n', "%0A") + '"';
    };
    auto parts = std::make_unique<QHttpMultiPart>(QHttpMultiPart::FormDataType);
    for (const auto &[name, value] : form.fields) {
        QHttpPart part;
        part.setRawHeader("Content-Disposition", ("form-data; name=" + quoted(name)).toUtf8());
        part.setBody(value.toUtf8());
        parts->append(part);
    }
    const Body *sent = nullptr;
    if (form.file) {
        const HttpForm::File &file = *form.file;
        QHttpPart part;
        part.setRawHeader(
            "Content-Disposition", ("form-data; name=" + quoted(file.field) + "; filename=" + quoted(file.name)).toUtf8());
        part.setRawHeader("Content-Type", file.contentType.isEmpty() ? "application/octet-stream" : file.contentType.toUtf8());
        Body *body = file.path.isEmpty() ? bodyOf(file.data) : bodyOf(file.path);
        body->setParent(parts.get());
        part.setBodyDevice(body);
        parts->append(part);
        sent = body;
    }
    QNetworkReply *reply = network.post(request, parts.get());
    parts.release()->setParent(reply);
    co_return co_await answerOf(reply, transfer, nullptr, sent);
}

Task<HttpAnswer> HttpClient::sendFile(const QByteArray &method, const QNetworkRequest &request, const QString &path,
    qint64 offset, qint64 length, const Transfer &transfer)
{
    QNetworkAccessManager &network = networkFor(request);
    Body *body = bodyOf(path, offset, length);
    co_return co_await answerOf(sendBody(network, method, request, body), transfer, nullptr, body);
}

Task<> HttpClient::download(QNetworkRequest request, QString path, Transfer transfer)
{
    QNetworkAccessManager &network = networkForFile(request);
    QFile file(path);
    if (!file.open(QIODevice::WriteOnly | QIODevice::Truncate))
        throw unwritable(file);
    try {
        const HttpAnswer answer = co_await answerOf(network.get(request), transfer, &file);
        if (answer.status != 200)
            throw BackendError(BackendError::Kind::State, "http_status", {}, answer.status);
        if (!writeAll(file, answer.body) || !file.flush())
            throw unwritable(file);
    } catch (...) {
        file.close(); // remove() alone gives up when the last bytes do not fit
        QFile::remove(path);
        throw;
    }
}

#include "moc_httpclient.cpp"
