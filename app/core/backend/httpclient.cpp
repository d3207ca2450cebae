#include "httpclient.h"

#include "backenderror.h"
#include "config.h"

#include <QCoroNetworkReply>
#include <QFile>
#include <QHostAddress>
#include <QHttpMultiPart>

namespace {

constexpr int transferTimeout = 30'000; // without a byte either way

void requireAllowed(const QUrl &url)
{
    const QString host = url.host();
    const bool safe = url.scheme() == "https" || host == "localhost" || QHostAddress(host).isLoopback();
    if (!safe || !config().allows(url))
        throw BackendError(BackendError::Kind::State, "host_not_allowed", "Host " + host + " no está en la allowlist de SecureHttpService");
}

/// A stretch of a file, read only as it is sent.
class FileStretch : public QIODevice
{
public:
    FileStretch(const QString &path, qint64 offset, qint64 length)
        : m_file(path)
        , m_offset(offset)
    {
        if (m_file.open(QIODevice::ReadOnly)) {
            const qint64 rest = m_file.size() - offset;
            m_length = length < 0 ? rest : length;
            if (offset >= 0 && m_length <= rest)
                open(QIODevice::ReadOnly | QIODevice::Unbuffered);
        }
    }

    qint64 size() const override { return m_length; }

protected:
    qint64 readData(char *data, qint64 most) override
    {
        if (pos() >= m_length)
            return 0;
        if (!m_file.seek(m_offset + pos()))
            return -1;
        const qint64 read = m_file.read(data, std::min(most, m_length - pos()));
        return read == 0 ? -1 : read; // the file has become shorter since
    }
    qint64 writeData(const char *, qint64) override { return -1; }

private:
    QFile m_file;
    qint64 m_offset;
    qint64 m_length = 0;
};

QIODevice *openStretch(const QString &path, qint64 offset = 0, qint64 length = -1)
{
    auto file = std::make_unique<FileStretch>(path, offset, length);
    if (!file->isOpen()) {
        throw BackendError(BackendError::Kind::State, "file_unreadable",
            ErrorTexts::tr("No se pudo leer el archivo."));
    }
    return file.release();
}

struct LaterDeleter {
    void operator()(QObject *object) const { object->deleteLater(); }
};

/// With a file, the body of a status 200 goes there as it comes; the answer keeps the rest.
Task<HttpAnswer> answerOf(QNetworkReply *started, Transfer transfer, QFile *file = nullptr)
{
    const std::unique_ptr<QNetworkReply, LaterDeleter> reply(started);
    if (transfer.progress) {
        const auto report = [progress = transfer.progress](qint64 done, qint64 total) {
            if (total > 0)
                progress(done, total);
        };
        const bool receives = reply->operation() == QNetworkAccessManager::GetOperation;
        QObject::connect(started, receives ? &QNetworkReply::downloadProgress : &QNetworkReply::uploadProgress, started, report);
    }

    std::optional<BackendError> refusal;
    QObject::connect(started, &QNetworkReply::redirected, started, [started, &refusal](const QUrl &url) {
        try {
            requireAllowed(url);
            Q_EMIT started->redirectAllowed();
        } catch (const BackendError &error) {
            refusal = error;
            started->abort();
        }
    });

    if (file) {
        QObject::connect(started, &QNetworkReply::readyRead, started, [started, file] {
            if (started->attribute(QNetworkRequest::HttpStatusCodeAttribute) == 200 && file->write(started->readAll()) < 0)
                started->abort();
        });
    }

    {
        std::stop_callback end(transfer.stop, [started] { started->abort(); });
        co_await started;
    }

    if (refusal)
        throw *refusal;
    if (transfer.stop.stop_requested()) {
        throw BackendError(BackendError::Kind::State, "aborted",
            ErrorTexts::tr("La transferencia se canceló."));
    }
    if (file && file->error() != QFile::NoError)
        throw BackendError(BackendError::Kind::State, "file_unwritable", file->errorString());
    const auto error = reply->error();
    const int status = reply->attribute(QNetworkRequest::HttpStatusCodeAttribute).toInt();
    // Qt has an error for every refusing status, among those of its own troubles.
    const bool complete = error == QNetworkReply::NoError || error == QNetworkReply::ProtocolInvalidOperationError
        || (error > 200 && error < 300) || error > 400;
    if (!complete || status == 0)
        throw BackendError(BackendError::Kind::Connection, {}, reply->errorString(), status);
    co_return HttpAnswer{status, reply->readAll(), reply->rawHeaderPairs()};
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

HttpClient::HttpClient()
{
    m_network.setTransferTimeout(transferTimeout);
    m_network.setRedirectPolicy(QNetworkRequest::UserVerifiedRedirectPolicy);
    m_network.setAutoDeleteReplies(false);
}

Task<HttpAnswer> HttpClient::get(const QNetworkRequest &request)
{
    requireAllowed(request.url());
    co_return co_await answerOf(m_network.get(request), {});
}

Task<HttpAnswer> HttpClient::send(const QByteArray &method, const QNetworkRequest &request, const QByteArray &body, const Transfer &transfer)
{
    requireAllowed(request.url());
    // An answer to HEAD has a length and no body, which a request of an unknown kind would wait for.
    co_return co_await answerOf(method == "HEAD" ? m_network.head(request) : m_network.sendCustomRequest(request, method, body), transfer);
}

Task<HttpAnswer> HttpClient::sendForm(const QNetworkRequest &request, const HttpForm &form, const Transfer &transfer)
{
    requireAllowed(request.url());
    const auto quoted = [](QString text) { return '"' + text.replace('"', "%22").replace('\r', "%0D").replace('\n', "%0A") + '"'; };
    auto parts = std::make_unique<QHttpMultiPart>(QHttpMultiPart::FormDataType);
    for (const auto &[name, value] : form.fields) {
        QHttpPart part;
        part.setRawHeader("Content-Disposition", ("form-data; name=" + quoted(name)).toUtf8());
        part.setBody(value.toUtf8());
        parts->append(part);
    }
    if (form.file) {
        const HttpForm::File &file = *form.file;
        QHttpPart part;
        part.setRawHeader("Content-Disposition", ("form-data; name=" + quoted(file.field) + "; filename=" + quoted(file.name)).toUtf8());
        part.setRawHeader("Content-Type", file.contentType.isEmpty() ? "application/octet-stream" : file.contentType.toUtf8());
        if (file.path.isEmpty()) {
            part.setBody(file.data);
        } else {
            QIODevice *body = openStretch(file.path);
            body->setParent(parts.get());
            part.setBodyDevice(body);
        }
        parts->append(part);
    }
    QNetworkReply *reply = m_network.post(request, parts.get());
    parts.release()->setParent(reply);
    co_return co_await answerOf(reply, transfer);
}

Task<HttpAnswer> HttpClient::sendFile(const QByteArray &method, const QNetworkRequest &request, const QString &path, qint64 offset,
    qint64 length, const Transfer &transfer)
{
    requireAllowed(request.url());
    QIODevice *body = openStretch(path, offset, length);
    QNetworkReply *reply = m_network.sendCustomRequest(request, method, body);
    body->setParent(reply);
    co_return co_await answerOf(reply, transfer);
}

Task<> HttpClient::download(const QNetworkRequest &request, const QString &path, const Transfer &transfer)
{
    requireAllowed(request.url());
    QFile file(path);
    if (!file.open(QIODevice::WriteOnly | QIODevice::Truncate))
        throw BackendError(BackendError::Kind::State, "file_unwritable", file.errorString());
    try {
        const HttpAnswer answer = co_await answerOf(m_network.get(request), transfer, &file);
        if (answer.status != 200)
            throw BackendError(BackendError::Kind::State, "http_status", "HTTP " + QString::number(answer.status), answer.status);
        if (file.write(answer.body) < 0 || !file.flush())
            throw BackendError(BackendError::Kind::State, "file_unwritable", file.errorString());
    } catch (...) {
        file.remove();
        throw;
    }
}
