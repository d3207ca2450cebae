#pragma once

#include "task.h"

#include <QString>

/// Notes who has approved, returned, published or unpublished a course. By then the course has changed: a missing entry is no
/// reason to call that a failure.
Task<> noteInCourseHistory(QString courseId, QString action, QString feedback = {});
