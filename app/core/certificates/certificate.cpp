#include "certificate.h"

#include "dates.h"
#include "fields.h"

#include <QCoreApplication>

QString Certificate::scopeText() const
{
    static const QHash<QString, const char *> texts{
        {"course", QT_TRANSLATE_NOOP("Certificate", "Curso")},
        {"program", QT_TRANSLATE_NOOP("Certificate", "Programa")},
        {"career", QT_TRANSLATE_NOOP("Certificate", "Carrera")},
        {"bundle", QT_TRANSLATE_NOOP("Certificate", "Bundle")},
    };
    return QCoreApplication::translate(
        "Certificate", texts.value(scope, QT_TRANSLATE_NOOP("Certificate", "Certificación externa")));
}

QString Certificate::issuedDay() const
{
    return issuedAt.isValid() ? formatLongDate(issuedAt) : QString();
}

bool Certificate::canOpen() const
{
    return !isRevoked && (kind == "issued" || (kind == "uploaded" ? !fileId.isEmpty() : !externalUrl.isEmpty()));
}

Certificate parseCertificate(const QJsonObject &row)
{
    const auto text = [&row](const char *column) { return textOf(row[QLatin1String(column)]).trimmed(); };
    return {.id = required(row, "id"),
        .kind = row["kind"].toString("issued"),
        .code = text("code"),
        .scope = row["scope"].toString("course"),
        .title = text("title"),
        .studentName = text("student_name"),
        .studentEmail = text("student_email"),
        .issuerName = text("issuer_name"),
        .templateUrl = text("template_url"),
        .fileId = text("file_id"),
        .externalUrl = text("external_url"),
        .note = text("note"),
        .issuedAt = parseTimestamp(row["issued_at"]),
        // One whose date can't be read was revoked all the same.
        .isRevoked = !text("revoked_at").isEmpty(),
        .revokeReason = text("revoke_reason")};
}

#include "moc_certificate.cpp"
