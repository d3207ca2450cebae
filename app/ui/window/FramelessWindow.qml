pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Templates as T
import Tavello

/// A window that draws its own frame. It is resized at its edges and corners as any other. An ApplicationWindow, since
/// that gives the keyboard back to the page when a dialog closes.
T.ApplicationWindow {
    id: window

    /// The desktop draws what lies behind a window through its clear parts, so that this one can have round corners.
    required property bool composited
    property color backgroundColor
    default property alias content: frame.data
    readonly property bool maximized: visibility === Window.Maximized
    readonly property Component corners: frame.layer.enabled ? Qt.createComponent("RoundCorners.qml") : null

    /// For a press on what serves as the window's bar.
    function moveWhenDragged() {
        drag.press();
    }
    function minimizeWindow() {
        drag.minimize();
    }
    function toggleMaximizeWindow() {
        visibility === Window.Maximized ? showNormal() : showMaximized();
    }

    flags: Qt.Window | Qt.FramelessWindowHint
    color: composited ? "transparent" : backgroundColor
    // Dialogs dim the window within its corners.
    Component.onCompleted: frame.T.Overlay.overlay.parent = frame

    WindowDrag {
        id: drag
        window: window
    }
    Rectangle {
        id: frame

        anchors.fill: parent
        color: window.backgroundColor
        layer.enabled: window.composited && window.visibility === Window.Windowed && GraphicsInfo.api !== GraphicsInfo.Software
        layer.effect: window.corners
    }
    Repeater {
        model: [Qt.TopEdge, Qt.LeftEdge, Qt.RightEdge, Qt.BottomEdge, Qt.TopEdge | Qt.LeftEdge, Qt.BottomEdge | Qt.RightEdge,
            Qt.TopEdge | Qt.RightEdge, Qt.BottomEdge | Qt.LeftEdge]

        MouseArea {
            required property int index
            required property int modelData
            readonly property bool atSide: modelData & (Qt.LeftEdge | Qt.RightEdge)
            readonly property bool atTopOrBottom: modelData & (Qt.TopEdge | Qt.BottomEdge)
            property bool begun: false
            readonly property int reach: atSide && atTopOrBottom ? 8 : 4

            x: modelData & Qt.RightEdge ? window.width - width : 0
            y: modelData & Qt.BottomEdge ? window.height - height : 0
            width: atSide ? reach : window.width
            height: atTopOrBottom ? reach : window.height
            visible: window.visibility === Window.Windowed
            cursorShape: index < 4 ? (atSide ? Qt.SizeHorCursor : Qt.SizeVerCursor) : index < 6 ? Qt.SizeFDiagCursor : Qt.SizeBDiagCursor
            // Not at the press: a window manager that hears of it after a short click holds on to the window.
            onPressed: begun = false
            onPositionChanged: {
                if (!begun)
                    begun = window.startSystemResize(modelData);
            }
        }
    }
}
