add_feature(instructor/videos
    SOURCES
        folderimport.cpp folderimport.h
        libraryfolders.cpp libraryfolders.h
        libraryrow.cpp libraryrow.h
        videolibraryscreen.cpp videolibraryscreen.h
        videouse.cpp videouse.h
    QML
        DeleteFolderDialog.qml
        DeleteVideosDialog.qml
        ImportFolderDialog.qml
        UploadSummary.qml
        VideoCourses.qml
        VideoDetailDialog.qml
        VideoLibraryScreen.qml
        VideoUsageDialog.qml
    LIBRARIES
        Qt6::Concurrent
)
