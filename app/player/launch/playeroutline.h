#pragma once

#include "coursetree.h"

#include <QJsonArray>

// The course as the player's page reads it: a list of {id, title, completed_step_ids, steps}.

/// What the outline needs besides the course's tree.
struct PlayerStepDetails {
    QHash<QString, QJsonObject> configs; ///< of courses.chapters, by the steps' external ids
    QHash<QString, QJsonObject> liveClasses; ///< by step
    QSet<QString> deferred; ///< steps that the student hands in later
    QStringList returned; ///< steps whose work came back
};

PlayerStepDetails readPlayerStepDetails(const QJsonArray &chapters, const QJsonArray &liveClasses);

/// Chapters without a step are left out.
QJsonArray buildPlayerOutline(const CourseTree &course, const PlayerStepDetails &details);

/// The same of chapters that are still being written. Nothing of it is recorded, and the quizzes bring their answers.
QJsonArray buildPreviewOutline(const QJsonArray &chapters);

/// Turns the formatted texts of the steps into HTML.
QJsonArray withPlayerHtml(const QJsonArray &outline);

/// The place, counted over all chapters, of the step asked for; else of that chapter's first step; else of the first
/// step that isn't completed.
int findStartStep(const QJsonArray &outline, const QString &stepId, const QString &chapterId);
