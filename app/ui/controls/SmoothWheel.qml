import QtQuick
import Tavello

/// Scrolls its Flickable: a few lines for each notch of a mouse wheel, exactly for a touchpad.
/// At the end of the way the next Flickable outwards takes over.
WheelOver {
    id: wheel

    required property Flickable flickable
    /// Goes the same share of what is left in the same time. An animation that began anew with each turn of a fast wheel
    /// would hardly move.
    readonly property FrameAnimation motion: FrameAnimation {
        property string property
        property real to

        onTriggered: {
            const left = to - wheel.flickable[property];
            const isThere = Math.abs(left) < 0.5;
            wheel.flickable[property] = isThere ? to : to - left * Math.exp(-frameTime * 5000 / Theme.slow);
            if (isThere) {
                stop();
                wheel.flickable.returnToBounds(); // the content may have shrunk on the way
            }
        }
    }

    /// Where the view stands when it has come to rest.
    function destination(property: string): real {
        return motion.running && motion.property === property ? motion.to : flickable[property];
    }

    function scroll(property: string, delta: real, start: real, end: real, smoothly: bool): bool {
        const now = destination(property);
        const goal = Math.max(start, Math.min(end, now - delta));
        if (goal === now)
            return false;
        if (smoothly) {
            motion.property = property;
            motion.to = goal;
            motion.start();
        } else {
            motion.stop();
            flickable[property] = goal;
        }
        return true;
    }

    /// The same by keys. False for a key that doesn't scroll and at the end of the way.
    function scrollByKey(key: int): bool {
        const f = flickable;
        const way = {
            [Qt.Key_Up]: 60,
            [Qt.Key_Down]: -60,
            [Qt.Key_PageUp]: f.height * 0.9,
            [Qt.Key_PageDown]: -f.height * 0.9,
            [Qt.Key_Space]: -f.height * 0.9,
            [Qt.Key_Home]: f.contentHeight,
            [Qt.Key_End]: -f.contentHeight
        }[key];
        return way !== undefined && scroll("contentY", way, f.originY, f.originY + Math.max(0, f.contentHeight - f.height), true);
    }

    /// False for what doesn't scroll any further.
    function turn(x: real, y: real, exact: bool): bool {
        const f = flickable;
        const endY = f.originY + f.contentHeight + f.bottomMargin - f.height;
        const endX = f.originX + f.contentWidth + f.rightMargin - f.width;
        const fits = f.contentHeight + f.topMargin + f.bottomMargin <= f.height;
        const sideways = f.contentHeight <= f.height && f.contentWidth > f.width;
        if (fits && !sideways)
            return false; // a list may lie at the lower end
        return sideways ? scroll("contentX", x || y, f.originX - f.leftMargin, endX, !exact)
            : scroll("contentY", y, f.originY - f.topMargin, Math.max(endY, f.originY - f.topMargin), !exact);
    }

    item: flickable
}
