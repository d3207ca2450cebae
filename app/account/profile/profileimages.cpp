#include "profileimages.h"

#include "backendclient.h"
#include "instructorprofilecache.h"

#include <QCoreApplication>
#include <QFileInfo>
#include <QMimeDatabase>

static QString failureText(const BackendError &error)
{
    if (error.kind != BackendError::Kind::Function)
        return errorUserText(error);
    if (!error.message.isEmpty())
        return error.message;
    return QCoreApplication::translate("ProfileImages", "No se pudo guardar la imagen (%1).").arg(error.status);
}

static Task<QString> send(HttpForm form)
{
    const QString userId = backend().currentUserId();
    if (userId.isEmpty()) {
        throw BackendError(BackendError::Kind::State, "session_missing",
            QCoreApplication::translate("ProfileImages", "Iniciá sesión de nuevo."));
    }
    try {
        const QJsonValue answer = co_await backend().upload("upload-profile-image", form);
        shared<InstructorProfileCache>().forget(userId);
        co_return answer["url"].toString();
    } catch (const BackendError &error) {
        throw BackendError(BackendError::Kind::State, error.code, failureText(error), error.status, error.body);
    }
}

Task<QString> uploadProfileImage(QString kind, QString path)
{
    const QString type = QMimeDatabase().mimeTypeForFile(path, QMimeDatabase::MatchContent).name();
    if (type != "image/png" && type != "image/jpeg" && type != "image/webp") {
        throw BackendError(BackendError::Kind::State, "invalid_image",
            QCoreApplication::translate("ProfileImages", "Elegí una imagen PNG, JPG o WEBP."));
    }
    const HttpForm::File file{"file", QFileInfo(path).fileName(), "application/octet-stream", path, {}};
    co_return co_await send({{{"kind", kind}}, file});
}

Task<> removeProfileImage(QString kind, QString url)
{
    HttpForm form{{{"kind", kind}, {"remove", "1"}}, {}};
    if (!url.isEmpty())
        form.fields.append({"url", url});
    co_await send(form);
}
