pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// A row of number cards that are still loading.
SkeletonShimmer {
    id: row

    property int count: 4

    implicitWidth: parent?.width ?? 0
    implicitHeight: 86

    Repeater {
        model: row.count

        Rectangle {
            required property int index

            x: index * (width + 20)
            width: (row.width - (row.count - 1) * 20) / row.count
            height: row.height
            radius: 12
            color: "transparent"
            border.color: Theme.subtleOverlayColor

            Column {
                x: 20
                anchors.verticalCenter: parent.verticalCenter
                spacing: 10

                SkeletonLine { width: 56; height: 26 }
                SkeletonLine { width: 110; height: 10 }
            }
        }
    }
}
