#pragma once

#include "coursecompletion.h"
#include "coursetree.h"

#include <QCoreApplication>

/// What the student reads of their standing in a course.
class Grading {
    Q_DECLARE_TR_FUNCTIONS(Grading)

public:
    static QString title(const CourseCompletion &completion);
    static QString detail(const CourseCompletion &completion); ///< may be empty
};

/// 0 to 1: of what the course requires where that is known, else of all its steps.
double courseProgress(const CourseTree &course, const std::optional<CourseCompletion> &completion);
