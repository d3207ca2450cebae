add_feature(shell/shared
    SOURCES
        studentpickerdialog.cpp studentpickerdialog.h
    QML
        LeaveQuestion.qml
        ListMemory.qml
        StudentPickerDialog.qml
        SuspendedTeamNotices.qml
)
