add_feature(player/playback
    SOURCES
        playbacksession.cpp playbacksession.h
        signedmanifests.cpp signedmanifests.h
)
