add_feature(institution/settings
    SOURCES
        institutionlogo.cpp institutionlogo.h
        institutionplan.cpp institutionplan.h
        institutionsettings.cpp institutionsettings.h
        logocrop.cpp logocrop.h
    QML
        InstitutionLogoSlot.qml
        InstitutionPlanCard.qml
        InstitutionSettingsScreen.qml
        LogoCropArea.qml
        LogoCropDialog.qml
)
