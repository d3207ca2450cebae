#pragma once

#include "libraryvideo.h"
#include "videouploadqueue.h"
#include "videouse.h"

/// A line of the library: a folder, an upload or a video.
struct LibraryRow {
    Q_GADGET
    QML_VALUE_TYPE(libraryRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString kind MEMBER kind)
    Q_PROPERTY(QString itemId MEMBER itemId)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString note MEMBER note)
    Q_PROPERTY(QString extension MEMBER extension)
    Q_PROPERTY(QString status MEMBER status)
    Q_PROPERTY(int progress MEMBER progress)
    Q_PROPERTY(VideoLock lock MEMBER lock)
    Q_PROPERTY(bool locked READ isLocked)
    Q_PROPERTY(bool playable READ isPlayable)
    Q_PROPERTY(QDateTime createdAt MEMBER createdAt)
    Q_PROPERTY(QString date READ date)

public:
    QString id; ///< of the line
    QString kind; ///< folder, upload or video
    QString itemId;
    QString name;
    QString note; ///< why something went wrong
    QString extension;
    QString status; ///< an upload's state, a video's status, or unavailable
    int progress = 0;
    VideoLock lock;
    QDateTime createdAt;

    bool isLocked() const { return bool(lock); }
    bool isPlayable() const { return kind == "video" && status == "ready"; }
    QString date() const;

    bool operator==(const LibraryRow &) const = default;
};

LibraryRow rowOf(const VideoFolder &folder);
LibraryRow rowOf(const VideoUpload &upload);
LibraryRow rowOf(const LibraryVideo &video, const VideoLock &lock);
