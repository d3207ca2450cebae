import QtQuick
import Tavello

/// One of a few choices that show what they do.
Clickable {
    id: tile

    property bool chosen: false
    property color color: chosen ? Theme.accentTextColor : Theme.textColor

    implicitHeight: 76
    Accessible.role: Accessible.RadioButton
    Accessible.checkable: true
    Accessible.checked: chosen

    background: ClickSurface {
        color: tile.chosen ? Theme.withAlpha(Theme.accentColor, 0.08) : "transparent"
        border.width: tile.chosen ? 2 : 1
        border.color: tile.chosen ? Theme.accentTextColor : Theme.outlineColor
    }
}
