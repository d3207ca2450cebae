add_feature(student
    SOURCES
        suspendedinstitutions.cpp suspendedinstitutions.h
    QML
        AccessFact.qml
        EmptyLearning.qml
        LearningCount.qml
        LearningFailure.qml
        LearningRow.qml
        LearningSummaryScreen.qml
        StudentCoursesScreen.qml
        SuspendedInstitutionNotices.qml
)
