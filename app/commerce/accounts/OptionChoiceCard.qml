import QtQuick
import Tavello

/// One of the countries or kinds of account to choose from.
Clickable {
    id: card

    /// Two letters in front of its name.
    property string code
    property string note

    padding: 16
    implicitHeight: Math.max(implicitContentHeight + 32, 76)
    Accessible.description: note

    background: ClickSurface {
        radius: Theme.radiusLarge
        color: Theme.surfaceColor
        border.width: 1
        border.color: Theme.outlineColor
    }
    contentItem: Item {
        implicitHeight: texts.height

        Rectangle {
            id: sign
            anchors.verticalCenter: parent.verticalCenter
            visible: card.code !== ""
            width: 44
            height: 44
            radius: Theme.radiusSmall
            color: Theme.subtleOverlayColor

            Label {
                anchors.centerIn: parent
                text: card.code
                size: card.code.length > 2 ? 12 : 14
                weight: Font.Bold
                color: Theme.mutedTextColor
                Accessible.ignored: true
            }
        }
        Column {
            id: texts
            x: sign.visible ? sign.width + 12 : 0
            anchors.verticalCenter: parent.verticalCenter
            width: arrow.x - x - 12
            spacing: 4

            Label {
                width: parent.width
                text: card.text
                size: 15
                weight: Font.DemiBold
                wrapMode: Text.Wrap
                Accessible.ignored: true
            }
            Label {
                width: parent.width
                visible: text !== ""
                text: card.note
                size: 13
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
                Accessible.ignored: true
            }
        }
        SvgIcon {
            id: arrow
            anchors.right: parent.right
            anchors.verticalCenter: parent.verticalCenter
            size: 18
            name: "chevron-right"
            color: Theme.mutedTextColor
        }
    }
}
