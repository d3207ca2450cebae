/*
 * Hands a student a certificate, either one that the institution issues for something it teaches
 * or one from elsewhere, kept as a file or a link. give() turns the problem texts on and starts
 * send() only when they are all empty. send() stores the file if there is one, then calls one of
 * two backend procedures through once(), which also gets wasGiven() to look up whether an attempt
 * took effect.
 */
#include "givecertificate.h"

#include "allrows.h"
#include "backendclient.h"
#include "certificate.h"
#include "fields.h"
#include "institutionupload.h"
#include "once.h"
#include "outside.h"
#include "snackbars.h"

#include <QFileInfo>

// 15 << 20 is 15,728,640 bytes, the 15 MB that fileProblem() names; a file of exactly that size
// still passes.
constexpr qint64 largestFile = 15 << 20;

static Task<QList<CertificateTarget>> loadTargets(QString institutionId, QString userId)
{
    const QJsonArray rows = co_await allRows(Pages("org_certificate_targets", {{"p_org", institutionId}, {"p_user", userId}}));
    QList<CertificateTarget> targets;
    for (const QJsonValue &row : rows) {
        // A row without requirements_met counts as earned, and one without scope as a course.
        targets.append({.id = required(row.toObject(), "id"),
            .kind = row["scope"].toString("course"),
            .name = textOf(row["name"]),
            .given = row["has_certificate"].toBool(),
            .unearned = !row["requirements_met"].toBool(true)});
    }
    co_return std::move(targets);
}

void GiveCertificateState::reload()
{
    read(m_reading, loadTargets(m_institutionId, m_userId),
        [this](const QList<CertificateTarget> &targets) { m_targets = targets; });
}

bool GiveCertificateState::canIssue() const
{
    return std::ranges::any_of(m_targets, [](const CertificateTarget &target) { return !target.given; });
}

void GiveCertificateState::setWay(Way way)
{
    m_way = way;
    // The new way starts without complaints: its fields are judged only once give() is called
    // again.
    m_incomplete = false;
    m_isTooLarge = false;
    m_giving.clearFailure();
    Q_EMIT changed();
}

QString GiveCertificateState::fileName() const
{
    return QFileInfo(m_path).fileName();
}

QString GiveCertificateState::targetProblem() const
{
    return m_incomplete && m_way == Own && m_target.id.isEmpty() ? tr("Elegí qué completó.") : QString();
}

QString GiveCertificateState::emptyProblem(const QString &text) const
{
    return m_incomplete && m_way != Own && text.trimmed().isEmpty() ? tr("Completá este campo.") : QString();
}

QString GiveCertificateState::fileProblem() const
{
    return m_isTooLarge                                     ? tr("El archivo puede pesar hasta 15 MB.")
        : m_incomplete && m_way == File && m_path.isEmpty() ? tr("Elegí el archivo.")
                                                            : QString();
}

QString GiveCertificateState::linkProblem() const
{
    const QString link = m_link.trimmed();
    const bool isAddress = link.size() > 10 && (link.startsWith("https://") || link.startsWith("http://"));
    return m_incomplete && m_way == Link && !isAddress ? tr("La dirección tiene que empezar con https:// y no llevar espacios.")
                                                       : QString();
}

void GiveCertificateState::pickFile()
{
    runDetached(pick());
}

Task<> GiveCertificateState::pick()
{
    const QString path =
        co_await whileShown(outside().pickFile(tr("Elegí el certificado"), {tr("Certificados (*.pdf *.png *.jpg *.jpeg)")}));
    if (path.isEmpty())
        co_return;
    // A file that is too large doesn't replace the one chosen before, but fileProblem() blocks
    // give() until a smaller one is picked or the way changes.
    m_isTooLarge = QFileInfo(path).size() > largestFile;
    if (!m_isTooLarge) {
        m_path = path;
        // The stored id belongs to the earlier file; if kept, it would make send() skip the upload
        // and give that one.
        m_fileId.clear();
        m_giving.clearFailure();
    }
    Q_EMIT changed();
}

void GiveCertificateState::give()
{
    // Has to come before the checks, since apart from the size check they find nothing while it is
    // false.
    m_incomplete = true;
    const bool isComplete = (targetProblem() + titleProblem() + issuerProblem() + fileProblem() + linkProblem()).isEmpty();
    Q_EMIT changed();
    if (isComplete)
        act(m_giving, [this] { return send(); });
}

Task<> GiveCertificateState::send()
{
    // After a failed call the id stays, so another try doesn't upload the same file twice.
    if (m_way == File && m_fileId.isEmpty()) {
        m_fileId = co_await whileShown(uploadInstitutionFile({.path = m_path,
            .fileType = "certificate",
            .institutionId = m_institutionId,
            .courseId = {},
            .assignmentKey = m_userId,
            .folderId = {}}));
    }
    QJsonObject question{{"p_org", m_institutionId}, {"p_user", m_userId}, {"p_note", orNull(m_note.trimmed())}};
    if (m_way == Own) {
        question["p_scope"] = m_target.kind;
        question["p_target"] = m_target.id;
    } else {
        question["p_title"] = m_title.trimmed();
        question["p_issuer"] = m_issuer.trimmed();
        // Only the chosen way's value goes along, so a link typed before switching to a file is
        // left out.
        question["p_file_id"] = orNull(m_way == File ? m_fileId : QString());
        question["p_url"] = orNull(m_way == Link ? m_link.trimmed() : QString());
    }
    m_attempted = true;
    const QString procedure = m_way == Own ? "org_issue_certificate" : "org_add_external_certificate";
    const auto send = [&]() -> Task<> { certificateRefusals.check(co_await whileShown(backend().call(procedure, question))); };
    co_await once(procedure + ' ' + m_userId, send, [this] { return wasGiven(); });
    snackBars().show(tr("Certificado agregado."), SnackBars::Success);
    Q_EMIT given();
}

Task<bool> GiveCertificateState::wasGiven()
{
    if (m_way == Own) {
        m_targets = co_await whileShown(loadTargets(m_institutionId, m_userId));
        co_return std::ranges::any_of(
            m_targets, [this](const CertificateTarget &target) { return target.id == m_target.id && target.given; });
    }
    for (const QJsonValue &row : co_await whileShown(allRows(loadGivenCertificates(m_institutionId, m_userId)))) {
        const Certificate certificate = parseCertificate(row.toObject());
        // A link has no id to go by, so address and title have to match, trimmed just as send()
        // trims them. A revoked certificate is no proof that this one was given.
        if (!certificate.isRevoked &&
            (m_way == File ? certificate.fileId == m_fileId
                           : certificate.externalUrl == m_link.trimmed() && certificate.title == m_title.trimmed()))
            co_return true;
    }
    co_return false;
}

#include "moc_givecertificate.cpp"
