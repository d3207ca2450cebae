#include "profileimages.h"

#include "backendclient.h"
#include "instructorprofilecache.h"
#include "pictures.h"

#include <QCoreApplication>
#include <QFileInfo>

constexpr qint64 heavyImage = 5 << 20;

static QString failureText(const BackendError &error, const HttpForm &form)
{
    if (const QString said = textForPeople(error.message); error.kind == BackendError::Kind::Function && !said.isEmpty())
        return said;
    if (error.status == 413) {
        return QCoreApplication::translate("ProfileImages", "La imagen es demasiado grande. Elegí una más liviana.");
    }
    // A service that hangs up on something large looks like a lost connection.
    if (error.kind == BackendError::Kind::Connection && error.status == 0 && form.file &&
        QFileInfo(form.file->path).size() > heavyImage) {
        return QCoreApplication::translate(
            "ProfileImages", "No se pudo subir la imagen. Revisá tu conexión o elegí una más liviana.");
    }
    if (error.status == 0)
        return errorUserText(error);
    return QCoreApplication::translate("ProfileImages", "No se pudo guardar la imagen (%1).").arg(error.status);
}

static Task<QString> send(HttpForm form)
{
    const QString userId = backend().currentUserId();
    if (userId.isEmpty())
        throw Refusal([] { return QCoreApplication::translate("ProfileImages", "Iniciá sesión de nuevo."); });
    try {
        const QJsonValue answer = co_await backend().upload("upload-profile-image", form);
        shared<InstructorProfileCache>().forget(userId);
        co_return answer["url"].toString();
    } catch (const BackendError &error) {
        throw BackendError(BackendError::Kind::State, error.code, failureText(error, form), error.status, error.body);
    }
}

Task<QString> uploadProfileImage(QString kind, QString path)
{
    co_await requirePicture(path);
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
