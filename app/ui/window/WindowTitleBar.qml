import QtQuick
import Tavello

/// The bar by which a window is moved, with its buttons. It stays in use while a dialog is open.
Rectangle {
    id: bar

    required property FramelessWindow window

    implicitHeight: 32
    color: Theme.sky ? Theme.dayPalette.top : Theme.backgroundColor

    MouseArea {
        anchors.fill: parent
        onPressed: bar.window.moveWhenDragged()
        onDoubleClicked: bar.window.toggleMaximizeWindow()
    }
    Row {
        anchors.right: parent.right

        CaptionButton {
            text: qsTr("Minimizar")
            icon.name: "minus"
            onClicked: bar.window.minimizeWindow()
        }
        CaptionButton {
            text: bar.window.maximized ? qsTr("Restaurar") : qsTr("Maximizar")
            icon.name: bar.window.maximized ? "copy" : "square"
            iconSize: 13
            onClicked: bar.window.toggleMaximizeWindow()
        }
        CaptionButton {
            text: qsTr("Cerrar")
            icon.name: "x"
            hoverFill: "#E81123"
            hoverColor: "white"
            onClicked: bar.window.close()
        }
    }
    TitleBarTintLayer {
        anchors.fill: parent
    }
}
