import QtQuick
import QtQuick.Templates as T
import Tavello

/// A turning ring: something is under way, for an unknown time.
T.BusyIndicator {
    id: control

    property real size: 28
    property color color: Theme.accentTextColor

    implicitWidth: size
    implicitHeight: size
    Accessible.name: qsTr("Cargando")
    Accessible.ignored: !running

    contentItem: SvgIcon {
        name: "loader-circle"
        color: control.color
        opacity: control.running ? 1 : 0

        RotationAnimator on rotation {
            running: control.running && Theme.isSeen(control)
            from: 0
            to: 360
            duration: Theme.turn
            loops: Animation.Infinite
        }
        Behavior on opacity {
            NumberAnimation { duration: Theme.calm }
        }
    }
}
