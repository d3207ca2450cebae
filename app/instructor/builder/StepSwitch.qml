import QtQuick
import Tavello

/// Something of a step that is so or isn't, as a text when it can't be edited.
Item {
    id: choice

    property bool editable: true
    property alias title: row.title
    property alias description: row.description
    property alias checked: row.checked

    signal toggled(on: bool)

    implicitWidth: parent?.width ?? 0
    implicitHeight: editable ? row.height : fact.height

    SwitchRow {
        id: row
        width: parent.width
        visible: choice.editable
        onToggled: on => choice.toggled(on)
    }
    StepField {
        id: fact
        width: parent.width
        visible: !choice.editable
        editable: false
        label: choice.title
        value: choice.checked ? qsTr("Sí") : qsTr("No")
    }
}
