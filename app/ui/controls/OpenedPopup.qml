import QtQuick
import QtQuick.Templates as T
import Tavello

/// When a popup closes that has opened at a control.
QtObject {
    id: opened

    required property T.Popup popup
    readonly property Item overlay: popup.visible ? popup.T.Overlay.overlay : null

    /// It would stay behind when what it belongs to is scrolled, or go along with its row, also out of the list.
    readonly property WheelOver beside: WheelOver {
        function turn(x: real, y: real, exact: bool): bool {
            opened.popup.close();
            return false; // the page scrolls
        }

        item: opened.overlay
    }
    readonly property TopmostWheel wheel: TopmostWheel {
        overlay: opened.overlay
    }
    /// The second click of a double click falls on what lies around the popup that the first one has opened.
    readonly property Timer fresh: Timer {
        interval: Qt.styleHints.mouseDoubleClickInterval
        running: opened.popup.visible
    }
    readonly property Binding policy: Binding {
        target: opened.popup
        property: "closePolicy"
        value: opened.fresh.running ? T.Popup.CloseOnEscape : T.Popup.CloseOnEscape | T.Popup.CloseOnPressOutside
    }
}
