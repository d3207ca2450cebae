add_feature(ui/window
    SOURCES
        windowdrag.cpp windowdrag.h
    QML
        CaptionButton.qml
        FramelessWindow.qml
        RoundCorners.qml
        WindowTitleBar.qml
)
