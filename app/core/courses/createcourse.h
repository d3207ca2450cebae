#pragma once

#include "task.h"

#include <QJsonObject>

/// Adds a course, given its row with an id of its own. Called again, because the answer to the first attempt was lost, it
/// writes what the form says by now.
Task<> createCourse(QJsonObject course);
