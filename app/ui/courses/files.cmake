add_feature(ui/courses
    SOURCES
        coursesettings.cpp coursesettings.h
    QML
        CourseSettingsDialog.qml
        OutlineItem.qml
    SINGLETONS
        StepTypes.qml
)
