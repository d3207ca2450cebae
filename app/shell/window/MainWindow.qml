import QtQuick
import QtQuick.Templates as T
import Tavello

/// The program's window. An ApplicationWindow gives the keyboard back to the page when a dialog closes.
T.ApplicationWindow {
    title: "Tavello"
    color: Theme.backgroundColor

    AppRootView {
        anchors.fill: parent
    }
}
