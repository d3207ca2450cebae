import QtQuick
import Tavello

/// A card's picture. Without one, two colours that always belong to the same seed.
Rectangle {
    id: cover

    property alias source: image.source
    property string seed
    property string icon
    property real iconSize: 40
    readonly property var tones: [["#B4636F", "#6E3B57"], ["#C98A4B", "#8A4B3A"], ["#5B8C85", "#2F5061"], ["#6C7FB0", "#3D4A7A"],
        ["#8E6BA8", "#4F3B73"], ["#7C9A5E", "#3F6650"], ["#4E8FB0", "#2C5282"], ["#B86E8E", "#6B4380"]]
    readonly property var tone: tones[Array.from(seed).reduce((sum, letter) => (sum * 31 + letter.codePointAt(0)) % 8191, 7) % tones.length]

    readonly property color from: tone[0]
    readonly property color to: tone[1]

    gradient: Gradient {
        GradientStop { position: 0; color: cover.from }
        GradientStop { position: 1; color: Qt.tint(cover.from, Theme.withAlpha(cover.to, 0.6)) }
    }

    // With the vertical one below it, this makes the gradient run from corner to corner.
    Rectangle {
        anchors.fill: parent
        radius: cover.radius
        gradient: Gradient {
            orientation: Gradient.Horizontal
            GradientStop { position: 0; color: Theme.withAlpha(cover.to, 0) }
            GradientStop { position: 1; color: Theme.withAlpha(cover.to, 0.7) }
        }
    }
    SvgIcon {
        anchors.centerIn: parent
        visible: cover.icon !== "" && cover.iconSize > 0
        size: cover.iconSize
        name: cover.icon
        color: "#59FFFFFF"
    }
    SizedNetworkImage {
        id: image
        anchors.fill: parent
        radius: cover.radius
    }
}
