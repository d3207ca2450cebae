pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Store

/// An order with how it stands, and what can be done with it. It opens to what was bought with it.
ProductRow {
    id: card

    required property purchase row
    /// Its payment is about to open.
    property bool opening: false
    readonly property order order: row.order

    signal paymentRequested
    signal receiptRequested
    signal cancelRequested(asked: order)
    signal hideRequested(asked: order)

    productId: order.productId
    kind: order.productKind
    text: order.name
    pictureUrl: order.productIconUrl
    badges: [
        Badge { kind: "order"; code: card.order.isInProcess ? "in_process" : card.order.status },
        Badge { visible: card.row.takenAway || card.row.shut.state !== "none"; kind: "access"; code: card.row.shut.state },
        Badge { visible: text !== ""; text: card.row.withdrawalText; iconName: "undo-2" }
    ]
    facts: [
        order.productName ? order.kindText : "",
        order.createdDay,
        row.isPayable && order.expiresText ? qsTr("Vence el %1").arg(order.expiresText) : "",
        order.paymentMethod === "courtesy" ? order.methodText : order.paymentReference ? qsTr("Referencia %1").arg(order.paymentReference) : ""
    ]
    details: Label {
        width: parent?.width ?? 0
        visible: text !== ""
        text: card.row.note
        size: 12.5
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    price: order.amountText
    opens: row.contents.length > 0
    below: opens ? contents : null
    onClicked: open = !open

    Button {
        visible: card.row.canHide
        kind: Button.Outlined
        size: 12.5
        icon.name: "eye-off"
        text: qsTr("Ocultar")
        Accessible.description: card.order.name
        onClicked: card.hideRequested(card.order)
    }
    Button {
        visible: card.row.canCancel
        kind: Button.Outlined
        size: 12.5
        text: qsTr("Cancelar orden")
        Accessible.description: card.order.name
        onClicked: card.cancelRequested(card.order)
    }
    Button {
        // Also once it is over: who has paid it all the same reads there whom to write to.
        visible: card.order.awaitsPayment || card.order.paymentMethod !== "courtesy" && ["expired", "cancelled"].includes(card.order.status)
        kind: card.row.isPayable ? Button.Filled : Button.Outlined
        size: 12.5
        busy: card.opening
        icon.name: card.row.isPayable ? "credit-card" : "clock"
        text: card.row.isPayable ? qsTr("Pagar") : qsTr("Ver el pago")
        Accessible.description: card.order.name
        onClicked: card.paymentRequested()
    }
    Button {
        visible: card.order.status === "paid"
        kind: Button.Outlined
        size: 12.5
        icon.name: "receipt"
        text: qsTr("Comprobante")
        Accessible.description: card.order.name
        onClicked: card.receiptRequested()
    }
    Component {
        id: contents

        Label {
            width: parent?.width ?? 0
            leftPadding: 98
            rightPadding: 16
            bottomPadding: 12
            text: card.row.contents.map(name => "· " + name).join("\n")
            size: 13
            lineHeight: 1.4
            wrapMode: Text.Wrap
        }
    }
}
