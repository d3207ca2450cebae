/*
 * Sets, reuses or removes the cover image of a product through one backend function. The three
 * public functions differ in the form they build: a file, the id of a stored one, or a remove
 * flag. send() adds the product and the place to it, uploads it and gives the "url" of the answer.
 */
#include "coverimages.h"

#include "backendclient.h"

#include <QCoreApplication>
#include <QFileInfo>

struct Texts {
    Q_DECLARE_TR_FUNCTIONS(CoverImages)
};

static Task<QString> send(ProductTarget target, QString place, HttpForm form)
{
    if (backend().currentUserId().isEmpty())
        throw BackendError(BackendError::Kind::State, "session_missing", Texts::tr("Iniciá sesión de nuevo."));
    form.fields.prepend({"kind", place});
    // The field's name depends on the target: a kind of "course" makes it "course_id".
    form.fields.prepend({target.kind + "_id", target.id});
    try {
        const QJsonValue answer = co_await backend().upload("upload-course-cover", form);
        co_return answer["url"].toString();
    } catch (const BackendError &error) {
        // Only a Function error without a message gets a text here, with its status in it; the
        // others go on unchanged.
        if (error.kind != BackendError::Kind::Function || !error.message.isEmpty())
            throw;
        throw BackendError(BackendError::Kind::State, error.code, Texts::tr("No se pudo guardar la imagen (%1).").arg(error.status),
            error.status, error.body);
    }
}

Task<QString> uploadCoverImage(ProductTarget target, QString place, QString path)
{
    HttpForm form;
    form.file = HttpForm::File{"file", QFileInfo(path).fileName(), "application/octet-stream", path, {}};
    co_return co_await send(target, place, form);
}

Task<QString> reuseCoverImage(ProductTarget target, QString place, QString fileId)
{
    HttpForm form{{{"resource_file_id", fileId}}, {}};
    co_return co_await send(target, place, form);
}

Task<> removeCoverImage(ProductTarget target, QString place)
{
    HttpForm form{{{"remove", "1"}}, {}};
    co_await send(target, place, form);
}
