import QtQuick
import Tavello

/// Stands between two ways to do the same.
Item {
    property alias text: label.text

    width: parent?.width ?? 0
    height: label.height

    Divider {
        anchors.verticalCenter: parent.verticalCenter
        width: label.x - 12
    }
    Label {
        id: label
        anchors.horizontalCenter: parent.horizontalCenter
        size: 13
        weight: Font.Medium
        color: Theme.mutedTextColor
    }
    Divider {
        x: label.x + label.width + 12
        anchors.verticalCenter: parent.verticalCenter
        width: parent.width - x
    }
}
