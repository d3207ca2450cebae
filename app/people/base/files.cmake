add_feature(people/base
    SOURCES
        contacteditor.cpp contacteditor.h
        contactinvitation.cpp contactinvitation.h
        institutionstudents.cpp institutionstudents.h
        studentcredentials.cpp studentcredentials.h
        userbasescreen.cpp userbasescreen.h
    QML
        ContactEditorDialog.qml
        InstitutionStudentsPanel.qml
        PeopleTable.qml
        StudentCredentialsDialog.qml
        UserBaseScreen.qml
)
