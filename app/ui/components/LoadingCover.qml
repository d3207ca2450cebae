import QtQuick
import Tavello

/// Covers the window until the program knows what to show.
Item {
    Accessible.role: Accessible.Indicator
    Accessible.name: qsTr("Cargando")

    PaletteCrossFadeBackground {
        anchors.fill: parent
    }
    FadeInOnShow {
        anchors.centerIn: parent
        width: 120
        height: 64

        Label {
            anchors.horizontalCenter: parent?.horizontalCenter
            text: "Tavello"
            size: 22
            weight: Font.Bold
            font.letterSpacing: -0.4
            Accessible.ignored: true
        }
        ProgressBar {
            y: 46
            width: 120
            thickness: 3
            indeterminate: true
            Accessible.ignored: true
        }
    }
}
