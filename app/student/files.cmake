add_feature(student
    SOURCES
        studentcourses.cpp studentcourses.h
        suspendedinstitutions.cpp suspendedinstitutions.h
    QML
        EmptyLearning.qml
        LearningRow.qml
        LearningSummaryScreen.qml
        StudentCoursesScreen.qml
        SuspendedInstitutionNotices.qml
)
