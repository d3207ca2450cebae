pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Templates as T
import Tavello
import Tavello.Instructor

/// The open folder as tiles. Their menu opens with the right button.
GridView {
    id: grid

    /// What a tile says below its name, as `row => row.file.sizeText`.
    property var note: () => ""
    property var iconOf: () => "file"
    property Component menu

    signal opened(row: var)

    function go(index: int) {
        currentIndex = index;
        positionViewAtIndex(index, GridView.Contain);
        forceActiveFocus();
    }
    function showMenu(tile: Item, row: var, atPointer: bool) {
        const shown = menu.createObject(tile, {row: row}) as RowMenu;
        shown.closed.connect(shown.destroy);
        if (atPointer)
            shown.popup();
        else
            shown.openAtEnd();
    }

    readonly property int columns: Math.max(1, Math.floor((width - 12) / (Theme.textSize(128) + 8)))

    clip: true
    interactive: false
    keyNavigationEnabled: true
    boundsBehavior: Flickable.StopAtBounds
    activeFocusOnTab: true
    cellWidth: Math.floor((width - 12) / columns)
    cellHeight: Theme.textSize(128) + 8
    highlightMoveDuration: 0
    T.ScrollBar.vertical: ScrollBar {}
    Accessible.role: Accessible.List
    Keys.onPressed: event => {
        const tile = currentItem as Clickable;
        event.accepted = true;
        if (event.key === Qt.Key_Home || event.key === Qt.Key_End)
            currentIndex = event.key === Qt.Key_Home ? 0 : count - 1;
        else if (tile && (event.key === Qt.Key_Return || event.key === Qt.Key_Enter || event.key === Qt.Key_Space))
            tile.clicked();
        else if (tile && (event.key === Qt.Key_Menu || event.key === Qt.Key_F10 && event.modifiers & Qt.ShiftModifier))
            showMenu(tile, tile.row, false);
        else
            event.accepted = false;
    }

    SmoothWheel {
        id: wheel
        flickable: grid
    }
    delegate: Clickable {
        id: tile

        required property resourceRow row
        required property int index
        readonly property bool used: row.courses.length > 0

        width: grid.cellWidth - 8
        height: grid.cellHeight - 8
        text: row.name
        focusPolicy: Qt.NoFocus
        Accessible.description: grid.note(row)
        onClicked: {
            grid.currentIndex = index;
            grid.forceActiveFocus(Qt.MouseFocusReason);
            grid.opened(row);
        }

        background: ClickSurface {
            color: "transparent"
            ringed: tile.GridView.isCurrentItem && grid.activeFocus && KeyboardUse.active
            ringGap: -2
        }
        contentItem: Item {
            SvgIcon {
                id: picture
                anchors.horizontalCenter: parent.horizontalCenter
                y: 12
                size: 40
                name: grid.iconOf(tile.row)
                color: Theme.mutedTextColor
            }
            Rectangle {
                x: picture.x + picture.width - 8
                y: 8
                width: 18
                height: 18
                radius: 9
                visible: tile.used
                color: Theme.accentColor

                SvgIcon {
                    anchors.centerIn: parent
                    size: 11
                    name: "book-open"
                    color: Theme.textOnAccentColor
                }
            }
            Label {
                id: title
                x: 6
                y: 60
                width: parent.width - 12
                horizontalAlignment: Text.AlignHCenter
                text: tile.text
                size: 12
                weight: Font.Medium
                wrapMode: Text.Wrap
                maximumLineCount: 2
                elide: Text.ElideRight
                Accessible.ignored: true
            }
            Label {
                x: 6
                y: title.y + title.height + 2
                width: parent.width - 12
                horizontalAlignment: Text.AlignHCenter
                text: grid.note(tile.row)
                size: 11
                color: Theme.mutedTextColor
                elide: Text.ElideRight
                Accessible.ignored: true
            }
        }
        TapHandler {
            acceptedButtons: Qt.RightButton
            onTapped: grid.showMenu(tile, tile.row, true)
        }
        ToolTip {
            text: tile.text
        }
    }
}
