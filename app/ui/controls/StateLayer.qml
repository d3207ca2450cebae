import QtQuick
import QtQuick.Templates as T
import Tavello

/// The veil over a control that the pointer is on or presses.
Rectangle {
    required property T.AbstractButton control

    anchors.fill: parent
    color: Theme.textColor
    opacity: !control.enabled ? 0 : control.down ? 0.14 : control.hovered ? 0.07 : 0

    Behavior on opacity {
        NumberAnimation { duration: Theme.quick }
    }
}
