#pragma once

#include "shared.h"

#include <QJsonArray>

/// Where a course that is being written is shown as its students will see it: the builder asks, the player answers.
class CoursePreview : public QObject {
    Q_OBJECT

Q_SIGNALS:
    /// The chapters as they are now, saved or not, beginning at one of their steps.
    void wanted(const QString &courseId, const QString &courseName, const QJsonArray &chapters, const QString &stepId);
};
