#pragma once

#include "task.h"

#include <QDateTime>
#include <QQmlEngine>
#include <optional>

/// The cloud drive that an instructor has connected. The backend copies one of its folders into their resources.
struct OneDriveConnection {
    Q_GADGET
    QML_VALUE_TYPE(oneDriveConnection)
    Q_PROPERTY(QString account MEMBER account)
    Q_PROPERTY(QString folder MEMBER folder)
    Q_PROPERTY(bool hasFolder READ hasFolder)
    Q_PROPERTY(bool needsReconnect MEMBER needsReconnect)
    Q_PROPERTY(QString failure MEMBER failure)

public:
    QString account;
    QString folderId; ///< empty until one is chosen
    QString folder;
    bool needsReconnect = false;
    QDateTime connectedAt;
    QDateTime syncedAt;
    QDateTime requestedAt; ///< valid while a synchronisation that was asked for isn't done
    QString failure; ///< of the last synchronisation

    bool hasFolder() const { return !folderId.isEmpty(); }
    bool operator==(const OneDriveConnection &) const = default;
};

/// A file of that folder that isn't copied, or not yet.
struct OneDriveItem {
    QString name;
    qint64 size = 0;
    QString state;

    bool isUnderWay() const { return state == "pending" || state == "copying"; }
    bool isSkipped() const;
    bool operator==(const OneDriveItem &) const = default;
};

struct OneDriveStatus {
    std::optional<OneDriveConnection> connection;
    QList<OneDriveItem> items;

    bool isSyncing() const;
    bool operator==(const OneDriveStatus &) const = default;
};

struct OneDriveFolder {
    Q_GADGET
    QML_VALUE_TYPE(oneDriveFolder)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(int children MEMBER children)

public:
    QString id;
    QString name;
    int children = 0;

    bool operator==(const OneDriveFolder &) const = default;
};

struct OneDriveListing {
    OneDriveFolder folder;
    bool isTop = false;
    QList<OneDriveFolder> folders;
    int fileCount = 0;
    bool isCut = false; ///< there are more folders
};

Task<std::optional<OneDriveConnection>> loadOneDriveConnection();
Task<OneDriveStatus> loadOneDriveStatus();

// What fails here is said by oneDriveErrorText().

/// The page on which the person signs in.
Task<QUrl> startOneDriveSignIn();
/// Without a folder it is the top of the drive.
Task<OneDriveListing> listOneDriveFolder(QString folderId);
/// Does something: set_root, sync or disconnect.
Task<> changeOneDrive(QString action, QString folderId = {});

QString oneDriveErrorText(const std::exception &error);
