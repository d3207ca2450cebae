add_feature(student
    SOURCES
        studentcoursesscreen.cpp studentcoursesscreen.h
    QML
        EmptyLearning.qml
        LearningRow.qml
        LearningSummaryScreen.qml
        StudentCoursesScreen.qml
)
