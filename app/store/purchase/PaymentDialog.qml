pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Store

/// How to pay an order, until its payment has come or was reported.
Dialog {
    id: dialog

    property alias order: payment.order
    property alias takesOnline: payment.takesOnline
    /// Of `paymentDestination`.
    property var destinations: []
    property string productName

    readonly property string status: payment.status
    /// It was cancelled, or its time is up.
    readonly property bool ended: status === "cancelled" || status === "expired" || status === "refunded"
    readonly property bool unpaid: status !== "paid" && status !== "payment_reported" && !ended
    readonly property bool inPerson: payment.order.paymentMethod === "in_person"
    readonly property bool takesTransfer: destinations.length > 0
    readonly property string savedReference: payment.order.paymentReference

    maximumWidth: 560
    iconName: status === "paid" ? "check-circle-2" : status === "payment_reported" ? "clock" : "credit-card"
    title: status === "paid" ? qsTr("¡Pago confirmado!") : ended ? qsTr("Ya no se puede pagar") : status === "payment_reported" ? qsTr("Recibimos tu aviso")
        : takesOnline || inPerson ? qsTr("Pagar tu compra") : qsTr("Pagar por transferencia")
    rejectText: unpaid ? qsTr("Pagar más tarde") : qsTr("Cerrar")
    acceptText: unpaid && takesTransfer ? qsTr("Ya hice la transferencia") : ""
    careful: true // it tells the institution that somebody has paid
    closeOnAccept: false
    busy: payment.reporting.busy
    onAccepted: payment.report(reference.text)
    // Not bound: what is being written would go whenever something else about the order changes.
    onSavedReferenceChanged: reference.text = savedReference

    OrderPaymentState {
        id: payment
    }
    ProductRelease {
        id: release
        kind: payment.order.productKind
        productId: payment.order.isExtension ? "" : payment.order.productId
    }
    SellerTermsState {
        id: seller
        institutionId: dialog.ended ? payment.order.institutionId : ""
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
        text: release.info.isPending ? qsTr("Tu reserva ya está en Mi formación: se abre el %1.").arg(release.info.dayText) : qsTr("Tu compra ya está en Mi formación.")
    }
    Notice {
        width: parent.width
        visible: dialog.ended
        kind: Notice.Warning
        title: dialog.status === "expired" ? qsTr("La orden venció: no transfieras.") : qsTr("La orden se canceló: no transfieras.")
        text: [
            (dialog.status === "expired" ? qsTr("Si ya transferiste, no vuelvas a pagar: escribile a %1 y pasale estos datos. Si no, podés comprar de nuevo.") : qsTr("Si ya pagaste, escribile a %1 y pasale estos datos.")).arg(seller.sellerName || qsTr("la institución")),
            qsTr("Tu orden: %1").arg(payment.order.shortId),
            payment.order.paymentReference ? qsTr("Tu referencia: %1").arg(payment.order.paymentReference) : "",
            seller.contact ? qsTr("Contacto: %1").arg(seller.contact) : ""
        ].filter(line => line).join("\n")

        Button {
            visible: seller.email !== ""
            kind: Button.Outlined
            size: 12.5
            icon.name: "mail"
            text: qsTr("Escribirle")
            onClicked: OutsideLinks.open("mailto:" + seller.email)
        }
    }
    Notice {
        width: parent.width
        visible: dialog.status === "payment_reported"
        text: qsTr("La institución va a revisar la transferencia. Te avisamos apenas confirme el pago.") + (payment.order.paymentReference ? "\n" + qsTr("Tu referencia: %1").arg(payment.order.paymentReference) : "")
    }
    Notice {
        width: parent.width
        visible: dialog.unpaid && dialog.inPerson
        iconName: "store"
        text: (release.info.isPending ? qsTr("Elegiste pagar en la institución. El acceso empieza el %1.").arg(release.info.dayText) : qsTr("Elegiste pagar en la institución: cuando confirmen el pago vas a tener acceso.")) + (dialog.takesOnline || dialog.takesTransfer ? "\n" + qsTr("Si preferís, también podés pagar ahora.") : "")
    }
    Card {
        width: parent.width
        visible: dialog.unpaid && dialog.takesOnline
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
                waiting: payment.online.busy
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
        visible: dialog.unpaid && (dialog.takesTransfer || !dialog.takesOnline && !dialog.inPerson)
        spacing: 12

        Label {
            width: parent.width
            text: dialog.takesOnline ? qsTr("O por transferencia") : dialog.destinations.length > 1 ? qsTr("Transferí el importe a una de estas cuentas.") : qsTr("Transferí el importe a esta cuenta.")
            size: 13
            weight: dialog.takesOnline ? Font.Bold : Font.Normal
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        Notice {
            width: parent.width
            visible: !dialog.takesTransfer
            kind: Notice.Warning
            text: qsTr("La institución todavía no tiene una cuenta en %1. Consultale cómo pagar.").arg(payment.order.currency)
        }
        Repeater {
            model: dialog.destinations

            PayeeCard {
                required property paymentDestination modelData

                width: parent.width
                destination: modelData
            }
        }
        MetaItem {
            visible: payment.order.expiresText !== ""
            iconName: "timer"
            text: (payment.order.isOverdue ? qsTr("El plazo terminó el %1") : qsTr("Tenés tiempo hasta el %1")).arg(payment.order.expiresText)
        }
        TextField {
            id: reference
            width: parent.width
            visible: dialog.takesTransfer
            label: qsTr("Número de la transferencia (opcional)")
        }
    }
    ErrorLine {
        text: payment.reporting.failure
    }
}
