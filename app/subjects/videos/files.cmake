add_feature(subjects/videos
    SOURCES
        libraryvideodialog.cpp libraryvideodialog.h
        libraryvideolist.cpp libraryvideolist.h
        videodelivery.cpp videodelivery.h
    QML
        LibraryVideoDialog.qml
        LibraryVideoList.qml
        VideoDeliveryCard.qml
)
