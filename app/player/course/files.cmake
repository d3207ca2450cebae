add_feature(player/course
    SOURCES
        courseprogress.cpp courseprogress.h
        coursescreen.cpp coursescreen.h
        grading.cpp grading.h
    QML
        ChapterCard.qml
        CourseNextStep.qml
        CourseProgressCard.qml
        CourseScreen.qml
        CourseSkeleton.qml
)
