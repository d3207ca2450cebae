/*
 * Turns folders, uploads and videos into one type of row, so that a single list can hold all
 * three. The prefix in id keeps them apart even when their own ids are equal; itemId has the bare
 * id for actions on the item.
 */
#include "libraryrow.h"

#include "dates.h"

static QString extensionOf(const QString &fileName)
{
    // "clase.final.mp4" gives "MP4"; a name without a dot gives an empty text.
    const qsizetype dot = fileName.lastIndexOf('.');
    return dot < 0 ? QString() : fileName.mid(dot + 1).toUpper();
}

QString LibraryRow::date() const
{
    return formatLocalDateTime(createdAt);
}

LibraryRow rowOf(const VideoFolder &folder)
{
    return {
        .id = "folder:" + folder.id, .kind = "folder", .itemId = folder.id, .name = folder.name, .createdAt = folder.createdAt};
}

LibraryRow rowOf(const VideoUpload &upload)
{
    return {
        .id = "upload:" + upload.id,
        .kind = "upload",
        .itemId = upload.id,
        .name = upload.fileName,
        .note = upload.message,
        .extension = extensionOf(upload.fileName),
        .status = upload.state,
        .progress = upload.progress,
        .createdAt = upload.createdAt,
    };
}

LibraryRow rowOf(const LibraryVideo &video, const VideoLock &lock)
{
    // A deleted delivery outweighs the status, so even a "ready" video shows as "unavailable".
    return {
        .id = "video:" + video.id,
        .kind = "video",
        .itemId = video.id,
        .name = video.title(),
        .note = video.status == "failed" ? video.errorMessage : QString(),
        .extension = extensionOf(video.fileName),
        .status = video.deliveryDeletedAt.isValid() ? "unavailable" : video.status,
        .lock = lock,
        .createdAt = video.createdAt,
    };
}

#include "moc_libraryrow.cpp"
