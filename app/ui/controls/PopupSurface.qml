import QtQuick
import Tavello

/// What menus, lists and dialogs float on.
Rectangle {
    id: surface

    property real depth: 24
    /// How far it has come up from the page, from 0 to 1.
    property real lift: 1

    radius: Theme.radiusLarge
    color: Theme.opaqueSurfaceColor
    border.width: 1
    border.color: Theme.edgeColor

    // The page below hears nothing of what is done here.
    MouseArea {
        anchors.fill: parent
        acceptedButtons: Qt.AllButtons
    }
    WheelOver {
        function turn(x: real, y: real, exact: bool): bool {
            return true;
        }

        item: surface
    }
    SoftShadow {
        z: -1
        anchors.fill: parent
        radius: parent.radius
        blur: parent.depth
        drop: parent.depth / 3
        strength: parent.lift * (Theme.light ? 0.16 : 0.45)
    }
}
