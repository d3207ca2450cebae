import QtQuick
import Tavello

/// Asks what a file or folder is to be called. `save` gets the name.
Question {
    id: dialog

    property alias name: field.text
    /// A file's ending says what it is: only what stands before it is selected.
    property bool isFile: false
    property var save
    property string before

    acceptEnabled: !["", before].includes(field.text.trim())
    run: () => save(field.text)
    Component.onCompleted: before = name
    onOpened: field.select(0, isFile && name.lastIndexOf(".") > 0 ? name.lastIndexOf(".") : name.length)

    TextField {
        id: field
        width: parent?.width ?? 0
        label: qsTr("Nombre")
        maximumLength: 120
    }
}
