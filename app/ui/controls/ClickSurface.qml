import QtQuick
import QtQuick.Templates as T
import Tavello

/// What lies under something that can be clicked. It shows where the pointer and the keyboard are.
Rectangle {
    id: surface

    readonly property T.AbstractButton control: parent as T.AbstractButton
    property color veilColor: Theme.textColor
    /// Between the edge and the keyboard's ring. Below 0 it lies inside, for rows that nothing may stand out of.
    property real ringGap: 2
    property alias ringed: ring.here
    property bool lit: control?.hovered ?? false

    radius: Theme.radius
    color: "transparent"

    Rectangle {
        anchors.fill: parent
        radius: surface.radius
        color: surface.veilColor
        opacity: !surface.control?.enabled ? 0 : surface.control.down ? 0.14 : surface.lit ? 0.07 : 0

        Behavior on opacity {
            NumberAnimation { duration: Theme.quick }
        }
    }
    FocusRing {
        id: ring
        control: surface.control
        gap: surface.ringGap
    }
}
