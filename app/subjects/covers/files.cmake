add_feature(subjects/covers
    SOURCES
        coverimages.cpp coverimages.h
    QML
        CoverImageSlot.qml
)
