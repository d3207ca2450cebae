import QtQuick
import Tavello

/// One of a few choices that show what they do.
Choice {
    id: tile

    property color color: checked ? Theme.accentTextColor : Theme.textColor

    implicitHeight: 76

    background: ClickSurface {
        color: tile.checked ? Theme.withAlpha(Theme.accentColor, 0.08) : "transparent"
        border.width: tile.checked ? 2 : 1
        border.color: tile.checked ? Theme.accentTextColor : Theme.outlineColor
    }
}
