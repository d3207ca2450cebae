#pragma once

#include "task.h"

#include <QJsonObject>

/// The quiz of a step as students get it, without its answers, and with its formatted texts as HTML.
Task<QJsonObject> loadStudentQuiz(QString stepId);

/// Hands in the answers, by question: the ids of the chosen options, or what was typed. Gives the graded attempt.
Task<QJsonObject> submitQuizAttempt(QString stepId, QJsonObject answers);
