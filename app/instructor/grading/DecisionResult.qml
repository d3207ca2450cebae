import QtQuick
import Tavello
import Tavello.Instructor

/// What came of a hand-in.
Column {
    id: result

    required property studentWork work

    readonly property submission submission: work.submission

    spacing: 8

    Label {
        width: parent.width
        text: qsTr("Resultado: %1").arg(States.text("correction", result.work.state))
        weight: Font.Bold
        wrapMode: Text.Wrap
    }
    Label {
        visible: result.submission.gradeText !== ""
        text: qsTr("Nota %1 / 100").arg(result.submission.gradeText)
    }
    Label {
        width: parent.width
        visible: text !== ""
        text: [result.submission.returnedReason, result.submission.reviewNotes].filter(text => text).join("\n\n")
        size: 13
        wrapMode: Text.Wrap
    }
    Label {
        width: parent.width
        visible: result.submission.status === "needs_correction" || result.submission.status === "not_accepted"
        text: qsTr("El alumno puede reentregar si le quedan intentos. Agotarlos NO lo desaprueba: la última entrega queda esperando tu decisión.")
        size: 13
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
}
