add_feature(core/stores
    SOURCES
        begunwork.cpp begunwork.h
        fields.cpp fields.h
        lookup.cpp lookup.h
        unfinishedact.cpp unfinishedact.h
        userlist.cpp userlist.h
        userstore.cpp userstore.h
)
