/*
 * Turns rows of the backend's assignment_submissions table into Submission values and words them
 * for the screen. loadSubmissions reads a student's rows for one assignment, parses each with
 * parseSubmission, then fetches two sets of files by the gathered ids and hands them out to the
 * attempts. The text methods work out their answer from the stored fields at each call, so no
 * finished text has to be kept in step with them.
 */
#include "submission.h"

#include "backendclient.h"
#include "dates.h"
#include "fields.h"
#include "numbers.h"

// QT_TRANSLATE_NOOP only marks the labels for translation. returnedReasonLabel translates them
// when asked, so the context "Submission" must be the same in both places.
const std::array<std::pair<const char *, const char *>, 5> returnedReasons{{
    {"wrong_format", QT_TRANSLATE_NOOP("Submission", "Formato incorrecto")},
    {"missing_files", QT_TRANSLATE_NOOP("Submission", "Faltan archivos")},
    {"unreadable", QT_TRANSLATE_NOOP("Submission", "Archivo ilegible o dañado")},
    {"off_topic", QT_TRANSLATE_NOOP("Submission", "No corresponde a la consigna")},
    {"other", QT_TRANSLATE_NOOP("Submission", "Otro motivo")},
}};

QString Submission::submittedDay() const
{
    return formatLocalDate(submittedAt);
}

QString Submission::submittedText() const
{
    return submittedAt.isValid() ? formatLocalDateTime(submittedAt) : QString();
}

QString Submission::gradeText() const
{
    return grade ? typedNumber(*grade) : QString();
}

QString returnedReasonLabel(const QString &code)
{
    for (const auto &[known, label] : returnedReasons) {
        if (code == known)
            return QCoreApplication::translate("Submission", label);
    }
    // A code that the table lacks is shown as it came rather than hidden.
    return code;
}

QString Submission::returnedReason() const
{
    // Notes win over the code. With off_topic and no notes it reads "Motivo: No corresponde a la
    // consigna" before translation; with neither it is empty, and feedback then falls back on the
    // review notes.
    return !reasonNotes.isEmpty() || reasonCode.isEmpty()
        ? reasonNotes
        : QCoreApplication::translate("Submission", "Motivo: %1").arg(returnedReasonLabel(reasonCode));
}

QString Submission::feedback() const
{
    const QString reason = returnedReason();
    return reason.isEmpty() ? reviewNotes : reason;
}

Submission parseSubmission(const QJsonObject &row)
{
    // Only a JSON number makes a grade, so a null stays apart from a real 0.
    return {.id = textOf(row["id"]),
        .assignmentId = textOf(row["assignment_id"]),
        .attemptNumber = row["attempt_number"].toInt(1),
        .status = row["status"].toString("draft"),
        .submittedAt = parseTimestamp(row["submitted_at"]),
        .grade = row["grade"].isDouble() ? std::optional(row["grade"].toDouble()) : std::nullopt,
        .reviewNotes = textOf(row["review_notes"]).trimmed(),
        .reasonCode = textOf(row["not_accepted_reason_code"]).trimmed(),
        .reasonNotes = textOf(row["not_accepted_notes"]).trimmed()};
}

Task<QList<Submission>> loadSubmissions(QString assignmentId, QString userId)
{
    const QJsonArray rows = co_await backend()
                                .from("assignment_submissions")
                                .select("id, assignment_id, attempt_number, status, submitted_at, result_at, "
                                        "not_accepted_reason_code, not_accepted_notes, review_notes, grade")
                                .eq("assignment_id", assignmentId)
                                .eq("user_id", userId)
                                .order("attempt_number", TableQuery::Descending)
                                .rows();
    QList<Submission> submissions;
    QStringList ids;
    for (const QJsonValue &row : rows) {
        submissions.append(parseSubmission(row.toObject()));
        ids.append(submissions.last().id);
    }
    auto filesLoad = listAssignmentFiles(ids, "assignment");
    const QHash<QString, QList<StoredFile>> corrections = co_await listAssignmentFiles(ids, "assignment_correction");
    const QHash<QString, QList<StoredFile>> files = co_await std::move(filesLoad);
    for (Submission &submission : submissions) {
        // Both hashes go by submission id, and value() gives an empty list for an attempt that has
        // no files.
        submission.files = files.value(submission.id);
        submission.corrections = corrections.value(submission.id);
    }
    co_return std::move(submissions);
}

#include "moc_submission.cpp"
