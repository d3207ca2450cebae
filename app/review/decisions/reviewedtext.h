#pragma once

#include "task.h"

#include <QString>

// Which text of a course its reviewer has read. It may have been sent back meanwhile, written anew and sent again.

/// They open the course, and answer to what stands there now.
void beginReview(const QString &courseId);
/// Refuses when it says something else by now. Whoever answers again means that.
Task<> requireReviewedText(QString courseId);
void endReview(const QString &courseId);
