pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Store

/// What the signed-in student has bought, or still has to pay.
ListPage {
    id: page

    readonly property var nothing: ({
        paid: qsTr("Todavía no tenés compras pagadas"),
        pending: qsTr("No tenés pagos pendientes")
    })[purchases.filter] ?? qsTr("Todavía no compraste nada")

    title: qsTr("Compras")
    actions: Button {
        kind: Button.Outlined
        busy: purchases.reading.busy && purchases.reading.loaded
        text: qsTr("Actualizar")
        icon.name: "refresh-cw"
        onClicked: purchases.reload()
    }
    reading: purchases.reading
    failureTitle: qsTr("No se pudieron cargar tus compras")
    empty: list.count === 0
    skeleton: SkeletonProductRows { count: 6 }
    emptyView: EmptyState {
        iconName: "shopping-bag"
        title: page.nothing
        text: purchases.counts.all > 0 ? "" : qsTr("Lo que compres en el Store queda acá, con su pago y su comprobante.")
        actionText: purchases.counts.all > 0 ? qsTr("Ver todas") : qsTr("Ir al Store")
        onActionRequested: {
            if (purchases.counts.all > 0)
                purchases.filter = "all";
            else
                HomeShell.goToSection("store");
        }
    }
    above: FilterBar {
        visible: purchases.counts.all > 0

        TabStop {}
        Repeater {
            model: [["all", qsTr("Todas")], ["paid", qsTr("Pagadas")], ["pending", qsTr("Pendientes")]]

            FilterTabChip {
                required property var modelData

                text: "%1 (%2)".arg(modelData[1]).arg(purchases.counts[modelData[0]])
                selected: purchases.filter === modelData[0]
                onClicked: purchases.filter = modelData[0]
            }
        }
    }
    onRetryRequested: purchases.reload()

    PurchasesScreenState {
        id: purchases
        onOpened: opened => Dialogs.showAppDialog(page, payment, {
            payment: opened,
            productName: opened.order.name
        }).closed.connect(() => purchases?.reload())
    }
    Component {
        id: payment
        PaymentDialog {}
    }
    ListView {
        id: list
        anchors.fill: parent
        anchors.rightMargin: -page.gutter
        spacing: 8
        model: purchases.purchases
        delegate: PurchaseCard {
            id: card
            width: ListView.view.width - page.gutter
            opening: purchases.openingId === row.order.id
            onPaymentRequested: purchases.pay(row.order)
            onReceiptRequested: purchases.saveReceipt(row.order)
            onCancelRequested: asked => {
                Dialogs.ask(page, {
                    title: qsTr("Cancelar la orden"),
                    text: qsTr("Vas a cancelar la orden de “%1”. Si después lo querés, podés volver a comprarlo.").arg(card.order.name),
                    acceptText: qsTr("Cancelar la orden"),
                    rejectText: qsTr("Volver"),
                    danger: true,
                    progress: Qt.binding(() => purchases.changing)
                }, () => purchases.cancel(asked));
            }
            onHideRequested: asked => {
                Dialogs.ask(page, {
                    title: qsTr("Ocultar la compra"),
                    text: qsTr("“%1” ya no va a aparecer en tu lista de compras.").arg(card.order.name),
                    acceptText: qsTr("Ocultar"),
                    progress: Qt.binding(() => purchases.changing)
                }, () => purchases.hide(asked));
            }
        }
    }
}
