add_feature(instructor/settings
    SOURCES
        coursesettings.cpp coursesettings.h
    QML
        CourseSettingsDialog.qml
)
