pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Account

/// An instructor's requests to institutions and theirs to them.
Column {
    id: list

    required property InstitutionLinksState links

    spacing: 32

    EmptyState {
        visible: received.count + sent.count + past.count === 0
        iconName: "send"
        title: qsTr("No tenés solicitudes")
        text: qsTr("Acá vas a ver las que envíes y las invitaciones que recibas.")
    }
    Group {
        id: received
        title: qsTr("Invitaciones recibidas pendientes")
        requests: list.links.invitations
        links: list.links
    }
    Group {
        id: sent
        title: qsTr("Mis solicitudes enviadas")
        requests: list.links.sent
        links: list.links
    }
    Group {
        id: past
        title: qsTr("Histórico (%1)").arg(count)
        requests: list.links.past
        links: list.links
    }

    component Group: Column {
        id: group

        required property InstitutionLinksState links
        property alias title: heading.text
        property alias requests: repeater.model
        property alias count: repeater.count

        signal reject(request: membershipRequest)
        onReject: request => Dialogs.ask(group, {
            title: qsTr("Rechazar invitación"),
            hint: qsTr("Motivo opcional"),
            acceptText: qsTr("Rechazar"),
            progress: Qt.binding(() => links.acting)
        }, reason => links.reject(request.id, reason))

        signal withdraw(request: membershipRequest)
        onWithdraw: request => Dialogs.ask(group, {
            title: qsTr("Cancelar solicitud"),
            text: qsTr("¿Cancelar tu solicitud a %1?").arg(request.institutionName || qsTr("la institución")),
            acceptText: qsTr("Cancelar solicitud"),
            rejectText: qsTr("No"),
            progress: Qt.binding(() => links.acting)
        }, () => links.cancel(request.id))

        width: parent?.width ?? 0
        visible: count > 0
        spacing: 12

        Label {
            id: heading
            size: 16
            weight: Font.Bold
            Accessible.role: Accessible.Heading
        }
        Repeater {
            id: repeater

            MembershipRequestCard {
                accepting: group.links.acting.busy && group.links.acceptingId === row.id
                answersEnabled: !group.links.acting.busy
                onAccepted: group.links.accept(row)
                onRejected: group.reject(row)
                onWithdrawn: group.withdraw(row)
            }
        }
    }
}
