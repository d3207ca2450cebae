import QtQuick
import QtQuick.Templates as T
import Tavello

/// What opens below a field to choose from.
T.Popup {
    modal: Appearance.modalRouteOpen // the click that closes it would close the dialog, too
    dim: false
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
