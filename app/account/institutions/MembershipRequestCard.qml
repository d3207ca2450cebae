import QtQuick
import Tavello

/// Somebody wants to work for an institution, or is wanted there.
InvitationCard {
    id: card

    required property membershipRequest row
    property bool accepting: false
    property bool answersEnabled: true
    readonly property bool received: row.pending && row.invitation

    signal accepted
    signal rejected
    signal withdrawn

    width: parent?.width ?? 0
    title: received ? qsTr("%1 te invitó como %2").arg(row.institutionName || qsTr("Una institución")).arg(row.roleText) : row.institutionName || qsTr("Institución")
    details: {
        const day = received ? qsTr("Recibida el %1") : row.pending ? qsTr("Enviada el %1") : qsTr("Fecha: %1");
        return [
            day.arg(row.requestedDay),
            row.message ? qsTr("Mensaje: “%1”").arg(row.message) : "",
            row.rejectionReason ? qsTr("Motivo: %1").arg(row.rejectionReason) : ""
        ];
    }
    status: row.status
    answerable: row.pending

    Button {
        visible: !card.row.invitation
        kind: Button.Outlined
        size: 13
        text: qsTr("Cancelar solicitud")
        Accessible.name: [text, card.row.institutionName].join(", ")
        enabled: card.answersEnabled
        onClicked: card.withdrawn()
    }
    Button {
        visible: card.row.invitation
        kind: Button.Outlined
        size: 13
        text: qsTr("Rechazar")
        Accessible.name: [text, card.row.institutionName].join(", ")
        enabled: card.answersEnabled
        onClicked: card.rejected()
    }
    Button {
        visible: card.row.invitation
        kind: Button.Accept
        size: 13
        text: qsTr("Aceptar")
        Accessible.name: [text, card.row.institutionName].join(", ")
        enabled: card.answersEnabled
        busy: card.accepting
        onClicked: card.accepted()
    }
}
