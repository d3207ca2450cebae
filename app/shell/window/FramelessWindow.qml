import QtQuick

/// A window that draws its own frame. It is resized at its edges and corners as any other.
Window {
    id: window

    readonly property bool maximized: visibility === Window.Maximized

    function toggleMaximizeWindow() {
        visibility === Window.Maximized ? showNormal() : showMaximized();
    }

    flags: Qt.Window | Qt.FramelessWindowHint

    Repeater {
        model: [Qt.TopEdge, Qt.LeftEdge, Qt.RightEdge, Qt.BottomEdge, Qt.TopEdge | Qt.LeftEdge, Qt.BottomEdge | Qt.RightEdge,
            Qt.TopEdge | Qt.RightEdge, Qt.BottomEdge | Qt.LeftEdge]

        MouseArea {
            required property int index
            required property int modelData
            readonly property bool atSide: modelData & (Qt.LeftEdge | Qt.RightEdge)
            readonly property bool atTopOrBottom: modelData & (Qt.TopEdge | Qt.BottomEdge)
            readonly property int reach: atSide && atTopOrBottom ? 8 : 4

            // Above everything, dialogs included.
            z: 2000000
            x: modelData & Qt.RightEdge ? window.width - width : 0
            y: modelData & Qt.BottomEdge ? window.height - height : 0
            width: atSide ? reach : window.width
            height: atTopOrBottom ? reach : window.height
            visible: window.visibility === Window.Windowed
            cursorShape: index < 4 ? (atSide ? Qt.SizeHorCursor : Qt.SizeVerCursor) : index < 6 ? Qt.SizeFDiagCursor : Qt.SizeBDiagCursor
            onPressed: window.startSystemResize(modelData)
        }
    }
}
