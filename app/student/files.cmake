add_feature(student
    QML
        EmptyLearning.qml
        LearningRow.qml
        LearningSummaryScreen.qml
        StudentCoursesScreen.qml
)
