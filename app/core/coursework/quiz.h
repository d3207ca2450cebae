#pragma once

#include "task.h"

#include <QJsonObject>
#include <QObject>

/// The quiz of a step as students get it, without its answers.
Task<QJsonObject> fetchQuiz(QString stepId);

/// Hands in the answers, by question: the ids of the chosen options, or what was typed. Gives the graded attempt.
/// A linear course takes them only once it knows that the steps before are done: let that be written first.
Task<QJsonObject> sendQuizAnswers(QString stepId, QJsonObject answers);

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
