import QtQuick
import Tavello
import Tavello.Instructor

/// Takes a hand-in up for grading, or sends it back as it is.
Column {
    id: form

    required property Correction correction

    readonly property bool busy: correction.deciding.busy

    spacing: 12

    Label {
        width: parent.width
        text: qsTr("Antes de corregir: ¿la entrega está en condiciones de ser revisada?")
        size: 13
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    Button {
        kind: Button.Accept
        text: qsTr("Aceptar y pasar a revisión")
        waiting: form.busy
        onClicked: form.correction.accept()
    }
    Divider { width: parent.width }
    Label {
        width: parent.width
        text: qsTr("No aceptar")
        weight: Font.Bold
        Accessible.role: Accessible.Heading
    }
    Label {
        width: parent.width
        text: qsTr("Vuelve al alumno sin corregir. Si le quedan intentos, puede reentregar.")
        size: 13
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    FilterDropdown {
        width: parent.width
        enabled: !form.busy
        Accessible.name: qsTr("Motivo")
        items: form.correction.reasons()
        value: form.correction.reason
        onChosen: value => form.correction.reason = value
    }
    TextArea {
        width: parent.width
        enabled: !form.busy
        minimumLines: 2
        maximumLines: 4
        placeholderText: form.correction.reason === "other" ? qsTr("Contá qué pasó (obligatorio con \"Otro motivo\").") : qsTr("Detalle para el alumno (opcional).")
        text: form.correction.reasonNotes
        onTextEdited: form.correction.reasonNotes = text
    }
    Button {
        kind: Button.Outlined
        text: qsTr("No aceptar y devolver")
        waiting: form.busy
        onClicked: form.correction.giveBack()
    }
}
