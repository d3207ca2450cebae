add_feature(student/certificates
    SOURCES
        certificatesscreen.cpp certificatesscreen.h
        openedcertificate.cpp openedcertificate.h
    QML
        CertificateCard.qml
        CertificatesScreen.qml
)
