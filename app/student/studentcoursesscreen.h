#pragma once

#include "shownrows.h"
#include "studentlearning.h"

/// The courses that the signed-in student takes.
class StudentCoursesScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ShownList *courses READ courses CONSTANT)
    /// The names of those that give the courses.
    Q_PROPERTY(QStringList institutions READ institutions NOTIFY changed)

public:
    StudentCoursesScreenState();

    ShownList *courses() { return &m_courses; }
    QStringList institutions() const;

private:
    void follow();

    StudentLearning &m_learning = shared<StudentLearning>();
    ShownRows<LearningItem> m_courses{{.searched = {&LearningItem::productName}}};
};
