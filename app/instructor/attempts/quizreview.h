#pragma once

#include "rows.h"
#include "screenstate.h"

#include <QDateTime>
#include <QJsonObject>
#include <QQmlEngine>

/// One attempt of a student at a quiz.
struct ReviewedAttempt {
    Q_GADGET
    QML_VALUE_TYPE(reviewedAttempt)
    Q_PROPERTY(int number MEMBER number)
    Q_PROPERTY(QString submittedText READ submittedText)
    Q_PROPERTY(int score MEMBER score)
    Q_PROPERTY(int total MEMBER total)
    Q_PROPERTY(int percent MEMBER percent)
    Q_PROPERTY(bool passed MEMBER passed)

public:
    int number = 0;
    QDateTime submittedAt;
    int score = 0;
    int total = 0;
    int percent = 0;
    bool passed = false;
    QJsonObject right; ///< true or false by question
    QJsonObject answers; ///< by question: the ids of the chosen options, or what was typed

    /// Empty when nobody knows.
    QString submittedText() const;
    bool operator==(const ReviewedAttempt &) const = default;
};

/// An option of a question, as an attempt shows it.
struct ReviewedChoice {
    Q_GADGET
    QML_VALUE_TYPE(reviewedChoice)
    Q_PROPERTY(QString text MEMBER text)
    Q_PROPERTY(bool marked MEMBER marked)
    Q_PROPERTY(int verdict MEMBER verdict)

public:
    QString text;
    bool marked = false; ///< by the student
    int verdict = 0; ///< a QuizReviewState::Verdict

    bool operator==(const ReviewedChoice &) const = default;
};

/// A question, as an attempt shows it.
struct ReviewedQuestion {
    Q_GADGET
    QML_VALUE_TYPE(reviewedQuestion)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString text MEMBER text)
    Q_PROPERTY(int verdict MEMBER verdict)
    Q_PROPERTY(QList<ReviewedChoice> choices MEMBER choices)
    Q_PROPERTY(QString typed MEMBER typed)

public:
    QString id; ///< its position, from 1
    QString text;
    int verdict = 0; ///< a QuizReviewState::Verdict
    QList<ReviewedChoice> choices;
    QString typed; ///< the answer to a question without choices; empty when there is none

    bool operator==(const ReviewedQuestion &) const = default;
};

/// A student's attempts at a quiz, for who teaches it.
struct QuizReview {
    Q_GADGET
    QML_VALUE_TYPE(quizReview)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(int passingGrade MEMBER passingGrade)
    Q_PROPERTY(int maxAttempts MEMBER maxAttempts)
    Q_PROPERTY(bool showsKeys MEMBER showsKeys)
    Q_PROPERTY(QList<ReviewedAttempt> attempts MEMBER attempts)

public:
    QString title;
    int passingGrade = 70;
    int maxAttempts = 0; ///< 0 without a limit
    bool showsKeys = false; ///< only who edits the course sees the right answers
    QList<QJsonObject> questions;
    QList<ReviewedAttempt> attempts; ///< the last one is the newest
};

QuizReview parseQuizReview(const QJsonObject &review);
QList<ReviewedQuestion> reviewAttempt(const QuizReview &review, const ReviewedAttempt &attempt);

/// What an instructor sees of a student's attempts at a quiz.
class QuizReviewState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString userId MEMBER m_userId)
    Q_PROPERTY(QString stepId MEMBER m_stepId)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(QuizReview review READ review NOTIFY changed)
    /// The place of the attempt that is shown; -1 without any.
    Q_PROPERTY(int chosen READ chosen WRITE choose NOTIFY changed)
    Q_PROPERTY(ReviewedAttempt attempt READ attempt NOTIFY changed)
    /// As the attempt answers them.
    Q_PROPERTY(QAbstractItemModel *questions READ questions CONSTANT)

public:
    enum Verdict {
        None, ///< nothing to say
        Right,
        Wrong,
        Ungraded,
    };
    Q_ENUM(Verdict)

    const Reading &reading() const { return m_reading; }
    const QuizReview &review() const { return m_review; }
    int chosen() const { return m_chosen; }
    void choose(int attempt);
    ReviewedAttempt attempt() const { return m_review.attempts.value(m_chosen); }
    QAbstractItemModel *questions() { return &m_questions; }
    const QList<ReviewedQuestion> &allQuestions() const { return m_questions.all(); }

    Q_INVOKABLE void load();
    void show(const QuizReview &review);

private:
    QString m_userId;
    QString m_stepId;
    Reading m_reading;
    QuizReview m_review;
    int m_chosen = -1;
    Rows<ReviewedQuestion> m_questions;
};
