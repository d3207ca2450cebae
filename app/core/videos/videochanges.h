#pragma once

#include "task.h"

#include <QJsonArray>
#include <QString>
#include <functional>

/// Tries again when the connection has broken, unless that lasts: what a person has begun goes on without them.
Task<> patiently(std::function<Task<>()> attempt);

/// Deletes a video for good, at the video service too. While the same is under way it does nothing.
Task<> deleteLibraryVideo(QString videoId);

/// The same, and empties the steps that showed it. Courses that are under review keep their videos.
Task<> deleteVideoWithItsSteps(QString videoId);

/// Changes a course's chapters as they are now in the backend. What somebody else saves meanwhile isn't lost: the change is
/// made again on top of it.
Task<> changeCourseChapters(QString courseId, std::function<QJsonArray(QJsonArray chapters)> change);

/// What a step's settings say of its video. All else was written by the instructor.
const QStringList &stepVideoKeys();

/// The video that a step shows; empty for any other step.
QString videoOfStep(const QJsonValue &step);
