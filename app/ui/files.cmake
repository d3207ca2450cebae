add_feature(ui
    QML
        MainWindow.qml
)
