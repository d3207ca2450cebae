add_feature(people/base
    SOURCES
        contacteditor.cpp contacteditor.h
        contactinvitation.cpp contactinvitation.h
        studentcredentials.cpp studentcredentials.h
        userbasescreen.cpp userbasescreen.h
    QML
        ContactEditorDialog.qml
        StudentCredentialsDialog.qml
        UserBaseScreen.qml
)
