add_feature(institution/certificates
    SOURCES
        certificatetemplate.cpp certificatetemplate.h
        givencertificates.cpp givencertificates.h
    QML
        CertificateTemplateCard.qml
        GivenCertificatesScreen.qml
)
