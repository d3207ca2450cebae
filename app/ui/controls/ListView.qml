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

    SmoothWheel {
        flickable: view
    }
}
