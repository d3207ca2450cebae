add_feature(operator/video
    SOURCES
        videodeliveryreport.cpp videodeliveryreport.h
    QML
        VideoDeliveryScreen.qml
)
