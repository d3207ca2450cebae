add_feature(instructor/resources
    SOURCES
        onedrive.cpp onedrive.h
        onedrivefolders.cpp onedrivefolders.h
        onedrivepanel.cpp onedrivepanel.h
        resourcesscreen.cpp resourcesscreen.h
        resourceuploads.cpp resourceuploads.h
    QML
        OneDriveFolderDialog.qml
        OneDrivePanel.qml
        OneDriveSignInDialog.qml
        OneDriveSkippedDialog.qml
        ResourceFolderChoice.qml
        ResourceNameDialog.qml
        ResourceTiles.qml
        ResourceUploadNotice.qml
        ResourcesScreen.qml
)
