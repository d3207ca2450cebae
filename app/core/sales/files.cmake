add_feature(core/sales
    SOURCES
        checkout.cpp checkout.h
        order.cpp order.h
        paymentdestination.cpp paymentdestination.h
        presentation.cpp presentation.h
        releaseinfo.cpp releaseinfo.h
        storecatalogue.cpp storecatalogue.h
        storeproduct.cpp storeproduct.h
)
