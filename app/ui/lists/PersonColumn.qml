pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// People: a picture, the name and what stands below it.
TableColumn {
    id: column

    property var picture: null

    cell: TextCell {
        id: cell

        required property var row

        text: column.textOf(row)
        note: column.note?.(row) ?? ""
        strong: true
        leading: UserAvatar {
            diameter: 32
            name: cell.text
            source: column.picture?.(cell.row) ?? ""
            Accessible.ignored: true
        }
    }
}
