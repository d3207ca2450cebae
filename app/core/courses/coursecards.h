#pragma once

#include "task.h"

#include <QHash>
#include <QJsonArray>
#include <QJsonObject>

/// What the backend tells of courses whose rows the user may not read, such as those of an enrolment that has ended.
Task<QHash<QString, QJsonObject>> loadCourseCards(QStringList courseIds);

/// Fills in the embedded `courses` where it came back empty, with these fields of the course's card and `only_card`. A
/// failure reaches the caller: a course without a name would be left out of the student's list.
Task<QJsonArray> withCourseCards(QJsonArray rows, QStringList fields = {"name"});
