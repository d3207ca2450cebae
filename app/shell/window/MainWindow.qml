import QtQuick
import Tavello

/// The program's window.
Window {
    title: "Tavello"
    color: Theme.backgroundColor

    AppRootView {
        anchors.fill: parent
    }
}
