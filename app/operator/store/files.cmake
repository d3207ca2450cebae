add_feature(operator/store
    SOURCES
        storemoderation.cpp storemoderation.h
    QML
        StoreModerationScreen.qml
)
