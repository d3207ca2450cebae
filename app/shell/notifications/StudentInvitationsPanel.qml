pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// The institutions that want somebody as their student, while they wait for an answer. Without any it takes no room.
Column {
    id: panel

    /// There is none for sure.
    readonly property bool empty: inbox.reading.loaded && inbox.reading.failure === "" && repeater.count === 0

    width: parent?.width ?? 0
    spacing: 16

    StudentInvitationsPanelState {
        id: inbox
    }
    LoadFailureNotice {
        title: qsTr("No se pudieron cargar las invitaciones para estudiar")
        reading: inbox.reading
        onRetryRequested: inbox.reload()
    }
    Repeater {
        id: repeater
        model: inbox.invitations

        InvitationCard {
            id: card

            required property contactInvitation row
            readonly property bool busy: inbox.busyIds.includes(row.id)

            width: panel.width
            iconName: "graduation-cap"
            title: qsTr("%1 te invitó a ser su alumno").arg(row.institutionName)
            details: [row.expiryDate ? qsTr("Podés responder hasta el %1.").arg(row.expiryDate) : ""]

            Button {
                kind: Button.Outlined
                size: 13
                text: qsTr("Rechazar")
                Accessible.name: [text, card.row.institutionName].join(", ")
                waiting: card.busy
                onClicked: inbox.answer(card.row, false)
            }
            Button {
                kind: Button.Accept
                size: 13
                text: qsTr("Aceptar")
                Accessible.name: [text, card.row.institutionName].join(", ")
                busy: card.busy
                onClicked: confirm.ask(card.row)
            }
        }
    }
    ContactInvitationAcceptDialog {
        id: confirm
        onAccepted: inbox.answer(invitation, true)
    }
}
