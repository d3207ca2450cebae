add_feature(core/texts
    SOURCES
        deltadocument.cpp deltadocument.h
        deltahtml.cpp deltahtml.h
        deltamerge.cpp deltamerge.h
        embeds.cpp embeds.h
        externalvideo.cpp externalvideo.h
)
