import QtQuick
import QtQuick.Templates as T
import Tavello

/// What stands in a button: its icon and its text, side by side in the middle.
Item {
    id: content

    required property T.AbstractButton control
    required property color color

    implicitWidth: label.implicitWidth
    implicitHeight: row.implicitHeight

    Row {
        id: row
        anchors.centerIn: parent
        spacing: content.control.spacing

        Label {
            id: label
            anchors.verticalCenter: parent.verticalCenter
            width: Math.min(implicitWidth, content.width)
            visible: text !== ""
            text: content.control.text
            font: content.control.font
            color: content.color
            elide: Text.ElideRight
            Accessible.ignored: true
        }
    }
}
