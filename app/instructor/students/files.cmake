add_feature(instructor/students
    SOURCES
        instructorstudentsscreen.cpp instructorstudentsscreen.h
        studentevaluations.cpp studentevaluations.h
        studentstree.cpp studentstree.h
    QML
        InstructorStudentsScreen.qml
        StudentEvaluationsDialog.qml
)
