/*
 * Reads, replaces and removes the picture behind an institution's certificates, and saves a sample
 * certificate drawn on it. Replacing runs from choose() through uploadTemplate() to setTemplate();
 * removing goes straight to setTemplate() with an empty address. Both pass through change(), which
 * puts the resulting address in m_url. The address in m_url also goes along as `seen`, to be
 * compared with what is stored by the time of the write.
 */
#include "certificatetemplate.h"

#include "backendclient.h"
#include "certificatepdf.h"
#include "clock.h"
#include "evenwhenleft.h"
#include "fields.h"
#include "formrow.h"
#include "institutioncontextstore.h"
#include "institutionimages.h"
#include "once.h"
#include "outside.h"
#include "pictures.h"
#include "savefile.h"

#include <QFileInfo>

// 5 × 1,048,576 = 5,242,880 bytes. A file of exactly this size still passes, and the message in
// choose() names the same limit.
constexpr qint64 largestTemplate = 5 << 20;

static Task<QString> loadTemplate(QString institutionId)
{
    const auto row =
        co_await backend().from("organizations").select("certificate_template_url").eq("id", institutionId).maybeRow();
    // An institution without a row counts as one without a template.
    co_return row ? textOf((*row)["certificate_template_url"]) : QString();
}

CertificateTemplateState::CertificateTemplateState() : m_institutionId(shared<InstitutionContextStore>().current().id)
{
    reload();
}

void CertificateTemplateState::reload()
{
    if (!m_institutionId.isEmpty())
        read(m_reading, loadTemplate(m_institutionId), [this](const QString &url) { m_url = url; });
}

/// In place of the one that the person `seen`, or of none.
static Task<QString> setTemplate(QString institutionId, QString seen, QString url)
{
    const auto send = [&]() -> Task<> {
        // Read again just before the write. The comparison is left out when nothing is stored any
        // more, so a new picture can be set even if `seen` still names an old one.
        if (const QString now = co_await loadTemplate(institutionId); !now.isEmpty())
            requireSame(seen, now, [] { return CertificateTemplateState::tr("Plantilla: otra, que se subió mientras tanto"); });
        certificateRefusals.check(
            co_await backend().call("set_org_certificate_template", {{"p_org", institutionId}, {"p_url", orNull(url)}}));
    };
    const auto isSet = [&]() -> Task<bool> { co_return co_await loadTemplate(institutionId) == url; };
    co_await detached::once("certificate template " + institutionId, send, isSet);
    co_return url;
}

static Task<QString> uploadTemplate(QString institutionId, QString seen, QString path)
{
    // Created before the first wait and checked after it, before anything is uploaded.
    const FlowUser user;
    const QByteArray picture = co_await requirePicture(path);
    user.check();
    const QString url =
        co_await uploadInstitutionImage(institutionId, "certificate_template", picture, QFileInfo(path).fileName());
    // The upload has to come first, because its address is what gets set. The message below
    // appears only if setting it didn't throw.
    co_await setTemplate(institutionId, seen, url);
    snackBars().show(
        CertificateTemplateState::tr("Plantilla guardada. Los próximos certificados salen con ella."), SnackBars::Success);
    co_return url;
}

void CertificateTemplateState::replace()
{
    act(m_changing, [this] { return choose(); });
}

void CertificateTemplateState::remove()
{
    act(m_removing, [this] { return change(setTemplate(m_institutionId, m_url, {})); });
}

Task<> CertificateTemplateState::choose()
{
    const QString path =
        co_await choice(m_changing, outside().pickFile(tr("Elegí la plantilla"), {tr("Imágenes (*.png *.jpg *.jpeg)")}));
    if (path.isEmpty())
        co_return;
    // Checked before uploadTemplate() reads the file, so that one that is too large isn't loaded
    // for nothing.
    if (QFileInfo(path).size() > largestTemplate)
        throw Refusal([] { return tr("La plantilla puede pesar hasta 5 MB."); });
    co_await change(uploadTemplate(m_institutionId, m_url, path));
}

Task<> CertificateTemplateState::change(Task<QString> url)
{
    try {
        m_url = co_await whileShown(evenWhenLeft(this, tr("Plantilla"), std::move(url)));
    } catch (const Refusal &) {
        // After a refusal m_url may no longer match what is stored, so it is read anew. The
        // exception still goes on to the action that awaits this.
        reload();
        throw;
    }
    if (m_reading.busy)
        reload(); // what is on its way may be older
}

// Takes the certificate by value: the coroutine keeps its own copy while the picture loads.
static Task<QByteArray> draw(Certificate certificate)
{
    co_return buildCertificatePdf(certificate, co_await loadPicture(certificate.templateUrl));
}

void CertificateTemplateState::saveSample()
{
    const QString institution = shared<InstitutionContextStore>().current().name;
    const Certificate sample{.id = "sample",
        .code = "TV-0000-0000-0000",
        .title = "Nombre del curso de ejemplo",
        .studentName = "Nombre y Apellido del Alumno",
        .studentEmail = {},
        .issuerName = institution.isEmpty() ? "Institución" : institution,
        .templateUrl = m_url,
        .fileId = {},
        .externalUrl = {},
        .note = {},
        .issuedAt = Clock::now(),
        .revokeReason = {}};
    // The content is drawn from a copy of the sample, so a template changed in the meantime
    // doesn't alter it.
    runDetached(saveFile({.title = tr("Guardar certificado"),
        .name = certificateFileName(sample),
        .content = [sample] { return draw(sample); },
        .saved = tr("Ejemplo guardado en %1"),
        .failed = tr("No se pudo armar el ejemplo.")}));
}

#include "moc_certificatetemplate.cpp"
