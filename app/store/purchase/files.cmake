add_feature(store/purchase
    SOURCES
        buyerdata.cpp buyerdata.h
        orderpayment.cpp orderpayment.h
        productpurchase.cpp productpurchase.h
        sellerterms.cpp sellerterms.h
    QML
        AccessExtensionDialog.qml
        BuyerDataDialog.qml
        PayeeCard.qml
        PaymentDialog.qml
        PaymentMethodDialog.qml
        PurchaseDialogs.qml
        SellerTermsDialog.qml
)
