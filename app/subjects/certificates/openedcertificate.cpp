/*
 * Gets a certificate to the person: an issued one is drawn as a PDF and saved where they choose,
 * an uploaded one opens as a web page at an address fetched for it, and others at the address they
 * carry. open() runs begin() as the action whose busy state the screen shows; while saving a file,
 * begin() sets that state itself.
 */
#include "openedcertificate.h"

#include "certificatepdf.h"
#include "institutionstorage.h"
#include "outside.h"
#include "pictures.h"
#include "savefile.h"

static Task<QByteArray> draw(Certificate certificate)
{
    // A design that can't be fetched keeps nobody from their certificate.
    co_return buildCertificatePdf(certificate, co_await loadPicture(certificate.templateUrl));
}

void OpenedCertificate::open(const Certificate &certificate)
{
    act(m_opening, [=, this] { return begin(certificate); });
}

Task<> OpenedCertificate::begin(Certificate certificate)
{
    if (certificate.kind == "issued") {
        // Nothing is under way until they have chosen where to.
        const auto setBusy = [shown = QPointer(this)](bool busy) {
            // Saving may outlast this object, so it is reached through a guarded pointer.
            if (!shown)
                return;
            shown->m_opening.busy = busy;
            Q_EMIT shown->changed();
        };
        setBusy(false);
        co_await whileShown(saveFile({.title = tr("Guardar certificado"),
            .name = certificateFileName(certificate),
            .content =
                [=] {
                    setBusy(true);
                    return draw(certificate);
                },
            .saved = tr("Guardamos el certificado en %1"),
            .failed = tr("No se pudo guardar el certificado.")}));
        co_return;
    }
    const QUrl link = certificate.kind == "uploaded" ? co_await whileShown(getInstitutionFileDownloadUrl(certificate.fileId))
                                                     : QUrl(certificate.externalUrl);
    // An address that is empty or of another scheme, such as file:, isn't handed on.
    if ((link.scheme() != "https" && link.scheme() != "http") || !outside().openWebPage(link))
        throw Refusal([] { return tr("No se pudo abrir el certificado."); });
}

#include "moc_openedcertificate.cpp"
