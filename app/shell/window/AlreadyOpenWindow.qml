import QtQuick
import Tavello

/// What a start has to say when the program is open already and hangs.
FramelessWindow {
    id: window

    title: "Tavello"
    x: Screen.virtualX + (Screen.width - width) / 2
    y: Screen.virtualY + (Screen.height - height) / 2
    width: 440
    height: column.height + 2 * Theme.spaceLarge
    backgroundColor: Theme.backgroundColor
    visible: true

    MouseArea {
        anchors.fill: parent
        onPressed: window.moveWhenDragged()
    }
    Rectangle {
        anchors.fill: parent
        color: "transparent"
        radius: window.composited ? 8 : 0
        border.color: Theme.outlineColor
    }
    Column {
        id: column
        x: Theme.spaceLarge
        y: Theme.spaceLarge
        width: parent.width - 2 * x
        spacing: Theme.space

        Label {
            width: parent.width
            text: qsTr("Tavello ya está abierto, pero no responde")
            size: 18
            weight: Font.Bold
            wrapMode: Text.Wrap
            Accessible.role: Accessible.Heading
        }
        Label {
            width: parent.width
            text: qsTr("Esperá un momento. Si sigue igual, cerralo desde el monitor del sistema y volvé a abrirlo.")
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        Button {
            anchors.right: parent.right
            focus: true
            text: qsTr("Entendido")
            onClicked: window.close()
        }
    }
}
