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
    readonly property string question: purchase.question

    onQuestionChanged: {
        if (components[question])
            Dialogs.showAppDialog(dialogs, components[question], {});
    }

    Component {
        id: method
        PaymentMethodDialog {
            onChosen: way => dialogs.purchase.answer(way)
            onClosed: dialogs.purchase.answer()
        }
    }
    Component {
        id: buyerData
        BuyerDataDialog {
            organizationId: dialogs.product.organizationId
            organizationName: dialogs.product.organizationName
            onSaved: dialogs.purchase.answer(true)
            onClosed: dialogs.purchase.answer(false)
        }
    }
    Component {
        id: sellerTerms
        SellerTermsDialog {
            product: dialogs.product
            onAgreed: dialogs.purchase.answer(true)
            onClosed: dialogs.purchase.answer(false)
        }
    }
    Component {
        id: payment
        PaymentDialog {
            order: dialogs.purchase.openOrder
            destinations: dialogs.purchase.destinations
            productName: dialogs.product.name
            onClosed: dialogs.purchase.answer()
        }
    }
    Component {
        id: inPerson
        Dialog {
            iconName: "store"
            title: qsTr("Pago presencial")
            text: qsTr("Tu orden quedó reservada. Acercate a la institución para pagarla: cuando confirmen el pago vas a tener acceso.")
            rejectText: qsTr("Entendido")
            onClosed: dialogs.purchase.answer()
        }
    }
    Component {
        id: extension
        AccessExtensionDialog {
            offer: dialogs.purchase.extension
            productName: dialogs.product.name
            failure: dialogs.purchase.extensionFailure
            onChosen: option => dialogs.purchase.answer(option)
            onClosed: dialogs.purchase.answer()
        }
    }
}
