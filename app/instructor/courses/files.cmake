add_feature(instructor/courses
    SOURCES
        coursefolders.cpp coursefolders.h
        courselifecycle.cpp courselifecycle.h
        coursetransferdialog.cpp coursetransferdialog.h
        instructorcoursesscreen.cpp instructorcoursesscreen.h
    QML
        CourseActions.qml
        CourseGroupFrame.qml
        CourseRow.qml
        CourseTransferDialog.qml
        FolderCourses.qml
        FolderNameDialog.qml
        InstructorCoursesScreen.qml
        MoveCourseDialog.qml
        NewCourseDialog.qml
)
