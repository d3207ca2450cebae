add_feature(student
    SOURCES
        quizoverview.cpp quizoverview.h
        suspendedinstitutions.cpp suspendedinstitutions.h
    QML
        AccessFact.qml
        EmptyLearning.qml
        LearningRow.qml
        LearningSkeleton.qml
        LearningSummaryScreen.qml
        QuizOverviewCard.qml
        StudentCoursesScreen.qml
        SuspendedInstitutionNotices.qml
)
