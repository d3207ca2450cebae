/*
 * Sends a video file to the video service in pieces over the tus protocol, so a broken upload goes
 * on where it ended. requestVideoUpload() gets a grant with the endpoint and its authorization
 * headers from the backend. sendVideo() then creates the upload, asks for its offset when
 * resuming, and sends piece after piece until the offset reaches the size. The url and offset live
 * in the shared VideoTransfer, so a later call with the same object resumes. Errors carry a code
 * and status by which mayPass() decides between another attempt and giving up.
 */
#include "videotransfer.h"

#include "applog.h"
#include "backendclient.h"
#include "config.h"
#include "refusal.h"
#include "refusedanswer.h"
#include "shared.h"

#include <QCoroTimer>

using namespace std::chrono_literals;

namespace {

constexpr int mostFailures = 6;
constexpr std::chrono::milliseconds longestPause = 30s;

struct Texts {
    Q_DECLARE_TR_FUNCTIONS(VideoTransfer)
};

BackendError failure(const char *code, const QString &text, int status = 0)
{
    return {BackendError::Kind::State, code, text, status};
}

const RefusalTexts refusals{"VideoTransfer",
    {
        {"quota_exceeded",
            QT_TRANSLATE_NOOP("VideoTransfer",
                "No hay espacio de almacenamiento suficiente para este video. Liberá espacio o pedí "
                "que amplíen tu cuota.")},
        {"rate_limited",
            QT_TRANSLATE_NOOP("VideoTransfer", "Llegaste al máximo de subidas por hora. Esperá unos minutos y reintentá.")},
        {"too_many_pending_uploads",
            QT_TRANSLATE_NOOP(
                "VideoTransfer", "Tenés varias subidas sin terminar. Esperá a que terminen o eliminalas y reintentá.")},
        {"file_too_large", QT_TRANSLATE_NOOP("VideoTransfer", "El archivo es demasiado grande.")},
        {"invalid_file_size", QT_TRANSLATE_NOOP("VideoTransfer", "No se pudo leer el tamaño del archivo.")},
        {"folder_not_found", QT_TRANSLATE_NOOP("VideoTransfer", "La carpeta de destino ya no existe.")},
        {"folder_not_owned", QT_TRANSLATE_NOOP("VideoTransfer", "La carpeta de destino no es tuya.")},
        {"course_not_found", QT_TRANSLATE_NOOP("VideoTransfer", "El curso ya no existe.")},
        {"not_owner", QT_TRANSLATE_NOOP("VideoTransfer", "No tenés permiso para subir videos a este curso.")},
        {"quota_check_failed",
            QT_TRANSLATE_NOOP("VideoTransfer", "No se pudo verificar tu espacio de almacenamiento. Reintentá en unos minutos.")},
    }};

// The server's own message goes first for the codes in saidBetter, if it has one fit for people:
// quota_exceeded may thus show it, while not_owner shows the text of the table. An unknown code is
// named, and without a code the status is.
QString refusedGrantText(const BackendError &error)
{
    static const QStringList saidBetter{"quota_exceeded", "rate_limited", "too_many_pending_uploads", "file_too_large"};
    const QString said = textForPeople(error.message), known = refusals.find(error);
    if (!known.isEmpty())
        return said.isEmpty() || !saidBetter.contains(error.code) ? known : said;
    return error.code.isEmpty() ? Texts::tr("No se pudo iniciar la subida (error %1).").arg(error.status)
                                : Texts::tr("No se pudo iniciar la subida (%1).").arg(error.code);
}

bool isUploadAddress(const QUrl &url)
{
    const QString host = url.host();
    // The dot before the domain keeps foreign names out: with cdnDomain example.net, x.example.net
    // passes and myexample.net doesn't.
    return config().isSecure(url) && (host == config().cdnUploadHost || host.endsWith('.' + config().cdnDomain));
}

VideoUploadGrant parseGrant(const QJsonObject &answer)
{
    const QJsonObject target = answer["tus"].toObject();
    if (target.isEmpty()) {
        throw failure("invalid_response",
            Texts::tr("El servidor no devolvió los datos de subida. Actualizá la app o reintentá más tarde."));
    }
    const QUrl endpoint(target["endpoint"].toString());
    if (!isUploadAddress(endpoint))
        throw failure("endpoint_not_allowed", Texts::tr("Endpoint de subida no permitido."));
    // Ids may come as numbers or texts; through a variant both 42 and "42" become the text 42.
    const auto text = [&target](const char *key) { return target[QLatin1String(key)].toVariant().toString().toUtf8(); };
    return {
        .videoId = answer["video_id"].toString(),
        .deliveryId = answer["bunny_video_id"].toString(),
        .deliveryHost = answer["cdn_hostname"].toString(),
        .endpoint = endpoint,
        .authorization = {{"AuthorizationSignature", text("authorization_signature")},
            {"AuthorizationExpire", QByteArray::number(target["authorization_expire"].toInteger())},
            {"VideoId", text("video_id")}, {"LibraryId", text("library_id")}},
    };
}

QByteArray contentType(const QString &path)
{
    static const QHash<QString, QByteArray> types{{"mp4", "video/mp4"}, {"m4v", "video/x-m4v"}, {"mov", "video/quicktime"},
        {"webm", "video/webm"}, {"mkv", "video/x-matroska"}, {"avi", "video/x-msvideo"}, {"wmv", "video/x-ms-wmv"}};
    return types.value(QFileInfo(path).suffix().toLower(), "application/octet-stream");
}

BackendError refused(const QString &what, int status)
{
    QString why = Texts::tr("el servidor de video respondió %1.").arg(status);
    if (status == 401 || status == 403)
        why = Texts::tr("la autorización de subida venció o no es válida. Reintentá la subida.");
    else if (status == 404 || status == 410)
        why = Texts::tr("la subida ya no existe en el servidor. Reintentá la subida.");
    else if (status == 413)
        why = Texts::tr("el archivo es demasiado grande para el servidor de video.");
    else if (status == 507)
        why = Texts::tr("el servidor de video no tiene más lugar.");
    return failure("upload_refused", Texts::tr("No se pudo %1: %2").arg(what, why), status);
}

/// Whether another attempt may go better.
bool mayPass(const BackendError &error)
{
    // Tested first, as a refused creation keeps its status and a 503 would pass below.
    if (error.code == "not_created")
        return false;
    // A 401 or 404 won't change by repeating, while no_progress and invalid_offset may clear up
    // once the offset has been asked again.
    return error.kind == BackendError::Kind::Connection || error.status == 423 || error.status == 429 || error.status >= 500 ||
        error.code == "no_progress" || error.code == "invalid_offset";
}

QNetworkRequest requestTo(const QUrl &url, const VideoUploadGrant &grant)
{
    QNetworkRequest request(url);
    // Redirects aren't followed, as their target would get the headers without passing
    // isUploadAddress(); a 3xx status ends as a refusal.
    request.setAttribute(QNetworkRequest::RedirectPolicyAttribute, QNetworkRequest::ManualRedirectPolicy);
    for (const auto &[name, value] : grant.authorization)
        request.setRawHeader(name, value);
    request.setRawHeader("Tus-Resumable", "1.0.0");
    return request;
}

Task<> create(VideoTransfer &upload, Transfer transfer)
{
    transfer.longestSilence = 60s;
    QNetworkRequest request = requestTo(upload.grant.endpoint, upload.grant);
    request.setHeader(QNetworkRequest::ContentLengthHeader, 0);
    request.setRawHeader("Upload-Length", QByteArray::number(upload.size));
    // tus wants pairs of key and Base64 value with commas between them, so names with spaces or
    // accents get through.
    request.setRawHeader("Upload-Metadata",
        "filetype " + contentType(upload.path).toBase64() + ",title " + QFileInfo(upload.path).fileName().toUtf8().toBase64());
    const HttpAnswer answer = co_await shared<HttpClient>().send("POST", request, {}, transfer);
    if (answer.status != 201) {
        BackendError error = refused(Texts::tr("crear la subida"), answer.status);
        error.code = "not_created";
        throw error;
    }
    const QString place = QString::fromUtf8(answer.header("Location"));
    if (place.isEmpty())
        throw failure("invalid_response", Texts::tr("El servidor de video no devolvió la dirección de la subida."));
    // Location may be relative to the endpoint. Resolving may also lead to another host, hence the
    // second check.
    const QUrl url = upload.grant.endpoint.resolved(QUrl(place));
    if (!isUploadAddress(url))
        throw failure("invalid_response", Texts::tr("El servidor de video devolvió una dirección no permitida."));
    // Set last: a non-empty url tells sendVideo() that the upload exists and can be resumed.
    upload.url = url;
}

Task<qint64> askOffset(VideoTransfer &upload, Transfer transfer)
{
    const HttpAnswer answer = co_await shared<HttpClient>().send("HEAD", requestTo(upload.url, upload.grant), {}, transfer);
    if (answer.status != 200 && answer.status != 204)
        throw refused(Texts::tr("retomar la subida"), answer.status);
    bool isNumber = false;
    const qint64 offset = answer.header("Upload-Offset").toLongLong(&isNumber);
    // A missing header isn't a number either. An offset equal to the size is fine: everything has
    // arrived.
    if (!isNumber || offset < 0 || offset > upload.size)
        throw failure("invalid_offset", Texts::tr("El servidor de video respondió un estado de subida inválido."), answer.status);
    co_return offset;
}

Task<> sendPiece(VideoTransfer &upload, Transfer transfer)
{
    // The last piece is shorter: with pieces of 8, a size of 20 and start 16 it has 4 bytes.
    const qint64 start = upload.offset, length = std::min(upload.pace.piece, upload.size - start);
    QNetworkRequest request = requestTo(upload.url, upload.grant);
    request.setRawHeader("Upload-Offset", QByteArray::number(start));
    request.setHeader(QNetworkRequest::ContentTypeHeader, "application/offset+octet-stream");
    // Progress counts within the piece; adding start makes it the whole file's: 3 bytes into a
    // piece from 16 are 19.
    const Transfer piece{.progress =
                             [&transfer, &upload, start](qint64 done, qint64) {
                                 if (transfer.progress)
                                     transfer.progress(start + done, upload.size);
                             },
        .stop = transfer.stop,
        .longestSilence = 90s};
    const HttpAnswer answer = co_await shared<HttpClient>().sendFile("PATCH", request, upload.path, start, length, piece);
    // 409 means that the service stands at another offset. Its own is taken over, even a smaller
    // one, and sendVideo() sees whether that is an advance.
    if (answer.status == 409) {
        upload.offset = co_await askOffset(upload, transfer);
        co_return;
    }
    if (answer.status != 200 && answer.status != 204)
        throw refused(Texts::tr("subir el video"), answer.status);
    bool isNumber = false;
    const qint64 said = answer.header("Upload-Offset").toLongLong(&isNumber);
    const qint64 offset = isNumber ? said : start + length;
    // upload.offset changes only after this test, so a bad answer leaves the old position.
    if (offset <= start || offset > upload.size)
        throw failure("no_progress", Texts::tr("El servidor de video no avanza con la subida."), answer.status);
    upload.offset = offset;
}

}

