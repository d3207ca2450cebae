import QtQuick
import Tavello

/// Holds what a reading brings: a skeleton until it is there, then what is written into it, or what stands for nothing.
/// Reading again keeps it on screen.
FocusScope {
    id: area

    property reading reading
    property bool empty: false
    property Component skeleton
    property Component emptyView
    /// Of what is written into it, where the area is to grow with that.
    property real contentHeight: 0
    default property alias content: place.data

    readonly property bool contentShown: switcher.identity === "content"

    implicitWidth: parent?.width ?? 0
    implicitHeight: contentShown ? contentHeight : switcher.implicitHeight

    LoadingStateSwitcher {
        id: switcher

        property real lastHeight: 0

        width: parent.width
        // A skeleton that leaves isn't stretched: drawing one as tall as a long page takes a second.
        height: Math.min(parent.height, area.contentShown ? lastHeight : 2000)
        onHeightChanged: {
            if (!area.contentShown)
                lastHeight = height;
        }
        stateKey: {
            if (area.reading.loaded)
                return area.empty ? "empty" : "content";
            if (area.reading.failure)
                return "error";
            // Before it is read nobody knows that there is nothing.
            return area.reading.busy || area.empty ? "loading" : "content";
        }
        loading: area.skeleton
        empty: area.emptyView
    }
    FocusScope {
        id: place
        anchors.fill: parent
        focus: true
        opacity: area.contentShown ? 1 : 0
        visible: opacity > 0

        Behavior on opacity {
            enabled: switcher.stateKey === "content"
            SequentialAnimation {
                PauseAnimation { duration: switcher.fadeInDelay }
                NumberAnimation { duration: switcher.fadeInDuration; easing.type: Easing.BezierSpline; easing.bezierCurve: switcher.fadeInCurve }
            }
        }
    }
}
