add_feature(player/media
    SOURCES
        staleaudio.cpp staleaudio.h
        videopage.cpp videopage.h
    QML
        CourseTrailerPlayer.qml
        LibraryVideoPreview.qml
        PosterToVideo.qml
        VideoPageView.qml
)
