import QtQuick
import Tavello

/// The open screens, the one in front shown.
FocusScope {
    id: root

    focus: true
    LayoutMirroring.enabled: AppLocaleController.language === "ar"
    LayoutMirroring.childrenInherit: true

    Repeater {
        id: routes

        model: Navigator.routes

        RouteView {
            anchors.fill: parent
            inFront: index === routes.count - 1
        }
    }
}
