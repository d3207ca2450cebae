#include "studentcertificates.h"

#include "institutioncontextstore.h"

StudentCertificatesState::StudentCertificatesState() : m_institutionId(shared<InstitutionContextStore>().current().id) {}

void StudentCertificatesState::reload()
{
    read(m_reading, loadGivenCertificates(m_institutionId, m_userId), [this](const QJsonValue &rows) {
        QList<Certificate> certificates;
        for (const QJsonValue &row : rows.toArray())
            certificates.append(parseCertificate(row.toObject()));
        certificates.removeIf([](const Certificate &certificate) { return certificate.isRevoked; });
        m_certificates.set(certificates);
    });
}

#include "moc_studentcertificates.cpp"
