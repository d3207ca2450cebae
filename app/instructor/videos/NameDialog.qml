import Tavello

/// Asks for a name. `save` gets it.
Question {
    id: dialog

    property alias name: field.text
    property alias label: field.label
    property var save

    acceptText: qsTr("Guardar")
    acceptEnabled: field.text.trim() !== ""
    run: () => save(field.text.trim())
    onOpened: field.selectAll()

    TextField {
        id: field
        width: parent.width
        label: qsTr("Nombre")
    }
}
