add_feature(ui/resources
    SOURCES
        resourcepicker.cpp resourcepicker.h
    QML
        ResourceFileDialog.qml
        ResourceFolderDialog.qml
        ResourcePickerList.qml
)
