add_feature(forums/course
    SOURCES
        courseforumscreen.cpp courseforumscreen.h
    QML
        CourseForumFilters.qml
        CourseForumList.qml
        CourseForumPart.qml
        CourseForumScreen.qml
        ForumCategoriesDialog.qml
        ForumCategoryNameDialog.qml
)
