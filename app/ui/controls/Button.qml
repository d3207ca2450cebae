import QtQuick
import Tavello

/// A button with a text, an icon or both. One Filled button a view: what the person most likely wants. Accept says
/// yes to what others ask for, beside an outlined no.
Clickable {
    id: control

    enum Kind { Filled, Tonal, Outlined, Text, Danger, Accept }

    property int kind: Button.Filled
    /// Something is under way: shown in place of the icon, and clicks wait.
    property bool busy: false
    property color accent: kind === Button.Danger ? Theme.errorColor : kind === Button.Accept ? Theme.successColor : Theme.accentColor

    readonly property bool solid: kind === Button.Filled || kind === Button.Danger
    property color contentColor: solid ? Theme.textOn(accent) : kind === Button.Outlined ? Theme.textColor : Theme.readable(accent)

    waiting: busy
    opacity: enabled && !waiting || busy ? 1 : 0.45
    implicitWidth: Math.max(implicitContentWidth + leftPadding + rightPadding, implicitHeight)
    implicitHeight: Math.max(implicitContentHeight + topPadding + bottomPadding, size < 13 ? 32 : Theme.controlHeight)
    horizontalPadding: (kind === Button.Text ? 12 : 18) * (size < 13 ? 0.75 : 1)
    verticalPadding: 6
    spacing: 8
    icon.width: Math.round(size * 1.3)
    font.weight: Font.DemiBold

    contentItem: ButtonContent {
        control: control
        busy: control.busy
        color: control.contentColor
    }

    background: ClickSurface {
        color: control.solid ? control.accent : control.kind === Button.Tonal || control.kind === Button.Accept ? Theme.withAlpha(control.accent, 0.16) : "transparent"
        border.width: control.kind === Button.Outlined ? 1 : 0
        border.color: Theme.outlineColor
        veilColor: control.contentColor
    }
}
