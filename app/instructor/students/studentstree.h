#pragma once

#include "task.h"

#include <QDateTime>
#include <QHash>
#include <QJsonObject>
#include <optional>

/// A product that a student takes, and what it holds of the instructor's courses.
struct TakenNode {
    QString kind = "course"; ///< course, program, career or bundle
    QString productId;
    QString productName;
    int forumPosts = 0;
    std::optional<int> progress; ///< in percent
    QList<TakenNode> children;
};

/// What gives a student access to courses of the instructor.
struct StudentEnrolment {
    QString id;
    QString studentId;
    QString studentName;
    QString studentEmail;
    QString status; ///< approved, awaiting_proof, in_review or another
    QDateTime startsAt;
    QDateTime endsAt;
    TakenNode product;

    QString displayName() const { return studentName.isEmpty() ? studentEmail : studentName; }
};

StudentEnrolment parseStudentEnrolment(const QJsonObject &row);

/// The ids of the courses that a product holds at any depth, or of itself.
QStringList coursesIn(const TakenNode &product);

/// How many students can study now, however many enrolments each has.
int countActiveStudents(const QList<StudentEnrolment> &enrolments, const QDateTime &now);

/// What a student has done in a course.
struct StudentCourseState {
    int assignments = 0;
    int handedIn = 0;
    int quizzes = 0;
    int quizzesPassed = 0;
    QString result = "en_curso"; ///< en_curso, en_revision, aprobado, desaprobado or no_completado
};

/// By student and course.
using StudentCourseStates = QHash<std::pair<QString, QString>, StudentCourseState>;

Task<QList<StudentEnrolment>> loadStudentsTree();
Task<StudentCourseStates> loadStudentCourseStates();
