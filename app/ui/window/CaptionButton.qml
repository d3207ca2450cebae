import QtQuick
import QtQuick.Templates as T
import Tavello

/// A button of the window's own title bar.
T.Button {
    id: control

    property color color: Theme.textColor
    property color hoverFill: Theme.light ? "#14000000" : "#1AFFFFFF"
    property color hoverColor: color
    property real iconSize: 16

    implicitWidth: 46
    implicitHeight: 32
    focusPolicy: Qt.NoFocus
    Accessible.name: text

    contentItem: Item {
        SvgIcon {
            anchors.centerIn: parent
            size: control.iconSize
            name: control.icon.name
            color: control.hovered ? control.hoverColor : control.color
        }
    }
    background: Rectangle {
        color: control.hovered ? control.hoverFill : "transparent"
    }
}
