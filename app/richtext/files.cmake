add_feature(richtext
    SOURCES
        deltahtml.cpp deltahtml.h
        embeds.cpp embeds.h
        externalvideo.cpp externalvideo.h
    QML
        ExternalVideoDialog.qml
)
