add_feature(operator/home
    SOURCES
        operatorhome.cpp operatorhome.h
    QML
        OperatorHomeScreen.qml
)
