pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.People

/// Who teaches and coordinates at the institution, who asks to, and the way to others.
Page {
    id: page

    property int initialTab: 0
    readonly property bool homeless: InstitutionContextStore.current.id === ""

    function showCredentials(email: string, password: string, note: string) {
        Dialogs.showAppDialog(page, credentials, {email: email, password: password, note: note});
    }
    signal askForPassword(member: staffMember)
    onAskForPassword: member => Dialogs.ask(page, {
        title: qsTr("Regenerar contraseña"),
        text: qsTr("Se generará una nueva contraseña para %1. La anterior quedará inválida. Asegurate de compartirla de forma segura.").arg(member.name),
        acceptText: qsTr("Regenerar"),
        careful: true,
        progress: Qt.binding(() => team.acting)
    }, () => team.regeneratePassword(member))
    function askToUnlink(member: staffMember) {
        team.askToUnlink(member);
    }
    /// Its card is gone when somebody else answers it meanwhile.
    function askToReject(requestId: string) {
        Dialogs.ask(page, {
            title: qsTr("Rechazar solicitud"),
            hint: qsTr("Motivo opcional"),
            acceptText: qsTr("Rechazar"),
            progress: Qt.binding(() => team.acting)
        }, reason => team.reject(requestId, reason));
    }

    title: qsTr("Personal")
    subtitle: qsTr("Gestioná instructores, solicitudes e invitaciones.")
    reading: team.reading
    failureTitle: qsTr("No se pudo cargar el personal")
    skeleton: SkeletonTable { leadingSize: 32 }
    onRetryRequested: team.reload()
    above: TabBar {
        id: tabs
        width: parent?.width ?? 0
        Component.onCompleted: currentIndex = Math.max(0, Math.min(page.initialTab, 2))

        TabButton {
            text: qsTr("Personal activo")
            count: team.reading.loaded ? team.staff.total : -1
        }
        TabButton {
            text: qsTr("Solicitudes recibidas")
            count: team.reading.loaded ? requests.count : -1
        }
        TabButton {
            text: qsTr("Agregar instructor")
        }
    }

    StaffScreenState {
        id: team
        onPasswordMade: (email, password) => page.showCredentials(email, password, "")
        onUnlinkAsked: member => Dialogs.showAppDialog(page, Qt.createComponent("UnlinkQuestion.qml"), {team: team, member: member})
    }
    Component {
        id: credentials
        GeneratedCredentialsDialog {}
    }
    EmptyState {
        visible: tabs.currentIndex === 0 && team.staff.empty
        iconName: "users"
        title: page.homeless ? qsTr("Seleccioná una institución para ver el personal.") : qsTr("Todavía no hay personal vinculado.")
        text: page.homeless ? "" : qsTr("Invitá desde \"Agregar instructor\" o esperá solicitudes.")
        actionText: page.homeless ? "" : qsTr("Agregar instructor")
        actionIcon: "user-plus"
        onActionRequested: tabs.currentIndex = 2
    }
    DataTable {
        visible: tabs.currentIndex === 0 && !team.staff.empty
        model: team.staff
        opens: () => false
        menu: RowMenu {
            id: menu

            MenuItem {
                icon.name: "key-round"
                text: qsTr("Regenerar contraseña")
                enabled: !team.acting.busy && toolTip === ""
                toolTip: menu.row.passwordHint
                onTriggered: page.askForPassword(menu.row)
            }
            MenuItem {
                icon.name: "user-minus"
                danger: true
                text: qsTr("Desvincular")
                enabled: !team.acting.busy && toolTip === ""
                toolTip: menu.row.unlinkHint
                onTriggered: page.askToUnlink(menu.row)
            }
        }

        PersonColumn {
            title: qsTr("Nombre")
            sortKey: "name"
            text: row => row.name
            note: row => row.fullName ? row.email : ""
        }
        TextColumn {
            title: qsTr("Rol")
            width: 220
            sortKey: "roleText"
            text: row => row.roleText
        }
        DateColumn {
            title: qsTr("Desde")
            sortKey: "joinedAt"
            text: row => row.joinedDay
        }
    }
    EmptyState {
        visible: tabs.currentIndex === 1 && requests.count === 0
        iconName: "inbox"
        title: qsTr("No hay solicitudes pendientes.")
    }
    Repeater {
        id: requests
        model: team.requests

        JoinRequestCard {
            visible: tabs.currentIndex === 1
            answersEnabled: !team.acting.busy
            accepting: team.acting.busy && team.acceptingId === row.id
            onAccepted: team.accept(row)
            onRejected: page.askToReject(row.id)
        }
    }
    StaffSearch {
        visible: tabs.currentIndex === 2
        team: team
        onCredentialsMade: (email, password, note) => page.showCredentials(email, password, note)
    }
}
