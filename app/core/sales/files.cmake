add_feature(core/sales
    SOURCES
        accessextension.cpp accessextension.h
        adminorder.cpp adminorder.h
        assignableproduct.cpp assignableproduct.h
        checkout.cpp checkout.h
        order.cpp order.h
        ownproducts.cpp ownproducts.h
        paymentdestination.cpp paymentdestination.h
        pricingplan.cpp pricingplan.h
        presale.cpp presale.h
        productcontents.cpp productcontents.h
        productrelease.cpp productrelease.h
        releaseinfo.cpp releaseinfo.h
        storecatalogue.cpp storecatalogue.h
        storeproduct.cpp storeproduct.h
)
