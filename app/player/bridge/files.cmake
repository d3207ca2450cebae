add_feature(player/bridge
    SOURCES
        playerbridge.cpp playerbridge.h
        playerfiles.cpp playerfiles.h
        playerforum.cpp playerforum.h
        playerpreferences.cpp playerpreferences.h
        playertexts.cpp playertexts.h
)
