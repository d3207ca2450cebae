pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// States: `BadgeColumn { title: qsTr("Estado"); kind: "order"; code: row => row.status }`.
TableColumn {
    id: column

    property string kind
    property var code: () => ""
    /// For what has no code: the badge's colour, as `row => Theme.successColor`.
    property var tone: row => Theme.stateColors[States.of(kind, code(row)).tone]

    text: row => States.text(kind, code(row))

    cell: Item {
        id: cell

        required property var row

        readonly property string text: column.textOf(row)

        implicitHeight: badge.implicitHeight

        Badge {
            id: badge
            visible: cell.text !== "—"
            kind: column.kind
            code: column.code(cell.row)
            text: cell.text
            iconName: ""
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
