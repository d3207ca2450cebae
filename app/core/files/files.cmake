add_feature(core/files
    SOURCES
        downloads.cpp downloads.h
        replacefile.cpp replacefile.h
)
