import QtQuick
import Tavello

/// What somebody wrote, at the right when it was the person who looks at it.
Item {
    id: entry

    property bool mine: false
    /// Who wrote it, and when.
    property string by
    property string text

    width: ListView.view?.width ?? parent?.width ?? 0
    height: bubble.height

    Rectangle {
        id: bubble
        anchors.right: entry.mine ? parent.right : undefined
        width: Math.min(parent.width * 0.8, Math.max(said.implicitWidth, author.implicitWidth) + 28)
        height: column.height + 20
        radius: 14
        color: entry.mine ? Theme.withAlpha(Theme.accentColor, 0.12) : Theme.fieldFillColor

        Column {
            id: column
            x: 14
            y: 10
            width: parent.width - 28
            spacing: 4

            Label {
                id: author
                width: parent.width
                text: entry.by
                size: 11.5
                weight: Font.DemiBold
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
            SelectableText {
                id: said
                width: parent.width
                text: entry.text
            }
        }
    }
}
