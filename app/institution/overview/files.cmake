add_feature(institution/overview
    SOURCES
        overview.cpp overview.h
    QML
        OverviewScreen.qml
)
