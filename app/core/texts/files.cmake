add_feature(core/texts
    SOURCES
        deltadocument.cpp deltadocument.h
        deltahtml.cpp deltahtml.h
        embeds.cpp embeds.h
        externalvideo.cpp externalvideo.h
)
