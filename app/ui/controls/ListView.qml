import QtQuick as Q
import QtQuick.Templates as T
import Tavello

/// A list that scrolls by wheel, touchpad, keys and its scroll bar.
Q.ListView {
    id: view

    clip: true
    interactive: false
    keyNavigationEnabled: true
    boundsBehavior: Q.Flickable.StopAtBounds
    highlightMoveDuration: Theme.calm
    T.ScrollBar.vertical: ScrollBar {}
    onCurrentIndexChanged: wheel.motion.stop() // it would take the list back

    Q.Keys.onPressed: event => {
        event.accepted = keyNavigationEnabled && (event.key === Qt.Key_Home || event.key === Qt.Key_End);
        if (event.accepted)
            currentIndex = (event.key === Qt.Key_Home) === (verticalLayoutDirection === Q.ListView.TopToBottom) ? 0 : count - 1;
    }

    Q.Connections {
        target: view.model as ShownList
        ignoreUnknownSignals: true

        function onRevealed(row) {
            Qt.callLater(view.positionViewAtIndex, row, Q.ListView.Contain);
        }
    }
    SmoothWheel {
        id: wheel
        flickable: view
    }
    ReadingOrder { parent: view.contentItem }
    TabStop {
        enabled: view.keyNavigationEnabled
    }
}
