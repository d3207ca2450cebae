import QtQuick
import Tavello

/// A group on its own surface. What is written into it stands one below the other and takes `width: parent.width`.
Rectangle {
    id: card

    default property alias content: column.data
    property string title
    property string subtitle
    property alias spacing: column.spacing
    property real padding: 20

    implicitWidth: 320
    implicitHeight: column.y + column.height + padding
    radius: Theme.radiusLarge
    color: Theme.surfaceColor
    border.width: 1
    border.color: Theme.borderColor

    Column {
        id: header
        x: card.padding
        y: card.padding
        width: parent.width - 2 * card.padding
        visible: card.title !== ""
        spacing: 4

        Label {
            width: parent.width
            text: card.title
            size: 16
            weight: Font.Bold
            elide: Text.ElideRight
            Accessible.role: Accessible.Heading
        }
        Label {
            width: parent.width
            visible: text !== ""
            text: card.subtitle
            size: 13
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }
    Column {
        id: column
        x: card.padding
        y: header.visible ? header.y + header.height + 16 : card.padding
        width: parent.width - 2 * card.padding
        spacing: 12
    }
}
