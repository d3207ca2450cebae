import QtQuick
import QtQuick.Templates as T
import Tavello

T.ProgressBar {
    id: control

    property color accent: Theme.accentTextColor
    property real thickness: 6
    /// Where the bar is on its way while the end is unknown, from 0 to 1.
    property real way: 0
    /// 100 says that it is done.
    readonly property string text: qsTr("%1 %").arg(position < 1 ? Math.min(99, Math.round(position * 100)) : 100)

    implicitWidth: 200
    implicitHeight: thickness
    Accessible.name: qsTr("Avance")
    Accessible.description: indeterminate ? "" : text

    background: Rectangle {
        radius: height / 2
        color: Theme.trackColor
    }

    contentItem: Item {
        clip: true

        Rectangle {
            x: control.indeterminate ? control.way * (parent.width + width) - width : 0
            width: control.indeterminate ? parent.width * 0.35 : control.position * parent.width
            height: parent.height
            radius: height / 2
            color: control.accent

            Behavior on width {
                enabled: !control.indeterminate
                NumberAnimation { duration: Theme.slow; easing.type: Easing.OutCubic }
            }
        }
    }

    NumberAnimation {
        target: control
        property: "way"
        running: control.indeterminate && Theme.isSeen(control)
        from: 0
        to: 1
        duration: 1400
        loops: Animation.Infinite
        easing.type: Easing.InOutQuad
    }
}
