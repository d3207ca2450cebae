import QtQuick
import QtQuick.Templates as T
import Tavello

T.RadioButton {
    id: control

    /// A dialog begins here.
    property bool mandatory: false
    property real size: 14
    property color accent: Theme.accentTextColor

    implicitWidth: implicitContentWidth + leftPadding + rightPadding
    implicitHeight: Math.max(implicitContentHeight, 20) + topPadding + bottomPadding
    padding: 4
    leftPadding: 0 // in line with the labels and fields above it
    spacing: 10
    font.family: Theme.fontFamily
    font.pixelSize: Theme.textSize(size)
    opacity: enabled ? 1 : 0.45

    indicator: Rectangle {
        x: control.leftPadding
        y: control.topPadding + (control.availableHeight - height) / 2
        width: 20
        height: 20
        radius: 10
        color: control.checked ? control.accent : Theme.fieldFillColor
        border.width: control.checked ? 0 : 1.5
        border.color: control.hovered ? Theme.mutedTextColor : Theme.outlineColor

        Behavior on color {
            ColorAnimation { duration: Theme.quick }
        }
        Rectangle {
            anchors.centerIn: parent
            width: 8
            height: 8
            radius: 4
            color: Theme.textOn(control.accent)
            scale: control.checked ? 1 : 0
            visible: scale > 0 // it shrinks beyond that, and drawn inside out it ends the program without a graphics card

            Behavior on scale {
                NumberAnimation { duration: Theme.calm; easing.type: Easing.OutBack }
            }
        }
        FocusRing {
            control: control
        }
    }

    contentItem: Label {
        leftPadding: control.text === "" ? 20 : 20 + control.spacing
        verticalAlignment: Text.AlignVCenter
        text: control.text
        font: control.font
        wrapMode: Text.Wrap
        Accessible.ignored: true
    }

    ClickHandler {
        enterPresses: false
    }
}
