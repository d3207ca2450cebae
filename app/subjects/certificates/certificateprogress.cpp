#include "certificateprogress.h"

#include "assignment.h"
#include "backendclient.h"
#include "certificate.h"
#include "fields.h"
#include "ornothing.h"

double CertificateProgress::fraction() const
{
    const bool course = kind == u"course";
    const double done = course ? assignmentsDone + (countsSteps() ? stepsDone : 0) : unitsDone;
    const double total = course ? assignmentsTotal + (countsSteps() ? stepsTotal : 0) : unitsTotal;
    return total > 0 ? std::clamp(done / total, 0.0, 1.0) : 0;
}

static CertificateProgress parseProgress(const QJsonObject &row)
{
    const auto count = [&row](const char *column) { return int(typed(row, column, 0).toDouble()); };
    return {.kind = row["type"].toString("course"),
        .id = required(row, "id"),
        .name = textOf(row["name"]),
        .institutionName = textOf(row["org_name"]),
        .mode = row["mode"].toString("platform"),
        .criterion = textOf(row["criterion"]),
        .achieved = row["achieved"].toBool(),
        .assignmentsDone = count("tp_done"),
        .assignmentsTotal = count("tp_total"),
        .stepsDone = count("steps_done"),
        .stepsTotal = count("steps_total"),
        .unitsDone = count("units_done"),
        .unitsTotal = count("units_total"),
        .missing = textsOf(row["missing"])};
}

/// Who certifies in the institution's place. Without it the cards say a little less.
static Task<QList<CertificateProgress>> withIssuers(QList<CertificateProgress> progress)
{
    QJsonArray external;
    for (const CertificateProgress &one : std::as_const(progress)) {
        if (one.isExternal())
            external.append(QJsonObject{{"type", one.kind}, {"id", one.id}});
    }
    if (external.isEmpty())
        co_return progress;
    try {
        const QJsonValue rows = co_await backend().call("certificate_issuer_info", {{"p_items", external}});
        for (const QJsonValue &row : rows.toArray()) {
            for (CertificateProgress &one : progress) {
                if (one.kind != textOf(row["type"]) || one.id != textOf(row["id"]))
                    continue;
                one.issuerText = textOf(row["text"]);
                one.lightLogoUrl = textOf(row["logo_light_url"]);
                one.darkLogoUrl = textOf(row["logo_dark_url"]);
            }
        }
    } catch (const std::exception &error) {
        qWarning().noquote() << "[CERT] certificate_issuer_info:" << error.what();
    }
    co_return progress;
}

/// What the instructor has isn't for the student to do.
static Task<> setHandedInApart(QList<CertificateProgress> &progress)
{
    if (std::ranges::all_of(progress, [](const CertificateProgress &one) { return one.missing.isEmpty(); }))
        co_return;
    static const QStringList waiting{"submitted", "in_review"};
    try {
        const QList<Assignment> assignments = co_await loadMyAssignments();
        for (const Assignment &assignment : assignments) {
            if (!waiting.contains(assignment.latest.status))
                continue;
            for (CertificateProgress &one : progress) {
                if (one.kind == "course" && one.id == assignment.courseId && one.missing.removeOne(assignment.title))
                    one.handedIn.append(assignment.title);
            }
        }
    } catch (const std::exception &error) {
        qWarning().noquote() << "[CERT] assignments:" << error.what();
    }
}

Task<QList<CertificateProgress>> loadCertificateProgress(QString courseId)
{
    auto certificates = unlessItFails("CERT", "my_certificates", backend().call("my_certificates"));
    QList<CertificateProgress> progress;
    try {
        const QJsonValue rows = co_await backend().call("my_certificate_progress");
        for (const QJsonValue &row : rows.toArray())
            progress.append(parseProgress(requireObject(row)));
    } catch (const BackendError &error) {
        if (!error.isMissing()) // a backend that doesn't count it
            throw;
    }
    progress.removeIf([&courseId](const CertificateProgress &one) {
        return one.achieved || !(courseId.isEmpty() || (one.kind == u"course" && one.id == courseId));
    });
    const std::optional<QJsonValue> rows = co_await std::move(certificates);
    for (const QJsonValue &row : rows.value_or(QJsonValue()).toArray()) {
        const Certificate given = parseCertificate(row.toObject()); // maybe before the work was done
        progress.removeIf([&given](const CertificateProgress &one) {
            return !given.isRevoked && given.title == one.name && (given.scope == one.kind || given.scope == u"other");
        });
    }
    progress = co_await withIssuers(progress);
    co_await setHandedInApart(progress);
    std::ranges::stable_sort(progress, std::greater(), &CertificateProgress::fraction);
    co_return progress;
}

#include "moc_certificateprogress.cpp"
