add_feature(core/plans
    SOURCES
        institutionusagestore.cpp institutionusagestore.h
        permissions.cpp permissions.h
        plancodes.h
        planlimiterror.cpp planlimiterror.h
        platformplan.cpp platformplan.h
        platformplancatalogue.cpp platformplancatalogue.h
)
