import QtQuick
import QtQuick.Layouts
import Tavello

/// Figures side by side, all of one size, spread evenly over the lines that they need.
GridLayout {
    readonly property int count: Array.from(visibleChildren).filter(child => child instanceof StatTile).length
    readonly property int lines: Math.ceil(count / Math.max(1, Math.floor((width + columnSpacing) / (200 + columnSpacing))))

    width: parent?.width ?? 0
    columns: Math.ceil(count / Math.max(1, lines))
    columnSpacing: 16
    rowSpacing: 16
}
