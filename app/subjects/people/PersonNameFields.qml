import QtQuick
import Tavello

/// Asks for a person's name. Both fields are required, and say so once `check()` has been called.
Row {
    id: fields

    property alias firstName: first.text
    property alias lastName: last.text
    property bool checked: false
    readonly property bool valid: firstName.trim() !== "" && lastName.trim() !== ""

    /// Shows what is missing; true when nothing is.
    function check(): bool {
        checked = true;
        return valid;
    }

    width: parent?.width ?? 0
    spacing: 12

    TextField {
        id: first
        width: (fields.width - fields.spacing) / 2
        label: qsTr("Nombre")
        iconName: "user"
        errorText: fields.checked && text.trim() === "" ? qsTr("%1 es obligatorio.").arg(label) : ""
    }
    TextField {
        id: last
        width: first.width
        label: qsTr("Apellido")
        iconName: "user"
        errorText: fields.checked && text.trim() === "" ? qsTr("%1 es obligatorio.").arg(label) : ""
    }
}
