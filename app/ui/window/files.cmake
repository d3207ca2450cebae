add_feature(ui/window
    SOURCES
        windowdrag.cpp windowdrag.h
        windowplace.cpp windowplace.h
    QML
        CaptionButton.qml
        FramelessWindow.qml
        RoundCorners.qml
        WindowTitleBar.qml
)
