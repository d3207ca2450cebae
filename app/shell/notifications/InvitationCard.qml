import QtQuick
import Tavello

/// An institution's invitation, with the person's answer.
Rectangle {
    id: card

    required property contactInvitation invitation
    property bool busy: false

    signal answered(accepted: bool)

    implicitHeight: column.height + 32
    radius: 12
    color: Theme.surfaceColor
    border.width: 1
    border.color: Theme.borderColor

    Rectangle {
        x: 16
        y: 16
        width: 40
        height: 40
        radius: 8
        color: Theme.withAlpha(Theme.accentColor, 0.12)

        SvgIcon {
            anchors.centerIn: parent
            size: 20
            name: "graduation-cap"
            color: Theme.accentTextColor
        }
    }
    Column {
        id: column
        x: 68
        y: 16
        width: parent.width - x - 16
        spacing: 4

        Label {
            width: parent.width
            text: qsTr("%1 te invitó a ser su alumno").arg(card.invitation.organisationName)
            weight: Font.Bold
            wrapMode: Text.Wrap
        }
        Label {
            width: parent.width
            visible: card.invitation.expiryDate !== ""
            text: qsTr("Podés responder hasta el %1.").arg(card.invitation.expiryDate)
            size: 12
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        Row {
            anchors.right: parent.right
            topPadding: 8
            spacing: 8

            Button {
                kind: Button.Outlined
                size: 13
                text: qsTr("Rechazar")
                enabled: !card.busy
                onClicked: card.answered(false)
            }
            Button {
                size: 13
                text: qsTr("Aceptar")
                busy: card.busy
                onClicked: card.answered(true)
            }
        }
    }
}
