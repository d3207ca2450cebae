import QtQuick as Q
import QtQuick.Templates as T
import Tavello

/// Any number of cards that fill every row and scroll. It takes a height; cards are as wide as `cardWidth`.
Q.GridView {
    id: view

    property real minimumCardWidth: 168
    /// Of what a card says below its poster.
    property real detailsHeight: 62
    readonly property int columns: Math.max(2, Math.min(10, Math.floor((width - 2 * edge + 16) / (minimumCardWidth + 16))))
    readonly property real cardWidth: cellWidth - 16
    /// The room in which the cards' shadow and the mark of the keyboard lie.
    readonly property real edge: 8

    leftMargin: edge
    rightMargin: edge - 16 // the last column's gap
    topMargin: edge
    bottomMargin: edge
    cellWidth: Math.floor((width - 2 * edge + 16) / columns)
    cellHeight: cardWidth * 1.5 + detailsHeight * Theme.textScale + 20
    clip: true
    interactive: false
    reuseItems: true
    keyNavigationEnabled: true
    boundsBehavior: Q.Flickable.StopAtBounds
    activeFocusOnTab: count > 0
    highlightMoveDuration: Theme.calm
    T.ScrollBar.vertical: ScrollBar {}
    Q.Accessible.role: Q.Accessible.List
    Q.Keys.onPressed: event => {
        event.accepted = event.key === Qt.Key_Home || event.key === Qt.Key_End;
        if (event.accepted)
            currentIndex = event.key === Qt.Key_Home ? 0 : count - 1;
    }

    SmoothWheel {
        flickable: view
    }
}
