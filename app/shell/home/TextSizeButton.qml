import QtQuick
import Tavello

/// An "A" that makes all texts smaller or larger.
IconButton {
    id: control

    property int letterSize: 14

    steps: true

    Text {
        anchors.centerIn: parent
        text: "A"
        color: control.hovered && control.enabled ? Theme.textColor : Theme.mutedTextColor
        font.family: Theme.fontFamily
        font.pixelSize: control.letterSize
        font.weight: Font.DemiBold
        Accessible.ignored: true
    }
}
