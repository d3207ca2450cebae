add_feature(store/product
    SOURCES
        productpage.cpp productpage.h
    QML
        ProductPart.qml
        ProductPartDialog.qml
        ProductScreen.qml
)
