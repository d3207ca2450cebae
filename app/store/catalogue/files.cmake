add_feature(store/catalogue
    SOURCES
        storescreen.cpp storescreen.h
    QML
        FeaturedCarousel.qml
        FeaturedSlide.qml
        OwnProductButton.qml
        ProductKindBadge.qml
        StoreFrontPage.qml
        StoreProductCard.qml
        StoreScreen.qml
)
