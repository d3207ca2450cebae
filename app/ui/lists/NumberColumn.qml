pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Numbers or money, one digit below the other.
TableColumn {
    id: column

    alignment: Qt.AlignRight
    cell: TextCell {
        required property var row

        text: Theme.evenDigits(column.textOf(row))
        alignment: column.alignment
    }
}
