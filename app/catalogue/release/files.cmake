add_feature(catalogue/release
    SOURCES
        releasesettings.cpp releasesettings.h
    QML
        ReleaseBadge.qml
        ReleaseSettings.qml
)
