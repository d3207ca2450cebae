import QtQuick
import Tavello

/// A button that is only an icon. Its text is its tooltip and what a screen reader says.
Clickable {
    id: control

    property color color: Theme.mutedTextColor
    property bool filled: false

    size: 36 // of the button itself
    implicitWidth: size
    implicitHeight: size
    icon.width: Math.round(size / 2)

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

    background: ClickSurface {
        color: control.filled ? Theme.subtleOverlayColor : "transparent"
        ringGap: 0
    }

    ToolTip {
        text: control.text
        pressed: control.pressed
        focused: control.visualFocus
    }
}
