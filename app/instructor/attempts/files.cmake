add_feature(instructor/attempts
    SOURCES
        quizreview.cpp quizreview.h
    QML
        QuizAttempts.qml
        QuizAttemptsDialog.qml
        ReviewedAnswer.qml
)
