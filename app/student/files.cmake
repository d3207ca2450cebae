add_feature(student
    SOURCES
        studentcourses.cpp studentcourses.h
    QML
        EmptyLearning.qml
        LearningRow.qml
        LearningSummaryScreen.qml
        StudentCoursesScreen.qml
)
