import QtQuick
import QtQuick.Templates as T
import Tavello

/// What stands in a row that can be clicked: its icon, then its text over its subtitle.
Item {
    id: content

    required property T.AbstractButton control
    required property color color
    property string subtitle
    property real rightSpace: 0
    readonly property real iconSpace: control.icon.name === "" ? 0 : control.icon.width + control.spacing

    implicitWidth: iconSpace + Math.max(title.implicitWidth, note.visible ? note.implicitWidth : 0) + rightSpace
    implicitHeight: title.implicitHeight + (note.visible ? note.implicitHeight + 2 : 0)

    SvgIcon {
        anchors.verticalCenter: parent.verticalCenter
        visible: name !== ""
        size: content.control.icon.width
        name: content.control.icon.name
        color: content.color
    }
    Column {
        x: content.iconSpace
        anchors.verticalCenter: parent.verticalCenter
        width: content.width - x - content.rightSpace
        spacing: 2

        Label {
            id: title
            width: parent.width
            text: content.control.text
            font: content.control.font
            color: content.color
            elide: Text.ElideRight
            Accessible.ignored: true
        }
        Label {
            id: note
            width: parent.width
            visible: text !== ""
            text: content.subtitle
            size: 12
            color: Theme.mutedTextColor
            elide: Text.ElideRight
            Accessible.ignored: true
        }
    }
}
