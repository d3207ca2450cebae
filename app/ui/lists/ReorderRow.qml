import QtQuick
import Tavello

/// A row of a ReorderList: its handle, a name, a line below it, and what is written into it at the end.
ReorderItem {
    id: row

    property string note
    default property alias trailing: end.data

    implicitHeight: Math.max(note === "" ? 44 : 56, cell.implicitHeight + 16)

    ReorderHandle {
        anchors.verticalCenter: parent.verticalCenter
    }
    TextCell {
        id: cell
        anchors.verticalCenter: parent.verticalCenter
        x: 36
        width: end.x - x - 12
        text: row.text
        note: row.note
        strong: true
    }
    Row {
        id: end
        anchors.right: parent.right
        anchors.rightMargin: 8
        anchors.verticalCenter: parent.verticalCenter
        spacing: 4
    }
    Divider {
        anchors.bottom: parent.bottom
        visible: row.index < (row.list?.count ?? 0) - 1 && !row.held
    }
}
