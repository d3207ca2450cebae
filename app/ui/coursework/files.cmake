add_feature(ui/coursework
    QML
        SubmissionAttempt.qml
        SubmissionFile.qml
        SubmissionHistory.qml
)
