import QtQuick
import QtQuick.Templates as T
import Tavello

T.Slider {
    id: control

    property color accent: Theme.accentTextColor

    implicitWidth: horizontal ? 200 : 24
    implicitHeight: horizontal ? 24 : 200
    padding: 2
    opacity: enabled ? 1 : 0.45

    background: Rectangle {
        x: control.leftPadding + (control.horizontal ? 0 : (control.availableWidth - width) / 2)
        y: control.topPadding + (control.horizontal ? (control.availableHeight - height) / 2 : 0)
        width: control.horizontal ? control.availableWidth : 4
        height: control.horizontal ? 4 : control.availableHeight
        radius: 2
        color: Theme.outlineColor

        Rectangle {
            y: control.horizontal ? 0 : control.visualPosition * parent.height
            width: control.horizontal ? control.position * parent.width : 4
            height: control.horizontal ? 4 : control.position * parent.height
            radius: 2
            color: control.accent
        }
    }

    handle: Rectangle {
        x: control.leftPadding + (control.horizontal ? control.visualPosition * (control.availableWidth - width) : (control.availableWidth - width) / 2)
        y: control.topPadding + (control.horizontal ? (control.availableHeight - height) / 2 : control.visualPosition * (control.availableHeight - height))
        width: 18
        height: 18
        radius: 9
        color: control.accent
        border.width: 3
        border.color: Theme.opaqueSurfaceColor
        scale: control.pressed ? 1.2 : control.hovered ? 1.1 : 1

        Behavior on scale {
            NumberAnimation { duration: Theme.quick }
        }
        FocusRing {
            control: control
            gap: 0
        }
    }

    HoverHandler {
        cursorShape: Qt.PointingHandCursor
    }
}
