add_feature(core/forum
    SOURCES
        courseforum.cpp courseforum.h
        forumdraft.cpp forumdraft.h
        forumfeed.cpp forumfeed.h
        forumpost.cpp forumpost.h
        forumstore.cpp forumstore.h
        forumtext.cpp forumtext.h
        staleaudio.cpp staleaudio.h
)
