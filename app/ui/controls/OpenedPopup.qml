pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Templates as T
import Tavello

/// When a popup closes that has opened at a control.
QtObject {
    id: opened

    required property T.Popup popup

    /// It would stay behind when what it belongs to is scrolled, or go along with its row, also out of the list.
    readonly property Component around: Item {
        id: area

        WheelOver {
            function turn(x: real, y: real, exact: bool): bool {
                opened.popup.close();
                return false; // the page scrolls
            }

            item: area
        }
    }
    readonly property TopmostWheel wheel: TopmostWheel {
        overlay: opened.popup.visible ? opened.popup.T.Overlay.overlay : null
    }

    Component.onCompleted: popup.T.Overlay.modal = around
}
