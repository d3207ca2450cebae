add_feature(ui/presentation
    SOURCES
        coverimages.cpp coverimages.h
        presentationeditor.cpp presentationeditor.h
    QML
        CoverImageSlot.qml
        PresentationEditor.qml
        PresentationSlot.qml
)
