#pragma once

#include "httpclient.h"

#include <QFileInfo>
#include <chrono>

struct NewVideo {
    QString fileName;
    qint64 size = 0;
    QString folderId; ///< empty at the top of the library
    QString courseId; ///< the course that will show it, if that is known
};

/// A new row of the library, and where its bytes go.
struct VideoUploadGrant {
    QString videoId;
    QString deliveryId; ///< with the host below, the address of its thumbnail
    QString deliveryHost;
    QUrl endpoint;
    QList<std::pair<QByteArray, QByteArray>> authorization; ///< headers
};

Task<VideoUploadGrant> requestVideoUpload(NewVideo video);

/// How much goes up at a time, and how long an upload waits after its first failure.
struct UploadPace {
    qint64 piece = 16 << 20;
    std::chrono::milliseconds pause{1000};
};

/// One video's way to the video service, in pieces (TUS 1.0.0).
struct VideoTransfer {
    /// The file as it was when its size was announced.
    VideoTransfer(const QFileInfo &file, const VideoUploadGrant &grant, const UploadPace &pace = {});

    /// The file is no longer the one that the upload began with.
    bool hasChanged() const;

    const QString path;
    const qint64 size;
    const QDateTime changedAt;
    const VideoUploadGrant grant;
    const UploadPace pace;
    QUrl url; ///< empty until the service knows of the upload
    qint64 offset = 0; ///< what it has for certain
};

/// Sends what the service still lacks. After a lost connection the same transfer can be sent again and goes on there.
Task<> sendVideo(std::shared_ptr<VideoTransfer> upload, Transfer transfer);
