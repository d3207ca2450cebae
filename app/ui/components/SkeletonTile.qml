import QtQuick

/// A poster with its title, still loading.
Column {
    id: tile

    property real pictureHeight: width * 1.5

    width: 150
    spacing: 10

    SkeletonBlock { width: tile.width; height: tile.pictureHeight }
    SkeletonLine { width: 80; height: 10 }
}
