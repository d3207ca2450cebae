add_feature(student
    SOURCES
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
