#pragma once

#include <QDateTime>
#include <QJsonObject>

/// A sign-in that the backend granted: the tokens and the account as it was then.
struct Session {
    struct Factor {
        QString id;
        QString friendlyName;
        QString type; ///< totp or phone
        bool verified = false;

        bool operator==(const Factor &) const = default;
    };

    QString accessToken;
    QString refreshToken;
    QDateTime expiresAt;
    QString userId;
    QString email;
    QJsonObject appMetadata;
    QList<Factor> factors;

    bool operator==(const Session &) const = default;
};

Session parseSession(const QJsonObject &answer);
QJsonObject sessionToJson(const Session &session);
