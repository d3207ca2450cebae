import QtQuick
import Tavello

/// What may lie over any screen.
Item {
    Loader {
        anchors.fill: parent
        active: UpdateGate.state === UpdateGate.Required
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
    Loader {
        source: Navigator.urlOf("CoursePlayerHost.qml")
    }
    SessionEndedOverlay {}
}
