add_feature(player/media
    SOURCES
        videopage.cpp videopage.h
    QML
        CourseTrailerPlayer.qml
        LibraryVideoPreview.qml
        PosterToVideo.qml
        VideoPageView.qml
)
