add_feature(subjects/certificates
    SOURCES
        certificatepdf.cpp certificatepdf.h
        certificateprogress.cpp certificateprogress.h
        givecertificate.cpp givecertificate.h
        openedcertificate.cpp openedcertificate.h
        productcertificate.cpp productcertificate.h
    QML
        CertificateCard.qml
        CertificateProgressCard.qml
        GiveCertificateDialog.qml
        ProductCertificateDialog.qml
        ProductCertificateSettings.qml
)
