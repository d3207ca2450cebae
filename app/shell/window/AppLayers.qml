import QtQuick
import Tavello

/// What may lie over any screen.
Item {
    id: layers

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
        source: HomeShell.ready ? Navigator.urlOf("CoursePlayerHost.qml") : ""
    }
    Timer {
        interval: 2000 // by then the home stands still
        running: HomeShell.section !== "" && RoleContext.activeRole === Role.Student
        onTriggered: PlayerWindowChannel.expectPlayerWindow()
    }
    Loader {
        source: HomeShell.ready && HomeShell.roles.some(role => role !== Role.Student) ? Navigator.urlOf("UnfinishedWork.qml") : ""
    }
    SessionEndedOverlay {}
    Connections {
        target: LoginSession
        function onUnsavedFound(names: var, kept: bool) {
            Dialogs.ask(layers, {
                title: qsTr("Hay cambios sin guardar"),
                text: (kept ? qsTr("Lo último que cambiaste en %1 todavía no se pudo guardar. Queda en esta computadora y se guarda cuando vuelvas a entrar acá con tu cuenta.")
                            : qsTr("Lo último que cambiaste en %1 no está guardado. Si salís ahora, se pierde.")).arg(Array.from(names).map(name => "«" + name + "»").join(", ")),
                acceptText: qsTr("Cerrar sesión"),
                danger: !kept
            }, () => LoginSession.signOut(true));
        }
    }
}
