#pragma once

#include "shared.h"

#include <QJsonObject>

/// Where a course that is being written is shown as its students will see it: the builder asks, the player answers.
class CoursePreview : public QObject {
    Q_OBJECT

Q_SIGNALS:
    /// The course as it is now, saved or not, beginning at one of its steps. `content` has its chapters, course_files and
    /// course_links.
    void wanted(const QString &courseId, const QString &courseName, const QJsonObject &content, const QString &stepId);
};
