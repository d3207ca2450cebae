add_feature(shell/home
    SOURCES
        postloginrouter.cpp postloginrouter.h
    QML
        PostLoginRouter.qml
)
