import QtQuick
import Tavello

/// The person's photo, or their initials. A click changes it.
Clickable {
    id: control

    property string source
    property string name
    property string initials
    property bool busy: false

    implicitWidth: 88
    implicitHeight: 88
    opacity: 1
    text: qsTr("Cambiar foto")

    contentItem: Item {
        Rectangle {
            anchors.fill: parent
            visible: control.source === ""
            radius: width / 2
            color: Theme.accentColor

            Label {
                anchors.centerIn: parent
                text: control.initials
                font.pixelSize: 30
                font.weight: Font.Bold
                color: Theme.textOnAccentColor
                Accessible.ignored: true
            }
        }
        UserAvatar {
            anchors.fill: parent
            visible: control.source !== ""
            source: control.source
            name: control.name
        }
        Rectangle {
            anchors.fill: parent
            radius: width / 2
            color: "#99000000"
            opacity: control.busy ? 1 : control.hovered || control.visualFocus ? 0.6 : 0

            Behavior on opacity {
                NumberAnimation { duration: Theme.quick }
            }
            SvgIcon {
                anchors.centerIn: parent
                visible: !control.busy
                size: 22
                name: "image"
                color: "#FFFFFF"
            }
            BusyIndicator {
                anchors.centerIn: parent
                visible: control.busy
                size: 22
                color: "#FFFFFF"
            }
        }
    }
    background: ClickSurface {
        radius: width / 2
    }

    Binding on enabled {
        when: control.busy
        value: false
    }
    ToolTip {
        text: control.text
        pressed: control.pressed
        focused: control.visualFocus
    }
}
