import QtQuick
import Tavello

/// A DataTable that is still loading: its frame, its head and its rows.
Item {
    property alias count: rows.count
    property alias rowHeight: rows.rowHeight
    property alias leadingSize: rows.leadingSize

    implicitWidth: parent?.width ?? 0
    implicitHeight: rows.y + rows.height

    Rectangle {
        anchors.fill: parent
        radius: Theme.radius
        color: Theme.surfaceColor
    }
    Item {
        width: parent.width
        height: rows.y
        clip: true

        Rectangle {
            width: parent.width
            height: parent.height + radius
            radius: Theme.radius
            color: Theme.accentFillColor
        }
    }
    SkeletonListRows {
        id: rows
        x: 12
        y: 36
        width: parent.width - 24
        count: 12
        rowHeight: 56
        separators: true
    }
    Rectangle {
        anchors.fill: parent
        radius: Theme.radius
        color: "transparent"
        border.width: 1
        border.color: Theme.borderColor
    }
}
