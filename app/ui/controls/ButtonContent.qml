// qmllint disable unqualified
import QtQuick
import QtQuick.Templates as T
import Tavello

/// What stands in a button: its icon and its text, side by side in the middle.
Item {
    id: content

    required property T.AbstractButton control
    required property color color
    /// A turning ring in place of the icon.
    property bool busy: false
    readonly property real iconSpace: icon.visible ? icon.width + (label.visible ? control.spacing : 0) : 0

    implicitWidth: iconSpace + (label.visible ? label.implicitWidth : 0)
    implicitHeight: Math.max(icon.visible ? icon.height : 0, label.implicitHeight)

    Row {
        anchors.centerIn: parent
        spacing: content.control.spacing

        SvgIcon {
            id: icon
            anchors.verticalCenter: parent.verticalCenter
            visible: content.busy || name !== ""
            size: content.control.icon.width
            name: content.busy ? "" : content.control.icon.name
            color: content.color

            // Turning the icon itself would leave it crooked afterwards.
            Loader {
                active: content.busy
                sourceComponent: BusyIndicator {
                    size: icon.size
                    color: content.color
                    Accessible.ignored: true
                }
            }
        }
        Label {
            id: label
            anchors.verticalCenter: parent.verticalCenter
            width: Math.min(implicitWidth, content.width - content.iconSpace)
            visible: text !== ""
            text: content.control.text
            font: content.control.font
            color: content.color
            elide: Text.ElideRight
            Accessible.ignored: true
        }
    }
}
