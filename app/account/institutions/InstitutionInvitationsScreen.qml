pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Account

/// The institutions that want somebody as a student or to work for them.
Page {
    title: qsTr("Vínculos")
    subtitle: qsTr("Instituciones que te invitaron a sumarte como alumno o a su equipo.")
    reading: inbox.reading
    failureTitle: qsTr("No se pudieron cargar las invitaciones para trabajar")
    onRetryRequested: inbox.reload()
    above: StudentInvitationsPanel {
        id: asStudent
    }

    InstitutionInvitationsState {
        id: inbox
    }
    EmptyState {
        visible: asStudent.empty && invitations.count === 0
        iconName: "mail"
        title: qsTr("No tenés invitaciones pendientes")
    }
    Repeater {
        id: invitations
        model: inbox.invitations

        MembershipRequestCard {
            status: ""
            accepting: inbox.answering.busy && inbox.acceptingId === row.id
            answersEnabled: !inbox.answering.busy
            onAccepted: {
                if (row.role === "instructor") // who teaches says first who they are
                    NotificationInbox.openMembership(row.institutionName, row.id, row.role);
                else
                    inbox.accept(row);
            }
            onRejected: inbox.decline(row.id)
        }
    }
}
