add_feature(shell/home
    SOURCES
        homeshell.cpp homeshell.h
        postloginrouter.cpp postloginrouter.h
        sections.cpp sections.h
        sidebar.cpp sidebar.h
        sidebarmenus.cpp sidebarmenus.h
    QML
        AccountMenu.qml
        ComingSectionScreen.qml
        HeaderChooser.qml
        HomeShellView.qml
        HomeSidebar.qml
        HomeTopBar.qml
        InstitutionChooser.qml
        LeaveQuestion.qml
        ListMemory.qml
        PostLoginRouter.qml
        RoleChooser.qml
        SectionArea.qml
        SidebarButton.qml
        SidebarEntry.qml
        StorageBar.qml
        StorageDetailsDialog.qml
        StorageQuotaPanel.qml
        StorageShare.qml
        TextSizeButton.qml
)
