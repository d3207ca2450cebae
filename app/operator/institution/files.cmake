add_feature(operator/institution
    SOURCES
        institutionadmins.cpp institutionadmins.h
        institutionprofile.cpp institutionprofile.h
        institutionscreen.cpp institutionscreen.h
    QML
        AssignAdminDialog.qml
        InstitutionAdminsTab.qml
        InstitutionProfileTab.qml
        InstitutionScreen.qml
)
