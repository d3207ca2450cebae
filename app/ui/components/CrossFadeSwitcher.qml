import QtQuick

/// Shows one view. When `identity` changes, a new view fades in and the one that was there fades out.
Item {
    id: switcher

    property var identity
    property Component view

    property int fadeInDelay: 0
    property int fadeInDuration: 260
    property int fadeOutDuration: 260
    property var fadeInCurve: [0, 0, 0.58, 1, 1, 1]
    property var fadeOutCurve: [0, 0, 0.58, 1, 1, 1]

    property Item item: null
    property Item leaving: null
    property var shownIdentity
    property Component shownView: null

    implicitWidth: item?.implicitWidth ?? 0
    implicitHeight: item?.implicitHeight ?? 0
    clip: fade.running

    // Both may change at once: look at them when they have.
    onIdentityChanged: Qt.callLater(update) // qmllint disable
    onViewChanged: Qt.callLater(update) // qmllint disable
    Component.onCompleted: {
        shownIdentity = identity;
        put();
    }

    function update() {
        if (shownIdentity !== identity) {
            fade.complete();
            shownIdentity = identity;
            leaving = item;
            put();
            if (item)
                item.opacity = 0;
            fade.start();
        } else if (shownView !== view) {
            item?.destroy();
            put();
        }
    }

    // Not a Loader: that refuses the components of files that bind them.
    function put() {
        shownView = view;
        item = view ? view.createObject(switcher) as Item : null;
        if (item) {
            item.width = Qt.binding(() => switcher.width);
            item.height = Qt.binding(() => switcher.height);
        }
    }

    ParallelAnimation {
        id: fade

        onStopped: switcher.leaving?.destroy()

        NumberAnimation {
            target: switcher.leaving
            property: "opacity"
            to: 0
            duration: switcher.fadeOutDuration
            easing.type: Easing.BezierSpline
            easing.bezierCurve: switcher.fadeOutCurve
        }
        SequentialAnimation {
            PauseAnimation { duration: switcher.fadeInDelay }
            NumberAnimation {
                target: switcher.item
                property: "opacity"
                to: 1
                duration: switcher.fadeInDuration
                easing.type: Easing.BezierSpline
                easing.bezierCurve: switcher.fadeInCurve
            }
        }
    }
}
