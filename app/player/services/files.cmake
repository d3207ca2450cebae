add_feature(player/services
    SOURCES
        quizattempt.cpp quizattempt.h
        studentquiz.cpp studentquiz.h
)
