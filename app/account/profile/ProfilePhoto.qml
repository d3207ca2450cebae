import QtQuick
import QtQuick.Templates as T
import Tavello

/// The person's photo, or their initials. A click changes it.
T.AbstractButton {
    id: control

    property string source
    property string name
    property string initials
    property bool busy: false

    implicitWidth: 88
    implicitHeight: 88
    text: qsTr("Cambiar foto")
    Accessible.name: text
    Keys.onReturnPressed: control.clicked()
    Keys.onEnterPressed: control.clicked()
    Accessible.onPressAction: if (control.enabled) control.clicked()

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
    background: Item {
        FocusRing {
            control: control
            radius: width / 2
        }
    }

    Binding on enabled {
        when: control.busy
        value: false
    }
    HoverHandler {
        cursorShape: Qt.PointingHandCursor
    }
    ToolTip {
        text: control.text
        pressed: control.pressed
        focused: control.visualFocus
    }
}
