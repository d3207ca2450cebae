add_feature(shell/window
    SOURCES
        appstart.cpp appstart.h
        navigator.cpp navigator.h
        windowdrag.cpp windowdrag.h
    QML
        AlreadyOpenWindow.qml
        AppLayers.qml
        AppRootView.qml
        FramelessWindow.qml
        MainWindow.qml
        RoundCorners.qml
        RouteView.qml
        ScreenLoader.qml
        WindowTitleBar.qml
)
