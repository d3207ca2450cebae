add_feature(core
    SOURCES
        applocalecontroller.cpp applocalecontroller.h
        applog.cpp applog.h
        clock.cpp clock.h
        config.cpp config.h
        datafolder.cpp datafolder.h
        fontscalestore.cpp fontscalestore.h
        preferences.cpp preferences.h
        rows.h
        screenstate.cpp screenstate.h
        shared.cpp shared.h
        task.h
)
