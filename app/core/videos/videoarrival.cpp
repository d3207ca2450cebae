/*
 * Waits for an upload's video by looking again whenever the upload queue or the library changes,
 * until look() clears the upload id and so stops itself.
 */
#include "videoarrival.h"

#include "videolibrary.h"

VideoArrival::VideoArrival()
{
    connect(&shared<VideoUploadQueue>(), &VideoUploadQueue::changed, this, &VideoArrival::look);
    connect(&shared<VideoLibraryStore>(), &VideoLibraryStore::changed, this, &VideoArrival::look);
}

void VideoArrival::follow(const QString &uploadId, const QString &videoId)
{
    m_uploadId = uploadId;
    m_videoId = videoId;
    look();
}

VideoUpload VideoArrival::upload() const
{
    return shared<VideoUploadQueue>().find(m_uploadId).value_or(VideoUpload());
}

LibraryVideo VideoArrival::video() const
{
    return shared<VideoLibraryStore>().find(m_videoId).value_or(LibraryVideo());
}

void VideoArrival::look()
{
    if (m_uploadId.isEmpty())
        return;
    const VideoUpload upload = this->upload();
    // Once the upload has left the queue it can't name its video any more, so the id is kept here.
    if (!upload.videoId.isEmpty())
        m_videoId = upload.videoId;
    const LibraryVideo video = this->video();
    const bool isReady = video.status == "ready" && !video.deliveryDeletedAt.isValid();
    // It may leave the queue only when the library has it. In neither of them it has been cancelled.
    const bool isGone = upload.id.isEmpty() && video.id.isEmpty() && shared<VideoLibraryStore>().reading().loaded;
    // Cleared before the signals, so that arrived comes once per follow() and a slot may call
    // follow() again.
    if (isReady || isGone)
        m_uploadId.clear();
    Q_EMIT changed();
    if (isReady)
        Q_EMIT arrived(video);
}

#include "moc_videoarrival.cpp"
