import QtQuick
import Tavello

/// The place of a column in a row, with what the column shows there.
Item {
    id: place

    required property TableColumn modelData
    required property var row

    width: modelData.room
    height: parent?.height ?? 0
    Accessible.role: Accessible.Cell
    Accessible.name: modelData.spokenOf(row)
    Accessible.description: modelData.title
    Component.onCompleted: {
        const cell = modelData.cell.createObject(place, {row: row, x: 12}) as Item;
        cell["row"] = Qt.binding(() => row);
        cell.width = Qt.binding(() => width - 24);
        cell.y = Qt.binding(() => Math.round((height - cell.height) / 2));
    }
}
