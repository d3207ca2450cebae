add_feature(core/plans
    SOURCES
        institutionfeaturesstore.cpp institutionfeaturesstore.h
        institutionusagestore.cpp institutionusagestore.h
        permissions.cpp permissions.h
        plancodes.h
        platformplan.cpp platformplan.h
        platformplancatalogue.cpp platformplancatalogue.h
)
