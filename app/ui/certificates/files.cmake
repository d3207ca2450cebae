add_feature(ui/certificates
    SOURCES
        productcertificate.cpp productcertificate.h
    QML
        ProductCertificateDialog.qml
        ProductCertificateSettings.qml
)
