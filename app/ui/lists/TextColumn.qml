pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Texts, each with a line below it and an icon before it when they are asked for.
TableColumn {
    id: column

    /// For what the row is called by.
    property bool strong: false
    property color noteColor: Theme.mutedTextColor
    property var icon: null

    cell: TextCell {
        required property var row

        text: column.textOf(row)
        note: column.note?.(row) ?? ""
        noteColor: column.noteColor
        iconName: column.icon?.(row) ?? ""
        strong: column.strong
    }
}
