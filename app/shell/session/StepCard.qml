import QtQuick
import Tavello

/// One card in the middle of the window: a step that can't be passed by.
ScrollView {
    id: view

    default property alias cardContent: card.content
    property string iconName: "shield-check"
    property string title
    property string text

    padding: Math.max(24, (height - card.height) / 2)
    maximumWidth: 420

    Card {
        id: card
        width: parent.width
        padding: 32
        spacing: 16

        SvgIcon {
            anchors.horizontalCenter: parent.horizontalCenter
            size: 48
            name: view.iconName
            color: Theme.accentTextColor
        }
        Column {
            width: parent.width
            spacing: 8

            Label {
                width: parent.width
                text: view.title
                size: 22
                weight: Font.Bold
                font.letterSpacing: -0.4
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
                Accessible.role: Accessible.Heading
            }
            Label {
                width: parent.width
                text: view.text
                color: Theme.mutedTextColor
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
            }
            Label {
                width: parent.width
                visible: text !== ""
                text: LoginSession.email
                size: 12
                color: Theme.mutedTextColor
                horizontalAlignment: Text.AlignHCenter
                elide: Text.ElideMiddle
            }
        }
    }
}
