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
        color: surface.contentColor
    }

    background: ChipSurface {
        id: surface
        accent: control.accent
        selected: control.selected
    }
}
