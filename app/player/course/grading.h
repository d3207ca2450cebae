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

/// How far somebody is in a course: in what it requires where that is known, else in all its steps.
struct CourseAdvance {
    int done = 0;
    int all = 0;
    bool isRequired = false;

    double ratio() const { return all == 0 ? 0 : double(done) / all; }
};

CourseAdvance courseAdvance(const CourseTree &course, const std::optional<CourseCompletion> &completion);
