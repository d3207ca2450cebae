add_feature(subjects/coursework
    QML
        SubmissionAttempt.qml
        SubmissionFile.qml
        SubmissionHistory.qml
)
