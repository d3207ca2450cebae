pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// A row of a DataTable: its box, its cells, and at its end what can be done with it.
Item {
    id: line

    required property var row
    required property int index
    required property bool current
    required property var columns
    property real boxWidth: 0
    property real endWidth: 0
    property real scrolledBy: 0
    property bool last: false
    /// Whether a click does something.
    property bool opens: true
    property bool marked: false
    property bool tickable: false
    property bool ticked: false
    property Component button
    property Component menu

    /// Asked by the page, which doesn't move under a click.
    readonly property int focusReason: KeyboardUse.active ? Qt.OtherFocusReason : Qt.MouseFocusReason

    property var made: null
    property bool complete: false

    signal clicked
    signal ticking
    /// Its button or its menu is about to do something.
    signal used

    /// Moves the keyboard between the row and the buttons at its end.
    function step(by: int): bool {
        const stops = [...Array.from(end.children).filter(item => item instanceof Clickable && item.visible), line].reverse();
        const next = stops[stops.findIndex(item => item.activeFocus) + by];
        next?.forceActiveFocus();
        return next !== undefined;
    }
    /// Rows come and go as the table scrolls. The current one has the keyboard whenever the table has it.
    function takeKeyboard() {
        if (current && TableView.view?.activeFocus)
            forceActiveFocus();
    }
    function makeButton() {
        made?.destroy();
        made = button?.createObject(end, {row: row}) ?? null;
        if (made)
            made.row = Qt.binding(() => line.row);
        made?.pressedChanged.connect(() => {
            if (line.made?.pressed)
                line.used();
        });
    }
    /// Opens the menu below its button, or where the pointer is.
    function showMenu(atPointer: bool) {
        used();
        const shown = menu?.createObject(opener.itemAt(0), {row: row}) as RowMenu;
        shown?.closed.connect(shown.destroy);
        if (atPointer)
            shown?.popup();
        else
            shown?.openAtEnd();
    }

    onCurrentChanged: takeKeyboard()
    Accessible.role: Accessible.Row
    Accessible.focusable: true
    Accessible.name: columns[0].spokenOf(row)
    Accessible.checkable: tickable
    Accessible.checked: ticked
    Accessible.description: activeFocus ? columns.slice(1).map(column => column.title + ": " + column.spokenOf(row)).join(". ") : ""
    Keys.onPressed: event => {
        event.accepted = event.key === Qt.Key_Menu || event.key === Qt.Key_F10 && event.modifiers & Qt.ShiftModifier;
        if (event.accepted)
            showMenu(false);
    }
    onButtonChanged: if (complete) makeButton()
    Component.onCompleted: {
        complete = true;
        takeKeyboard();
        makeButton();
    }

    ClickHandler {
        onPressed: line.clicked()
    }
    // Not the row itself: screen readers would call it a button, whatever its role is.
    Clickable {
        id: surface
        anchors.fill: parent
        focusPolicy: Qt.NoFocus
        Accessible.ignored: true
        onClicked: line.clicked()

        background: ClickSurface {
            radius: 0
            color: line.ticked || line.marked ? Theme.withAlpha(Theme.accentColor, 0.08) : "transparent"
            veilColor: line.opens ? Theme.withAlpha(Theme.textColor, 0.6) : "transparent"
            ringed: false

            Divider {
                anchors.bottom: parent.bottom
                visible: !line.last
            }
            FocusRing {
                control: surface
                here: line.activeFocus
                gap: -4
                radius: Theme.radiusSmall
            }
        }

        TableLine {
            x: line.boxWidth
            width: line.width - x - line.endWidth
            height: line.height
            columns: line.columns
            scrolledBy: line.scrolledBy
            delegate: TableCell {
                row: line.row
            }

            HoverHandler {
                enabled: !line.opens
                cursorShape: Qt.ArrowCursor
            }
        }
        Repeater {
            model: line.boxWidth > 0 ? 1 : 0

            CheckBox {
                x: 12
                y: Math.round(line.height / 2) - 14
                visible: line.tickable
                focusPolicy: Qt.NoFocus
                checked: line.ticked
                Accessible.ignored: true
                onClicked: {
                    checked = Qt.binding(() => line.ticked);
                    line.ticking();
                }
            }
        }
        Row {
            id: end
            anchors.right: parent.right
            anchors.rightMargin: 8
            anchors.verticalCenter: parent.verticalCenter
            layoutDirection: Qt.RightToLeft
            spacing: 4

            Repeater {
                id: opener
                model: line.menu ? 1 : 0

                IconButton {
                    size: 32
                    focusPolicy: Qt.NoFocus
                    icon.name: "more-vertical"
                    text: qsTr("Acciones")
                    onClicked: line.showMenu(false)
                }
            }
        }
    }
    TapHandler {
        acceptedButtons: Qt.RightButton
        onTapped: line.showMenu(true)
    }
}
