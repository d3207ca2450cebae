add_feature(richtext
    SOURCES
        deltadocument.cpp deltadocument.h
        deltahtml.cpp deltahtml.h
        embeds.cpp embeds.h
        externalvideo.cpp externalvideo.h
        richtext.cpp richtext.h
        storedimage.cpp storedimage.h
    QML
        EmbedFrame.qml
        ExternalVideoDialog.qml
        ImageEmbed.qml
        RichTextArea.qml
        VideoEmbed.qml
)
