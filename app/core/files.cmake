add_feature(core
    SOURCES
        applocalecontroller.cpp applocalecontroller.h
        applog.cpp applog.h
        clock.cpp clock.h
        config.cpp config.h
        datafolder.cpp datafolder.h
        dates.cpp dates.h
        fontscalestore.cpp fontscalestore.h
        formrow.cpp formrow.h
        installation.cpp installation.h
        legalconsent.cpp legalconsent.h
        money.cpp money.h
        names.cpp names.h
        numbers.cpp numbers.h
        nextsignal.h
        once.cpp once.h
        preferences.cpp preferences.h
        ratelimit.cpp ratelimit.h
        reading.cpp reading.h
        rows.h
        screenstate.cpp screenstate.h
        shared.cpp shared.h
        shellnavigation.cpp shellnavigation.h
        shownrows.cpp shownrows.h
        steadylist.cpp steadylist.h
        states.cpp states.h
        storelink.cpp storelink.h
        task.h
        updategate.cpp updategate.h
        whenfinished.h
)
set_source_files_properties(core/installation.cpp PROPERTIES COMPILE_DEFINITIONS TAVELLO_VERSION="${PROJECT_VERSION}")
