add_feature(core/certificates
    SOURCES
        certificate.cpp certificate.h
)
