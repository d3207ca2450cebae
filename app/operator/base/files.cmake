add_feature(operator/base
    SOURCES
        institutionservices.cpp institutionservices.h
        operatorguard.cpp operatorguard.h
)
