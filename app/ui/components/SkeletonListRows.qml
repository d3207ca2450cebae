pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// A list that is still loading: each row with a picture and two lines, as asked for.
SkeletonShimmer {
    id: list

    property int count: 6
    property real leadingSize: 0
    property bool separators: false
    property real rowHeight: 64

    implicitWidth: parent?.width ?? 0
    implicitHeight: count * rowHeight

    Repeater {
        model: list.count

        Item {
            id: row

            required property int index
            readonly property real leadingSpace: list.leadingSize > 0 ? list.leadingSize + 14 : 0
            readonly property real textWidth: width - leadingSpace

            y: index * list.rowHeight
            width: list.width
            height: list.rowHeight

            Rectangle {
                visible: list.separators && row.index > 0
                width: parent.width
                height: 1
                color: Theme.subtleOverlayColor
            }
            SkeletonBlock {
                visible: list.leadingSize > 0
                anchors.verticalCenter: parent.verticalCenter
                width: list.leadingSize
                height: list.leadingSize
                radius: 10
            }
            Column {
                x: row.leadingSpace
                anchors.verticalCenter: parent.verticalCenter
                spacing: 8

                SkeletonLine {
                    width: row.textWidth * [0.55, 0.42, 0.62, 0.48][row.index % 4]
                    height: 13
                }
                SkeletonLine {
                    width: row.textWidth * [0.32, 0.38, 0.26, 0.35][row.index % 4]
                    height: 10
                }
            }
        }
    }
}
