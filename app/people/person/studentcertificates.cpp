/*
 * Reads a student's certificates at the current institution and puts those still valid into the
 * list model.
 */
#include "studentcertificates.h"

#include "institutioncontextstore.h"

StudentCertificatesState::StudentCertificatesState() : m_institutionId(shared<InstitutionContextStore>().current().id) {}

void StudentCertificatesState::reload()
{
    read(m_reading, allRows(loadGivenCertificates(m_institutionId, m_userId)), [this](const QJsonArray &rows) {
        QList<Certificate> certificates;
        for (const QJsonValue &row : rows)
            certificates.append(parseCertificate(row.toObject()));
        // Revoked ones go before set(), so the model never holds them and its row count needs no
        // correction.
        certificates.removeIf([](const Certificate &certificate) { return certificate.isRevoked; });
        m_certificates.set(certificates);
    });
}

#include "moc_studentcertificates.cpp"
