import QtQuick
import QtQuick.Templates as T
import Tavello

/// Opens at what it belongs to: `menu.popup()` at the pointer, `menu.open()` below its parent, `menu.openAtEnd()` below the
/// parent's right end.
T.Menu {
    id: control

    readonly property alias pointed: pointer.moved
    readonly property OpenedPopup opening: OpenedPopup {
        popup: control
    }

    /// Not a binding of its own: popup() would lose its place as soon as the width is known.
    function openAtEnd() {
        x = Qt.binding(() => (parent?.width ?? 0) - width);
        open();
    }

    modal: true // the click that closes it does nothing else
    y: parent ? parent.height + 4 : 0
    implicitWidth: Math.max(200, contentItem.implicitWidth + leftPadding + rightPadding)
    implicitHeight: contentItem.implicitHeight + topPadding + bottomPadding
    margins: 8
    padding: 6
    overlap: 4
    transformOrigin: Item.Top

    onVisibleChanged: {
        pointer.moved = false;
        if (!visible || !KeyboardUse.active)
            return;
        const entries = Array.from({length: count}, (_, index) => itemAt(index));
        const chosen = entries.findIndex(item => (item as T.MenuItem)?.checked);
        currentIndex = chosen >= 0 ? chosen : entries.findIndex(item => item.visible && item.enabled);
    }

    delegate: MenuItem {}

    contentItem: ListView {
        focus: true
        keyNavigationEnabled: false // it would stop at separators
        implicitWidth: {
            let widest = 0;
            for (let i = 0; i < control.count; ++i)
                widest = Math.max(widest, control.itemAt(i)?.implicitWidth ?? 0);
            return widest;
        }
        implicitHeight: contentHeight
        model: control.contentModel
        currentIndex: control.currentIndex
        highlightMoveDuration: 0
        Keys.onPressed: event => {
            event.accepted = event.key === Qt.Key_Home || event.key === Qt.Key_End;
            if (!event.accepted)
                return;
            const places = Array.from({length: count}, (_, index) => index).filter(index => control.itemAt(index).activeFocusOnTab && control.itemAt(index).enabled);
            control.currentIndex = event.key === Qt.Key_Home ? places[0] : places[places.length - 1];
        }

        RestingPointer {
            id: pointer
        }
    }

    background: PopupSurface {}

    enter: Transition {
        NumberAnimation { property: "opacity"; from: 0; to: 1; duration: Theme.quick }
        NumberAnimation { property: "scale"; from: 0.96; to: 1; duration: Theme.quick; easing.type: Easing.OutCubic }
    }
    exit: Transition {
        NumberAnimation { property: "opacity"; to: 0; duration: Theme.quick }
    }
}
