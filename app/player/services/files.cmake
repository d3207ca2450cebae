add_feature(player/services
    SOURCES
        assignmentsubmission.cpp assignmentsubmission.h
        quizattempt.cpp quizattempt.h
        studentquiz.cpp studentquiz.h
)
