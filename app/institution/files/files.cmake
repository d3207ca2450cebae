add_feature(institution/files
    SOURCES
        publishedfiles.cpp publishedfiles.h
    QML
        PublishedFilesScreen.qml
        PublishedFileRow.qml
)
