add_feature(ui/covers
    SOURCES
        coverimages.cpp coverimages.h
    QML
        CoverImageSlot.qml
)
