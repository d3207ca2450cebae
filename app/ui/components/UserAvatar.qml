import QtQuick
import Tavello

/// A person's photo, or the first letter of their name.
Rectangle {
    id: avatar

    property alias source: image.source
    property string name
    property real diameter: 40

    implicitWidth: diameter
    implicitHeight: diameter
    radius: width / 2
    color: Theme.withAlpha(Theme.textColor, 0.1)
    Accessible.role: Accessible.Graphic
    Accessible.name: name

    SizedNetworkImage {
        id: image
        anchors.fill: parent
        radius: avatar.radius

        Text {
            anchors.centerIn: parent
            text: (Array.from(avatar.name.trim())[0] ?? "?").toUpperCase()
            color: Theme.mutedTextColor
            font.family: Theme.fontFamily
            font.pixelSize: avatar.width * 0.4
            font.weight: Font.DemiBold
            Accessible.ignored: true
        }
    }
}
