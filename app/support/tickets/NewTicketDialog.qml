import QtQuick
import Tavello
import Tavello.Support

/// Writes to an institution, or withdraws from a purchase.
Dialog {
    id: dialog

    /// Of `supportContact`.
    property var contacts: []
    property alias institutionId: ticket.institutionId
    /// From a purchase; nothing else can be written.
    property bool withdrawing: false

    signal sent(string ticketId)

    maximumWidth: 560
    title: withdrawing ? qsTr("Arrepentirme de una compra") : qsTr("Nuevo ticket")
    text: qsTr("Te responde la institución. Te avisamos cuando haya novedades.")
    acceptText: qsTr("Enviar")
    closeOnAccept: false
    busy: ticket.sending.busy
    Component.onCompleted: {
        if (withdrawing)
            ticket.category = "arrepentimiento";
    }
    onAccepted: ticket.send(subject.text, body.text, order.chosen)

    NewTicketState {
        id: ticket
        onSent: id => {
            dialog.sent(id);
            dialog.close();
        }
    }
    ComboBox {
        width: parent.width
        visible: dialog.contacts.length > 1 && !dialog.withdrawing
        label: qsTr("Institución")
        textRole: "text"
        valueRole: "value"
        model: Array.from(dialog.contacts).map(contact => ({text: contact.name, value: contact.institutionId}))
        currentIndex: model.findIndex(choice => choice.value === ticket.institutionId)
        onActivated: {
            ticket.institutionId = currentValue;
            order.chosen = "";
        }
    }
    ComboBox {
        width: parent.width
        visible: !dialog.withdrawing
        label: qsTr("Tema")
        textRole: "text"
        valueRole: "value"
        model: ticket.categories
        currentIndex: model.findIndex(choice => choice.value === ticket.category)
        onActivated: ticket.category = currentValue
    }
    BusyIndicator {
        anchors.horizontalCenter: parent.horizontalCenter
        visible: ticket.isWithdrawal && ticket.ordersReading.busy
        size: 20
    }
    LoadFailureNotice {
        wanted: ticket.isWithdrawal
        title: qsTr("No se pudieron cargar tus compras")
        reading: ticket.ordersReading
        onRetryRequested: ticket.loadOrders()
    }
    ComboBox {
        id: order

        /// Nobody withdraws from a purchase that they didn't pick themselves.
        property string chosen

        width: parent.width
        visible: ticket.isWithdrawal && ticket.orders.length > 0
        label: qsTr("Compra")
        textRole: "text"
        valueRole: "value"
        placeholderText: qsTr("Elegí la compra")
        mandatory: true
        model: ticket.orders
        currentIndex: model.findIndex(choice => choice.value === chosen)
        onActivated: chosen = currentValue
    }
    Label {
        width: parent.width
        visible: ticket.isWithdrawal && ticket.ordersReading.loaded && ticket.orders.length === 0
        text: qsTr("Ninguna de tus compras en esta institución admite arrepentimiento: se puede pedir dentro de los 14 días.")
        size: 13
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    TextField {
        id: subject
        width: parent.width
        visible: !ticket.isWithdrawal
        label: qsTr("Asunto")
        mandatory: true
        maximumLength: 120
    }
    TextArea {
        id: body
        width: parent.width
        label: ticket.isWithdrawal ? qsTr("¿Por qué te arrepentiste?") : qsTr("Mensaje")
        mandatory: true
        refusal: ticket.sending.problemOf("body")
        maximumLength: 4000
    }
    ErrorLine {
        text: ticket.sending.failure
    }
}
