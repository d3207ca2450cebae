add_feature(ui/theme
    SINGLETONS
        Theme.qml
)
