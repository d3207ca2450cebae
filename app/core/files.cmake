add_feature(core
    SOURCES
        rows.h
        screenstate.cpp screenstate.h
        shared.cpp shared.h
        task.h
)
