pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// What the instructor said about an attempt. Without a word it takes no space.
Column {
    id: feedback

    required property submission submission
    /// It is about the attempt before the one that is being prepared.
    property bool earlier: false

    signal openRequested(storedFile file)

    visible: [submission.gradeText, submission.returnedReason, submission.reviewNotes].some(text => text) || submission.corrections.length > 0
    spacing: 8

    Label {
        text: feedback.earlier ? qsTr("Devolución del intento %1").arg(feedback.submission.attemptNumber) : qsTr("Devolución")
        size: 13
        weight: Font.Bold
        Accessible.role: Accessible.Heading
    }
    Label {
        visible: feedback.submission.gradeText !== ""
        text: qsTr("Nota: %1").arg(feedback.submission.gradeText)
        weight: Font.Bold
    }
    Repeater {
        model: [feedback.submission.returnedReason, feedback.submission.reviewNotes].filter(text => text)

        Label {
            required property string modelData

            width: feedback.width
            text: modelData
            size: 13
            lineHeight: 1.4
            wrapMode: Text.Wrap
        }
    }
    Repeater {
        model: feedback.submission.corrections

        SubmissionFile {
            required property storedFile modelData

            width: feedback.width
            file: modelData
            onOpenRequested: feedback.openRequested(file)
        }
    }
}
