import QtQuick
import Tavello

/// One of the menu's sections or groups. Those of a closed group have no height.
SidebarButton {
    required property sidebarItem row

    property real openness: row.shown ? 1 : 0

    height: implicitHeight * openness
    visible: openness > 0
    opacity: openness
    clip: openness < 1
    text: row.label
    icon.name: row.iconName
    inner: row.inGroup
    checked: row.selected
    locked: row.locked
    lockReason: row.lockReason
    badge: row.badge
    arrow: row.isGroup ? (row.open ? "chevron-up" : "chevron-down") : ""

    Behavior on openness {
        NumberAnimation {
            duration: Theme.slow
            easing.type: Easing.BezierSpline
            easing.bezierCurve: Theme.easeInOut
        }
    }
}
