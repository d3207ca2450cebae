add_feature(operator/users
    SOURCES
        operatoruser.cpp operatoruser.h
)
