#pragma once

#include <QJsonObject>
#include <QQmlEngine>
#include <optional>

struct QuizChoice {
    Q_GADGET
    QML_VALUE_TYPE(quizChoice)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString text MEMBER text)

public:
    QString id;
    QString text;

    bool operator==(const QuizChoice &) const = default;
};

struct QuizQuestion {
    Q_GADGET
    QML_VALUE_TYPE(quizQuestion)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString type MEMBER type)
    Q_PROPERTY(QString text MEMBER text)
    Q_PROPERTY(QString formattedText MEMBER formattedText)
    Q_PROPERTY(QList<QuizChoice> choices MEMBER choices)

public:
    QString id;
    QString type = "single"; ///< single, multiple, numeric or text. Anything else is answered like a text.
    QString text;
    QString formattedText; ///< the same as it is stored, a delta; empty when there is only the plain one
    QList<QuizChoice> choices;

    bool hasChoices() const { return type == "single" || type == "multiple"; }
    bool operator==(const QuizQuestion &) const = default;
};

/// A quiz as a student gets it, and how they stand in it.
struct StudentQuiz {
    Q_GADGET
    QML_VALUE_TYPE(studentQuiz)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(int passingGrade MEMBER passingGrade)
    Q_PROPERTY(int maxAttempts MEMBER maxAttempts)
    Q_PROPERTY(int attemptsUsed MEMBER attemptsUsed)
    Q_PROPERTY(int bestPercent MEMBER bestPercent)
    Q_PROPERTY(bool passed MEMBER passed)

public:
    QString title;
    int passingGrade = 70;
    int maxAttempts = 0; ///< 0 without a limit
    int attemptsUsed = 0;
    int bestPercent = -1; ///< -1 without one
    bool passed = false;
    QList<QuizQuestion> questions;

    /// None when there is no limit.
    std::optional<int> attemptsLeft() const;
    bool canStart() const { return attemptsLeft().value_or(1) > 0; }
};

/// What came of an attempt.
struct QuizAttempt {
    Q_GADGET
    QML_VALUE_TYPE(quizAttempt)
    Q_PROPERTY(int score MEMBER score)
    Q_PROPERTY(int total MEMBER total)
    Q_PROPERTY(int percent MEMBER percent)
    Q_PROPERTY(bool passed MEMBER passed)
    Q_PROPERTY(int passingGrade MEMBER passingGrade)
    Q_PROPERTY(int attemptsLeft MEMBER attemptsLeft)
    Q_PROPERTY(QJsonObject correct MEMBER correct)

public:
    int score = 0;
    int total = 0; ///< 0 when nothing in it is graded, -1 when unknown
    int percent = 0; ///< -1 when the attempt was counted, but its result got lost on the way
    bool passed = false;
    int passingGrade = 70;
    int attemptsLeft = -1; ///< -1 without a limit
    int attemptsUsed = 0; ///< with this one; 0 when unknown
    QJsonObject correct; ///< by question, true or false; empty when the student may not know
};

// These throw when a value has another type than it should.
StudentQuiz parseStudentQuiz(const QJsonObject &quiz);
QuizAttempt parseQuizAttempt(const QJsonObject &result);

/// The answers as the backend takes them: those that say something, and fit what is asked now.
QJsonObject givenAnswers(const QList<QuizQuestion> &questions, const QJsonObject &answers);
/// The questions that want an answer and have none. A free text may stay empty.
QList<int> unansweredQuestions(const QList<QuizQuestion> &questions, const QJsonObject &answers);
