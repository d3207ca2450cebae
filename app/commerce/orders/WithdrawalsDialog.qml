pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Commerce

/// What buyers want to give back, with what the institution needs to decide it.
Dialog {
    id: dialog

    required property OrdersScreenState shop

    /// The row goes once it is answered, and the keyboard with it.
    function ask(request: withdrawalRequest, accepting: bool) {
        Dialogs.showAppDialog(contentItem, answer, {request: request, accepting: accepting}).closed.connect(() => dialog?.contentItem.takeFocus());
    }

    title: qsTr("Pedidos de arrepentimiento (%1)").arg(shop.withdrawalCount)
    text: qsTr("El alumno tiene derecho a arrepentirse dentro del plazo que fija la ley de su país. Si no empezó el curso, la devolución es del total (Términos de la tienda). La devolución la hacés vos, por el mismo medio de pago.")
    maximumWidth: 720

    Component {
        id: answer

        WithdrawalAnswerDialog { shop: dialog.shop }
    }
    Repeater {
        model: dialog.shop.withdrawals

        Card {
            id: card

            required property withdrawalRequest row

            width: parent.width
            spacing: 8

            Label {
                width: parent.width
                text: card.row.code + " · " + card.row.buyer
                weight: Font.DemiBold
                elide: Text.ElideRight
            }
            Label {
                width: parent.width
                text: card.row.facts
                size: 13
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
            Label {
                width: parent.width
                visible: card.row.reason !== ""
                text: qsTr("Motivo: %1").arg(card.row.reason)
                size: 13
                wrapMode: Text.Wrap
            }
            Label {
                width: parent.width
                visible: text !== ""
                text: card.row.evidence
                size: 13
                weight: Font.DemiBold
                wrapMode: Text.Wrap
            }
            Row {
                spacing: 8

                Button {
                    kind: Button.Outlined
                    waiting: dialog.shop.deciding.busy
                    text: qsTr("Rechazar")
                    Accessible.name: [text, card.row.buyer].join(", ")
                    onClicked: dialog.ask(card.row, false)
                }
                Button {
                    kind: Button.Accept
                    waiting: dialog.shop.deciding.busy
                    text: qsTr("Aceptar")
                    Accessible.name: [text, card.row.buyer].join(", ")
                    onClicked: dialog.ask(card.row, true)
                }
            }
        }
    }
    Label {
        visible: dialog.shop.withdrawalCount === 0
        text: qsTr("No queda ningún pedido por responder.")
        color: Theme.mutedTextColor
    }
}
