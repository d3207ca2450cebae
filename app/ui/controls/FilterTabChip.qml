import QtQuick
import Tavello

/// One of several filters in a row, of which one is selected.
Choice {
    id: control

    property bool selected: false
    property color accent: Theme.accentColor

    checked: selected
    size: 13
    implicitHeight: Math.max(implicitContentHeight + topPadding + bottomPadding, 36) // as the fields beside it
    horizontalPadding: 16
    verticalPadding: 8
    font.weight: selected ? Font.Bold : Font.Normal

    contentItem: ButtonContent {
        control: control
        color: control.selected ? Theme.readable(control.accent) : Theme.mutedTextColor
    }

    background: ClickSurface {
        radius: 8
        color: control.selected ? Theme.withAlpha(control.accent, 0.1) : "transparent"
        border.width: 1
        border.color: control.selected ? Theme.readable(control.accent) : Theme.outlineColor
    }
}
