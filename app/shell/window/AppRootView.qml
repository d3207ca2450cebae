import QtQuick
import Tavello

/// The open screens, with the one in front shown, and what may lie over any of them.
FocusScope {
    id: root

    readonly property bool updateRequired: UpdateGate.state === UpdateGate.Required

    focus: true
    LayoutMirroring.enabled: AppLocaleController.language === "ar"
    LayoutMirroring.childrenInherit: true

    DialogBackdropBlur {
        anchors.fill: parent
        visible: !root.updateRequired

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
    Loader {
        anchors.fill: parent
        active: root.updateRequired
        sourceComponent: UpdateRequiredPrompt {
            installedVersion: UpdateGate.installedVersion
            newVersion: UpdateGate.newVersion
            downloading: UpdateGate.downloading
            progress: UpdateGate.progress
            errorText: UpdateGate.errorText
            onUpdateRequested: UpdateGate.update()
        }
    }
    Loader {
        anchors.right: parent.right
        anchors.bottom: parent.bottom
        anchors.margins: 20
        active: UpdateGate.state === UpdateGate.Available
        sourceComponent: UpdateAvailableCard {
            installedVersion: UpdateGate.installedVersion
            newVersion: UpdateGate.newVersion
            downloading: UpdateGate.downloading
            progress: UpdateGate.progress
            errorText: UpdateGate.errorText
            onUpdateRequested: UpdateGate.update()
            onLaterRequested: UpdateGate.later()
        }
    }
    ThemeTransitionOverlay {
        anchors.fill: parent
    }
    SnackBarHost {}
    PlanDialogHost {}
    CoursePlayerHost {}
    SessionEndedOverlay {}
}
