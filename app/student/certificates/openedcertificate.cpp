/*
 * Opens a certificate in one of two ways: an issued one is drawn as a PDF and saved to a file, any
 * other is opened as a web page. open() starts begin() with a copy of the certificate, so the
 * caller's may go away meanwhile.
 */
#include "openedcertificate.h"

#include "certificatepdf.h"
#include "institutionstorage.h"
#include "outside.h"
#include "pictures.h"
#include "savefile.h"
#include "shared.h"

#include <QCoroTimer>

using namespace std::chrono_literals;

/// The institution's design, or none: a picture that can't be fetched keeps nobody from their certificate.
static Task<QImage> loadDesign(QString url)
{
    if (url.isEmpty())
        co_return {};
    const std::shared_ptr<Picture> picture = shared<Pictures>().at(url);
    // Looks every 50 ms and at most 400 times, so it waits about 20 seconds. A picture that is
    // still loading then counts as none.
    for (int tries = 0; picture->status == Picture::Loading && tries < 400; ++tries)
        co_await QCoro::sleepFor(50ms);
    co_return picture->status == Picture::Ready ? picture->image : QImage();
}

static Task<QByteArray> draw(Certificate certificate)
{
    co_return buildCertificatePdf(certificate, co_await loadDesign(certificate.templateUrl));
}

void OpenedCertificate::open(const Certificate &certificate)
{
    act(m_opening, [=, this] { return begin(certificate); });
}

Task<> OpenedCertificate::begin(Certificate certificate)
{
    if (certificate.kind == "issued") {
        // The content is given as a function, so the design is fetched and the PDF drawn only when
        // that is called.
        co_await whileShown(saveFile({.title = tr("Guardar certificado"),
            .name = certificateFileName(certificate),
            .content = [certificate] { return draw(certificate); },
            .saved = tr("Guardamos el certificado en %1"),
            .failed = tr("No se pudo guardar el certificado.")}));
        co_return;
    }
    const QUrl link = certificate.kind == "uploaded" ? co_await whileShown(getInstitutionFileDownloadUrl(certificate.fileId)) : QUrl(certificate.externalUrl);
    // An empty address has no scheme and is refused here, like any that is not a web address.
    if ((link.scheme() != "https" && link.scheme() != "http") || !outside().openWebPage(link))
        throw Refusal([] { return tr("No se pudo abrir el certificado."); });
}

#include "moc_openedcertificate.cpp"
