pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Support

/// A ticket's conversation, for the student and for the institution's staff.
Dialog {
    id: dialog

    property alias ticketId: conversation.ticketId
    readonly property supportTicket ticket: conversation.ticket
    readonly property string studentText: ticket.student === ticket.studentEmail ? ticket.student
        : [ticket.student, ticket.studentEmail].filter(part => part).join(" · ")

    maximumWidth: 720
    busy: conversation.writing.busy
    title: ticket.id ? "#" + ticket.number + " · " + ticket.subject : qsTr("Ticket")
    actions: [
        Button {
            visible: conversation.reading.loaded && !dialog.ticket.closed
            waiting: conversation.writing.busy
            kind: Button.Text
            text: qsTr("Cerrar el ticket")
            onClicked: {
                const read = conversation.messages.rowCount();
                Dialogs.ask(dialog.contentItem, {
                    title: qsTr("Cerrar el ticket"),
                    text: conversation.undecided ? qsTr("El pedido de arrepentimiento sigue sin decidir, y corre un plazo legal: cerrar el ticket no lo responde.")
                        : conversation.staff ? qsTr("El alumno va a ver que el ticket se cerró. Si necesita algo más, tiene que abrir otro.") : qsTr("Si después necesitás algo más, vas a tener que abrir otro."),
                    acceptText: qsTr("Cerrar el ticket")
                }, () => conversation.close(read));
            }
        },
        Button {
            kind: Button.Outlined
            text: qsTr("Listo")
            onClicked: dialog.tryReject()
        }
    ]

    TicketConversationState {
        id: conversation
        onReplied: reply.text = ""
    }
    LoadFailureNotice {
        title: qsTr("No se pudo cargar la conversación")
        reading: conversation.reading
        onRetryRequested: conversation.reload()
    }
    Row {
        width: parent.width
        visible: conversation.reading.loaded
        spacing: 12

        Column {
            width: parent.width - status.width - 12
            spacing: 2

            Label { width: parent.width; text: conversation.staff ? dialog.studentText : dialog.ticket.institutionName; weight: Font.DemiBold; elide: Text.ElideRight }
            Label { width: parent.width; text: dialog.ticket.categoryText + " · " + PastTime.moment(dialog.ticket.createdAt); size: 12.5; color: Theme.mutedTextColor; elide: Text.ElideRight }
        }
        TicketStatus {
            id: status
            anchors.verticalCenter: parent.verticalCenter
            ticket: dialog.ticket
            staff: conversation.staff
        }
    }
    Notice {
        width: parent.width
        visible: conversation.undecided
        kind: Notice.Error
        iconName: "undo-2"
        text: qsTr("El pedido de arrepentimiento espera tu decisión: corre un plazo legal.")

        Button {
            kind: Button.Outlined
            size: 12
            text: qsTr("Ver el pedido")
            onClicked: {
                const decide = () => HomeShell.open("org_orders", {withdrawalsFirst: true});
                if (dialog.unsaved)
                    dialog.askToLose(decide);
                else
                    decide();
            }
        }
    }
    BusyIndicator {
        anchors.horizontalCenter: parent.horizontalCenter
        visible: conversation.reading.busy && !conversation.reading.loaded
    }
    Conversation {
        width: parent.width
        height: Math.min(Math.max(contentHeight, 120), 340)
        visible: conversation.reading.loaded
        model: conversation.messages
        delegate: SpeechBubble {
            required property supportMessage row

            mine: row.mine
            by: (row.fromStaff && !conversation.staff ? dialog.ticket.institutionName : row.mine ? qsTr("Vos") : row.authorName) + " · " + PastTime.moment(row.createdAt)
            text: row.body
        }
    }
    Notice {
        width: parent.width
        visible: conversation.reading.loaded && dialog.ticket.closed
        iconName: "lock"
        text: conversation.staff ? qsTr("Este ticket está cerrado.") : qsTr("Este ticket está cerrado. Si necesitás algo más, abrí uno nuevo.")
    }
    Row {
        width: parent.width
        // What was written while the other side closed the ticket can still be copied.
        visible: conversation.reading.loaded && (!dialog.ticket.closed || reply.length > 0)
        spacing: 8

        TextArea {
            id: reply
            width: parent.width - send.width - 8
            enabled: !conversation.writing.busy
            readOnly: dialog.ticket.closed
            maximumLength: 4000
            placeholderText: conversation.staff ? qsTr("Respondele al alumno…") : qsTr("Escribí tu mensaje…")
            Keys.onPressed: event => {
                event.accepted = (event.key === Qt.Key_Return || event.key === Qt.Key_Enter) && (event.modifiers & Qt.ControlModifier);
                if (event.accepted && !dialog.ticket.closed)
                    conversation.reply(text);
            }
        }
        Button {
            id: send
            anchors.bottom: parent.bottom
            enabled: reply.text.trim() !== "" && !dialog.ticket.closed
            busy: conversation.writing.busy
            icon.name: "send"
            text: qsTr("Enviar")
            onClicked: conversation.reply(reply.text)
        }
    }
    ErrorLine {
        text: conversation.writing.failure
    }
}
