pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// The open screens, with the one in front shown.
FocusScope {
    focus: true

    DialogBackdropBlur {
        anchors.fill: parent
        visible: UpdateGate.state !== UpdateGate.Required

        Repeater {
            id: routes

            model: Navigator.routes

            RouteView {
                anchors.fill: parent
                inFront: index === routes.count - 1
            }
        }
        LoadingCover {
            anchors.fill: parent
            visible: routes.count === 0
        }
    }
    // None of it is needed for the window's first picture.
    Loader {
        anchors.fill: parent
        asynchronous: true
        source: "AppLayers.qml"
    }
}
