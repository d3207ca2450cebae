#pragma once

#include "task.h"

#include <QJsonArray>
#include <QJsonObject>
#include <QObject>
#include <optional>

/// The quiz of a step as students get it, without its answers.
Task<QJsonObject> fetchQuiz(QString stepId);

/// Also when that can't be read: the quiz itself will say.
Task<bool> hasAttemptsLeft(QString stepId);

/// How a student stands in a quiz, as they were shown it.
struct SeenQuiz {
    QString title = {};
    int attempts = 0;
    int best = -1; ///< per cent, -1 without one
    bool passed = false;
    QJsonArray questions = {}; ///< none when nobody was shown any

    void add(const QJsonObject &attempt);
};
SeenQuiz parseSeenQuiz(const QJsonObject &quiz);

/// The attempt that counts by now and whose answer got lost. How it went is only known where the student's best grade rose:
/// otherwise it has no "percent".
std::optional<QJsonObject> attemptSince(const SeenQuiz &before, const QJsonObject &quiz);

/// Hands in the answers, by question: the ids of the chosen options, or what was typed. Gives the graded attempt, also when
/// that was counted before and its answer got lost: attempts are few.
/// When the quiz was published anew meanwhile it refuses with `quizChanged`, and the attempt isn't spent.
/// A linear course takes them only once it knows that the steps before are done: let that be written first.
Task<QJsonObject> sendQuizAnswers(QString stepId, SeenQuiz before, QJsonObject answers);

/// How an attempt went, in a word or two. Without a percentage nobody knows.
QString attemptOutcome(int percent, bool passed);

inline const QString quizChanged = "quiz_changed";

/// Where BegunWork has what was answered and not handed in, the same for every window.
inline QString quizPlace(const QString &stepId)
{
    return "quiz:" + stepId;
}

/// Says in each window when an attempt at a quiz was counted, or may have been, whichever it was sent from.
class QuizAttempts : public QObject {
    Q_OBJECT

Q_SIGNALS:
    void sent(const QString &stepId);
};
