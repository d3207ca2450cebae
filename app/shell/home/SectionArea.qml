pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Shows the section's screen. A new one fades in over the one that it replaces, so that nothing flickers.
FocusScope {
    id: area

    property ScreenLoader current

    function open() {
        const before = current;
        // Or the new one couldn't take the keyboard.
        if (before)
            before.focus = false;
        current = place.createObject(area, {screen: HomeShell.screen, properties: HomeShell.screenProperties}) as ScreenLoader;
        if (before) {
            before.screen = ""; // what has not loaded yet would take itself for the next one
            before.enabled = false;
            before.opacity = 0;
            before.destroy(Theme.calm);
        }
    }

    clip: true
    Component.onCompleted: {
        if (HomeShell.section !== "")
            open();
    }

    Connections {
        target: HomeShell
        function onSectionOpened() {
            area.open();
        }
        function onReconnected() {
            LoadFailures.retry();
        }
    }
    Component {
        id: place

        ScreenLoader {
            anchors.fill: parent
            focus: true
            opacity: 0
            Component.onCompleted: opacity = 1

            Behavior on opacity {
                NumberAnimation { duration: Theme.calm; easing.type: Easing.OutCubic }
            }
        }
    }
}
