#pragma once

#include "storedfile.h"

#include <QColor>
#include <QDateTime>
#include <QJsonObject>
#include <array>
#include <optional>

/// One attempt of a student at an assignment, as the student and the instructor see it.
struct Submission {
    Q_GADGET
    QML_VALUE_TYPE(submission)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(int attemptNumber MEMBER attemptNumber)
    Q_PROPERTY(QString status MEMBER status)
    Q_PROPERTY(QString submittedDay READ submittedDay)
    Q_PROPERTY(QString submittedText READ submittedText)
    Q_PROPERTY(QString gradeText READ gradeText)
    Q_PROPERTY(QString reviewNotes MEMBER reviewNotes)
    Q_PROPERTY(QString returnedReason READ returnedReason)
    Q_PROPERTY(QString feedback READ feedback)
    Q_PROPERTY(QList<StoredFile> files MEMBER files)
    Q_PROPERTY(QList<StoredFile> corrections MEMBER corrections)

public:
    QString id;
    QString assignmentId;
    int attemptNumber = 1;
    /// draft, submitted, in_review, approved, failed, needs_correction or not_accepted. Anything else counts as a draft.
    QString status = "draft";
    QDateTime submittedAt;
    std::optional<double> grade;
    QString reviewNotes;
    QString reasonCode; ///< why it was not accepted
    QString reasonNotes;
    QList<StoredFile> files; ///< of the student
    QList<StoredFile> corrections; ///< of the instructor

    // As the user reads them; empty when there is none.
    QString submittedDay() const;
    QString submittedText() const;
    /// As it was given: rounded, 69.5 would look like a 70 that passes.
    QString gradeText() const;
    QString returnedReason() const;
    /// The one text that says most of why it was decided so.
    QString feedback() const;

    bool operator==(const Submission &) const = default;
};

/// Why an instructor may send a hand-in back without reviewing it: the backend's code and what people read.
extern const std::array<std::pair<const char *, const char *>, 5> returnedReasons;
QString returnedReasonLabel(const QString &code);

Submission parseSubmission(const QJsonObject &row);

/// A student's attempts at an assignment with their files, the newest first.
Task<QList<Submission>> loadSubmissions(QString assignmentId, QString userId);
