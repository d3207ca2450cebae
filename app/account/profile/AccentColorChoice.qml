import QtQuick
import QtQuick.Templates as T
import Tavello

/// One of the accent colours.
T.AbstractButton {
    id: choice

    required property color tone
    readonly property bool chosen: Appearance.chosenAccentColor === tone

    implicitWidth: 92
    implicitHeight: 46 + name.height
    Accessible.role: Accessible.RadioButton
    Accessible.name: text
    Accessible.checkable: true
    Accessible.checked: chosen
    Keys.onReturnPressed: choice.clicked()
    Keys.onEnterPressed: choice.clicked()
    Accessible.onPressAction: if (choice.enabled) choice.clicked()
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
        Rectangle {
            anchors.fill: circle
            anchors.margins: -7
            visible: choice.visualFocus
            radius: width / 2
            color: "transparent"
            border.width: 2
            border.color: Theme.accentTextColor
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
    HoverHandler {
        cursorShape: Qt.PointingHandCursor
    }
}
