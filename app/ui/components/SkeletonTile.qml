import QtQuick
import Tavello

/// A ProductCard that is still loading. It takes the same room.
Column {
    id: tile

    width: 168

    SkeletonBlock {
        width: tile.width
        height: Math.round(width * 1.5)
        radius: Theme.radiusLarge
    }
    Label {
        width: tile.width
        topPadding: 10
        bottomPadding: 6
        text: "\n"
        weight: Font.DemiBold
        wrapMode: Text.Wrap
        Accessible.ignored: true

        SkeletonLine { y: 13; width: tile.width * 0.85; height: 10 }
        SkeletonLine { y: 13 + Theme.textSize(17); width: tile.width * 0.5; height: 10 }
    }
    Label {
        text: " "
        size: 13
        Accessible.ignored: true

        SkeletonLine { y: 3; width: 60; height: 10 }
    }
}
