add_feature(core/stores
    SOURCES
        begunwork.cpp begunwork.h
        fields.cpp fields.h
        lookup.cpp lookup.h
        userlist.cpp userlist.h
        userstore.cpp userstore.h
)
