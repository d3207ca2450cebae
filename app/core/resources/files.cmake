add_feature(core/resources
    SOURCES
        resourcelibrary.cpp resourcelibrary.h
        resourcestorage.cpp resourcestorage.h
)
