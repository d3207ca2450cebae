add_feature(player/live
    SOURCES
        upcomingclasses.cpp upcomingclasses.h
    QML
        LiveClassesScreen.qml
)
