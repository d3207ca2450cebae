add_feature(ui/theme
    SOURCES
        arcline.cpp arcline.h
        look.cpp look.h
        softshadow.cpp softshadow.h
        tintedicon.cpp tintedicon.h
    QML
        SvgIcon.qml
    SINGLETONS
        Theme.qml
)
