import QtQuick

/// A strip of posters that is still loading.
SkeletonShimmer {
    implicitWidth: parent?.width ?? 0
    implicitHeight: 255
    clip: true

    Row {
        spacing: 16

        Repeater {
            model: 8
            SkeletonTile {}
        }
    }
}
