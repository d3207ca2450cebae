/*
 * Reads certificates from backend rows and says how they are shown and whether they can be opened.
 * loadGivenCertificates() prepares the pages of an institution's list, whose rows
 * parseCertificate() turns into values; the other methods work from those values alone. The
 * refusal table at the end gives words to the codes with which the backend turns down giving or
 * revoking one.
 */
#include "certificate.h"

#include "backendclient.h"
#include "dates.h"
#include "fields.h"
#include "names.h"

#include <QCoreApplication>

QString Certificate::scopeText() const
{
    // Holds the untranslated texts and translates at each call, so the static table needn't be
    // rebuilt when the language changes.
    static const QHash<QString, const char *> texts{
        {"course", QT_TRANSLATE_NOOP("Certificate", "Curso")},
        {"program", QT_TRANSLATE_NOOP("Certificate", "Programa")},
        {"career", QT_TRANSLATE_NOOP("Certificate", "Carrera")},
        {"bundle", QT_TRANSLATE_NOOP("Certificate", "Bundle")},
    };
    // An unknown scope is shown as an external certification, and so is an empty one.
    return QCoreApplication::translate(
        "Certificate", texts.value(scope, QT_TRANSLATE_NOOP("Certificate", "Certificación externa")));
}

QString Certificate::issuedDay() const
{
    return issuedAt.isValid() ? formatLongDate(issuedAt) : QString();
}

QString Certificate::issuedDate() const
{
    return issuedAt.isValid() ? formatLocalDate(issuedAt) : QString();
}

bool Certificate::canOpen() const
{
    // A revoked one never opens. An issued one needs nothing more, an uploaded one needs its file,
    // and every other kind needs an address: "uploaded" with only an externalUrl stays closed.
    return !isRevoked && (kind == "issued" || (kind == "uploaded" ? !fileId.isEmpty() : !externalUrl.isEmpty()));
}

// Texts are trimmed, so a column of blanks counts as empty in checks such as canOpen(). A missing
// kind or scope gets the same default as in the struct, while the id goes through required().
Certificate parseCertificate(const QJsonObject &row)
{
    const auto text = [&row](const char *column) { return textOf(row[QLatin1String(column)]).trimmed(); };
    return {.id = required(row, "id"),
        .kind = row["kind"].toString("issued"),
        .code = text("code"),
        .scope = row["scope"].toString("course"),
        .title = text("title"),
        .studentName = shownName(text("student_name")),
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

// An empty userId is passed through orNull() and asks for the certificates of everybody in the
// institution.
Pages loadGivenCertificates(const QString &institutionId, const QString &userId)
{
    return Pages("org_certificates", {{"p_org", institutionId}, {"p_user", orNull(userId)}});
}

// The context here must be the same as in each QT_TRANSLATE_NOOP, or the translations aren't
// found. explain() leaves a pointer to the table in the error, so it has to live as long as the
// program, as this global does. The limit of 10 characters is only wording: nothing here counts
// them, so it has to agree with the place that does.
const RefusalTexts certificateRefusals{"Certificate",
    {
        {"not_authenticated", QT_TRANSLATE_NOOP("Certificate", "Iniciá sesión de nuevo.")},
        {"not_authorized", QT_TRANSLATE_NOOP("Certificate", "No tenés permiso para hacer esto.")},
        {"mfa_required",
            QT_TRANSLATE_NOOP("Certificate", "Esta acción pide la verificación en dos pasos. Activala en tu perfil.")},
        {"not_enrolled", QT_TRANSLATE_NOOP("Certificate", "El alumno no está inscripto en eso en tu institución.")},
        {"not_linked", QT_TRANSLATE_NOOP("Certificate", "El alumno no está vinculado a tu institución.")},
        {"invalid_title", QT_TRANSLATE_NOOP("Certificate", "Completá el título y quién lo emite.")},
        {"file_or_url", QT_TRANSLATE_NOOP("Certificate", "Elegí un archivo o un enlace (uno de los dos).")},
        {"invalid_url", QT_TRANSLATE_NOOP("Certificate", "La dirección tiene que empezar con https:// y no llevar espacios.")},
        {"invalid_file", QT_TRANSLATE_NOOP("Certificate", "El archivo no se pudo asociar. Subilo de nuevo.")},
        {"reason_too_short", QT_TRANSLATE_NOOP("Certificate", "Escribí el motivo (al menos 10 caracteres).")},
        {"already_revoked", QT_TRANSLATE_NOOP("Certificate", "Ese certificado ya estaba revocado.")},
        {"not_found", QT_TRANSLATE_NOOP("Certificate", "El certificado no existe.")},
        {"invalid_scope", QT_TRANSLATE_NOOP("Certificate", "Tipo de certificado inválido.")},
    },
    QT_TRANSLATE_NOOP("Certificate", "No se pudo completar. Probá de nuevo.")};

#include "moc_certificate.cpp"
