pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Shapes
import Tavello

/// The way of the sun over the window, and where it stands at this hour. At night the moon takes the same way.
Item {
    id: sky

    property real hour
    readonly property bool day: hour >= 6 && hour < 20
    /// How far along the way, from the left horizon to the right one.
    readonly property real progress: 0.08 + 0.84 * (day ? (hour - 6) / 14 : (hour + 4) % 24 / 10)
    property real shown: 0

    readonly property real reachX: width * 0.46
    readonly property real reachY: height - 40
    readonly property color tone: Theme.sky ? Theme.dayPalette.primary : Theme.accentColor

    Timer {
        interval: 60000
        running: true
        repeat: true
        triggeredOnStart: true
        onTriggered: {
            const now = new Date();
            sky.hour = now.getHours() + now.getMinutes() / 60;
            sky.shown = sky.progress;
        }
    }
    Behavior on shown {
        NumberAnimation { duration: 1800; easing.type: Easing.OutCubic }
    }

    // The day phases bring a horizon of their own.
    Shape {
        anchors.fill: parent
        visible: !Theme.sky

        ShapePath {
            strokeColor: "transparent"
            fillGradient: RadialGradient {
                centerX: sky.width / 2
                centerY: sky.height * 1.2
                focalX: centerX
                focalY: centerY
                centerRadius: sky.height * 0.9
                GradientStop { position: 0; color: Theme.withAlpha(sky.tone, Theme.light ? 0.34 : 0.22) }
                GradientStop { position: 0.5; color: Theme.withAlpha(sky.tone, Theme.light ? 0.12 : 0.08) }
                GradientStop { position: 1; color: Theme.withAlpha(sky.tone, 0) }
            }
            PathPolyline {
                path: [Qt.point(0, 0), Qt.point(sky.width, 0), Qt.point(sky.width, sky.height), Qt.point(0, sky.height), Qt.point(0, 0)]
            }
        }
    }
    component Way: ArcLine {
        anchors.bottom: parent.bottom
        anchors.horizontalCenter: parent.horizontalCenter
        width: 2 * sky.reachX
        height: sky.reachY
    }
    Way {
        color: Theme.withAlpha(Theme.textColor, 0.1)
        lineWidth: 1.2
    }
    Way {
        color: Theme.withAlpha(sky.tone, 0.45)
        lineWidth: 1.6
        part: sky.shown
    }
    Rectangle {
        readonly property real angle: Math.PI * (1 - sky.shown)

        x: sky.width / 2 + sky.reachX * Math.cos(angle) - width / 2
        y: sky.height - sky.reachY * Math.sin(angle) - height / 2
        width: 22
        height: width
        radius: width / 2
        color: sky.day ? sky.tone : "transparent"

        Rectangle {
            z: -1
            anchors.centerIn: parent
            width: 54
            height: width
            radius: width / 2
            color: Theme.withAlpha(sky.tone, 0.14)
        }
        SvgIcon {
            anchors.centerIn: parent
            visible: !sky.day
            size: 24
            name: "moon"
            color: sky.tone
        }
    }
}
