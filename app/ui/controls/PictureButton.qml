import QtQuick
import Tavello

/// An icon button that lies on a picture, whatever its colours.
IconButton {
    id: control

    color: "white"
    background: Rectangle {
        radius: Theme.radius
        color: control.hovered ? "#A6000000" : "#73000000"
        border.width: control.visualFocus ? 2 : 0
        border.color: "white"
    }
}
