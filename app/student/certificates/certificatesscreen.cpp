/*
 * Loads the student's certificates and the progress towards others as two separate readings, so
 * that each can be shown or fail by itself. m_certificates keeps the whole list, and show()
 * spreads it over two row models according to the query. It has to run after each change of the
 * list or the query.
 */
#include "certificatesscreen.h"

#include "backendclient.h"
#include "names.h"
#include "notificationsstore.h"

CertificatesScreenState::CertificatesScreenState()
{
    // Nobody tells a student that a certificate was revoked.
    whenBack(this, [this] { reload(); });
    whenNotified({"certificate_issued", "assignment_graded"}, this, [this] { reload(); });
    reload();
}

void CertificatesScreenState::reload()
{
    read(m_progressReading, loadCertificateProgress(),
        [this](const QList<CertificateProgress> &progress) { m_progress.set(progress); });
    read(m_reading, backend().call("my_certificates"), [this](const QJsonValue &rows) {
        QList<Certificate> certificates;
        // An entry that is no object is skipped, and the rest still appear.
        for (const QJsonValue &row : rows.toArray()) {
            if (row.isObject())
                certificates.append(parseCertificate(row.toObject()));
        }
        m_certificates = certificates;
        show();
    });
}

void CertificatesScreenState::setQuery(const QString &query)
{
    m_query = query.trimmed();
    show();
    Q_EMIT changed();
}

void CertificatesScreenState::show()
{
    QList<Certificate> issued, others;
    // Without a query the key is empty, and since every text contains that, all certificates are
    // shown.
    const QString key = plainLetters(m_query);
    for (const Certificate &certificate : std::as_const(m_certificates)) {
        // Each kind other than issued goes to the others.
        if (plainLetters(certificate.title).contains(key) || plainLetters(certificate.issuerName).contains(key))
            (certificate.kind == "issued" ? issued : others).append(certificate);
    }
    m_issued.set(issued);
    m_others.set(others);
}

#include "moc_certificatesscreen.cpp"
