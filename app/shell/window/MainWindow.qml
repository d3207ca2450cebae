import QtQuick
import Tavello

/// The program's window.
FramelessWindow {
    id: window

    title: "Tavello"
    backgroundColor: Theme.backgroundColor
    // A dialog stands in the same focus scope as the page. When it closes, the keyboard comes back to the scope alone.
    onActiveFocusItemChanged: {
        if (activeFocusItem === contentItem) {
            page.forceActiveFocus(Qt.PopupFocusReason);
            KeyboardUse.returnToPage(window);
        }
    }

    PaletteCrossFadeBackground {
        anchors.fill: parent
    }
    AppRootView {
        id: page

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
