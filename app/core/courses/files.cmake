add_feature(core/courses
    SOURCES
        contentcounts.cpp contentcounts.h
        course.cpp course.h
        courseagreementsstore.cpp courseagreementsstore.h
        coursecards.cpp coursecards.h
        coursecompletion.cpp coursecompletion.h
        coursecontent.cpp coursecontent.h
        coursecount.cpp coursecount.h
        coursedraftsstore.cpp coursedraftsstore.h
        coursehistory.cpp coursehistory.h
        courseoutline.cpp courseoutline.h
        coursesstore.cpp coursesstore.h
        createcourse.cpp createcourse.h
        draftrefusal.cpp draftrefusal.h
        editmode.cpp editmode.h
        enrolment.cpp enrolment.h
        learningproduct.cpp learningproduct.h
        nameof.cpp nameof.h
        saleformats.cpp saleformats.h
        studentlearning.cpp studentlearning.h
)
