pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Institution

/// A picture with the part of it that is to be kept. Mouse and arrow keys move that part; its corners, and the arrows with Shift,
/// make it larger and smaller.
Rectangle {
    id: area

    required property LogoCrop crop
    property alias source: image.source

    readonly property real pixel: image.width / crop.picture.width

    function place(point: point): point {
        return Qt.point((point.x - image.x) / pixel, (point.y - image.y) / pixel);
    }

    radius: Theme.radius
    clip: true

    NetworkImage {
        id: image

        readonly property real fitting: Math.min((area.width - 32) / area.crop.picture.width, (area.height - 32) / area.crop.picture.height)

        anchors.centerIn: parent
        width: area.crop.picture.width * fitting
        height: area.crop.picture.height * fitting
        fit: NetworkImage.Contain
        Accessible.ignored: true
    }

    component Dimmed: Rectangle {
        color: "#73000000"
    }

    Dimmed { width: area.width; height: frame.y }
    Dimmed { y: frame.y; width: frame.x; height: frame.height }
    Dimmed { x: frame.x + frame.width; y: frame.y; width: area.width - x; height: frame.height }
    Dimmed { y: frame.y + frame.height; width: area.width; height: area.height - y }
    Rectangle {
        id: frame

        readonly property real step: Math.max(1, 4 / area.pixel)

        function follow(event: var) {
            const x = event.key === Qt.Key_Left ? -step : event.key === Qt.Key_Right ? step : 0;
            const y = event.key === Qt.Key_Up ? -step : event.key === Qt.Key_Down ? step : 0;
            event.accepted = x !== 0 || y !== 0;
            if (event.accepted && event.modifiers & Qt.ShiftModifier)
                area.crop.pull(1, 1, Qt.point(area.crop.part.right + x, area.crop.part.bottom + y));
            else if (event.accepted)
                area.crop.move(x, y);
        }

        x: image.x + area.crop.part.x * area.pixel
        y: image.y + area.crop.part.y * area.pixel
        width: area.crop.part.width * area.pixel
        height: area.crop.part.height * area.pixel
        color: "transparent"
        border.width: 2
        border.color: activeFocus ? Theme.accentColor : "white"
        activeFocusOnTab: true
        Accessible.role: Accessible.Graphic
        Accessible.focusable: true
        Accessible.name: qsTr("Parte que queda: %1 × %2 píxeles").arg(area.crop.pixels.width).arg(area.crop.pixels.height)
        Keys.onPressed: event => follow(event)

        MouseArea {
            property point last

            anchors.fill: parent
            cursorShape: Qt.SizeAllCursor
            onPressed: event => {
                frame.forceActiveFocus(Qt.MouseFocusReason);
                last = mapToItem(area, event.x, event.y);
            }
            onPositionChanged: event => {
                const now = mapToItem(area, event.x, event.y);
                area.crop.move((now.x - last.x) / area.pixel, (now.y - last.y) / area.pixel);
                last = now;
            }
        }
    }
    Repeater {
        model: [[-1, -1], [1, -1], [-1, 1], [1, 1]]

        Rectangle {
            id: corner

            required property var modelData
            readonly property bool falling: modelData[0] === modelData[1]

            x: frame.x + (modelData[0] > 0 ? frame.width : 0) - width / 2
            y: frame.y + (modelData[1] > 0 ? frame.height : 0) - height / 2
            width: 14
            height: 14
            radius: 7
            color: "white"
            border.width: 2
            border.color: Theme.accentColor
            Accessible.ignored: true

            MouseArea {
                anchors.fill: parent
                anchors.margins: -6
                cursorShape: corner.falling ? Qt.SizeFDiagCursor : Qt.SizeBDiagCursor
                onPositionChanged: event => area.crop.pull(corner.modelData[0], corner.modelData[1], area.place(mapToItem(area, event.x, event.y)))
            }
        }
    }
}
