/*
 * Combines several backend answers into one CertificateProgress for each course, program or other
 * product. loadAll() reads the progress rows and then adds to each its external issuer, the
 * certificate already given and the work that waits for an instructor. The two public loaders
 * differ only in what they pick from that result.
 */
#include "certificateprogress.h"

#include "backendclient.h"
#include "coursecompletion.h"
#include "fields.h"
#include "ornothing.h"

// With 1 of 4 assignments and 5 of 6 steps a course is at 6 / 10 = 0.6, or at 0.25 when its
// criterion is "tps". A total of zero gives 0, and more done than there is stays at 1.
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
    // A row without a type or mode is taken as a course that the platform certifies.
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
static Task<QJsonValue> loadIssuers(QList<CertificateProgress> progress)
{
    QJsonArray external;
    for (const CertificateProgress &one : std::as_const(progress)) {
        if (one.isExternal())
            external.append(QJsonObject{{"type", one.kind}, {"id", one.id}});
    }
    // Spares the call when the platform certifies everything.
    if (external.isEmpty())
        co_return {};
    co_return co_await backend().call("certificate_issuer_info", {{"p_items", external}});
}

static Task<QList<CertificateProgress>> loadAll()
{
    auto certificates = backend().call("my_certificates");
    auto handedIn = unlessItFails("CERT", "assignments", loadWaitingAssignments());
    QList<CertificateProgress> progress;
    try {
        const QJsonValue rows = co_await backend().call("my_certificate_progress");
        for (const QJsonValue &row : rows.toArray())
            progress.append(parseProgress(requireObject(row)));
    } catch (const BackendError &error) {
        // Such a backend leaves the list empty, which is no error; other failures go on to the
        // caller.
        if (!error.isMissing()) // a backend that doesn't count it
            throw;
    }
    const std::optional<QJsonValue> issuers = co_await unlessItFails("CERT", "certificate_issuer_info", loadIssuers(progress));
    // Not wrapped in unlessItFails() like the issuers and the waiting work, so a failure here ends
    // the whole load.
    const QJsonValue given = co_await std::move(certificates);
    const auto waiting = co_await std::move(handedIn);
    for (CertificateProgress &one : progress) {
        for (const QJsonValue &row : issuers.value_or(QJsonValue()).toArray()) {
            // Kind and id must both match, as the list mixes courses with other products.
            if (one.kind != textOf(row["type"]) || one.id != textOf(row["id"]))
                continue;
            one.issuerText = textOf(row["text"]);
            one.lightLogoUrl = textOf(row["logo_light_url"]);
            one.darkLogoUrl = textOf(row["logo_dark_url"]);
        }
        for (const QJsonValue &row : given.toArray()) {
            const Certificate certificate = parseCertificate(row.toObject());
            // Certificates are matched by title, not by id. The scope "other" fits every kind, and
            // the issuer is compared only for kind "issued". Once a valid one is found it stays,
            // while a revoked one gives way to a later match.
            if (certificate.title == one.name && (certificate.scope == one.kind || certificate.scope == u"other") &&
                (certificate.kind != "issued" || certificate.issuerName == one.institutionName) && !one.isGiven())
                one.certificate = certificate;
        }
        // What the instructor has isn't for the student to do.
        for (const WaitingAssignment &assignment : waiting.value_or(QList<WaitingAssignment>())) {
            // removeOne() comes last because it changes the list: only for the right course does
            // the title leave missing, and only if it was there does it move to handedIn.
            if (one.kind == "course" && one.id == assignment.courseId && one.missing.removeOne(assignment.title))
                one.handedIn.append(assignment.title);
        }
    }
    co_return std::move(progress);
}

Task<QList<CertificateProgress>> loadCertificateProgress()
{
    QList<CertificateProgress> progress = co_await loadAll();
    progress.removeIf([](const CertificateProgress &one) { return !one.isOpen(); });
    // Stable, so that equal fractions keep the backend's order: 0.9 comes first, then two at 0.5
    // as they came.
    std::ranges::stable_sort(progress, std::greater(), &CertificateProgress::fraction);
    co_return std::move(progress);
}

Task<CertificateProgress> loadCourseCertificate(QString courseId)
{
    // Searches loadAll() itself, since loadCertificateProgress() drops what is achieved or given.
    for (const CertificateProgress &one : co_await loadAll()) {
        if (one.kind == "course" && one.id == courseId)
            co_return CertificateProgress(one);
    }
    co_return {};
}

#include "moc_certificateprogress.cpp"
