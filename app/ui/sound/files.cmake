add_feature(ui/sound
    SOURCES
        voicenote.cpp voicenote.h
        voicerecording.cpp voicerecording.h
    QML
        VoiceNotePlayer.qml
        VoiceRecorderDialog.qml
)
