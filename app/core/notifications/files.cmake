add_feature(core/notifications
    SOURCES
        notificationsstore.cpp notificationsstore.h
)
