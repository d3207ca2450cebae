import QtQuick

/// Cards that fill every row with columns of one width. The arrow keys, Home and End lead from card to card.
FocusScope {
    id: grid

    property alias model: cards.model
    default property alias delegate: cards.delegate
    property real minimumCardWidth: 168
    readonly property real cardWidth: (width + 16) / rows.columns - 16

    /// Where the keyboard is, or comes to.
    function position(): int {
        return Array.from({length: cards.count}, (_, index) => cards.itemAt(index)).findIndex(card => card?.focus);
    }

    implicitWidth: parent?.width ?? 0
    implicitHeight: rows.height
    activeFocusOnTab: cards.count > 0
    Accessible.role: Accessible.List
    Keys.onPressed: event => {
        const last = cards.count - 1;
        const now = position();
        const goal = {
            [Qt.Key_Left]: now - 1,
            [Qt.Key_Right]: now + 1,
            [Qt.Key_Up]: now - rows.columns,
            [Qt.Key_Down]: Math.floor(now / rows.columns) < Math.floor(last / rows.columns) ? Math.min(now + rows.columns, last) : now,
            [Qt.Key_Home]: 0,
            [Qt.Key_End]: last
        }[event.key];
        const card = cards.itemAt(goal ?? -1);
        event.accepted = card !== null && goal !== now;
        if (event.accepted)
            card.forceActiveFocus(Qt.TabFocusReason);
    }

    Grid {
        id: rows
        columns: Math.max(2, Math.min(10, Math.floor((grid.width + 16) / (grid.minimumCardWidth + 16))))
        columnSpacing: 16
        rowSpacing: 20

        Repeater {
            id: cards
            onItemAdded: (index, card) => {
                card.width = Qt.binding(() => grid.cardWidth);
                if (grid.position() < 0)
                    card.focus = true;
            }
        }
    }
}
