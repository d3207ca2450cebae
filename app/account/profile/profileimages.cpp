/*
 * Uploads and removes profile pictures through one backend function and rewords its failures for
 * the user. Both public functions build an HttpForm and pass it to store(), which takes
 * changePhoto() for an "avatar" and send() alone for other kinds. changePhoto() wraps send() with
 * a look at the profile row, which tells whether the change took effect.
 */
#include "profileimages.h"

#include "backendclient.h"
#include "fields.h"
#include "instructorprofilecache.h"
#include "once.h"
#include "pictures.h"

#include <QCoreApplication>
#include <QFileInfo>

// 5 × 1,048,576 = 5,242,880 bytes; a file of exactly that size isn't heavy yet.
constexpr qint64 heavyImage = 5 << 20;

static QString failureText(const BackendError &error, const HttpForm &form)
{
    // The function's own words come first, so they win even when the status is 413.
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
    if (error.kind == BackendError::Kind::Connection)
        return errorUserText(error);
    return QCoreApplication::translate("ProfileImages", "No se pudo guardar la imagen (%1).").arg(error.status);
}

static Task<QString> send(HttpForm form)
{
    const QString userId = backend().currentUserId();
    if (userId.isEmpty())
        throw Refusal([] { return QCoreApplication::translate("ProfileImages", "Iniciá sesión de nuevo."); });
    const QJsonValue answer = co_await backend().upload("upload-profile-image", form);
    shared<InstructorProfileCache>().forget(userId);
    co_return answer["url"].toString();
}

static Task<QString> loadPhoto()
{
    const auto row = co_await backend().from("profiles").select("avatar_url").eq("id", backend().currentUserId()).maybeRow();
    // A missing row reads like a profile without a photo.
    co_return row ? textOf((*row)["avatar_url"]) : QString();
}

/// The photo stands in the profile, even when the answer got lost.
static Task<QString> changePhoto(HttpForm form)
{
    // Must be read before sending, since isChanged() recognises the new photo by its difference
    // from this address.
    const QString before = co_await loadPhoto();
    QString url;
    const auto change = [&]() -> Task<> { url = co_await send(form); };
    const auto isChanged = [&]() -> Task<bool> {
        url = co_await loadPhoto();
        // After an upload the address must be new and not empty; after a removal it must be empty.
        // With "a.png" before, "b.png" confirms an upload but not a removal.
        const bool isAsAsked = url != before && url.isEmpty() == !form.file;
        co_return isAsAsked;
    };
    co_await detached::once("photo after " + before, change, isChanged);
    co_return std::move(url);
}

static Task<QString> store(QString kind, HttpForm form)
{
    try {
        // The form is copied into the task, not moved, because failureText() still needs its file.
        // The co_await has to stand inside the try for the failure to be caught here.
        co_return co_await (kind == "avatar" ? changePhoto(form) : send(form));
    } catch (const BackendError &error) {
        throw BackendError(BackendError::Kind::State, error.code, failureText(error, form), error.status, error.body);
    }
}

Task<QString> uploadProfileImage(QString kind, QString path)
{
    // Comes before the form is built, so a file that is refused here is never sent.
    co_await requirePicture(path);
    const HttpForm::File file{"file", QFileInfo(path).fileName(), "application/octet-stream", path, {}};
    co_return co_await store(kind, {{{"kind", kind}}, file});
}

Task<> removeProfileImage(QString kind, QString url)
{
    // Leaving out the file matters as much as "remove": changePhoto() takes a form without one for
    // a removal.
    HttpForm form{{{"kind", kind}, {"remove", "1"}}, {}};
    if (!url.isEmpty())
        form.fields.append({"url", url});
    co_await store(kind, form);
}
