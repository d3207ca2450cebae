add_feature(core/institutions
    SOURCES
        memberships.cpp memberships.h
)
