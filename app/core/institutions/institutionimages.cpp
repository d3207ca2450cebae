/*
 * Uploads and deletes an institution's pictures through the backend functions upload-org-logo and
 * delete-org-logo. Both calls pass through answerOf(), which rewords the refusals that it has a
 * text for.
 */
#include "institutionimages.h"

#include "backendclient.h"
#include "institutioncontextstore.h"

struct InstitutionImages {
    Q_DECLARE_TR_FUNCTIONS(InstitutionImages)
};

static BackendError failure(const QString &text, int status = 0)
{
    return {BackendError::Kind::State, "image_refused", text, status};
}

static Task<QJsonValue> answerOf(Task<QJsonValue> call)
{
    try {
        co_return co_await std::move(call);
    } catch (const BackendError &error) {
        // The text for the error's code goes before the general one for status 413; an error with
        // neither is passed on unchanged.
        if (const QString said = textForPeople(error.code); !said.isEmpty())
            throw failure(said, error.status);
        if (error.status == 413)
            throw failure(InstitutionImages::tr("La imagen es demasiado grande. Elegí una más liviana."), error.status);
        throw;
    }
}

Task<QString> uploadInstitutionImage(QString institutionId, QString variant, QByteArray picture, QString fileName)
{
    const QJsonValue answer = co_await answerOf(backend().upload("upload-org-logo",
        {{{"variant", variant}, {"organization_id", institutionId}},
            HttpForm::File{"file", fileName, "application/octet-stream", {}, picture}}));
    const QString url = answer["url"].toString();
    // An answer without an address counts as a failure, even though the call itself succeeded.
    if (url.isEmpty())
        throw failure(InstitutionImages::tr("No se pudo guardar la imagen. Probá de nuevo."));
    co_return url;
}

Task<> deleteInstitutionLogo(QString institutionId, QString variant)
{
    QJsonObject body{{"variant", variant}};
    // With one administered institution or none, the request carries no organization_id.
    if (shared<InstitutionContextStore>().administered().size() > 1)
        body["organization_id"] = institutionId;
    co_await answerOf(backend().invoke("delete-org-logo", body));
}
