#pragma once

#include "notificationsstore.h"

#include <QCoreApplication>

/// How a notification of a kind looks.
struct NotificationStyle {
    QString iconName;
    const char *color;

    bool operator==(const NotificationStyle &) const = default;
};

NotificationStyle notificationStyle(const QString &kind);

struct NotificationTexts {
    QString title;
    QString body;

    bool operator==(const NotificationTexts &) const = default;
};

/// What a notification says, in the person's language where its kind and payload allow it.
class NotificationWording {
    Q_DECLARE_TR_FUNCTIONS(NotificationWording)

public:
    static NotificationTexts of(const Notification &notification);
};
