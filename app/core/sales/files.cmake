add_feature(core/sales
    SOURCES
        accessextension.cpp accessextension.h
        adminorder.cpp adminorder.h
        assignableproduct.cpp assignableproduct.h
        checkout.cpp checkout.h
        offeredproduct.cpp offeredproduct.h
        order.cpp order.h
        ownaccess.cpp ownaccess.h
        ownorders.cpp ownorders.h
        paymentdestination.cpp paymentdestination.h
        paymentways.cpp paymentways.h
        pricingplan.cpp pricingplan.h
        presale.cpp presale.h
        productaccess.cpp productaccess.h
        productcontents.cpp productcontents.h
        productoffer.cpp productoffer.h
        productrelease.cpp productrelease.h
        purchasecheck.cpp purchasecheck.h
        releaseinfo.cpp releaseinfo.h
        salerefusals.cpp salerefusals.h
        storecatalogue.cpp storecatalogue.h
        storeproduct.cpp storeproduct.h
        withdrawnproducts.cpp withdrawnproducts.h
)
