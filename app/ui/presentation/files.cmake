add_feature(ui/presentation
    SOURCES
        coverimages.cpp coverimages.h
        presentationeditor.cpp presentationeditor.h
    QML
        PresentationEditor.qml
        PresentationSlot.qml
)
