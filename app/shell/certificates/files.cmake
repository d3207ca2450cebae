add_feature(shell/certificates
    SOURCES
        givecertificate.cpp givecertificate.h
        openedcertificate.cpp openedcertificate.h
    QML
        CertificateCard.qml
        GiveCertificateDialog.qml
)
