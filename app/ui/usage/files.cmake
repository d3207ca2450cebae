add_feature(ui/usage
    SOURCES
        videodelivery.cpp videodelivery.h
    QML
        VideoDeliveryCard.qml
)
