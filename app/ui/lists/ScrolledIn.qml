import QtQuick
import Tavello

/// The view that an item scrolls in, and which part of the item is in sight.
QtObject {
    required property Item item
    readonly property Flickable view: {
        let around = item.parent;
        while (around && !(around instanceof Flickable))
            around = around.parent;
        return around;
    }
    /// How far the view's upper edge is below the item's own: below 0 while the item begins further down.
    readonly property real top: {
        let top = view?.contentY ?? 0;
        for (let part = item; view && part && part !== view.contentItem; part = part.parent)
            top -= part.y;
        return top;
    }
    readonly property real height: view?.height ?? Infinity
    readonly property real bottom: top + height

    function scroll(by: real) {
        (view as ScrollView)?.stopWheel();
        if (view)
            view.contentY = Math.max(0, Math.min(view.contentY + by, view.contentHeight - view.height));
    }
    /// Scrolls until this part of the item is in sight.
    function show(from: real, to: real) {
        scroll(from < top ? from - top : Math.max(0, to - bottom));
    }
}
