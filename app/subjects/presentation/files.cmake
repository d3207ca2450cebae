add_feature(subjects/presentation
    SOURCES
        presentationeditor.cpp presentationeditor.h
    QML
        PresentationEditor.qml
        PresentationSlot.qml
)
