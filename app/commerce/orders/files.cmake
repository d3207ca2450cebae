add_feature(commerce/orders
    SOURCES
        desksale.cpp desksale.h
        ordercase.cpp ordercase.h
        orderqueries.cpp orderqueries.h
        ordersscreen.cpp ordersscreen.h
    QML
        DeskSaleDialog.qml
        OrdersScreen.qml
        WithdrawalAnswerDialog.qml
        WithdrawalsDialog.qml
)
