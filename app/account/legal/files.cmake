add_feature(account/legal
    SOURCES
        birthdate.cpp birthdate.h
)