Task<VideoUploadGrant> requestVideoUpload(NewVideo video)
{
    QJsonObject body{{"title", video.fileName}, {"file_size_bytes", video.size}};
    if (!video.courseId.isEmpty())
        body["course_id"] = video.courseId;
    if (!video.folderId.isEmpty())
        body["folder_id"] = video.folderId;
    QJsonValue answer;
    try {
        answer = co_await backend().invoke("bunny-create-upload-url", body);
    } catch (const BackendError &error) {
        // Only a refusal by the function itself gets a text for people; code, status and body are
        // kept for the callers.
        if (error.kind != BackendError::Kind::Function)
            throw;
        throw BackendError(BackendError::Kind::State, error.code, refusedGrantText(error), error.status, error.body);
    }
    if (!answer.isObject())
        throw failure("invalid_response", Texts::tr("No se pudo iniciar la subida (respuesta inválida)."));
    co_return parseGrant(answer.toObject());
}

VideoTransfer::VideoTransfer(const QFileInfo &file, const VideoUploadGrant &grant, const UploadPace &pace)
    : path(file.filePath()), size(file.size()), changedAt(file.lastModified()), grant(grant), pace(pace)
{
}

bool VideoTransfer::hasChanged() const
{
    // A new QFileInfo reads the disk, since an existing one may keep cached values. A deleted file
    // has size 0 and so counts as changed, which is why sendVideo() tests for existence too.
    const QFileInfo now(path);
    return now.size() != size || now.lastModified() != changedAt;
}

