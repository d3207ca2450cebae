pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// ProductRows that are still loading, with their sizes and frames.
SkeletonShimmer {
    id: list

    property int count: 4
    property real size: 48
    property bool framed: true
    property real spacing: framed ? 8 : 0

    readonly property real margin: size > 60 ? 16 : framed ? 12 : 8
    readonly property real rowHeight: size + 2 * margin

    implicitWidth: parent?.width ?? 0
    implicitHeight: count * (rowHeight + spacing) - spacing

    Repeater {
        model: list.count

        Rectangle {
            id: row

            required property int index

            y: index * (list.rowHeight + list.spacing)
            width: list.width
            height: list.rowHeight
            radius: Theme.radius
            color: "transparent"
            border.width: list.framed ? 1 : 0
            border.color: Theme.subtleOverlayColor

            SkeletonBlock {
                id: picture
                x: list.margin
                anchors.verticalCenter: parent.verticalCenter
                width: Math.round(list.size * 1.5)
                height: list.size
                radius: list.size > 60 ? Theme.radius : Theme.radiusSmall
            }
            Column {
                x: picture.x + picture.width + (list.size > 60 ? 20 : 14)
                anchors.verticalCenter: parent.verticalCenter
                spacing: list.size > 60 ? 12 : 8

                SkeletonLine {
                    width: row.width * [0.3, 0.22, 0.34, 0.26][row.index % 4]
                    height: list.size > 60 ? 14 : 12
                }
                SkeletonLine {
                    width: row.width * [0.4, 0.46, 0.36, 0.42][row.index % 4]
                    height: 10
                }
            }
        }
    }
}
