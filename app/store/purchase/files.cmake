add_feature(store/purchase
    SOURCES
        productoffer.cpp productoffer.h
        productpurchase.cpp productpurchase.h
)
