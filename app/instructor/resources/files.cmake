add_feature(instructor/resources
    SOURCES
        onedrive.cpp onedrive.h
        onedrivefolders.cpp onedrivefolders.h
        onedrivepanel.cpp onedrivepanel.h
        resourcesscreen.cpp resourcesscreen.h
    QML
        OneDriveFolderDialog.qml
        OneDrivePanel.qml
        OneDriveSignInDialog.qml
        OneDriveSkippedDialog.qml
        ResourceTiles.qml
        ResourceUploadNotice.qml
        ResourcesScreen.qml
)
