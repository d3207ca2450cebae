import QtQuick
import QtQuick.Templates as T
import Tavello

/// Thin while it only shows the place, wider under the pointer.
T.ScrollBar {
    id: control

    readonly property bool wide: hovered || pressed

    implicitWidth: 12
    implicitHeight: 12
    padding: 2
    minimumSize: 0.08
    visible: policy !== T.ScrollBar.AlwaysOff && size < 0.999
    Accessible.ignored: true

    contentItem: Item {
        implicitWidth: 8
        implicitHeight: 8

        Rectangle {
            anchors.right: control.horizontal ? undefined : parent.right
            anchors.bottom: parent.bottom
            width: control.horizontal ? parent.width : control.wide ? 8 : 4
            height: control.horizontal ? (control.wide ? 8 : 4) : parent.height
            radius: 4
            color: Theme.textColor
            opacity: control.pressed ? 0.5 : control.wide ? 0.36 : 0.2

            Behavior on width {
                enabled: control.vertical
                NumberAnimation { duration: Theme.quick }
            }
            Behavior on height {
                enabled: control.horizontal
                NumberAnimation { duration: Theme.quick }
            }
            Behavior on opacity {
                NumberAnimation { duration: Theme.quick }
            }
        }
    }
}
