pragma ComponentBehavior: Bound

import QtQml.Models
import QtQuick
import QtQuick.Templates as T
import Tavello

/// People, orders, grades: a row each, under the headings of their columns.
///
///     DataTable {
///         width: parent.width
///         model: state.orders
///         onOpened: row => state.open(row.id)
///
///         PersonColumn { title: qsTr("Alumno"); text: row => row.student; note: row => row.email }
///         NumberColumn { title: qsTr("Importe"); width: 120; text: row => row.amount }
///         BadgeColumn { title: qsTr("Estado"); width: 140; kind: "order"; code: row => row.status }
///     }
///
/// With ShownRows as its model it sorts and ticks by itself.
///
/// In a `Page` it is as high as its rows and scrolls with the page, whose upper edge holds the headings. Given less height,
/// as in a `ListPage`, it scrolls by itself. Of many rows only those in sight exist.
FocusScope {
    id: table

    property var model: null
    readonly property ShownList list: model as ShownList
    default property list<TableColumn> columns
    /// Rows with a second line need 56.
    property real rowHeight: shown.some(column => column.note) ? 56 : 44
    /// Whether a click or Enter opens the row, as `row => row.hasAccount`.
    property var opens: () => true
    /// The row that was opened last stays marked, also after a reload.
    property string openedId

    /// What stands at the end of each row: a RowButton or RowTextButton, and a RowMenu that opens there and with the right button.
    property Component button
    property real buttonWidth: 36
    property Component menu
    /// Whether a row's menu has more than what its click does anyway.
    property var offersMenu: () => true

    /// The `sortKey` of the column that the rows are sorted by.
    property string sortedBy: list?.sortedBy ?? ""
    property bool descending: list?.descending ?? false

    /// The ids of the rows that are ticked. Without a list there are no boxes.
    property var ticked: list?.ticking ? list.ticked : null
    property var tickable: row => list?.canTick(row) ?? true

    signal opened(row: var)
    signal sortRequested(key: string, descending: bool)
    signal tickToggled(row: var)

    readonly property var shown: Array.from(columns).filter(column => column.visible)
    readonly property real fullHeight: head.height + rows.rows * rowHeight + (sideways.contentWidth > sideways.width ? sideways.height : 0)
    /// Whether it scrolls by itself.
    readonly property bool scrolls: height < fullHeight
    /// The view that it scrolls in, its own or the page's.
    readonly property Flickable scrolled: place.view
    readonly property real boxWidth: ticked ? 40 : 0
    readonly property real endWidth: (button ? buttonWidth : 0) + (menu ? 36 : 0) + (button || menu ? 8 : 0)
    readonly property real cellsWidth: width - boxWidth - endWidth
    readonly property var rooms: {
        const rooms = shown.map(column => column.width && Math.max(Math.round(column.width * Theme.textScale), column.titleRoom));
        const left = cellsWidth - rooms.reduce((sum, room) => sum + room, 0);
        const least = Math.min(Theme.textSize(170), Math.round(cellsWidth / 2));
        const share = Math.max(Math.floor(left / rooms.filter(room => room === 0).length), least);
        return rooms.map(room => room || share);
    }

    // Rows of another height are laid out from the first one on, or those above would be out of reach.
    onRowHeightChanged: {
        rows.model = null;
        rows.model = Qt.binding(() => table.model);
    }
    onSortRequested: (key, descending) => list?.sortBy(key, descending)
    onTickToggled: row => list?.tick(row.id)
    onRoomsChanged: rooms.forEach((room, index) => shown[index].room = room)

    implicitWidth: parent?.width ?? 0
    implicitHeight: fullHeight
    activeFocusOnTab: rows.rows > 0
    Accessible.role: Accessible.Table
    Accessible.name: {
        let around = parent;
        while (around && !around.title)
            around = around.parent;
        return around?.title ?? "";
    }
    // Back from a row would lead to the table, and so to the row again.
    Keys.onBacktabPressed: nextItemInFocusChain(false).forceActiveFocus(Qt.BacktabFocusReason)

    function open(row: var) {
        if (ticked && tickable(row)) {
            tickToggled(row);
        } else if (opens(row)) {
            openedId = row.id ?? "";
            opened(row);
        }
    }
    function choose(index: int) {
        chosen.setCurrentIndex(rows.model.index(index, 0), ItemSelectionModel.NoUpdate);
    }
    /// Takes in at once how many rows there are now.
    function layOut() {
        rows.forceLayout();
        around.contentColumn.forceLayout();
    }
    /// Scrolls to a row.
    function show(index: int) {
        place.show(index * rowHeight, head.height + (index + 1) * rowHeight);
    }
    /// The keyboard stays where it is, and comes to this row with the next Tab.
    function showRevealed(index: int) {
        layOut();
        show(Math.min(index + 2, rows.rows - 1)); // a message about it stands at the window's lower edge
        show(index);
        choose(index);
    }
    /// Brings the keyboard to a row.
    function go(index: int) {
        layOut();
        const there = Math.max(0, Math.min(index, rows.rows - 1));
        show(there);
        rows.forceLayout(); // the row has to be there before it gets the keyboard
        choose(there);
        rows.itemAtCell(Qt.point(0, there))?.forceActiveFocus(); // a new table's rows come a moment later
    }

    function takeKeyboard() {
        if (rows.activeFocus && (!chosen.currentIndex.valid || Window.activeFocusItem === rows))
            go(Math.max(0, chosen.currentIndex.row));
    }

    Connections {
        target: table.list

        function onTurned() {
            Qt.callLater(table.show, 0);
        }
        function onRevealed(row, record) {
            table.openedId = record.id ?? "";
            Qt.callLater(table.showRevealed, row);
        }
    }
    ScrolledIn {
        id: place
        item: table.scrolls ? body : table
    }
    Rectangle {
        id: box
        width: parent.width
        height: Math.min(parent.height, table.fullHeight)
        radius: Theme.radius
        color: Theme.surfaceColor
    }
    ScrollView {
        id: around
        anchors.fill: box
        T.ScrollBar.vertical.topPadding: head.height + 2

        Item {
            id: body
            width: parent.width
            height: table.fullHeight

            Item {
                id: head

                /// Brings the keyboard to the next heading that sorts.
                function step(from: int, by: int) {
                    let index = from + by;
                    while (table.shown[index]?.sortKey === "")
                        index += by;
                    headings.itemAt(index)?.forceActiveFocus();
                }

                y: Math.max(0, Math.min(place.top, body.height - height - table.rowHeight))
                width: parent.width
                height: 36
                clip: true

                Rectangle {
                    width: parent.width
                    height: parent.height + radius
                    radius: Theme.radius
                    color: Theme.accentFillColor
                }
                Divider {
                    anchors.bottom: parent.bottom
                    visible: head.y > 0
                }
                TableLine {
                    id: headings
                    x: table.boxWidth
                    width: table.cellsWidth
                    height: parent.height
                    columns: table.shown
                    scrolledBy: sideways.contentX
                    delegate: TableHeading {
                        sorted: modelData.sortKey !== "" && modelData.sortKey === table.sortedBy
                        descending: table.descending
                        onClicked: table.sortRequested(modelData.sortKey, sorted && !descending)
                        Keys.onLeftPressed: head.step(index, -1)
                        Keys.onRightPressed: head.step(index, 1)
                        Keys.onDownPressed: table.go(chosen.currentIndex.row)
                    }
                }
            }
            // The part of the rows that is in sight.
            TableView {
                id: rows
                model: table.model
                y: head.y + head.height
                width: parent.width
                // Never more than the view, not even while its ends are on their way to another place.
                height: Math.max(0, Math.min(body.height - y, place.bottom - y, place.height))
                contentY: head.y
                focus: true
                activeFocusOnTab: false
                clip: true
                interactive: false
                // Whenever its height changes, as it does while it scrolls, the rows that it keeps for later are deleted at once,
                // even if one has a menu or tooltip that is just being told that it moves.
                reuseItems: false
                keyNavigationEnabled: false
                pointerNavigationEnabled: false
                columnWidthProvider: () => width
                rowHeightProvider: () => table.rowHeight
                onWidthChanged: forceLayout()
                selectionModel: ItemSelectionModel {
                    id: chosen
                    model: rows.model
                }
                // Rows that were made anew since then don't know that one of them had the keyboard. A row that has just lost it
                // to the table is still busy with that, and laying out could delete it.
                onActiveFocusChanged: Qt.callLater(table.takeKeyboard)
                Keys.onPressed: event => {
                    const page = Math.max(1, Math.floor(height / table.rowHeight) - 1);
                    const way = {
                        [Qt.Key_Up]: -1,
                        [Qt.Key_Down]: 1,
                        [Qt.Key_PageUp]: -page,
                        [Qt.Key_PageDown]: page,
                        [Qt.Key_Home]: -rows.rows,
                        [Qt.Key_End]: rows.rows
                    }[event.key];
                    event.accepted = way !== undefined;
                    if (event.key === Qt.Key_Up && chosen.currentIndex.row === 0)
                        head.step(-1, 1);
                    else if (way)
                        table.go(chosen.currentIndex.row + way);
                }

                ReadingOrder {}
                delegate: TableRow {
                    implicitWidth: Math.max(1, rows.width)
                    implicitHeight: table.rowHeight
                    columns: table.shown
                    boxWidth: table.boxWidth
                    endWidth: table.endWidth
                    scrolledBy: sideways.contentX
                    last: index === rows.rows - 1
                    opens: tickable || table.opens(row)
                    marked: row.id === table.openedId
                    tickable: table.ticked !== null && table.tickable(row)
                    ticked: tickable && table.ticked.includes(row.id)
                    button: table.button
                    menu: table.offersMenu(row) ? table.menu : null
                    onTicking: table.tickToggled(row)
                    onUsed: table.choose(index) // or the table would go back to the row before afterwards
                    onClicked: {
                        table.choose(index);
                        forceActiveFocus();
                        table.open(row);
                    }
                    Keys.onRightPressed: wheel.turn(-160, 0, false) || step(1)
                    Keys.onLeftPressed: step(-1) || wheel.turn(160, 0, false)
                }
            }
            // Where columns go under the first one, and under the end of the rows.
            Repeater {
                model: 2

                Rectangle {
                    required property int index

                    x: sideways.x + index * (sideways.width - width)
                    y: head.y
                    width: 8
                    height: head.height + rows.height
                    visible: index === 0 ? sideways.contentX > 0 : sideways.contentX < sideways.contentWidth - sideways.width
                    rotation: 180 * index
                    gradient: Gradient {
                        orientation: Gradient.Horizontal
                        GradientStop { position: 0; color: Theme.light ? "#14000000" : "#4D000000" }
                        GradientStop { position: 1; color: "transparent" }
                    }
                }
            }
            Flickable {
                id: sideways
                x: table.boxWidth + (table.shown[0]?.room ?? 0)
                y: rows.y + rows.height - height
                width: table.cellsWidth - (table.shown[0]?.room ?? 0)
                height: 12
                interactive: false
                contentWidth: table.rooms.slice(1).reduce((sum, room) => sum + room, 0)
                T.ScrollBar.horizontal: ScrollBar {}
            }
        }
    }
    SmoothWheel {
        id: wheel

        function turn(x: real, y: real, exact: bool): bool {
            return scroll("contentX", x, 0, Math.max(0, sideways.contentWidth - sideways.width), !exact);
        }

        flickable: sideways
        item: body
    }
    Rectangle {
        anchors.fill: box
        radius: Theme.radius
        color: "transparent"
        border.width: 1
        border.color: Theme.borderColor
    }
}
