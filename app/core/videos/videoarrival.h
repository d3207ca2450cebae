#pragma once

#include "libraryvideo.h"
#include "screenstate.h"
#include "videouploadqueue.h"

/// Follows one upload until its video can be played, for a form that waits for it.
class VideoArrival : public FlowOwner {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(VideoUpload upload READ upload NOTIFY changed)
    Q_PROPERTY(LibraryVideo video READ video NOTIFY changed)

public:
    VideoArrival();

    QString uploadId() const { return m_uploadId; }
    /// Who knows its video already goes on following it after the upload has ended.
    void follow(const QString &uploadId, const QString &videoId = {});
    const QString &videoId() const { return m_videoId; }

    VideoUpload upload() const; ///< without an id once it has left the queue
    LibraryVideo video() const; ///< without an id while the library doesn't show it

Q_SIGNALS:
    void arrived(const LibraryVideo &video);

private:
    void look();

    QString m_uploadId;
    QString m_videoId;
};
