add_feature(shell/notifications
    SOURCES
        contactinvitations.cpp contactinvitations.h
        notificationinbox.cpp notificationinbox.h
        notificationkinds.cpp notificationkinds.h
        platformnotices.cpp platformnotices.h
    QML
        ContactInvitationAcceptDialog.qml
        InvitationCard.qml
        InvitationDialogs.qml
        NoticeIcon.qml
        NoticePreferences.qml
        NotificationBell.qml
        NotificationInboxItem.qml
        NotificationsInboxPanel.qml
        NotificationsPanelScreen.qml
        PanelNotificationItem.qml
        StudentInvitationsPanel.qml
)
