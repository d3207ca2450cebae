add_feature(student
    SOURCES
        quizoverview.cpp quizoverview.h
        suspendedinstitutions.cpp suspendedinstitutions.h
    QML
        AccessFact.qml
        EmptyLearning.qml
        LearningCount.qml
        LearningFailure.qml
        LearningRow.qml
        LearningSummaryScreen.qml
        QuizOverviewCard.qml
        StudentCoursesScreen.qml
        SuspendedInstitutionNotices.qml
)
