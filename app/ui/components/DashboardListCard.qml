pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// A dashboard's list with a line around each row, or the text that says why it is empty.
Column {
    id: card

    property var model
    property Component row
    property string emptyText

    component Line: Rectangle {
        width: card.width
        height: 1
        color: Theme.sky ? Theme.subtleOverlayColor : Theme.borderColor
    }

    width: parent?.width ?? 0

    TabStop {}
    Line {}
    Label {
        width: parent.width
        visible: card.emptyText !== ""
        topPadding: 16
        bottomPadding: 16
        text: card.emptyText
        size: 13
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    Repeater {
        model: card.emptyText === "" ? card.model : []
        delegate: card.row
    }
}
