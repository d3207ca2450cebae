add_feature(shell/shared
    SOURCES
        studentpickerdialog.cpp studentpickerdialog.h
    QML
        StudentPickerDialog.qml
)
