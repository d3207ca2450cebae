pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// Somebody's account, sessions and institutions, as the platform's operator sees them.
Dialog {
    id: dialog

    required property operatorUserRow user
    readonly property UserDetailState shownPerson: person

    /// The opener's list has something new to show.
    signal suspensionChanged

    function askSuspension() {
        const suspend = !person.account.suspended;
        Dialogs.ask(header, {
            title: suspend ? qsTr("Suspender cuenta") : qsTr("Reactivar cuenta"),
            text: (suspend ? qsTr("%1 pierde el acceso a todos sus cursos en toda la plataforma y se cierran sus sesiones abiertas. No puede volver a entrar hasta que reactives la cuenta. No se borra nada.")
                           : qsTr("%1 puede volver a entrar y recupera el acceso a sus cursos.")).arg(user.name),
            acceptText: suspend ? qsTr("Suspender cuenta") : qsTr("Reactivar cuenta"),
            danger: suspend,
            hintLabel: qsTr("Motivo"),
            helpText: qsTr("Mínimo %1 caracteres. Queda registrado.").arg(20),
            least: 20,
            most: 500,
            progress: Qt.binding(() => person.changing)
        }, reason => person.setSuspended(suspend, reason));
    }

    title: user.name
    ownTitle: true
    maximumWidth: 920
    Component.onCompleted: person.reload()

    UserDetailState {
        id: person
        userId: dialog.user.id
        onSuspensionChanged: dialog.suspensionChanged()
    }
    Item {
        id: header
        width: parent?.width ?? 0
        height: Math.max(44, names.height)

        UserAvatar {
            id: avatar
            anchors.verticalCenter: parent.verticalCenter
            diameter: 44
            source: dialog.user.avatarUrl
            name: dialog.user.name
        }
        Column {
            id: names
            x: avatar.width + 12
            anchors.verticalCenter: parent.verticalCenter
            width: buttons.x - x - 12
            spacing: 2

            Row {
                width: parent.width
                spacing: 8

                Label {
                    width: Math.min(implicitWidth, parent.width - (chip.visible ? chip.width + 8 : 0))
                    text: dialog.user.name
                    size: 18
                    weight: Font.Bold
                    elide: Text.ElideRight
                    Accessible.role: Accessible.Heading
                }
                Badge {
                    id: chip
                    anchors.verticalCenter: parent.verticalCenter
                    visible: person.account.suspended
                    kind: "account"
                    code: "suspended"
                }
            }
            Label {
                width: parent.width
                text: dialog.user.email
                size: 12
                color: Theme.mutedTextColor
                elide: Text.ElideRight
            }
        }
        Row {
            id: buttons
            anchors.right: parent.right
            anchors.verticalCenter: parent.verticalCenter
            spacing: 8

            Button {
                visible: person.accountReading.loaded && person.account.changeable
                kind: Button.Outlined
                size: 13
                contentColor: person.account.suspended ? Theme.successTextColor : Theme.errorTextColor
                icon.name: person.account.suspended ? "user-check" : "ban"
                text: person.account.suspended ? qsTr("Reactivar cuenta") : qsTr("Suspender cuenta")
                busy: person.changing.busy
                onClicked: dialog.askSuspension()
            }
            IconButton {
                icon.name: "refresh-cw"
                text: qsTr("Actualizar")
                onClicked: person.reload()
            }
        }
    }
    LoadFailureNotice {
        title: person.reading.loaded ? qsTr("No se pudo actualizar la ficha.") : qsTr("No se pudo cargar la ficha.")
        reading: person.reading
        onRetryRequested: person.reload()
    }
    LoadFailureNotice {
        wanted: person.reading.failure === ""
        title: qsTr("No se pudo leer el estado de la cuenta.")
        reading: person.accountReading
        onRetryRequested: person.reload()
    }
    TabBar {
        id: tabs
        width: parent?.width ?? 0

        TabButton { text: qsTr("Resumen") }
        TabButton { text: qsTr("Sesiones") }
    }
    Item {
        id: place

        readonly property bool summaryShown: person.reading.loaded && tabs.currentIndex === 0
        readonly property bool sessionsShown: person.reading.loaded && tabs.currentIndex === 1

        width: parent?.width ?? 0
        height: Math.max(200, Math.min(440, dialog.maximumHeight - 210 - Theme.textSize(50)))

        BusyIndicator {
            anchors.centerIn: parent
            visible: !person.reading.loaded && person.reading.busy
            running: visible
        }
        ScrollView {
            anchors.fill: parent
            visible: place.summaryShown

            UserSummary {
                person: dialog.shownPerson
                user: dialog.user
            }
        }
        Label {
            anchors.centerIn: parent
            visible: place.sessionsShown && person.detail.sessionCount === 0
            text: qsTr("Sin sesiones en los últimos 90 días.")
            color: Theme.mutedTextColor
        }
        DataTable {
            anchors.fill: parent
            visible: place.sessionsShown && person.detail.sessionCount > 0
            model: person.sessions
            opens: () => false

            TextColumn { title: qsTr("Inicio"); width: 140; text: row => row.startedText }
            TextColumn { title: qsTr("Duración"); width: 100; text: row => row.durationText }
            BadgeColumn { title: qsTr("Estado"); width: 190; kind: "session"; code: row => row.status }
            TextColumn { title: qsTr("Equipo"); width: 140; text: row => row.device }
            TextColumn { title: qsTr("Sistema"); width: 160; text: row => row.system }
            TextColumn { title: qsTr("Pantalla"); width: 120; text: row => row.screen }
            TextColumn { title: qsTr("App"); width: 80; text: row => row.appVersion }
            TextColumn { title: qsTr("Ubicación"); width: 160; text: row => row.place }
            TextColumn { title: qsTr("IP"); width: 120; text: row => row.ip }
        }
    }
}
