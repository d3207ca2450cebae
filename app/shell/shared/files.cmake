add_feature(shell/shared
    SOURCES
        studentpickerdialog.cpp studentpickerdialog.h
    QML
        ListMemory.qml
        StudentPickerDialog.qml
)
