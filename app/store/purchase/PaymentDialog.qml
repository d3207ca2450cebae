pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Store

/// How to pay an order, until its payment has come or was reported.
Dialog {
    id: dialog

    property alias order: payment.order
    /// Of `paymentDestination`.
    property var destinations: []
    property string productName

    readonly property string status: payment.status
    readonly property bool unpaid: status !== "paid" && status !== "payment_reported"

    maximumWidth: 560
    iconName: status === "paid" ? "check-circle-2" : status === "payment_reported" ? "clock" : "credit-card"
    title: status === "paid" ? qsTr("¡Pago confirmado!") : status === "payment_reported" ? qsTr("Recibimos tu aviso")
        : payment.takesOnline ? qsTr("Pagar tu compra") : qsTr("Pagar por transferencia")
    rejectText: unpaid ? qsTr("Pagar más tarde") : qsTr("Cerrar")
    acceptText: unpaid && destinations.length > 0 ? qsTr("Ya hice la transferencia") : ""
    closeOnAccept: false
    busy: payment.reporting.busy
    onAccepted: payment.report(reference.text)

    OrderPaymentState {
        id: payment
    }
    Column {
        width: parent.width
        spacing: 2

        Label { width: parent.width; text: dialog.productName; size: 13; weight: Font.Medium; color: Theme.mutedTextColor; wrapMode: Text.Wrap }
        Label { text: payment.order.amountText; size: 26; weight: Font.ExtraBold }
    }
    Notice {
        width: parent.width
        visible: dialog.status === "paid"
        kind: Notice.Success
        text: qsTr("Ya tenés acceso. Lo encontrás en Mi formación.")
    }
    Notice {
        width: parent.width
        visible: dialog.status === "payment_reported"
        text: qsTr("La institución va a revisar la transferencia. Te avisamos apenas confirme el pago.") + (payment.order.paymentReference ? "\n" + qsTr("Tu referencia: %1").arg(payment.order.paymentReference) : "")
    }
    Card {
        width: parent.width
        visible: dialog.unpaid && payment.takesOnline
        padding: 16

        Label { text: "Mercado Pago"; weight: Font.Bold }
        Label {
            width: parent.width
            text: payment.waiting ? qsTr("Terminá el pago en tu navegador. Apenas se confirme lo vas a ver acá.") : qsTr("Pagá con tarjeta o con dinero en cuenta. Se abre en tu navegador.")
            size: 12.5
            lineHeight: 1.4
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        Flow {
            width: parent.width
            spacing: 8

            Button {
                busy: payment.online.busy
                icon.name: "external-link"
                text: payment.waiting ? qsTr("Abrir de nuevo") : qsTr("Pagar con Mercado Pago")
                onClicked: payment.payOnline()
            }
            Button {
                visible: payment.waiting
                enabled: !payment.online.busy
                kind: Button.Outlined
                text: qsTr("Ya pagué")
                onClicked: payment.check()
            }
        }
        ErrorLine {
            text: payment.online.failure
        }
    }
    Column {
        width: parent.width
        visible: dialog.unpaid && (dialog.destinations.length > 0 || !payment.takesOnline)
        spacing: 12

        Label {
            width: parent.width
            text: payment.takesOnline ? qsTr("O por transferencia") : dialog.destinations.length > 1 ? qsTr("Transferí el importe a una de estas cuentas.") : qsTr("Transferí el importe a esta cuenta.")
            size: 13
            weight: payment.takesOnline ? Font.Bold : Font.Normal
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        Notice {
            width: parent.width
            visible: dialog.destinations.length === 0
            kind: Notice.Warning
            text: qsTr("La institución todavía no tiene una cuenta en %1. Consultale cómo pagar.").arg(payment.order.currency)
        }
        Repeater {
            model: dialog.destinations

            PaymentDestinationCard {
                required property paymentDestination modelData

                width: parent.width
                destination: modelData
            }
        }
        MetaItem {
            visible: payment.order.expiresText !== ""
            iconName: "timer"
            text: qsTr("Tenés tiempo hasta el %1").arg(payment.order.expiresText)
        }
        TextField {
            id: reference
            width: parent.width
            visible: dialog.destinations.length > 0
            label: qsTr("Número de la transferencia (opcional)")
            text: payment.order.paymentReference
        }
    }
    ErrorLine {
        text: payment.reporting.failure
    }
}
