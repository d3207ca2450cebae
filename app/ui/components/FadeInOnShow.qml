import QtQuick
import Tavello

/// Fades its content in once, when it is first shown.
Item {
    default property alias content: place.data

    implicitWidth: place.childrenRect.width
    implicitHeight: place.childrenRect.height

    Item {
        id: place
        anchors.fill: parent

        NumberAnimation on opacity {
            from: 0
            to: 1
            duration: Theme.fadeIn
            easing.type: Easing.BezierSpline
            easing.bezierCurve: Theme.easeInOut
        }
    }
}
