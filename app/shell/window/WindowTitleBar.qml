import QtQuick
import QtQuick.Templates as T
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

        BarButton {
            text: qsTr("Minimizar")
            icon.name: "minus"
            onClicked: bar.window.showMinimized()
        }
        BarButton {
            text: bar.window.maximized ? qsTr("Restaurar") : qsTr("Maximizar")
            icon.name: bar.window.maximized ? "copy" : "square"
            iconSize: 13
            onClicked: bar.window.toggleMaximizeWindow()
        }
        BarButton {
            text: qsTr("Cerrar")
            icon.name: "x"
            hoverFill: "#E81123"
            hoverColor: "white"
            onClicked: bar.window.close()
        }
    }

    component BarButton: T.Button {
        id: button

        property real iconSize: 16
        property color hoverFill: Theme.light ? "#14000000" : "#1AFFFFFF"
        property color hoverColor: Theme.textColor

        width: 46
        height: 32
        focusPolicy: Qt.NoFocus
        Accessible.name: text

        contentItem: Item {
            SvgIcon {
                anchors.centerIn: parent
                size: button.iconSize
                name: button.icon.name
                color: button.hovered ? button.hoverColor : Theme.textColor
            }
        }
        background: Rectangle {
            color: button.hovered ? button.hoverFill : "transparent"
        }
    }
}
