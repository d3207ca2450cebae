#pragma once

#include "shared.h"

#include <QQmlEngine>

/// Addresses that open a message about a product, ready to send.
QUrl buildShareEmailUrl(const QString &link, const QString &productName);
QUrl buildWhatsAppShareUrl(const QString &link, const QString &productName);

/// What a share sheet can do with a link.
class Sharing : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    static Sharing *create(QQmlEngine *, QJSEngine *) { return &shared<Sharing>(); }

    Q_INVOKABLE void copy(const QString &link);
    Q_INVOKABLE void sendByWhatsApp(const QString &link, const QString &productName);
    Q_INVOKABLE void sendByEmail(const QString &link, const QString &productName);

    /// Writes to somebody whose phone number it is.
    Q_INVOKABLE void openChat(const QString &phone);

private:
    friend Sharing &shared<Sharing>();
    Sharing() = default;
};
