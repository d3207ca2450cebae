add_feature(student/quizzes
    SOURCES
        quizoverview.cpp quizoverview.h
        quizsitting.cpp quizsitting.h
        quizzesscreen.cpp quizzesscreen.h
        studentquiz.cpp studentquiz.h
    QML
        QuizOverviewCard.qml
        QuizQuestionCard.qml
        QuizResult.qml
        QuizScreen.qml
        QuizStatement.qml
        QuizzesScreen.qml
)
