import QtQuick
import QtQuick.Templates as T
import Tavello

T.CheckBox {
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
        readonly property bool on: control.checkState !== Qt.Unchecked

        x: control.leftPadding
        y: control.topPadding + Math.max(0, Math.min(control.availableHeight - height, Theme.textSize(control.size) * 1.2 - height) / 2)
        width: 20
        height: 20
        radius: Theme.radiusSmall
        color: on ? control.accent : Theme.fieldFillColor
        border.width: on ? 0 : 1.5
        border.color: control.hovered ? Theme.mutedTextColor : Theme.outlineColor

        Behavior on color {
            ColorAnimation { duration: Theme.quick }
        }
        SvgIcon {
            anchors.centerIn: parent
            size: 14
            name: control.checkState === Qt.PartiallyChecked ? "minus" : "check"
            color: Theme.textOn(control.accent)
            scale: parent.on ? 1 : 0.4
            opacity: parent.on ? 1 : 0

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
