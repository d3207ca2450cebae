#pragma once

#include "submission.h"

/// An assignment of a course, with what waits there for the instructor.
struct InboxAssignment {
    Q_GADGET
    QML_VALUE_TYPE(inboxAssignment)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(int waiting MEMBER waiting)
    Q_PROPERTY(int handedIn MEMBER handedIn)

public:
    QString id;
    QString title;
    QString dueMode; ///< date, access_time or anything else for no limit
    QDateTime dueDate;
    std::optional<int> dueDaysAfterAccess;
    int waiting = 0;
    int handedIn = 0;

    /// When a student whose access began then has to hand it in; invalid without a limit.
    QDateTime dueFor(const QDateTime &accessStart) const;

    bool operator==(const InboxAssignment &) const = default;
};

InboxAssignment parseInboxAssignment(const QJsonObject &row);

/// A course with assignments.
struct InboxCourse {
    Q_GADGET
    QML_VALUE_TYPE(inboxCourse)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(int waiting MEMBER waiting)
    Q_PROPERTY(int assignmentCount READ assignmentCount)

public:
    QString id;
    QString name;
    int waiting = 0;
    QList<InboxAssignment> assignments;

    int assignmentCount() const { return int(assignments.size()); }

    bool operator==(const InboxCourse &) const = default;
};

InboxCourse parseInboxCourse(const QJsonObject &row);

/// Where a student of the course stands with one of its assignments.
struct StudentWork {
    Q_GADGET
    QML_VALUE_TYPE(studentWork)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString email MEMBER email)
    Q_PROPERTY(Submission submission MEMBER submission)
    Q_PROPERTY(int attemptsUsed MEMBER attemptsUsed)
    Q_PROPERTY(QString dueText READ dueText)
    Q_PROPERTY(bool isLate READ isLate)
    Q_PROPERTY(bool isHandedIn READ isHandedIn)
    Q_PROPERTY(bool isWaiting READ isWaiting)
    Q_PROPERTY(QString state READ state)

public:
    enum Filter { All, Waiting, NotHandedIn, Resolved };
    Q_ENUM(Filter)

    QString id; ///< the student's
    QString name;
    QString email;
    Submission submission; ///< the current one; without an id there is none
    int attemptsUsed = 0;
    QDateTime due;

    QString dueText() const;
    bool isLate() const { return due.isValid() && submission.submittedAt > due; }
    bool isHandedIn() const { return !submission.id.isEmpty() && submission.status != "draft"; }
    /// For the instructor.
    bool isWaiting() const;
    bool passes(Filter filter) const;
    /// What the instructor has to do, where the student reads what is happening: a state of a "correction".
    QString state() const { return isHandedIn() ? submission.status : QString(); }

    bool operator==(const StudentWork &) const = default;
};

StudentWork parseStudentWork(const QJsonObject &row, const InboxAssignment &assignment);

/// How a course grades its assignments.
struct GradingScale {
    Q_GADGET
    QML_VALUE_TYPE(gradingScale)
    Q_PROPERTY(bool numeric MEMBER numeric)
    Q_PROPERTY(int passMinimum MEMBER passMinimum)
    Q_PROPERTY(int correctionMinimum MEMBER correctionMinimum)
    Q_PROPERTY(QString text READ text)

public:
    bool numeric = false; ///< from 0 to 100, instead of one of three results
    int passMinimum = 80;
    int correctionMinimum = 40;

    /// What to choose, or which grades lead to what.
    QString text() const;
    /// approved, needs_correction or failed.
    QString resultOf(double grade) const;
    /// The same of what somebody has typed; empty while that is no grade.
    Q_INVOKABLE QString resultOfTyped(const QString &grade) const;

    bool operator==(const GradingScale &) const = default;
};

GradingScale parseGradingScale(const QJsonObject &row);

/// The signed-in instructor's courses that have assignments.
Task<QList<InboxCourse>> loadInbox();
/// One entry for every student of the course.
Task<QList<StudentWork>> loadStudentWork(InboxAssignment assignment);
Task<GradingScale> loadGradingScale(QString courseId);
