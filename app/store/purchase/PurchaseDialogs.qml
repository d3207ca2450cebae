pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Store

/// Asks what a purchase wants to know on its way.
Item {
    id: dialogs

    required property ProductPurchase purchase
    readonly property storeProduct product: purchase.product

    readonly property var components: ({method: method, buyerData: buyerData, sellerTerms: sellerTerms, payment: payment, inPerson: inPerson, extension: extension})
    readonly property int number: purchase.questionNumber
    readonly property string boughtName: purchase.payment.order.isExtension ? qsTr("Más tiempo con “%1”").arg(product.name) : product.name

    onNumberChanged: {
        const asked = number;
        const dialog = Dialogs.showAppDialog(dialogs, components[purchase.question], {});
        dialog.answered?.connect(value => purchase.answer(asked, value));
        dialog.closed.connect(() => purchase?.answer(asked));
    }

    Component {
        id: method
        PaymentMethodDialog {}
    }
    Component {
        id: buyerData
        BuyerDataDialog {
            institutionId: dialogs.product.institutionId
            institutionName: dialogs.product.institutionName
            status: dialogs.purchase.buyerData
        }
    }
    Component {
        id: sellerTerms
        SellerTermsDialog {
            product: dialogs.product
            price: dialogs.purchase.offer.priceLine
            news: dialogs.purchase.termsNote
            opensOn: dialogs.purchase.release.dayText
        }
    }
    Component {
        id: payment
        PaymentDialog {
            payment: dialogs.purchase.payment
            note: dialogs.purchase.termsNote
            productName: dialogs.boughtName
        }
    }
    Component {
        id: inPerson
        Dialog {
            iconName: "store"
            title: qsTr("Pago presencial")
            text: [bought, order.expiresDay ? qsTr("Tenés tiempo hasta el %1 para acercarte a la institución y pagar.").arg(order.expiresDay) : qsTr("Acercate a la institución para pagar."), dialogs.purchase.termsNote].filter(line => line).join("\n\n")
            rejectText: qsTr("Entendido")

            readonly property order order: dialogs.purchase.payment.order
            readonly property string bought: [dialogs.boughtName, [order.amountText, dialogs.purchase.payment.gives].filter(part => part).join(" · ")].join("\n")
            readonly property bool settled: dialogs.purchase.question !== "inPerson"
            onSettledChanged: {
                if (settled)
                    close();
            }
        }
    }
    Component {
        id: extension
        AccessExtensionDialog {
            offer: dialogs.purchase.extension
            optionId: dialogs.purchase.extensionId
            productName: dialogs.product.name
            failure: dialogs.purchase.extensionFailure

            readonly property bool settled: dialogs.purchase.question !== "extension"
            onSettledChanged: {
                if (settled)
                    close();
            }
        }
    }
}
