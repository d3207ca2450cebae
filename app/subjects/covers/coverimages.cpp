/*
 * Puts, reuses and removes the pictures of courses, programs and bundles, each change being one
 * form posted to the upload-course-cover function. send() names the product and the place in that
 * form and gives failures without words a text of their own; store() adds the demand for an
 * address in the answer. A new file is weighed and, unless it is a film, checked as a picture
 * before anything is uploaded. A course's own pictures then try the way through its resources
 * first, and fall back on sending the file itself.
 */
#include "coverimages.h"

#include "backendclient.h"
#include "flowuser.h"
#include "outside.h"
#include "pictures.h"
#include "resourcestorage.h"

#include <QCoreApplication>
#include <QFileInfo>

// 3 << 20 is 3 × 1,048,576 = 3,145,728 bytes. A file of exactly that size still passes, as the
// checks refuse only what is larger.
constexpr qint64 heaviestImage = 3 << 20;
constexpr qint64 heaviestFilm = 30 << 20;

struct Texts {
    Q_DECLARE_TR_FUNCTIONS(CoverImages)
};

// Zero stands for no status to tell: the text then has no number, while 500 would appear in
// brackets.
static BackendError notStored(int status = 0)
{
    const QString text = status ? Texts::tr("No se pudo guardar la imagen (%1).").arg(status)
                                : Texts::tr("No se pudo guardar la imagen. Probá de nuevo.");
    return {BackendError::Kind::State, "not_stored", text, status};
}

static Task<QString> send(ProductTarget target, QString place, HttpForm form)
{
    if (backend().currentUserId().isEmpty())
        throw Refusal([] { return Texts::tr("Iniciá sesión de nuevo."); });
    // Each prepend goes in front of the last, so the form reads course_id (if there is one), the
    // product's id, kind, and then what the caller gave. The kind also makes the field's name:
    // "program" gives program_id.
    form.fields.prepend({"kind", place});
    form.fields.prepend({target.kind + "_id", target.id});
    if (!target.courseId.isEmpty())
        form.fields.prepend({"course_id", target.courseId});
    try {
        const QJsonValue answer = co_await backend().upload("upload-course-cover", form);
        co_return answer["url"].toString();
    } catch (const BackendError &error) {
        // Only a failure of the function that says nothing is replaced. The others go on
        // unchanged, so uploadThroughResources() can still tell an outage by the error it catches.
        if (error.kind != BackendError::Kind::Function || !error.message.isEmpty())
            throw;
        throw notStored(error.status);
    }
}

/// An answer without an address isn't a stored picture.
static Task<QString> store(ProductTarget target, QString place, HttpForm form)
{
    const QString address = co_await send(target, place, form);
    if (address.isEmpty())
        throw notStored();
    co_return QString(address);
}

Task<QString> pickCoverImage(QString place)
{
    const bool film = place == "card_video";
    return outside().pickFile(film ? Texts::tr("Elegí un video") : Texts::tr("Elegí una imagen"),
        {film                     ? Texts::tr("Videos (*.mp4)")
                : place == "logo" ? Texts::tr("Imágenes (*.png *.webp)")
                                  : Texts::tr("Imágenes (*.png *.jpg *.jpeg *.webp)")});
}

/// A course's pictures are kept among its resources as well. Gives nothing when that can't be.
static Task<QString> uploadThroughResources(ProductTarget course, QString place, QString path)
{
    const QString folder = co_await courseFolderOf(course.id);
    if (folder.isEmpty())
        co_return QString();
    // This stands outside the try: a failed upload to the resources goes up to the caller, and
    // only a failure to store the picture from there can lead to the fallback.
    const QString file = co_await uploadResource(path, folder);
    try {
        co_return co_await store(course, place, {{{"resource_file_id", file}}, {}});
    } catch (const BackendError &error) {
        // An outage ends the whole upload. After other backend errors the empty address makes
        // uploadCoverImage() send the file directly.
        if (error.isOutage())
            throw;
        co_return QString(); // it may still be looked through
    }
}

Task<QString> uploadCoverImage(ProductTarget target, QString place, QString path)
{
    const bool film = place == "card_video";
    const QFileInfo file(path);
    if (file.size() > (film ? heaviestFilm : heaviestImage)) {
        throw Refusal(film
                ? Texts::tr("Pesa más de 30 MB. Exportalo más liviano (1920 × 800 o 1280 × 534, H.264) y probá de nuevo.")
                : Texts::tr("Pesa más de 3 MB. Exportala más liviana (JPG al 80 % suele alcanzar) y probá de nuevo."));
    }
    // Made before the wait for the picture check and asked again after it, ahead of the first
    // upload.
    const FlowUser user;
    if (!film)
        co_await requirePicture(path);
    user.check();
    // Films, chapter pictures and whatever belongs to a program or a bundle skip the resources.
    if (target.kind == "course" && !film && place != "chapter") {
        if (const QString address = co_await uploadThroughResources(target, place, path); !address.isEmpty())
            co_return QString(address);
    }
    HttpForm form;
    form.file = HttpForm::File{"file", file.fileName(), "application/octet-stream", path, {}};
    co_return co_await store(target, place, form);
}

Task<QString> reuseCoverImage(ProductTarget target, QString place, StoredFile file)
{
    // The kind is judged by the ending of the name, in lower case, so "Logo.PNG" counts as png.
    // Only the file's id is sent, since its contents are already stored.
    const QString suffix = QFileInfo(file.name).suffix().toLower();
    const bool logo = place == "logo";
    if (!(logo ? QStringList{"png", "webp"} : QStringList{"png", "jpg", "jpeg", "webp"}).contains(suffix))
        throw Refusal(logo ? Texts::tr("Tiene que ser PNG o WEBP.") : Texts::tr("Tiene que ser PNG, JPG o WEBP."));
    if (file.size > heaviestImage)
        throw Refusal(Texts::tr("\"%1\" pesa más de 3 MB.").arg(file.name));
    co_return co_await store(target, place, {{{"resource_file_id", file.id}}, {}});
}

Task<> removeCoverImage(ProductTarget target, QString place)
{
    // This calls send() and not store(), because a removal has no address to give back and store()
    // would take that for a failure.
    HttpForm form{{{"remove", "1"}}, {}};
    co_await send(target, place, form);
}
