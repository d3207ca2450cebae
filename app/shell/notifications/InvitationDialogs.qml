import QtQuick
import Tavello

/// Opens what notifications about invitations lead to.
Item {
    Connections {
        target: NotificationInbox
        function onInvitationOpened(invitation: contactInvitation) {
            question.invitation = invitation;
            question.open();
        }
        function onRegistrationOffered(institutionName: string, requestId: string, role: string) {
            offer.institutionName = institutionName;
            offer.requestId = requestId;
            offer.role = role;
            offer.open();
        }
    }

    Dialog {
        id: question

        property contactInvitation invitation

        function answer(accepted: bool) {
            close();
            NotificationInbox.answerInvitation(invitation, accepted);
        }

        title: qsTr("%1 te invitó a ser su alumno").arg(invitation.institutionName)
        text: qsTr("Vas a quedar como alumno de esta institución: va a poder inscribirte en sus cursos y ver tu actividad en ellos. Si no la reconocés, rechazá la invitación.")
        maximumWidth: 560
        actions: [
            Button {
                kind: Button.Outlined
                text: qsTr("Rechazar")
                onClicked: question.answer(false)
            },
            Button {
                kind: Button.Text
                text: qsTr("Más tarde")
                onClicked: question.close()
            },
            Button {
                kind: Button.Accept
                text: qsTr("Aceptar")
                onClicked: question.answer(true)
            }
        ]
    }
    Dialog {
        id: offer

        property string institutionName
        property string requestId
        property string role

        title: qsTr("%1 te invitó a sumarte").arg(institutionName)
        text: qsTr("%1 quiere que trabajes ahí como %2. Para responder, primero completá tu registro de instructor: lleva unos minutos.").arg(institutionName).arg(role)
        acceptText: qsTr("Registrarme")
        rejectText: qsTr("Ahora no")
        onAccepted: HomeShell.leave(() => Navigator.push("InstructorRegistrationPage.qml", {requestId: requestId}))

        Label {
            width: parent?.width ?? 0
            text: qsTr("Al terminar el registro, aceptás la invitación de %1.").arg(offer.institutionName)
            weight: Font.Bold
            wrapMode: Text.Wrap
        }
    }
}
