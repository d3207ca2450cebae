pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// States or kinds.
TableColumn {
    id: column

    /// The badge's colour, as `row => Theme.successColor`.
    property var tone: () => Theme.accentColor

    cell: Item {
        id: cell

        required property var row

        readonly property string text: column.textOf(row)

        implicitHeight: badge.implicitHeight

        Badge {
            id: badge
            visible: cell.text !== "—"
            text: cell.text
            tone: column.tone(cell.row) ?? Theme.mutedTextColor
        }
        Label {
            anchors.verticalCenter: parent.verticalCenter
            visible: !badge.visible
            text: cell.text
            size: 13
            color: Theme.mutedTextColor
        }
    }
}
