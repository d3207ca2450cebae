import QtQuick
import QtQuick.Templates as T
import Tavello

/// Turns something on at once. Its text, if any, stands before it.
T.Switch {
    id: control

    property real size: 14
    readonly property color accent: Theme.successTextColor // there are many, and the accent is to stand out
    /// In a row of a list.
    property bool small: false
    /// As of a Clickable.
    property bool waiting: false

    readonly property real knob: small ? 14 : 18

    implicitWidth: implicitContentWidth + leftPadding + rightPadding
    implicitHeight: Math.max(implicitContentHeight, 24) + topPadding + bottomPadding
    padding: 4
    spacing: 12
    font.family: Theme.fontFamily
    font.pixelSize: Theme.textSize(size)
    opacity: enabled ? 1 : 0.45

    indicator: Rectangle {
        x: control.width - width - control.rightPadding
        y: control.topPadding + (control.availableHeight - height) / 2
        width: 2 * height - 6
        height: control.knob + 6
        radius: height / 2
        color: control.checked ? control.accent : Theme.fieldFillColor
        border.width: control.checked ? 0 : 1.5
        border.color: control.hovered ? Theme.mutedTextColor : Theme.outlineColor

        Behavior on color {
            ColorAnimation { duration: Theme.calm }
        }
        Rectangle {
            x: control.checked ? parent.width - width - 3 : 3
            anchors.verticalCenter: parent.verticalCenter
            width: control.knob + (control.down ? 3 : 0)
            height: control.knob
            radius: height / 2
            color: control.checked ? Theme.textOn(control.accent) : Theme.mutedTextColor

            Behavior on x {
                NumberAnimation { duration: Theme.calm; easing.type: Easing.OutCubic }
            }
            Behavior on width {
                NumberAnimation { duration: Theme.quick }
            }
        }
        FocusRing {
            control: control
        }
    }

    contentItem: Label {
        rightPadding: control.indicator.width + (control.text === "" ? 0 : control.spacing)
        verticalAlignment: Text.AlignVCenter
        text: control.text
        font: control.font
        wrapMode: Text.Wrap
        Accessible.ignored: true
    }

    ClickHandler {
        enterPresses: false
        waiting: control.waiting
    }
}
