import QtQuick
import Tavello

/// One of the things in a ReorderList, whatever it looks like. It holds a ReorderHandle.
Item {
    id: item

    required property int index
    /// What a screen reader calls it.
    property string text
    default property alias content: body.data

    readonly property var list: parent
    property var handle: null
    readonly property bool held: list?.held === item
    /// It follows the pointer, not the place that it is over.
    readonly property bool dragged: handle?.dragging ?? false
    readonly property real way: list?.wayOf(item, index) ?? 0
    /// How far from its place it is drawn.
    property real shift: 0
    property real lastY: y

    function slideFrom(start: real) {
        slide.stop();
        slide.from = start;
        slide.to = way;
        slide.start();
    }

    width: parent?.width ?? 0
    implicitHeight: body.childrenRect.height
    z: surface.visible ? 1 : 0
    transform: Translate { y: item.shift }
    Accessible.role: Accessible.ListItem
    Accessible.name: text
    onWayChanged: if (!dragged) slideFrom(shift)
    onDraggedChanged: dragged ? slide.stop() : slideFrom(shift)
    // The list gives its rows their new places just before they are drawn: each starts from where it was seen.
    onYChanged: {
        if (list?.settling)
            slideFrom(shift + lastY - y);
        lastY = y;
    }

    NumberAnimation {
        id: slide
        target: item
        property: "shift"
        duration: Theme.calm
        easing.type: Easing.OutCubic
    }
    PopupSurface {
        id: surface
        anchors.fill: parent
        visible: lift > 0
        lift: item.held ? 1 : 0
        radius: Theme.radius
        depth: 16

        Behavior on lift {
            NumberAnimation { duration: Theme.calm }
        }
    }
    Item {
        id: body
        anchors.fill: parent
    }
}
