import QtQuick

/// A ProductShelf's cards that are still loading.
SkeletonShimmer {
    implicitWidth: parent?.width ?? 0
    implicitHeight: tiles.height
    clip: true

    Row {
        id: tiles
        spacing: 16

        Repeater {
            model: 8
            SkeletonTile {}
        }
    }
}
