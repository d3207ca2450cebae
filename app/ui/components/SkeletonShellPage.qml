pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// The signed-in window while it is loading: its sidebar, top bar and a page.
SkeletonShimmer {
    id: shell

    Column {
        x: 24
        y: 84
        spacing: 26

        Repeater {
            model: [90, 70, 110, 80, 100, 60]

            Row {
                required property int modelData

                spacing: 12

                SkeletonBlock { width: 20; height: 20; radius: 5 }
                SkeletonLine { anchors.verticalCenter: parent.verticalCenter; width: parent.modelData }
            }
        }
    }
    Rectangle {
        x: 240
        width: 1
        height: shell.height
        color: Theme.subtleOverlayColor
    }
    Row {
        y: 16
        x: shell.width - width - 24

        SkeletonCircle { anchors.verticalCenter: parent.verticalCenter; diameter: 22 }
        Item { width: 20; height: 1 }
        SkeletonBlock { anchors.verticalCenter: parent.verticalCenter; width: 90; height: 30; radius: 15 }
        Item { width: 16; height: 1 }
        SkeletonCircle { diameter: 32 }
        Item { width: 10; height: 1 }
        SkeletonLine { anchors.verticalCenter: parent.verticalCenter; width: 120 }
    }
    Column {
        x: 272
        y: 84
        width: shell.width - x - 32
        spacing: 28

        SkeletonLine { width: 220; height: 24 }
        Row {
            spacing: 20

            Repeater {
                model: 4
                SkeletonBlock { width: (shell.width - 304 - 60) / 4; height: 86 }
            }
        }
        SkeletonBlock { width: parent.width; height: 240 }
    }
}
