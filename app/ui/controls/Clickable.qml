import QtQuick
import QtQuick.Templates as T
import Tavello

/// Everything that can be clicked as a whole is one: a button, a card, a table's row. Mouse, keyboard and screen readers
/// press it alike, and a double click counts once, so that it neither undoes itself nor hits what has just opened.
T.AbstractButton {
    id: control

    property real size: 14
    /// Each click goes a step on, however fast they come.
    property bool steps: false
    /// Clicks wait for something that is under way. Unlike a disabled control it keeps the keyboard, which would otherwise
    /// go on to the next row.
    property bool waiting: false

    implicitWidth: implicitContentWidth + leftPadding + rightPadding
    implicitHeight: implicitContentHeight + topPadding + bottomPadding
    font.family: Theme.fontFamily
    font.pixelSize: Theme.textSize(size)
    opacity: enabled && !waiting ? 1 : 0.45
    Accessible.name: text
    Accessible.description: waiting ? qsTr("No disponible") : ""
    // Handled, or Qt would report two clicks.
    onDoubleClicked: {
        if (steps)
            clicked();
    }

    background: ClickSurface {}

    ClickHandler {
        waiting: control.waiting
    }
}
