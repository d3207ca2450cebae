import QtQuick
import QtQuick.Templates as T
import Tavello

/// What a ReorderItem is dragged at, and where the keyboard lifts it.
T.AbstractButton {
    id: handle

    readonly property ReorderItem item: {
        let around = parent;
        while (around && !(around instanceof ReorderItem))
            around = around.parent;
        return around;
    }
    readonly property var list: item?.list
    readonly property bool held: item?.held ?? false
    readonly property bool dragging: held && drag.active

    function press() {
        if (held)
            list.putDown(true);
        else
            list.lift(item);
    }
    function go(place: int) {
        if (held) {
            list.goal = Math.max(0, Math.min(place, list.count - 1));
            const there = list.itemAt(list.goal);
            list.show(there.y, there.y + there.height);
        } else {
            list.itemAt(place).handle.forceActiveFocus();
        }
    }

    implicitWidth: 28
    implicitHeight: 32
    visible: list?.movable ?? false
    focusPolicy: Qt.ClickFocus
    activeFocusOnTab: list?.current ? list.current === item : item?.index === 0
    text: held ? qsTr("%1, lugar %2 de %3").arg(item.text).arg(list.goal + 1).arg(list.count) : qsTr("Mover %1").arg(item?.text ?? "")
    Accessible.name: text
    Accessible.description: tip.text
    Accessible.onPressAction: press()
    Component.onCompleted: if (item) item.handle = handle
    onActiveFocusChanged: {
        if (activeFocus)
            list.current = item;
        else if (held && !dragging)
            list.putDown(false);
    }
    Keys.onPressed: event => {
        const from = held ? list.goal : item.index;
        const places = {
            [Qt.Key_Up]: from - 1,
            [Qt.Key_Down]: from + 1,
            [Qt.Key_Home]: 0,
            [Qt.Key_End]: list.count - 1
        };
        event.accepted = true;
        if (event.key in places)
            go(places[event.key]);
        else if ([Qt.Key_Space, Qt.Key_Return, Qt.Key_Enter].includes(event.key))
            press();
        else if (event.key === Qt.Key_Escape && held)
            list.putDown(false);
        else
            event.accepted = false;
    }

    contentItem: Item {
        SvgIcon {
            anchors.centerIn: parent
            size: 16
            name: "grip-vertical"
            color: handle.hovered || handle.held ? Theme.textColor : Theme.mutedTextColor
        }
    }
    background: Item {
        FocusRing {
            control: handle
            gap: -2
            radius: Theme.radiusSmall
        }
    }

    DragHandler {
        id: drag

        property real grabbedAt: 0

        function pointer(): real {
            return handle.list.mapFromItem(null, centroid.scenePosition).y;
        }
        /// Keeps the row under the pointer.
        function follow() {
            if (!handle.held)
                return;
            const item = handle.item;
            const top = Math.max(0, Math.min(pointer() - grabbedAt, handle.list.height - item.height));
            item.shift = top - item.y;
            handle.list.goal = handle.list.placeUnder(top, top + item.height);
        }

        target: null
        xAxis.enabled: false
        onActiveChanged: {
            if (active) {
                grabbedAt = handle.list.mapFromItem(null, centroid.scenePressPosition).y - handle.item.y;
                handle.list.lift(handle.item);
            } else {
                handle.list.putDown(true);
            }
        }
        onCentroidChanged: if (active) follow()
    }
    // The page may scroll under a pointer that rests.
    FrameAnimation {
        running: handle.dragging
        onTriggered: {
            handle.list.pull(drag.pointer());
            drag.follow();
        }
    }
    ToolTip {
        id: tip
        text: qsTr("Arrastralo, o levantalo con Espacio y movelo con las flechas")
        pressed: handle.held
        focused: handle.visualFocus
    }
    HoverHandler {
        cursorShape: handle.held ? Qt.ClosedHandCursor : Qt.OpenHandCursor
    }
}
