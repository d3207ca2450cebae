import QtQuick
import Tavello

/// Asks what a category is called. It closes once that is done.
Question {
    id: dialog

    property string name
    property var use

    run: () => use(field.text.trim())
    title: name ? qsTr("Cambiar el nombre") : qsTr("Nueva categoría")
    acceptEnabled: field.text.trim() !== name
    acceptText: name ? qsTr("Guardar") : qsTr("Crear")
    onOpened: field.selectAll()

    TextField {
        id: field
        width: parent.width
        label: qsTr("Nombre de la categoría")
        mandatory: true
        maximumLength: 40
        text: dialog.name
    }
}
