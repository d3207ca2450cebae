import QtQuick
import Tavello

/// The frame that a signed-in person works in: the sidebar, the top bar and the section between them.
FocusScope {
    id: home

    readonly property bool usable: HomeShell.ready && HomeShell.failure === ""
    readonly property bool unpaid: InstitutionContextStore.current.active && InstitutionContextStore.current.unpaid

    Component.onCompleted: HomeShell.start()

    Connections {
        target: HomeShell

        function onInterrupting() {
            const typed = Dialogs.shown.find(dialog => dialog.unsaved);
            if (!typed)
                return;
            HomeShell.hold();
            typed.askToLose(() => HomeShell.goOn());
        }
    }

    FocusScope {
        anchors.fill: parent
        focus: true
        visible: HomeShell.ready && !LoginSession.signingOut

        HomeSidebar {
            id: sidebar
            height: parent.height
        }
        HomeTopBar {
            id: topBar
            x: sidebar.width
            width: parent.width - x
        }
        SectionArea {
            x: sidebar.width
            y: topBar.height
            width: parent.width - x
            height: parent.height - y
            focus: true
            visible: home.usable && !HomeShell.shut
        }
        LoadFailurePage {
            readonly property string institution: InstitutionContextStore.current.name
            readonly property bool pays: RoleContext.activeRole === Role.InstitutionAdmin

            x: sidebar.width
            y: topBar.height
            width: parent.width - x
            height: parent.height - y
            visible: home.usable && HomeShell.shut
            iconName: "lock"
            title: (home.unpaid ? qsTr("%1 tiene el servicio suspendido por falta de pago") : qsTr("%1 tiene el servicio suspendido")).arg(institution)
            text: !home.unpaid ? qsTr("Su equipo y sus alumnos no pueden entrar hasta que Tavello lo reactive. No se borró nada.")
                : pays ? qsTr("Sus cursos vuelven apenas se regularice el pago. No se borró nada.")
                : qsTr("Sus cursos vuelven apenas un administrador regularice el pago. No se borró nada.")
            actionText: home.unpaid && pays ? qsTr("Ir a Plan de la institución") : ""
            busy: HomeShell.loading
            onRetryRequested: HomeShell.start()
            onActionRequested: HomeShell.goToSection("org_tvlo_plans")
        }
        LoadFailurePage {
            x: sidebar.width
            y: topBar.height
            width: parent.width - x
            height: parent.height - y
            visible: !home.usable
            title: qsTr("No se pudo cargar tu cuenta")
            text: HomeShell.failure
            busy: HomeShell.loading
            onRetryRequested: HomeShell.start()
        }
    }
    LoadingCover {
        anchors.fill: parent
        visible: opacity > 0
        opacity: HomeShell.ready && !LoginSession.signingOut ? 0 : 1

        Behavior on opacity {
            SequentialAnimation {
                // A sign-out mostly takes no longer.
                PauseAnimation { duration: LoginSession.signingOut ? 600 : 0 }
                NumberAnimation { duration: Theme.slow }
            }
        }
    }
    InvitationDialogs {}
}
