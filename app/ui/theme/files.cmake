add_feature(ui/theme
    SOURCES
        look.cpp look.h
        softshadow.cpp softshadow.h
        tintedicon.cpp tintedicon.h
    QML
        SvgIcon.qml
    SINGLETONS
        Theme.qml
)
