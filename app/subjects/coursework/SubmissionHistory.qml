pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// A student's earlier attempts at an assignment, the newest first. Each opens to what was handed in and what came of it.
Column {
    id: history

    /// Of `submission`.
    property var attempts: []

    signal openRequested(storedFile file)

    visible: attempts.length > 0
    spacing: 8

    Label {
        text: qsTr("Entregas anteriores (%1)").arg(history.attempts.length)
        size: 15
        weight: Font.Bold
        Accessible.role: Accessible.Heading
    }
    Repeater {
        model: history.attempts

        SubmissionAttempt {
            required property submission modelData

            width: history.width
            attempt: modelData
            onOpenRequested: file => history.openRequested(file)
        }
    }
}
