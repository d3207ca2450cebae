/*
 * Offers the library's ready videos that match a folder and a search text. filter() fills the
 * model at the start and whenever a filter or the library changes, while the folders, the chosen
 * video and whether the library is empty are worked out from the stores on each reading. The
 * changed() at its end has those read again.
 */
#include "libraryvideodialog.h"

#include "names.h"
#include "videolibrary.h"

LibraryVideoDialogState::LibraryVideoDialogState()
{
    connect(this, &LibraryVideoDialogState::filterChanged, this, &LibraryVideoDialogState::filter);
    connect(&shared<VideoLibraryStore>(), &VideoLibraryStore::changed, this, &LibraryVideoDialogState::filter);
    // Videos are matched by the folder's id, so a change in the folders needs no new filtering.
    connect(&shared<VideoFoldersStore>(), &VideoFoldersStore::changed, this, &LibraryVideoDialogState::changed);
    filter();
}

QVariantList LibraryVideoDialogState::folders() const
{
    const auto option = [](const QString &text, const QVariant &value) { return QVariantMap{{"text", text}, {"value", value}}; };
    QVariantList folders{option(tr("Todas las carpetas"), {}), option(tr("Sin carpeta"), "")};
    for (const VideoFolder &folder : shared<VideoFoldersStore>().all())
        folders.append(option(folder.name, folder.id));
    return folders;
}

bool LibraryVideoDialogState::libraryEmpty() const
{
    // Leaves the filters out, so a search without results doesn't pass for an empty library.
    return readyVideos(shared<VideoLibraryStore>().all()).isEmpty();
}

PickedLibraryVideo LibraryVideoDialogState::chosen() const
{
    // Looked up in the whole library, so a choice outlasts a filter that hides it.
    const std::optional<LibraryVideo> video = shared<VideoLibraryStore>().find(m_chosenId);
    return video ? picked(*video) : PickedLibraryVideo();
}

PickedLibraryVideo LibraryVideoDialogState::picked(const LibraryVideo &video)
{
    return {video.id, video.title(), std::max(0, video.durationSeconds), video.thumbnailUrl};
}

void LibraryVideoDialogState::filter()
{
    QList<LibraryVideo> videos = readyVideos(shared<VideoLibraryStore>().all());
    // An invalid folder turns the folder test off; a valid one must equal the video's. The query
    // goes through plainLetters() once, each title and file name likewise, and a hit in either is
    // enough.
    videos.removeIf([this, key = plainLetters(m_query)](const LibraryVideo &video) {
        return (m_folder.isValid() && video.folderId != m_folder.toString()) ||
            !(plainLetters(video.title()).contains(key) || plainLetters(video.fileName).contains(key));
    });
    m_videos.set(videos);
    Q_EMIT changed();
}

QList<LibraryVideo> readyVideos(const QList<LibraryVideo> &videos)
{
    QList<LibraryVideo> ready = videos;
    ready.removeIf([](const LibraryVideo &video) { return video.status != "ready" || video.deliveryDeletedAt.isValid(); });
    return ready;
}

#include "moc_libraryvideodialog.cpp"
