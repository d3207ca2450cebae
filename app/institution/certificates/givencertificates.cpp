/*
 * Lists the certificates of the current institution and revokes single ones. A revocation goes
 * from revoke() to takeBack(), which sends it, can look up whether it took effect, and then
 * updates the list and reads it again.
 */
#include "givencertificates.h"

#include "allrows.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "once.h"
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
    // Copies both arguments, since the references may be gone while the task still runs.
    act(m_revoking, [=, this] { return takeBack(certificate, reason); });
}

Task<> GivenCertificatesState::takeBack(Certificate certificate, QString reason)
{
    const auto send = [&]() -> Task<> {
        certificateRefusals.check(
            co_await whileShown(backend().call("org_revoke_certificate", {{"p_id", certificate.id}, {"p_reason", reason}})));
    };
    // The reason must match too, so a revocation for another reason doesn't count as this one. It
    // is compared trimmed: " error " is found as "error".
    const auto isDone = [&]() -> Task<bool> {
        const QJsonArray rows = co_await whileShown(allRows(loadGivenCertificates(m_institutionId)));
        co_return std::ranges::any_of(parseRows(rows, parseCertificate), [&](const Certificate &now) {
            return now.id == certificate.id && now.isRevoked && now.revokeReason == reason.trimmed();
        });
    };
    try {
        co_await decideOnce("revoke " + certificate.id, send, isDone);
    } catch (const std::exception &) {
        // The list may be out of date after a failure, so it is read again before the error goes
        // on.
        reload();
        throw;
    }
    certificate.isRevoked = true;
    certificate.revokeReason = reason;
    m_certificates.update(certificate);
    reload(); // it leaves the list then
    snackBars().show(tr("Certificado revocado."), SnackBars::Success);
}

#include "moc_givencertificates.cpp"
