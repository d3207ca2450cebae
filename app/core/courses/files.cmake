add_feature(core/courses
    SOURCES
        contentcounts.cpp contentcounts.h
        course.cpp course.h
        courseagreementsstore.cpp courseagreementsstore.h
        coursecards.cpp coursecards.h
        coursecompletion.cpp coursecompletion.h
        coursedraftsstore.cpp coursedraftsstore.h
        coursesstore.cpp coursesstore.h
        enrolment.cpp enrolment.h
        studentlearning.cpp studentlearning.h
)
