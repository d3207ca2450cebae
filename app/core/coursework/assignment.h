#pragma once

#include "submission.h"

#include <QSet>

/// An assignment of a course that the signed-in student takes, with their newest attempt at it.
struct Assignment {
    Q_GADGET
    QML_VALUE_TYPE(assignment)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString stepId MEMBER stepId)
    Q_PROPERTY(QString courseId MEMBER courseId)
    Q_PROPERTY(QString courseName MEMBER courseName)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString instructions MEMBER instructions)
    Q_PROPERTY(bool isRequired MEMBER isRequired)
    Q_PROPERTY(Submission latest MEMBER latest)
    Q_PROPERTY(QString courseLock MEMBER courseLock)
    Q_PROPERTY(bool wasHandedIn READ wasHandedIn)
    Q_PROPERTY(bool isToHandIn READ isToHandIn)
    Q_PROPERTY(bool isOverdue READ isOverdue)
    Q_PROPERTY(bool isDueSoon READ isDueSoon)
    Q_PROPERTY(QString dueText READ dueText)
    Q_PROPERTY(QString timeLeftText READ timeLeftText)

public:
    QString id;
    QString stepId;
    QString courseId;
    QString courseName;
    QString institutionId; ///< of the course
    QString title;
    QString instructions; ///< a delta document as JSON, or a plain text
    QDateTime dueAt; ///< invalid when there is no limit, or none yet
    bool isDuePending = false; ///< it depends on when the student's access began, which isn't known
    bool isRequired = false; ///< for the certificate
    Submission latest; ///< without an id when there is none
    QString courseLock; ///< what the student has to do before the whole course opens
    bool isExhausted = false; ///< it came back, but can't be handed in again

    /// Also while the next attempt is being prepared.
    bool wasHandedIn() const;
    /// It is the student's turn: nothing was handed in, or it came back and can be handed in again.
    bool isToHandIn() const;
    bool isOverdue() const;
    /// Within the next three days.
    bool isDueSoon() const;
    /// Such as "Vence el 04/03/2027", with the hour unless it is the end of that day.
    QString dueText() const;
    /// Such as "Vence en 3 días"; the date when it is further off.
    QString timeLeftText() const;

    bool operator==(const Assignment &) const = default;
};

/// When a stored limit ends: a day without a time is there to its end.
QDateTime parseDueDate(const QJsonValue &value);

/// When work is due so many days after the access began. At midnight the day before is the last one.
QDateTime dueAfterAccess(const QDateTime &start, qint64 days);

/// What the student brings to their assignments.
struct StudentCoursework {
    QHash<QString, Submission> latest; ///< by assignment
    QHash<QString, QDateTime> accessStarts; ///< by course
    QSet<QString> required; ///< assignments
    QHash<QString, int> mostResubmissions; ///< by course, where there is a limit
};

Assignment parseAssignment(const QJsonObject &row, const StudentCoursework &student);

/// Those of all courses, by course and title. Nothing when nobody is signed in.
Task<QList<Assignment>> loadMyAssignments();
