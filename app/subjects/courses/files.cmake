add_feature(subjects/courses
    SOURCES
        coursesettings.cpp coursesettings.h
    QML
        ContentModelBadge.qml
        ContentModelSelector.qml
        CourseSettingsDialog.qml
        OutlineItem.qml
    SINGLETONS
        ContentLabels.qml
        StepTypes.qml
)
