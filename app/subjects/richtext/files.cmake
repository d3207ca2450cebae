pkg_check_modules(HUNSPELL REQUIRED IMPORTED_TARGET hunspell)

add_feature(subjects/richtext
    SOURCES
        htmldelta.cpp htmldelta.h
        richtext.cpp richtext.h
        spelling.cpp spelling.h
        spellingmarks.cpp spellingmarks.h
        storedimage.cpp storedimage.h
    QML
        Caret.qml
        EmbedFrame.qml
        ExternalVideoDialog.qml
        ImageEmbed.qml
        LinkDialog.qml
        RichTextArea.qml
        RichTextField.qml
        RichTextGroup.qml
        RichTextMenu.qml
        RichTextToolbar.qml
        VideoEmbed.qml
    LIBRARIES
        PkgConfig::HUNSPELL
        Qt6::Concurrent
)
