add_feature(core/videos
    SOURCES
        videoarrival.cpp videoarrival.h
        videochanges.cpp videochanges.h
        videoprocessing.cpp videoprocessing.h
        videotransfer.cpp videotransfer.h
        videouploadqueue.cpp videouploadqueue.h
)
