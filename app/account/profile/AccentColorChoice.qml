import QtQuick
import Tavello

/// One of the accent colours.
Clickable {
    id: choice

    required property color tone
    readonly property bool chosen: Appearance.chosenAccentColor === tone

    implicitWidth: 92
    implicitHeight: 46 + name.height
    Accessible.role: Accessible.RadioButton
    Accessible.checkable: true
    Accessible.checked: chosen
    onClicked: Appearance.chooseAccentColor(tone)

    contentItem: Item {
        Rectangle {
            anchors.fill: circle
            anchors.margins: -4
            visible: choice.chosen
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
            border.width: choice.chosen ? 3 : 0
            border.color: "#FFFFFF"
            scale: choice.hovered && !choice.chosen ? 1.08 : 1

            Behavior on scale {
                NumberAnimation { duration: Theme.quick }
            }
            SvgIcon {
                anchors.centerIn: parent
                visible: choice.chosen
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
            weight: choice.chosen ? Font.Bold : Font.Normal
            wrapMode: Text.Wrap
            maximumLineCount: 4
            elide: Text.ElideRight
            Accessible.ignored: true
        }
    }
}
