import QtQuick
import Tavello

/// The product's name, at the top of the screens before sign-in.
Row {
    spacing: 10

    Label {
        anchors.verticalCenter: parent.verticalCenter
        text: "Tavello"
        size: 15
        weight: Font.Bold
        font.letterSpacing: -0.3
    }
    Rectangle {
        anchors.verticalCenter: parent.verticalCenter
        width: 1
        height: 18
        color: Theme.outlineColor
    }
    Label {
        anchors.verticalCenter: parent.verticalCenter
        text: qsTr("Aprender y enseñar,\na tu ritmo")
        size: 7.5
        color: Theme.mutedTextColor
        lineHeight: 1.15
    }
}
