import QtQuick
import Tavello

/// Asks what something is to be called. `save` gets the name.
Question {
    id: dialog

    property string name
    /// A file's ending says what it is: only what stands before it is selected.
    property bool isFile: false
    property var save

    acceptText: qsTr("Guardar")
    acceptEnabled: field.text.trim() !== name
    run: () => save(field.text.trim())
    onOpened: field.select(0, isFile && name.lastIndexOf(".") > 0 ? name.lastIndexOf(".") : name.length)

    TextField {
        id: field
        width: parent?.width ?? 0
        label: qsTr("Nombre")
        mandatory: true
        text: dialog.name
        maximumLength: Math.max(120, dialog.name.length)
    }
}
