pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Support

/// Help from the student's institutions: how to reach them, and what was written.
Page {
    id: screen

    /// A notification opens its ticket at once.
    property string ticketId
    readonly property var answering: Array.from(support.contacts).filter(contact => contact.takesTickets)

    function openTicket(id: string) {
        const dialog = Dialogs.showAppDialog(screen, ticketDialog, {ticketId: id});
        dialog.closed.connect(() => support?.reload());
    }

    title: qsTr("Soporte")
    subtitle: qsTr("Escribiles a las instituciones donde estudiás.")
    bodySpacing: 12
    reading: support.reading
    failureTitle: qsTr("No se pudieron cargar tus tickets")
    onRetryRequested: support.reload()
    Component.onCompleted: {
        if (ticketId)
            openTicket(ticketId);
    }

    StudentSupportState {
        id: support
    }
    Component {
        id: ticketDialog
        TicketDialog {}
    }
    Component {
        id: newTicket
        NewTicketDialog {
            contacts: screen.answering
            onSent: id => screen.openTicket(id)
        }
    }
    SuspendedInstitutionNotices {} // nobody answers there
    EmptyState {
        visible: support.contacts.length === 0
        iconName: "help-circle"
        title: qsTr("Todavía no tenés a quién escribirle")
        text: qsTr("Cuando te inscribas en un curso vas a poder consultar a su institución.")
    }
    Repeater {
        model: support.contacts

        SupportContactCard {
            required property supportContact modelData

            contact: modelData
            onNewRequested: Dialogs.showAppDialog(screen, newTicket, {institutionId: contact.institutionId, withdrawing: !contact.takesTickets})
        }
    }
    Label {
        topPadding: 16
        visible: screen.answering.length + tickets.count > 0
        text: qsTr("Tus tickets")
        size: 16
        weight: Font.Bold
        Accessible.role: Accessible.Heading
    }
    Label {
        visible: screen.answering.length > 0 && tickets.count === 0
        text: qsTr("Todavía no abriste ninguno.")
        color: Theme.mutedTextColor
    }
    Repeater {
        id: tickets
        model: support.tickets

        TicketRow {
            onClicked: screen.openTicket(row.id)
        }
    }
}
