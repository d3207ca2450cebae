/*
 * Calls the storage's edge functions and turns their answers into JSON objects, links or errors
 * with a text for the user. Requests go through send(), which demands a signed-in user, from
 * callStorage() for JSON bodies and from uploadForm() for forms. Both decode the body and throw
 * refusal() for any status but 200. Link, deletion and download build on
 * callInstitutionStorageFunction(), and tell a missing file from other failures by the error's
 * code.
 */
#include "institutionstorage.h"

#include "applog.h"
#include "backendclient.h"
#include "downloads.h"
#include "flowuser.h"
#include "instructorstoragestore.h"
#include "json.h"
#include "once.h"
#include "refusal.h"
#include "refusedanswer.h"
#include "shared.h"

constexpr int longestLink = 20'000; // a link is made at once, and somebody waits for it

static BackendError refusal(const QString &code, const QString &text, int status = 0, const QJsonObject &answer = {})
{
    // HTTP 507 means that the storage has no room. It wins over the given text but leaves the code
    // alone: "upload_failed" with 507 keeps its code and gets the text of "storage_full".
    constexpr int isFull = 507;
    return {
        BackendError::Kind::State, code, status == isFull ? institutionStorageErrorText("storage_full") : text, status, answer};
}

// Keyed by the `error` code of an answer. QT_TRANSLATE_NOOP just marks the texts for extraction,
// so its context has to stay "ErrorTexts", the one named in the first argument.
static const RefusalTexts refusals{"ErrorTexts",
    {
        {"forbidden", QT_TRANSLATE_NOOP("ErrorTexts", "No tenés permiso sobre esta institución.")},
        {"forbidden_not_in_org", QT_TRANSLATE_NOOP("ErrorTexts", "No tenés permiso sobre esta institución.")},
        {"unauthorized", QT_TRANSLATE_NOOP("ErrorTexts", "Sesión inválida. Reingresá.")},
        {"invalid_token", QT_TRANSLATE_NOOP("ErrorTexts", "Sesión inválida. Reingresá.")},
        {"upload_not_resumable", QT_TRANSLATE_NOOP("ErrorTexts", "Esta subida ya no se puede retomar. Volvé a empezar.")},
        {"file_not_found", QT_TRANSLATE_NOOP("ErrorTexts", "El archivo no existe o fue borrado.")},
        {"resource_in_use",
            QT_TRANSLATE_NOOP("ErrorTexts", "El archivo se usa en un curso. Sacalo del curso antes de borrarlo.")},
        {"folder_not_owned", QT_TRANSLATE_NOOP("ErrorTexts", "La carpeta no existe o no es tuya.")},
        {"forbidden_not_instructor", QT_TRANSLATE_NOOP("ErrorTexts", "Solo los instructores tienen biblioteca de Recursos.")},
        {"storage_full", QT_TRANSLATE_NOOP("ErrorTexts", "El almacenamiento no tiene más lugar.")},
        {"object_storage_not_configured",
            QT_TRANSLATE_NOOP("ErrorTexts", "El almacenamiento no está configurado. Avisá a soporte.")},
        {"mfa_required",
            QT_TRANSLATE_NOOP("ErrorTexts",
                "Tenés la verificación en dos pasos activa: ingresá el código para continuar (cerrá "
                "sesión y volvé a entrar).")},
        {"mfa_check_failed", QT_TRANSLATE_NOOP("ErrorTexts", "No se pudo verificar tu sesión. Probá de nuevo en un momento.")},
        {"course_mismatch", QT_TRANSLATE_NOOP("ErrorTexts", "El archivo no corresponde a la tarea de este curso.")},
    }};

QString institutionStorageErrorText(const QString &code, const QJsonObject &answer)
{
    // Order is precedence: the answer's own message, then the text of the code. A code without an
    // entry and without a message ends at the general sentence below.
    for (const QString &text :
        {textForPeople(answer["message"].toString()), refusals.find(BackendError(BackendError::Kind::Function, code, {}))}) {
        if (!text.isEmpty())
            return text;
    }
    return ErrorTexts::tr("No se pudo completar la operación.");
}

// Not a coroutine itself: without a user it throws at the call, before there is a task or a
// request.
static Task<HttpAnswer> send(QString function, std::function<Task<HttpAnswer>(QNetworkRequest request)> exchange)
{
    if (backend().currentUserId().isEmpty())
        throw Refusal(ErrorTexts::tr("Iniciá sesión para subir archivos."));
    return backend().send("/functions/v1/" + function, std::move(exchange));
}

static QJsonObject decoded(const HttpAnswer &answer)
{
    // An empty body is null and isn't logged, text that isn't JSON is. Both become an empty
    // object, as does a list or a bare value, so callers can look up keys without a check and get
    // their defaults.
    const std::optional<QJsonValue> body = parseJson(answer.body);
    if (!body)
        debugLog("org-storage", "respuesta no-JSON: " + QString::fromUtf8(answer.body.left(500)));
    return body.value_or(QJsonValue()).toObject();
}

// Takes its arguments by value because a coroutine can outlive the caller's. The lambda may refer
// to them: they stay in this coroutine's frame while it waits for send().
static Task<QJsonObject> callStorage(QString function, QByteArray json)
{
    const HttpAnswer answer = co_await send(function, [&](QNetworkRequest request) {
        // The request's own time-out replaces Transfer::longestSilence, so a link is given up
        // after 20 seconds instead of 30.
        if (function == "org-storage-download")
            request.setTransferTimeout(longestLink);
        request.setHeader(QNetworkRequest::ContentTypeHeader, "application/json");
        return shared<HttpClient>().send("POST", request, json);
    });
    const QJsonObject body = decoded(answer);
    if (answer.status != 200) {
        // The default also covers an `error` that isn't a string, so that the thrown error has a
        // code to compare in any case.
        const QString code = body["error"].toString("request_failed");
        throw refusal(code, institutionStorageErrorText(code, body), answer.status, body);
    }
    co_return body;
}

Task<QJsonObject> callInstitutionStorageFunction(const QString &function, const QJsonObject &body)
{
    // Copies the name and writes the body out before the coroutine starts, so the caller's
    // references needn't last until the answer.
    return callStorage(function, writeJson(body));
}

static Task<QJsonObject> uploadForm(QString function, HttpForm form, Transfer transfer)
{
    const HttpAnswer answer =
        co_await send(function, [&](QNetworkRequest request) { return shared<HttpClient>().sendForm(request, form, transfer); });
    const QJsonObject body = decoded(answer);
    if (answer.status != 200) {
        // The table of codes isn't asked here: without a message of its own, a failed upload gets
        // the general upload text, except that refusal() still puts in the one for a full storage
        // at 507.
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
    // Status 200 without a link counts as a failure too. This error carries status 0, since no
    // HTTP status stands for it.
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
    // Asks for a download link as a test of existence: "file_not_found" means gone, a link means
    // still there. Any other error proves neither and is passed on.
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
    co_await detached::once("delete file " + fileId, send, isGone);
    // Reached when the deletion didn't throw, which includes a file that was missing already.
    shared<InstructorStorageStore>().refreshIfLoaded();
}

Task<QString> downloadInstitutionFile(QString fileId, QString fileName, QString folder)
{
    // Made before the wait for the link and checked after it, ahead of saving; moving either line
    // would take the wait out of what is checked.
    const FlowUser user;
    const QUrl link = co_await getInstitutionFileDownloadUrl(fileId);
    user.check();
    co_return co_await saveDownload(link, fileName, folder);
}
