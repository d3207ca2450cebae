add_feature(institution/accreditations
    SOURCES
        accreditationeditor.cpp accreditationeditor.h
    QML
        AccreditationEditor.qml
        AccreditationFields.qml
)
