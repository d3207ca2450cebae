add_feature(institution/files
    SOURCES
        coursefiles.cpp coursefiles.h
    QML
        CourseFilesScreen.qml
        CourseFileRow.qml
)
