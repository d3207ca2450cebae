add_feature(shell/shared
    SOURCES
        studentpickerdialog.cpp studentpickerdialog.h
        suspendedinstitutions.cpp suspendedinstitutions.h
    QML
        LeaveQuestion.qml
        ListMemory.qml
        StudentPickerDialog.qml
        SuspendedInstitutionNotices.qml
)
