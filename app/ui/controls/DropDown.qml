import QtQuick
import QtQuick.Templates as T
import Tavello

/// What opens below a field to choose from.
T.Popup {
    id: control

    readonly property OpenedPopup opening: OpenedPopup {
        popup: control
    }

    modal: true // the click that closes it does nothing else
    implicitWidth: implicitContentWidth + leftPadding + rightPadding
    implicitHeight: implicitContentHeight + topPadding + bottomPadding
    margins: 8
    padding: 6
    background: PopupSurface {}

    enter: Transition {
        NumberAnimation { property: "opacity"; from: 0; to: 1; duration: Theme.quick }
    }
    exit: Transition {
        NumberAnimation { property: "opacity"; to: 0; duration: Theme.quick }
    }
}
