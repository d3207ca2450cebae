add_feature(shell/window
    SOURCES
        appstart.cpp appstart.h
        navigator.cpp navigator.h
    QML
        AlreadyOpenWindow.qml
        AppLayers.qml
        AppRootView.qml
        MainWindow.qml
        RouteView.qml
        ScreenLoader.qml
)
