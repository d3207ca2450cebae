import QtQuick
import Tavello

Rectangle {
    implicitWidth: 20
    implicitHeight: 20
    radius: width / 2
    color: "#4285F4"

    Rectangle {
        anchors.centerIn: parent
        width: parent.width / 1.6
        height: width
        radius: width / 2
        color: "white"
    }
    Text {
        anchors.centerIn: parent
        text: "G"
        color: "#4285F4"
        font.family: Theme.fontFamily
        font.pixelSize: 12
        font.weight: Font.Bold
        Accessible.ignored: true
    }
}
