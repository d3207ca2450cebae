add_feature(commerce/accounts
    SOURCES
        accountchecks.cpp accountchecks.h
        argentinebanks.cpp argentinebanks.h
        mercadopago.cpp mercadopago.h
        paymentdestinationform.cpp paymentdestinationform.h
        paymentdestinationsscreen.cpp paymentdestinationsscreen.h
    QML
        AccountChoiceCard.qml
        MercadoPagoConnectionCard.qml
        MercadoPagoHelpDialog.qml
        PaymentDestinationCard.qml
        PaymentDestinationFields.qml
        PaymentDestinationForm.qml
        PaymentDestinationsScreen.qml
)
