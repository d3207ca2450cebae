pragma ComponentBehavior: Bound

import QtQuick

/// A ProductGrid that is still loading.
SkeletonShimmer {
    id: grid

    property int rows: 2
    readonly property int columns: Math.max(2, Math.min(10, Math.floor((width + 16) / (168 + 16))))

    implicitWidth: parent?.width ?? 0
    implicitHeight: tiles.height

    Grid {
        id: tiles
        columns: grid.columns
        columnSpacing: 16
        rowSpacing: 20

        Repeater {
            model: grid.columns * grid.rows
            SkeletonTile { width: (grid.width - (grid.columns - 1) * 16) / grid.columns }
        }
    }
}
