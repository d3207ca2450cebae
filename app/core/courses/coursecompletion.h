#pragma once

#include "task.h"

#include <QJsonValue>
#include <optional>

/// Where a student stands in a course, as the backend grades it.
struct CourseCompletion {
    QString state = "en_curso"; ///< en_curso, en_revision, aprobado, desaprobado or no_completado
    // Of what the course requires:
    int assignments = 0;
    int assignmentsApproved = 0;
    int assignmentsToHandIn = 0;
    int steps = 0;
    int stepsDone = 0;

    int assignmentsLeft() const { return std::clamp(assignments - assignmentsApproved, 0, std::max(assignments, 0)); }
    int assignmentsInReview() const { return std::max(assignmentsLeft() - assignmentsToHandIn, 0); }
    int stepsLeft() const { return std::clamp(steps - stepsDone, 0, std::max(steps, 0)); }
};

/// Nothing when the answer says nothing. A number that is none is an error.
std::optional<CourseCompletion> parseCourseCompletion(const QJsonValue &answer);

/// The signed-in user's, where nobody else is named; nothing when nobody is signed in.
Task<std::optional<CourseCompletion>> loadCourseCompletion(QString courseId, QString userId = {});

/// An assignment that a course requires and that isn't approved yet.
struct OwedAssignment {
    QString courseId;
    QString stepId;
    QString status; ///< of the newest attempt; empty without one
};

/// The signed-in user's in these courses.
Task<QList<OwedAssignment>> loadOwedAssignments(QStringList courseIds);

/// The steps of a course whose work came back to the signed-in user.
Task<QStringList> loadReturnedSteps(QString courseId);

/// An assignment that was handed in and isn't graded yet.
struct WaitingAssignment {
    QString courseId;
    QString title;
};

/// The signed-in user's in all courses.
Task<QList<WaitingAssignment>> loadWaitingAssignments();
