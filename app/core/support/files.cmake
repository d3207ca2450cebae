add_feature(core/support
    SOURCES
        supportticket.cpp supportticket.h
)
