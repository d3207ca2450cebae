add_feature(ui/files
    SOURCES
        filedialog.cpp filedialog.h
        savefile.cpp savefile.h
    QML
        FileBrowser.qml
        FileDialog.qml
        FolderDialog.qml
        FolderList.qml
)
