/*
 * Narrows and orders the offered videos for a list to choose from. A new offer, choice or query
 * emits filterChanged, which runs filter(), as a change in the folders store does. Each run
 * rebuilds the whole list through listVideos.
 */
#include "libraryvideolist.h"

#include "storecatalogue.h"
#include "videolibrary.h"

QString ListedVideo::duration() const
{
    const int seconds = std::max(0, video.durationSeconds);
    // The minutes aren't split into hours: 125 seconds give 2:05 and 3725 give 62:05.
    return QString("%1:%2").arg(seconds / 60).arg(seconds % 60, 2, 10, QChar('0'));
}

QList<ListedVideo> listVideos(
    const QList<LibraryVideo> &videos, const QList<VideoFolder> &folders, const QString &query, const QString &chosenId)
{
    QHash<QString, QString> names;
    for (const VideoFolder &folder : folders)
        names[folder.id] = folder.name;
    // An empty query gives no words, and all_of holds over none, so the whole offer is listed.
    const QStringList words = foldForSearch(query).split(' ', Qt::SkipEmptyParts);
    QList<ListedVideo> listed;
    for (const LibraryVideo &video : videos) {
        const QString folder = names.value(video.folderId);
        const QString text = foldForSearch(folder + ' ' + video.title());
        if (std::ranges::all_of(words, [&text](const QString &word) { return text.contains(word); }))
            listed.append({video.id, video, folder});
    }
    // False sorts before true, which puts the chosen video first. The id settles the order among
    // equal folders and titles.
    std::ranges::sort(listed, {},
        [&chosenId](const ListedVideo &one) { return std::tuple(one.id != chosenId, one.folder, one.video.title(), one.id); });
    return listed;
}

LibraryVideoListState::LibraryVideoListState()
{
    connect(this, &LibraryVideoListState::filterChanged, this, &LibraryVideoListState::filter);
    connect(&shared<VideoFoldersStore>(), &VideoFoldersStore::changed, this, &LibraryVideoListState::filter);
}

void LibraryVideoListState::filter()
{
    m_videos.set(listVideos(m_offered, shared<VideoFoldersStore>().all(), m_query, m_chosenId));
}

#include "moc_libraryvideolist.cpp"
