pragma ComponentBehavior: Bound

import QtQuick

/// Three picture cards that are still loading.
SkeletonShimmer {
    id: strip

    property real pictureHeight: 146

    implicitWidth: parent?.width ?? 0
    implicitHeight: cards.height

    Flow {
        id: cards
        width: strip.width
        spacing: 16

        Repeater {
            model: 3

            Column {
                SkeletonBlock { width: 260; height: strip.pictureHeight }
                Item { width: 1; height: 12 }
                SkeletonLine { width: 170; height: 12 }
                Item { width: 1; height: 8 }
                SkeletonLine { width: 110; height: 10 }
            }
        }
    }
}
