import QtQuick
import Qt5Compat.GraphicalEffects // qmllint disable import
import Tavello

/// Lets a light pass over the placeholders in it, and over nothing between them.
Item {
    id: shimmer

    default property alias pieces: layout.data
    readonly property bool moving: GraphicsInfo.api !== GraphicsInfo.Software && Theme.isSeen(shimmer)

    implicitWidth: layout.childrenRect.width
    implicitHeight: layout.childrenRect.height
    Accessible.role: Accessible.Indicator
    Accessible.name: qsTr("Cargando")

    Item {
        id: layout
        anchors.fill: parent
    }
    OpacityMask {
        anchors.fill: parent
        visible: shimmer.moving
        maskSource: layout
        source: Item {
            width: shimmer.width
            height: shimmer.height
            visible: false

            Rectangle {
                property real place

                width: parent.width * 0.4
                height: parent.height * 1.5 + parent.width
                x: place * 1.5 * parent.width - width / 2
                anchors.verticalCenter: parent.verticalCenter
                rotation: Math.atan2(0.3 * parent.height, parent.width) * 180 / Math.PI
                gradient: Gradient {
                    orientation: Gradient.Horizontal
                    GradientStop { position: 0; color: "#00FFFFFF" }
                    GradientStop { position: 0.5; color: Theme.light ? "#8CFFFFFF" : "#1AFFFFFF" }
                    GradientStop { position: 1; color: "#00FFFFFF" }
                }
                NumberAnimation on place {
                    running: shimmer.moving
                    from: 0
                    to: 1
                    duration: 1500
                    loops: Animation.Infinite
                    easing.type: Easing.BezierSpline
                    easing.bezierCurve: [0.42, 0, 0.58, 1, 1, 1]
                }
            }
        }
    }
}
