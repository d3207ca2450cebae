add_feature(core/plans
    SOURCES
        billing.cpp billing.h
        institutionusagestore.cpp institutionusagestore.h
        permissions.cpp permissions.h
        plancodes.h
        planlimiterror.cpp planlimiterror.h
        platformplan.cpp platformplan.h
        platformplancatalogue.cpp platformplancatalogue.h
)
