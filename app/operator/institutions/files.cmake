add_feature(operator/institutions
    SOURCES
        institutionsscreen.cpp institutionsscreen.h
        institutionstatus.cpp institutionstatus.h
        newinstitution.cpp newinstitution.h
    QML
        CloseInstitutionDialog.qml
        CreateInstitutionDialog.qml
        InstitutionStatusActions.qml
        InstitutionStatusTab.qml
        InstitutionsScreen.qml
)
