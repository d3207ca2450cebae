import QtQuick
import Tavello

/// A framed list that is one stop for the Tab key; arrows, Home and End lead through it.
ListView {
    id: view

    /// Keys led to another row.
    signal moved(modifiers: int)
    /// Any other key. What handles it accepts it.
    signal keyPressed(event: var)

    activeFocusOnTab: true
    keyNavigationEnabled: false
    highlightMoveDuration: 0
    topMargin: 4
    bottomMargin: 4
    Accessible.role: Accessible.List
    Keys.onBacktabPressed: nextItemInFocusChain(false).forceActiveFocus(Qt.BacktabFocusReason)
    Keys.onPressed: event => {
        const page = Math.max(1, Math.floor(height / (currentItem?.height ?? height)) - 1);
        const way = {
            [Qt.Key_Up]: -1,
            [Qt.Key_Down]: 1,
            [Qt.Key_PageUp]: -page,
            [Qt.Key_PageDown]: page,
            [Qt.Key_Home]: -count,
            [Qt.Key_End]: count
        }[event.key];
        event.accepted = way !== undefined;
        if (way === undefined) {
            keyPressed(event);
        } else if (count > 0) {
            currentIndex = Math.max(0, Math.min(count - 1, currentIndex + way));
            moved(event.modifiers);
        }
    }

    Rectangle {
        readonly property bool marked: view.activeFocus && !view.currentItem && KeyboardUse.active

        z: -1
        parent: view
        anchors.fill: parent
        radius: Theme.radius
        color: "transparent"
        border.width: marked ? 2 : 1
        border.color: marked ? Theme.accentTextColor : Theme.outlineColor
    }
}
