pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Store

/// How to pay an order, until its payment has come or was reported.
Dialog {
    id: dialog

    property alias payment: state.payment
    property string productName
    /// What the person should know before they pay; may be empty.
    property string note

    readonly property order order: payment.order
    readonly property string status: state.status
    /// It was cancelled, its time is up, or it would give them nothing.
    readonly property bool ended: !unpaid && status !== "payment_reported" && status !== "paid" && !order.isInProcess
    readonly property bool unpaid: payment.isPayable
    readonly property bool inPerson: order.paymentMethod === "in_person"
    readonly property bool takesOnline: payment.takesOnline
    readonly property bool takesTransfer: payment.destinations.length > 0
    readonly property string savedReference: order.paymentReference

    maximumWidth: 560
    iconName: status === "paid" ? "check-circle-2" : status === "payment_reported" || order.isInProcess ? "clock" : "credit-card"
    title: status === "paid" ? qsTr("¡Pago confirmado!") : order.isPaidInVain ? qsTr("Tu pago llegó tarde") : ended ? qsTr("Ya no se puede pagar") : status === "payment_reported" ? qsTr("Recibimos tu aviso") : order.isInProcess ? qsTr("Tu pago está en proceso")
        : takesOnline || inPerson ? qsTr("Pagar tu compra") : qsTr("Pagar por transferencia")
    rejectText: unpaid ? qsTr("Pagar más tarde") : qsTr("Cerrar")
    acceptText: state.takesReport ? qsTr("Ya hice la transferencia") : ""
    careful: true // it tells the institution that somebody has paid
    closeOnAccept: false
    busy: state.reporting.busy
    unsaved: state.takesReport && fields.typed
    failure: state.takesReport ? state.reporting.failure : ""
    onAccepted: state.report(reference.text)
    // Not bound: what is being written would go whenever something else about the order changes.
    onSavedReferenceChanged: reference.text = savedReference

    OrderPaymentState {
        id: state
    }
    SellerTermsState {
        id: seller
        institutionId: dialog.ended ? dialog.order.institutionId : ""
    }
    Column {
        width: parent.width
        spacing: 2

        Label { width: parent.width; text: dialog.productName; size: 13; weight: Font.Medium; color: Theme.mutedTextColor; wrapMode: Text.Wrap }
        Label { text: dialog.order.amountText; size: 26; weight: Font.ExtraBold }
        Label { width: parent.width; visible: text !== ""; text: dialog.unpaid ? dialog.payment.gives : ""; size: 13; color: Theme.mutedTextColor; wrapMode: Text.Wrap }
        MetaItem {
            visible: dialog.unpaid && dialog.order.expiresText !== ""
            iconName: "timer"
            text: qsTr("Tenés tiempo hasta el %1").arg(dialog.order.expiresText)
        }
    }
    Notice {
        width: parent.width
        visible: dialog.unpaid && text !== "" && text !== dialog.failure
        kind: Notice.Warning
        text: dialog.note || state.news
    }
    Notice {
        width: parent.width
        visible: dialog.unpaid && dialog.order.isRejected
        kind: Notice.Warning
        text: qsTr("Mercado Pago rechazó el último pago: no se te cobró. Probá con otra tarjeta o de otra forma.")
    }
    Notice {
        width: parent.width
        visible: dialog.order.isInProcess
        text: qsTr("Mercado Pago todavía lo está revisando: no pagues de nuevo. Apenas se decida lo vas a ver acá y en Compras.")
    }
    Notice {
        width: parent.width
        visible: dialog.status === "paid"
        kind: Notice.Success
        text: dialog.payment.opensOn ? qsTr("Tu reserva ya está en Mi formación: se abre el %1.").arg(dialog.payment.opensOn) : qsTr("Tu compra ya está en Mi formación.")
    }
    Notice {
        width: parent.width
        visible: dialog.ended
        kind: Notice.Warning
        title: dialog.order.isPaidInVain ? qsTr("Pagaste cuando la orden ya no valía.") : dialog.payment.obstacle || (dialog.status === "expired" ? qsTr("La orden venció: no transfieras.") : qsTr("La orden se canceló: no transfieras."))
        text: state.takesReport ? qsTr("No transfieras. Si ya lo hiciste, avisá igual: %1 lo va a revisar.").arg(seller.sellerName || qsTr("la institución")) : [
            (dialog.order.isPaidInVain ? qsTr("Escribile a %1 para resolverlo, y pasale estos datos.") : dialog.status === "expired" ? qsTr("Si ya transferiste, no vuelvas a pagar: escribile a %1 y pasale estos datos. Si no, podés comprar de nuevo.") : qsTr("Si ya pagaste, escribile a %1 y pasale estos datos.")).arg(seller.sellerName || qsTr("la institución")),
            qsTr("Tu orden: %1").arg(dialog.order.shortId),
            reference.text.trim() ? qsTr("Tu referencia: %1").arg(reference.text.trim()) : "",
            seller.contact ? qsTr("Contacto: %1").arg(seller.contact) : ""
        ].filter(line => line).join("\n")

        Button {
            visible: seller.email !== "" && !state.takesReport
            kind: Button.Outlined
            size: 12.5
            icon.name: "mail"
            text: qsTr("Escribirle")
            onClicked: {
                const data = [dialog.productName, dialog.order.shortId, reference.text.trim()].filter(Boolean).join(" · ");
                OutsideLinks.open("mailto:" + seller.email + "?subject=" + encodeURIComponent(data));
            }
        }
    }
    Notice {
        width: parent.width
        visible: dialog.status === "payment_reported"
        text: qsTr("La institución va a revisar la transferencia. Te avisamos apenas confirme el pago.") + (dialog.order.paymentReference ? "\n" + qsTr("Tu referencia: %1").arg(dialog.order.paymentReference) : "")
    }
    Notice {
        width: parent.width
        visible: dialog.unpaid && dialog.inPerson
        iconName: "store"
        text: {
            const otherwise = dialog.takesOnline || dialog.takesTransfer;
            if (dialog.payment.takesInPerson)
                return qsTr("Elegiste pagar en la institución.") + (otherwise ? " " + qsTr("Si preferís, también podés pagar ahora.") : "");
            return qsTr("La institución ya no recibe pagos en persona.") + " "
                + (otherwise ? qsTr("Si todavía no le pagaste, podés hacerlo ahora.") : qsTr("Si todavía no le pagaste, consultale cómo hacerlo."));
        }
    }
    Card {
        width: parent.width
        visible: dialog.unpaid && dialog.takesOnline
        padding: 16

        Label { text: "Mercado Pago"; weight: Font.Bold }
        Label {
            width: parent.width
            text: state.waiting ? qsTr("Terminá el pago en tu navegador. Apenas se confirme lo vas a ver acá.") : qsTr("Pagá con tarjeta o con dinero en cuenta. Se abre en tu navegador.")
            size: 12.5
            lineHeight: 1.4
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        Flow {
            width: parent.width
            spacing: 8

            Button {
                busy: state.online.busy
                icon.name: "external-link"
                text: state.waiting ? qsTr("Abrir de nuevo") : qsTr("Pagar con Mercado Pago")
                onClicked: state.payOnline()
            }
            Button {
                visible: state.waiting
                waiting: state.online.busy
                kind: Button.Outlined
                text: qsTr("Ya pagué")
                onClicked: state.check()
            }
        }
        ErrorLine {
            text: state.online.failure
        }
    }
    Column {
        width: parent.width
        visible: dialog.unpaid && (dialog.takesTransfer || !dialog.takesOnline && !dialog.inPerson)
        spacing: 12

        Label {
            width: parent.width
            visible: dialog.takesTransfer
            text: dialog.takesOnline ? qsTr("O por transferencia") : dialog.payment.destinations.length > 1 ? qsTr("Transferí el importe a una de estas cuentas.") : qsTr("Transferí el importe a esta cuenta.")
            size: 13
            weight: dialog.takesOnline ? Font.Bold : Font.Normal
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        Notice {
            width: parent.width
            visible: !dialog.takesTransfer
            kind: Notice.Warning
            text: qsTr("La institución no tiene ahora una cuenta en %1: consultale cómo pagar. Si ya transferiste, avisá igual.").arg(dialog.order.currency)
        }
        Repeater {
            model: dialog.payment.destinations

            PayeeCard {
                required property paymentDestination modelData

                width: parent.width
                destination: modelData
            }
        }
    }
    TextField {
        id: reference
        width: parent.width
        visible: state.takesReport
        label: qsTr("Número de la transferencia (opcional)")
    }
}
