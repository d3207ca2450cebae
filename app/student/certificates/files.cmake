add_feature(student/certificates
    SOURCES
        certificatesscreen.cpp certificatesscreen.h
    QML
        CertificatesScreen.qml
)
