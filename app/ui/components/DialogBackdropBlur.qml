pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Holds the pages of the window, and blurs them while a dialog is open.
Item {
    id: backdrop

    default property alias content: pages.data
    property real sigma: Appearance.modalRouteOpen ? 4 : 0
    /// Made from its file, which brings in the module of effects: the window's first picture does without.
    readonly property Component blur: pages.layer.enabled ? Qt.createComponent("BackdropBlur.qml") : null

    Behavior on sigma {
        NumberAnimation {
            duration: 220
            easing.type: Easing.BezierSpline
            easing.bezierCurve: Theme.easeOut
        }
    }

    Item {
        id: pages
        anchors.fill: parent
        layer.enabled: backdrop.sigma >= 0.05 && GraphicsInfo.api !== GraphicsInfo.Software
        layer.effect: backdrop.blur
    }
}
