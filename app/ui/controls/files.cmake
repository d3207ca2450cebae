add_feature(ui/controls
    QML
        Button.qml
        ButtonContent.qml
        FocusRing.qml
        Label.qml
        TextField.qml
)
