add_feature(store/purchases
    SOURCES
        purchasesscreen.cpp purchasesscreen.h
        receipt.cpp receipt.h
    QML
        PurchaseCard.qml
        PurchasesScreen.qml
)
