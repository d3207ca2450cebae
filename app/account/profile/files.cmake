add_feature(account/profile
    SOURCES
        forumnoticeemailpanel.cpp forumnoticeemailpanel.h
        instructorprofileeditor.cpp instructorprofileeditor.h
        ownprofile.cpp ownprofile.h
        personaldatadialog.cpp personaldatadialog.h
        profileimages.cpp profileimages.h
        profilepage.cpp profilepage.h
        rolescard.cpp rolescard.h
    QML
        AccentColorChoice.qml
        AppearanceCard.qml
        BadgeTile.qml
        ChoiceTile.qml
        EditorField.qml
        ForumNoticeEmailPanel.qml
        InstructorNamePreview.qml
        InstructorPublicProfileEditor.qml
        PersonalDataDialog.qml
        PlanBadge.qml
        ProfileCard.qml
        ProfilePage.qml
        ProfilePageSkeleton.qml
        ProfilePhoto.qml
        ReadOnlyField.qml
        RolesCard.qml
        TextSizeCard.qml
)
