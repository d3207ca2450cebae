add_feature(commerce/accounts
    SOURCES
        accountchecks.cpp accountchecks.h
        argentinebanks.cpp argentinebanks.h
        mercadopago.cpp mercadopago.h
        paymentdestinationform.cpp paymentdestinationform.h
        paymentdestinationsscreen.cpp paymentdestinationsscreen.h
    QML
        MercadoPagoConnectionCard.qml
        MercadoPagoHelpDialog.qml
        OptionChoiceCard.qml
        PaymentDestinationCard.qml
        PaymentDestinationFields.qml
        PaymentDestinationForm.qml
        PaymentDestinationsScreen.qml
)
