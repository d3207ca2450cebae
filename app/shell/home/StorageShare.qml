import QtQuick
import Tavello

/// What takes how much room.
Item {
    property string iconName
    property string name
    property real bytes: 0

    implicitHeight: label.implicitHeight

    SvgIcon {
        id: icon
        anchors.verticalCenter: parent.verticalCenter
        visible: parent.iconName !== ""
        size: 16
        name: parent.iconName
        color: Theme.mutedTextColor
    }
    Label {
        id: label
        x: icon.visible ? 24 : 0
        width: parent.width - x - size.width - 12
        text: parent.name
        elide: Text.ElideRight
    }
    Label {
        id: size
        anchors.right: parent.right
        text: InstructorStorageStore.format(parent.bytes)
        color: Theme.mutedTextColor
    }
}
