import QtQuick
import QtQuick.Templates as T
import Tavello

/// A button that is only an icon. Its text is its tooltip and what a screen reader says.
T.Button {
    id: control

    property real size: 36
    property color color: Theme.mutedTextColor
    property bool filled: false

    implicitWidth: size
    implicitHeight: size
    icon.width: Math.round(size / 2)
    display: T.AbstractButton.IconOnly
    opacity: enabled ? 1 : 0.4
    Accessible.name: text
    Keys.onReturnPressed: control.clicked()
    Keys.onEnterPressed: control.clicked()
    Accessible.onPressAction: if (control.enabled) control.clicked()

    contentItem: Item {
        SvgIcon {
            anchors.centerIn: parent
            size: control.icon.width
            name: control.icon.name
            color: control.hovered && control.enabled && !control.filled ? Theme.textColor : control.color

            Behavior on color {
                ColorAnimation { duration: Theme.quick }
            }
        }
    }

    background: Rectangle {
        radius: Theme.radius
        color: control.filled ? Theme.subtleOverlayColor : "transparent"

        StateLayer {
            control: control
            radius: parent.radius
        }
        FocusRing {
            control: control
            gap: 0
            radius: parent.radius + border.width
        }
    }

    HoverHandler {
        cursorShape: Qt.PointingHandCursor
    }
    ToolTip {
        text: control.text
        pressed: control.pressed
        focused: control.visualFocus
    }
}
