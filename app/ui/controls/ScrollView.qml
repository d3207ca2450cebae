import QtQuick
import QtQuick.Templates as T
import Tavello

/// Scrolls what is written into it, one below the other. Its children take `width: parent.width`.
Flickable {
    id: view

    default property alias content: column.data
    property alias spacing: column.spacing
    readonly property Column contentColumn: column
    property real padding: 0
    /// Wider views leave the rest free at both sides.
    property real maximumWidth: Infinity

    implicitWidth: column.implicitWidth + 2 * padding
    implicitHeight: contentHeight
    contentWidth: width
    contentHeight: column.height + 2 * padding
    clip: true
    interactive: false
    boundsBehavior: Flickable.StopAtBounds
    T.ScrollBar.vertical: ScrollBar {}

    Column {
        id: column
        x: Math.round((view.width - width) / 2)
        y: view.padding
        width: Math.min(view.width - 2 * view.padding, view.maximumWidth)
    }
    SmoothWheel {
        flickable: view
    }
}
