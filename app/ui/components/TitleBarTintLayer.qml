import QtQuick
import Tavello

/// Lies over the window's title bar and dims it with the dialogs below.
Rectangle {
    color: Appearance.modalBarrierTint
    opacity: Appearance.modalRouteOpen ? 1 : 0
    visible: opacity > 0

    Behavior on opacity {
        NumberAnimation { duration: 150 }
    }
}
