import QtQuick
import Tavello

/// The program's window.
FramelessWindow {
    id: window

    title: "Tavello"
    backgroundColor: Theme.backgroundColor

    PaletteCrossFadeBackground {
        anchors.fill: parent
    }
    AppRootView {
        anchors.fill: parent
        anchors.topMargin: titleBar.height
    }
    WindowTitleBar {
        id: titleBar

        // Above the dialogs' overlay, which covers the whole window.
        z: 1500000
        width: parent.width
        window: window
    }
}
