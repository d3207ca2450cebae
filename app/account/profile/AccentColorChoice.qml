import QtQuick
import Tavello

/// One of the accent colours.
Choice {
    id: choice

    required property color tone

    implicitWidth: 92
    implicitHeight: 46 + name.height
    checked: Appearance.chosenAccentColor === tone
    onClicked: Appearance.chooseAccentColor(tone)

    contentItem: Item {
        Rectangle {
            anchors.fill: circle
            anchors.margins: -4
            visible: choice.checked
            radius: width / 2
            color: Theme.withAlpha(choice.tone, 0.4)
        }
        Rectangle {
            id: circle
            anchors.horizontalCenter: parent.horizontalCenter
            width: 40
            height: 40
            radius: 20
            color: choice.tone
            border.width: choice.checked ? 3 : 0
            border.color: "#FFFFFF"
            scale: choice.hovered && !choice.checked ? 1.08 : 1

            Behavior on scale {
                NumberAnimation { duration: Theme.quick }
            }
            SvgIcon {
                anchors.centerIn: parent
                visible: choice.checked
                size: 18
                name: "check"
                color: "#FFFFFF"
            }
        }
        Label {
            id: name
            y: 46
            width: parent.width
            horizontalAlignment: Text.AlignHCenter
            text: choice.text
            size: 11
            weight: choice.checked ? Font.Bold : Font.Normal
            wrapMode: Text.Wrap
            maximumLineCount: 4
            elide: Text.ElideRight
            Accessible.ignored: true
        }
    }
}
