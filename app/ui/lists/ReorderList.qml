import QtQuick
import Tavello

/// Rows whose order a person changes: by dragging one at its handle, or with the keys. Space lifts the row, the arrows, Home
/// and End move it, Space puts it down, Escape takes it back.
///
///     ReorderList {
///         width: parent.width
///         model: state.courses
///         onMoved: (from, to) => state.move(from, to)
///
///         ReorderItem {
///             id: item
///
///             required property course row
///
///             text: row.name
///
///             Row { ReorderHandle {} Label { text: item.row.name } }
///         }
///     }
///
/// It shows the order of its model. That takes the new one at once, and the old one again when it could not be saved.
Column {
    id: list

    property alias model: rows.model
    default property alias delegate: rows.delegate
    /// Whether the order can be changed now.
    property bool movable: true

    /// Told once, when the row has been put down at another place.
    signal moved(from: int, to: int)

    readonly property int count: rows.count
    /// The row that is on its way, and the place where it would go.
    property ReorderItem held: null
    property int goal: -1
    /// The row whose handle is the Tab stop of the list.
    property ReorderItem current: null
    readonly property bool settling: settle.running

    function itemAt(index: int): ReorderItem {
        return rows.itemAt(Math.max(0, Math.min(index, count - 1))) as ReorderItem;
    }
    function lift(item: ReorderItem) {
        goal = item.index;
        held = item;
    }
    function putDown(keep: bool) {
        if (!held)
            return;
        const from = held.index;
        settle.restart();
        held = null;
        if (keep && goal !== from)
            moved(from, goal);
    }
    /// Where a row is drawn while one is on its way, from its own place.
    function wayOf(item: ReorderItem, index: int): real {
        if (!held)
            return 0;
        const from = held.index;
        if (item === held) {
            const there = itemAt(goal);
            return there.y - item.y + (goal > from ? there.height - item.height : 0);
        }
        const passed = index > from && index <= goal ? -1 : index < from && index >= goal ? 1 : 0;
        return passed * (held.height + spacing);
    }
    /// The place that a dragged row is over: it has passed a row when its edge is beyond the middle of that one.
    function placeUnder(top: real, bottom: real): int {
        const from = held.index;
        let place = from;
        for (let i = 0; i < count; ++i) {
            const middle = itemAt(i).y + itemAt(i).height / 2;
            if (i < from && top < middle)
                --place;
            else if (i > from && bottom > middle)
                ++place;
        }
        return place;
    }
    function show(from: real, to: real) {
        place.show(from, to);
    }
    /// Scrolls while the pointer is near the upper or lower edge of what is in sight.
    function pull(pointer: real) {
        const by = (Math.min(0, pointer - place.top - 48) + Math.max(0, pointer - place.bottom + 48)) / 4;
        place.scroll(Math.max(Math.min(0, -place.top), Math.min(by, Math.max(0, height - place.bottom))));
    }

    Repeater {
        id: rows
        onCountChanged: list.goal = Math.min(list.goal, count - 1)
    }
    Timer {
        id: settle
        interval: Theme.calm
    }
    Connections {
        target: rows.model as QtObject
        ignoreUnknownSignals: true

        function onRowsMoved() {
            settle.restart();
        }
    }
    ScrolledIn {
        id: place
        item: list
    }
}
