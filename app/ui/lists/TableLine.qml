import QtQuick

/// One line of a table, with an item for each column: the first one stays, the others scroll sideways behind it.
Item {
    id: line

    required property var columns
    required property Component delegate
    property real scrolledBy: 0
    readonly property real firstRoom: columns[0]?.room ?? 0

    function itemAt(index: int): Item {
        return index === 0 ? first.itemAt(0) : others.itemAt(index - 1);
    }

    Repeater {
        id: first
        model: line.columns.slice(0, 1)
        delegate: line.delegate
    }
    Item {
        x: line.firstRoom
        width: line.width - x
        height: line.height
        clip: strip.width > width

        Row {
            id: strip
            x: -line.scrolledBy
            height: parent.height

            Repeater {
                id: others
                model: line.columns.slice(1)
                delegate: line.delegate
            }
        }
    }
}
