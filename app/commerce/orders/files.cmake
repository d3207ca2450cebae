add_feature(commerce/orders
    SOURCES
        orderqueries.cpp orderqueries.h
        ordersscreen.cpp ordersscreen.h
    QML
        OrdersScreen.qml
        WithdrawalAnswerDialog.qml
        WithdrawalsDialog.qml
)
