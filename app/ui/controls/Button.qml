import QtQuick
import QtQuick.Templates as T
import Tavello

/// A button with a text, an icon or both. One Filled button a view: what the person most likely wants.
T.Button {
    id: control

    enum Kind { Filled, Tonal, Outlined, Text, Danger }

    property int kind: Button.Filled
    /// Something is under way: shown in place of the icon, and clicks wait.
    property bool busy: false
    property real size: 14
    property color accent: kind === Button.Danger ? Theme.errorColor : Theme.accentColor

    readonly property bool solid: kind === Button.Filled || kind === Button.Danger
    readonly property color contentColor: solid ? Theme.textOn(accent) : kind === Button.Outlined ? Theme.textColor : Theme.readable(accent)

    implicitWidth: Math.max(implicitContentWidth + leftPadding + rightPadding, 40)
    implicitHeight: Math.max(implicitContentHeight + topPadding + bottomPadding, Math.round(Theme.controlHeight * size / 14))
    horizontalPadding: kind === Button.Text ? 12 : 18
    verticalPadding: 8
    spacing: 8
    font.family: Theme.fontFamily
    font.pixelSize: Theme.textSize(size)
    font.weight: Font.DemiBold
    opacity: enabled ? 1 : 0.45

    contentItem: ButtonContent {
        control: control
        color: control.contentColor
    }

    background: Rectangle {
        radius: Theme.radius
        color: control.solid ? control.accent : control.kind === Button.Tonal ? Theme.withAlpha(control.accent, 0.16) : "transparent"
        border.width: control.kind === Button.Outlined ? 1 : 0
        border.color: Theme.outlineColor

        Rectangle {
            anchors.fill: parent
            radius: parent.radius
            color: control.contentColor
            opacity: !control.enabled ? 0 : control.down ? 0.16 : control.hovered ? 0.08 : 0

            Behavior on opacity {
                NumberAnimation { duration: Theme.quick }
            }
        }
        FocusRing {
            control: control
            radius: parent.radius + gap + border.width
        }
    }

    HoverHandler {
        cursorShape: Qt.PointingHandCursor
    }
}
