import QtQuick
import Tavello

/// The operator's answer to what somebody claims: a note for them, and the decision.
Row {
    id: answer

    /// What it is about, for screen readers.
    required property string subject
    /// pending, verified or rejected
    required property string status
    property alias noteLabel: words.label
    property alias note: words.text
    /// It is being saved.
    property bool saving: false
    /// While another one is being saved.
    property bool locked: false

    signal noteEdited(note: string)
    signal decided(status: string)

    /// The keyboard goes on here.
    function begin() {
        words.forceActiveFocus(Qt.TabFocusReason);
    }

    component Decision: Button {
        anchors.bottom: parent?.bottom
        size: 13
    }

    width: parent?.width ?? 0
    spacing: 8

    TextField {
        id: words
        width: parent.width - decisions.width - 8
        enabled: !answer.saving
        maximumLength: 500
        onTextEdited: answer.noteEdited(text)
    }
    Row {
        id: decisions
        anchors.bottom: parent.bottom
        spacing: 8

        // The first of them: as it comes and goes the others stay under the pointer.
        Decision {
            visible: answer.status !== "pending"
            waiting: answer.saving || answer.locked
            kind: Button.Text
            text: qsTr("Pendiente")
            Accessible.name: text + ": " + answer.subject
            onClicked: answer.decided("pending")
        }
        Decision {
            waiting: answer.saving || answer.locked
            kind: Button.Outlined
            text: qsTr("No verificado")
            Accessible.name: text + ": " + answer.subject
            onClicked: answer.decided("rejected")
        }
        Decision {
            waiting: answer.saving || answer.locked
            kind: Button.Accept
            busy: answer.saving
            text: qsTr("Verificado")
            Accessible.name: text + ": " + answer.subject
            onClicked: answer.decided("verified")
        }
    }
}
