add_feature(commerce/orders
    SOURCES
        desksale.cpp desksale.h
        ordercase.cpp ordercase.h
        orderqueries.cpp orderqueries.h
        ordersscreen.cpp ordersscreen.h
        withdrawalrequests.cpp withdrawalrequests.h
    QML
        DeskSaleDialog.qml
        OrdersScreen.qml
        WithdrawalAnswerDialog.qml
        WithdrawalsDialog.qml
)
