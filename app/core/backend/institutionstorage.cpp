#include "institutionstorage.h"

#include "applog.h"
#include "backendclient.h"
#include "downloads.h"
#include "flowuser.h"
#include "instructorstoragestore.h"
#include "json.h"
#include "once.h"
#include "refusal.h"
#include "shared.h"

constexpr int longestLink = 20'000; // a link is made at once, and somebody waits for it

static BackendError refusal(const QString &code, const QString &text, int status = 0, const QJsonObject &answer = {})
{
    constexpr int isFull = 507;
    return {
        BackendError::Kind::State, code, status == isFull ? institutionStorageErrorText("storage_full") : text, status, answer};
}

QString institutionStorageErrorText(const QString &code, const QJsonObject &answer)
{
    if (const QString text = textForPeople(answer["message"].toString()); !text.isEmpty())
        return text;
    if (code == "forbidden" || code == "forbidden_not_in_org")
        return ErrorTexts::tr("No tenés permiso sobre esta institución.");
    if (code == "unauthorized" || code == "invalid_token")
        return ErrorTexts::tr("Sesión inválida. Reingresá.");
    if (code == "upload_not_resumable")
        return ErrorTexts::tr("Esta subida ya no se puede retomar. Volvé a empezar.");
    if (code == "file_not_found")
        return ErrorTexts::tr("El archivo no existe o fue borrado.");
    if (code == "resource_in_use")
        return ErrorTexts::tr("El archivo se usa en un curso. Sacalo del curso antes de borrarlo.");
    if (code == "folder_not_owned")
        return ErrorTexts::tr("La carpeta no existe o no es tuya.");
    if (code == "forbidden_not_instructor")
        return ErrorTexts::tr("Solo los instructores tienen biblioteca de Recursos.");
    if (code == "storage_full")
        return ErrorTexts::tr("El almacenamiento no tiene más lugar.");
    if (code == "object_storage_not_configured")
        return ErrorTexts::tr("El almacenamiento no está configurado. Avisá a soporte.");
    if (code == "mfa_required") {
        return ErrorTexts::tr("Tenés la verificación en dos pasos activa: ingresá el código para continuar (cerrá "
                              "sesión y volvé a entrar).");
    }
    if (code == "mfa_check_failed")
        return ErrorTexts::tr("No se pudo verificar tu sesión. Probá de nuevo en un momento.");
    if (code == "course_mismatch")
        return ErrorTexts::tr("El archivo no corresponde a la tarea de este curso.");
    return ErrorTexts::tr("No se pudo completar la operación.");
}

static Task<HttpAnswer> send(QString function, std::function<Task<HttpAnswer>(QNetworkRequest request)> exchange)
{
    if (backend().currentUserId().isEmpty())
        throw Refusal(ErrorTexts::tr("Iniciá sesión para subir archivos."));
    return backend().send("/functions/v1/" + function, std::move(exchange));
}

static QJsonObject decoded(const HttpAnswer &answer)
{
    const std::optional<QJsonValue> body = parseJson(answer.body);
    if (!body)
        debugLog("org-storage", "respuesta no-JSON: " + QString::fromUtf8(answer.body.left(500)));
    return body.value_or(QJsonValue()).toObject();
}

static Task<QJsonObject> callStorage(QString function, QByteArray json)
{
    const HttpAnswer answer = co_await send(function, [&](QNetworkRequest request) {
        if (function == "org-storage-download")
            request.setTransferTimeout(longestLink);
        request.setHeader(QNetworkRequest::ContentTypeHeader, "application/json");
        return shared<HttpClient>().send("POST", request, json);
    });
    const QJsonObject body = decoded(answer);
    if (answer.status != 200) {
        const QString code = body["error"].toString("request_failed");
        throw refusal(code, institutionStorageErrorText(code, body), answer.status, body);
    }
    co_return body;
}

Task<QJsonObject> callInstitutionStorageFunction(const QString &function, const QJsonObject &body)
{
    return callStorage(function, writeJson(body));
}

static Task<QJsonObject> uploadForm(QString function, HttpForm form, Transfer transfer)
{
    const HttpAnswer answer =
        co_await send(function, [&](QNetworkRequest request) { return shared<HttpClient>().sendForm(request, form, transfer); });
    const QJsonObject body = decoded(answer);
    if (answer.status != 200) {
        const QString said = textForPeople(body["message"].toString());
        throw refusal(body["error"].toString("upload_failed"),
            said.isEmpty() ? ErrorTexts::tr("No se pudo subir el archivo.") : said, answer.status, body);
    }
    co_return body;
}

Task<QJsonObject> uploadToInstitutionStorage(const QString &function, const HttpForm &form, const Transfer &transfer)
{
    return uploadForm(function, form, transfer);
}

Task<QUrl> getInstitutionFileDownloadUrl(const QString &fileId)
{
    const QJsonObject answer = co_await callInstitutionStorageFunction("org-storage-download", {{"file_id", fileId}});
    const QString url = answer["url"].toString();
    if (url.isEmpty())
        throw refusal("invalid_response", ErrorTexts::tr("No se pudo generar el enlace de descarga."));
    co_return QUrl(url);
}

Task<> deleteInstitutionFile(QString fileId)
{
    const auto isMissing = [](const BackendError &error) { return error.code == "file_not_found"; };
    const auto send = [&]() -> Task<> {
        try {
            co_await callInstitutionStorageFunction("org-storage-delete-file", {{"file_id", fileId}});
        } catch (const BackendError &error) {
            if (!isMissing(error))
                throw;
        }
    };
    const auto isGone = [&]() -> Task<bool> {
        try {
            co_await getInstitutionFileDownloadUrl(fileId);
        } catch (const BackendError &error) {
            if (!isMissing(error))
                throw;
            co_return true;
        }
        co_return false;
    };
    co_await once("delete file " + fileId, send, isGone);
    shared<InstructorStorageStore>().refreshIfLoaded();
}

static Task<QString> saveFile(QString fileId, QString fileName)
{
    const FlowUser user;
    const QUrl link = co_await getInstitutionFileDownloadUrl(fileId);
    user.check();
    co_return co_await saveDownload(link, fileName);
}

Task<QString> downloadInstitutionFileToDownloads(const QString &fileId, const QString &fileName)
{
    return saveFile(fileId, fileName);
}
