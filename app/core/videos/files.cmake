add_feature(core/videos
    SOURCES
        libraryvideo.cpp libraryvideo.h
        videoarrival.cpp videoarrival.h
        videochanges.cpp videochanges.h
        videolibrary.cpp videolibrary.h
        videoprocessing.cpp videoprocessing.h
        videotransfer.cpp videotransfer.h
        videouploadqueue.cpp videouploadqueue.h
)
