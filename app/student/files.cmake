add_feature(student
    SOURCES
        studentcourses.cpp studentcourses.h
        suspendedinstitutions.cpp suspendedinstitutions.h
    QML
        AccessFact.qml
        EmptyLearning.qml
        LearningRow.qml
        LearningSkeleton.qml
        LearningSummaryScreen.qml
        StudentCoursesScreen.qml
        SuspendedInstitutionNotices.qml
)
