import QtQuick
import QtQuick.Shapes
import Tavello

/// The sky of a time of day, with the glow at its horizon.
Rectangle {
    id: sky

    required property dayPalette palette

    gradient: Gradient {
        GradientStop { position: 0; color: sky.palette.top }
        GradientStop { position: 1; color: sky.palette.bottom }
    }

    Shape {
        anchors.fill: parent

        ShapePath {
            strokeColor: "transparent"
            fillGradient: RadialGradient {
                centerX: sky.width / 2
                centerY: sky.height * 1.175
                focalX: centerX
                focalY: centerY
                centerRadius: Math.min(sky.width, sky.height) * 1.25
                GradientStop { position: 0; color: Theme.scaleColorOpacity(sky.palette.glow, 0.85) }
                GradientStop { position: 0.45; color: Theme.scaleColorOpacity(sky.palette.glow, 0.35) }
                GradientStop { position: 1; color: Theme.scaleColorOpacity(sky.palette.glow, 0) }
            }
            PathPolyline { path: [Qt.point(0, 0), Qt.point(sky.width, 0), Qt.point(sky.width, sky.height), Qt.point(0, sky.height), Qt.point(0, 0)] }
        }
    }
}
