#include "givencertificates.h"

#include "allrows.h"
#include "institutioncontextstore.h"
#include "snackbars.h"

GivenCertificatesState::GivenCertificatesState()
    : m_institutionId(shared<InstitutionContextStore>().current().id),
      m_certificates(
          {.searched = {&Certificate::studentName, &Certificate::studentEmail, &Certificate::title, &Certificate::code}})
{
    m_certificates.filter("revoked", false);
    reload();
}

void GivenCertificatesState::reload()
{
    if (!m_institutionId.isEmpty())
        readPages(m_reading, m_certificates, loadGivenCertificates(m_institutionId), parseCertificate);
}

void GivenCertificatesState::revoke(const Certificate &certificate, const QString &reason)
{
    act(m_revoking, [=, this] { return takeBack(certificate, reason); });
}

Task<> GivenCertificatesState::takeBack(Certificate certificate, QString reason)
{
    const bool mayBeDone = std::exchange(m_unanswered, {}) == certificate.id;
    try {
        const QJsonValue answer =
            co_await whileShown(backend().call("org_revoke_certificate", {{"p_id", certificate.id}, {"p_reason", reason}}));
        if (!mayBeDone || answer["code"] != "already_revoked")
            certificateRefusals.check(answer);
    } catch (const BackendError &error) {
        if (error.isOutage())
            m_unanswered = certificate.id;
        reload(); // it may be revoked all the same
        throw;
    }
    certificate.isRevoked = true;
    certificate.revokeReason = reason;
    m_certificates.update(certificate);
    reload(); // it leaves the list then
    snackBars().show(tr("Certificado revocado."), SnackBars::Success);
}

#include "moc_givencertificates.cpp"
