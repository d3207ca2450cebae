import QtQuick
import Tavello

/// A small square picture, or an icon where there is none.
Rectangle {
    id: thumbnail

    property alias source: image.source
    property real size: 44
    property string icon: "book-open"

    implicitWidth: size
    implicitHeight: size
    radius: Math.min(10, size * 0.22)
    color: Theme.subtleOverlayColor

    SizedNetworkImage {
        id: image
        anchors.fill: parent
        radius: thumbnail.radius

        SvgIcon {
            anchors.centerIn: parent
            size: thumbnail.size * 0.46
            name: thumbnail.icon
            color: Theme.mutedTextColor
        }
    }
}
