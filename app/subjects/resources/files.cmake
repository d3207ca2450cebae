add_feature(subjects/resources
    SOURCES
        resourcepicker.cpp resourcepicker.h
        resourceuploads.cpp resourceuploads.h
    QML
        ResourceFileDialog.qml
        ResourceFolderDialog.qml
        ResourcePickerList.qml
)
