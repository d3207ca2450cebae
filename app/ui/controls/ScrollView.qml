import QtQuick
import QtQuick.Templates as T
import Tavello

/// Scrolls what is written into it, one below the other, by wheel, touchpad, keys and its scroll bar.
/// Its children take `width: parent.width`.
Flickable {
    id: view

    default property alias content: column.data
    property alias spacing: column.spacing
    readonly property Column contentColumn: column
    property real padding: 0
    /// Wider views leave the rest free: at both sides, or with Qt.AlignLeft at the right.
    property real maximumWidth: Infinity
    property int alignment: Qt.AlignHCenter

    /// What the keyboard is on; it never goes out of sight.
    readonly property Item focused: Window.activeFocusItem
    property Item lastFocused
    /// Before, nothing stands where it will.
    readonly property bool laidOut: contentHeight > 2 * padding

    onLaidOutChanged: Qt.callLater(showFirst)
    onFocusedChanged: {
        const isBack = focused === lastFocused; // with the window, which was minimized
        if (!isBack && focused?.focusReason !== Qt.MouseFocusReason)
            showFocused();
        lastFocused = focused ?? lastFocused;
    }

    function showFirst() {
        if (wheel.destination("contentY") === 0)
            showFocused();
    }
    function showFocused() {
        let place = focused;
        let shown = focused;
        while (place && place !== contentItem) {
            if (place instanceof ListView)
                shown = place; // which brings its rows in sight itself
            place = place.parent;
        }
        // With the keyboard on a mere scope, what had it is gone.
        if (!place || !laidOut || (focused instanceof FocusScope && !focused.activeFocusOnTab) || shown.height > height)
            return;
        const top = shown.mapToItem(contentItem, 0, 0).y;
        const bottom = top + shown.height;
        const now = wheel.destination("contentY");
        // What has just grown is not yet part of the content's height.
        if (top < now || bottom > now + height)
            wheel.scroll("contentY", now + height / 2 - (top + bottom) / 2, 0, Math.max(0, contentHeight - height, bottom + padding - height), true);
    }

    Connections {
        target: view.focused

        function onHeightChanged() {
            view.showFocused();
        }
    }

    /// For what scrolls it otherwise: the wheel's motion would go on and take it back.
    function stopWheel() {
        wheel.motion.stop();
    }

    implicitWidth: column.implicitWidth + 2 * padding
    implicitHeight: contentHeight
    contentWidth: width
    contentHeight: column.height + 2 * padding
    clip: true
    interactive: false
    boundsBehavior: Flickable.StopAtBounds
    T.ScrollBar.vertical: ScrollBar {}
    Keys.onPressed: event => event.accepted = wheel.scrollByKey(event.key)

    Column {
        id: column
        x: view.alignment === Qt.AlignLeft ? view.padding : Math.round((view.width - width) / 2)
        y: view.padding
        width: Math.min(view.width - 2 * view.padding, view.maximumWidth)
    }
    SmoothWheel {
        id: wheel
        flickable: view
    }
}
