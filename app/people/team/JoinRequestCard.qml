import QtQuick
import Tavello

/// An instructor asks to join the institution's team.
InvitationCard {
    id: card

    required property membershipRequest row
    property bool accepting: false
    property bool answersEnabled: true

    /// Two people may have one name.
    readonly property string whom: row.userName ? row.userName + ", " + row.userEmail : title

    signal accepted
    signal rejected

    width: Math.min(parent?.width ?? 0, 1080)
    iconName: "user"
    title: row.userName || row.userEmail || qsTr("Usuario")
    details: [
        row.userName ? row.userEmail : "",
        qsTr("Quiere unirse como %1").arg(row.roleText),
        qsTr("Enviada el %1").arg(row.requestedDay),
        row.message ? qsTr("Mensaje: “%1”").arg(row.message) : ""
    ]

    Button {
        kind: Button.Outlined
        size: 13
        text: qsTr("Rechazar")
        Accessible.description: card.whom
        enabled: card.answersEnabled
        onClicked: card.rejected()
    }
    Button {
        kind: Button.Accept
        size: 13
        text: qsTr("Aceptar")
        Accessible.description: card.whom
        enabled: card.answersEnabled
        busy: card.accepting
        onClicked: card.accepted()
    }
}
