add_feature(core/coursework
    SOURCES
        assignment.cpp assignment.h
        coursepreview.h
        coursetree.cpp coursetree.h
        coursework.cpp coursework.h
        quiz.cpp quiz.h
        stepmaterial.cpp stepmaterial.h
        submission.cpp submission.h
)