Task<> sendVideo(std::shared_ptr<VideoTransfer> upload, Transfer transfer)
{
    if (upload->size < 1)
        throw Refusal("empty_file", Texts::tr("El archivo está vacío."));
    int failures = 0; ///< since it last got further than ever
    // Kept apart from the offset, which may fall back. If it goes 16, 8, 16 the failures aren't
    // reset, so going to and fro ends as well.
    qint64 furthest = upload->offset;
    // With a url the service knows better than we do how much has arrived. The flag also lets the
    // loop run once when the offset is already at the size.
    bool mustAsk = !upload->url.isEmpty();
    while (upload->offset < upload->size || mustAsk) {
        std::optional<BackendError> trouble;
        bool moves = false;
        try {
            if (upload->url.isEmpty())
                co_await create(*upload, transfer);
            if (std::exchange(mustAsk, false))
                upload->offset = co_await askOffset(*upload, transfer);
            const qint64 start = upload->offset;
            if (start < upload->size)
                co_await sendPiece(*upload, transfer);
            // Nothing left to send counts as moving too, when the offset asked for is the size.
            moves = upload->offset > start || upload->offset == upload->size;
        } catch (const BackendError &error) {
            // Copied, as a handler can't contain co_await and the pause comes later.
            trouble = error;
        } catch (const Refusal &) { // one that shrinks can't be read to its end
            if (!QFileInfo::exists(upload->path) || !upload->hasChanged())
                throw;
        }
        // Its pieces would make a video that never was. One that shrinks looks like a lost connection.
        if (QFileInfo::exists(upload->path) && upload->hasChanged())
            throw Refusal("file_changed", Texts::tr("El archivo cambió mientras se subía."));
        if (trouble && !mayPass(*trouble))
            throw *trouble;
        if (upload->offset > furthest) {
            furthest = upload->offset;
            failures = 0;
        }
        if (moves)
            continue;

        ++failures;
        debugLog("TUS",
            QString("tramo en offset=%1 falló (%2/%3): %4")
                .arg(upload->offset)
                .arg(failures)
                .arg(mostFailures)
                .arg(trouble ? trouble->what() : "sin avance"));
        if (failures == mostFailures) {
            if (trouble)
                throw *trouble;
            throw failure("no_progress", Texts::tr("El servidor de video no avanza con la subida."));
        }
        // A failed piece may have arrived in part, so the offset is asked again; without a url the
        // upload is created anew.
        mustAsk = !upload->url.isEmpty();
        // Doubles from failure to failure: a pause of 2 s gives 2, 4, 8, 16 and then 30 s, as 32
        // exceeds longestPause.
        co_await QCoro::sleepFor(std::min(longestPause, upload->pace.pause * (1 << (failures - 1))));
        if (transfer.stop.stop_requested())
            throw Refusal("aborted", {});
    }
}
