import QtQuick
import Tavello

/// A longer text that must have a certain length.
FocusScope {
    id: field

    required property int shortest
    required property int longest
    property alias label: area.label
    property alias text: area.text
    property alias placeholderText: area.placeholderText
    property alias minimumLines: area.minimumLines
    property alias maximumLines: area.maximumLines

    readonly property int count: text.trim().length

    width: parent?.width ?? 0
    height: counter.y + counter.height

    TextArea {
        id: area
        width: parent.width
        focus: true
        maximumLength: field.longest
    }
    Label {
        y: counter.y
        visible: field.count < field.shortest
        text: qsTr("Mínimo %1 caracteres").arg(field.shortest)
        size: 12
        color: field.count > 0 ? Theme.errorTextColor : Theme.mutedTextColor
    }
    Label {
        id: counter
        y: area.height + 6
        anchors.right: parent.right
        text: `${field.count}/${field.longest}`
        size: 12
        color: Theme.mutedTextColor
    }
}
