add_feature(presentation
    SOURCES
        presentationeditor.cpp presentationeditor.h
    QML
        PresentationEditor.qml
        PresentationSlot.qml
)
