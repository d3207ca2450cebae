#pragma once

#include <QDateTime>
#include <QJsonObject>
#include <QQmlEngine>

/// A video of an instructor's library, as a row of `videos` has it.
struct LibraryVideo {
    Q_GADGET
    QML_VALUE_TYPE(libraryVideo)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString folderId MEMBER folderId)
    Q_PROPERTY(QString fileName MEMBER fileName)
    Q_PROPERTY(QString title READ title)
    Q_PROPERTY(QString status MEMBER status)
    Q_PROPERTY(QString errorMessage MEMBER errorMessage)
    Q_PROPERTY(QString thumbnailUrl MEMBER thumbnailUrl)
    Q_PROPERTY(int durationSeconds MEMBER durationSeconds)
    Q_PROPERTY(qint64 fileSizeBytes MEMBER fileSizeBytes)
    Q_PROPERTY(QDateTime deliveryDeletedAt MEMBER deliveryDeletedAt)
    Q_PROPERTY(QDateTime createdAt MEMBER createdAt)

public:
    QString id;
    QString instructorId;
    QString folderId; ///< empty at the top of the library
    QString fileName;
    QString displayName;
    QString status; ///< pending_upload, uploading, processing, ready, failed or archived
    QString errorMessage;
    QString thumbnailUrl;
    int durationSeconds = -1; ///< -1 while unknown
    qint64 fileSizeBytes = -1; ///< -1 while unknown
    QDateTime deliveryDeletedAt; ///< valid once there is nothing left to play
    QDateTime createdAt;
    QDateTime updatedAt;

    QString title() const { return displayName.isEmpty() ? fileName : displayName; }
    bool operator==(const LibraryVideo &) const = default;
};

LibraryVideo parseLibraryVideo(const QJsonObject &row);

struct VideoFolder {
    Q_GADGET
    QML_VALUE_TYPE(videoFolder)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)

public:
    QString id;
    QString parentId; ///< empty at the top of the library
    QString name;
    QDateTime createdAt;

    bool operator==(const VideoFolder &) const = default;
};

VideoFolder parseVideoFolder(const QJsonObject &row);
