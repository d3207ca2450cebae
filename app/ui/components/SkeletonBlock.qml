import QtQuick
import Tavello

/// A grey place for a picture or a card. Without a width it takes the room that there is.
Rectangle {
    implicitWidth: parent?.width ?? 0
    implicitHeight: 40
    radius: 12
    color: Theme.subtleOverlayColor
}
