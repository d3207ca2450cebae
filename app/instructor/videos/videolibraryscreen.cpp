/*
 * Backs the video library screen: it merges the folders, the upload queue and the videos of the
 * shared stores into the rows of one open folder, and runs what the person asks for as coroutines
 * under one of three Actions. A store change flows through update(), updateUse(), updateLocks()
 * and showRows(), and each step rebuilds what the next one reads, so a caller may enter further
 * down but must not skip what follows. Deletions come in two halves: a check that emits a
 * question, and a second call that takes the answer back. Locks decide which videos stay.
 */
#include "videolibraryscreen.h"

#include "clock.h"
#include "coursedraftsstore.h"
#include "coursesstore.h"
#include "libraryfolders.h"
#include "outside.h"
#include "snackbars.h"
#include "videochanges.h"
#include "videolibrary.h"
#include "videoprocessing.h"

#include <QCoroFuture>
#include <QtConcurrentRun>

using namespace std::chrono_literals;

namespace {

/// Holds for every library of this run.
struct Sorting {
    QString key = "name"; ///< of LibraryRow
    bool descending = false;
};
// Outlives the screens: the constructor sorts by it, and turning the list writes the new order
// back.
Sorting sorting;

// The least time between two updates that the video and folder stores set off.
constexpr auto updatePause = 100ms;
constexpr char importKey[] = "import"; ///< of the folders' store while an import makes folders

QSet<QString> libraryIds()
{
    QSet<QString> ids;
    for (const LibraryVideo &video : shared<VideoLibraryStore>().all())
        ids.insert(video.id);
    return ids;
}

/// On a thread of its own: a disk in the network takes its time.
Task<FolderImportPlan> readOnThread(QString path)
{
    using Read = std::pair<FolderImportPlan, QString>;
    // A Refusal comes back as the second half of the pair and is thrown again after the await, on
    // the caller's side. An empty text therefore means that the plan is good.
    const auto [plan, failure] = co_await QtConcurrent::run([path]() -> Read {
        try {
            return {readImportFolder(path), {}};
        } catch (const Refusal &refusal) {
            return {{}, refusal.text()};
        }
    });
    if (!failure.isEmpty())
        throw Refusal(failure);
    co_return FolderImportPlan(plan);
}

/// Without those that there is nothing left of.
QStringList videosIn(const QSet<QString> &folders)
{
    QStringList ids;
    for (const LibraryVideo &video : shared<VideoLibraryStore>().all()) {
        if (folders.contains(video.folderId) && !video.deliveryDeletedAt.isValid())
            ids.append(video.id);
    }
    return ids;
}

// Gives the title of an empty LibraryVideo once the store no longer has the video. The loops below
// therefore fetch the name before they await a deletion or a move, so that a failure can still be
// named.
QString titleOf(const QString &videoId)
{
    return shared<VideoLibraryStore>().find(videoId).value_or(LibraryVideo()).title();
}

}

VideoLibraryScreenState::VideoLibraryScreenState()
    : m_rows({
          .tickable = [](const LibraryRow &row) { return row.kind == "video"; },
          .first = [](const LibraryRow &row) { return row.kind != "video"; },
      }),
      m_useLookUp(
          this,
          [this] {
              // Remembers what this run asks for, as videos may arrive before the answer. With 5
              // videos of which 3 are known, 2 are asked for, and a sixth that comes meanwhile
              // stays missing until the next run.
              m_asked = libraryIds() - m_linkedIds;
              return loadVideoUse(m_asked.values());
          },
          [this](const VideoUse &use) {
              // A changed soldIn can lock videos that were read earlier, so it counts as news even
              // when no course came with it.
              const bool isNews = !use.courses.isEmpty() || use.soldIn != m_linked.soldIn;
              m_linked.courses.insert(use.courses);
              m_linked.soldIn = use.soldIn;
              // Videos that no course uses are added too; otherwise they would be asked for again
              // and again.
              m_linkedIds += m_asked;
              if (isNews)
                  updateUse();
              m_pause.start(updatePause); // others may have come meanwhile
          })
{
    // Sorted before the signal is connected, so restoring the order doesn't count as a choice of
    // the person.
    m_rows.sortBy(sorting.key, sorting.descending);
    connect(&m_rows, &ShownList::turned, this, [this] { sorting = {m_rows.sortedBy(), m_rows.isDescending()}; });
    // Videos come in crowds, and each of them changes the store.
    m_pause.setSingleShot(true);
    // The first change updates at once and starts the pause; those during the pause just leave a
    // mark. Changes at 0, 30 and 60 ms make one update at 0 and one at about 100 ms.
    const auto soon = [this] {
        m_isOutdated = true;
        if (!m_pause.isActive())
            update();
    };
    // An update starts the pause again, so this runs once more after it; with nothing missing and
    // nothing outdated the timer then rests.
    connect(&m_pause, &QTimer::timeout, this, [this] {
        readMissingUse();
        if (m_isOutdated)
            update();
    });
    connect(&shared<VideoLibraryStore>(), &VideoLibraryStore::changed, this, soon);
    connect(&shared<VideoFoldersStore>(), &VideoFoldersStore::changed, this, soon);
    // Courses and drafts change what uses a video but not the videos, so they go straight to
    // updateUse() without the pause.
    connect(&shared<CoursesStore>(), &CoursesStore::changed, this, &VideoLibraryScreenState::updateUse);
    connect(&shared<CourseDraftsStore>(), &CourseDraftsStore::changed, this, &VideoLibraryScreenState::updateUse);
    m_uploadsChanged.setSingleShot(true); // an import adds them folder by folder
    // Each change restarts a timer of 0 ms, so a burst within one turn of the event loop ends in a
    // single showUploads().
    connect(&shared<VideoUploadQueue>(), &VideoUploadQueue::changed, &m_uploadsChanged, [this] { m_uploadsChanged.start(0); });
    connect(&m_uploadsChanged, &QTimer::timeout, this, &VideoLibraryScreenState::showUploads);
    runDetached(reconcileVideos());
    update();
}

// The videos' reading comes first while it is unfinished or has failed; after that the folders'
// reading speaks for both. So `loaded` is true here only when both stores have loaded.
Reading VideoLibraryScreenState::reading() const
{
    const Reading videos = shared<VideoLibraryStore>().reading();
    return videos.loaded && videos.failure().isEmpty() ? shared<VideoFoldersStore>().reading() : videos;
}

void VideoLibraryScreenState::reload()
{
    shared<VideoLibraryStore>().reload();
    shared<VideoFoldersStore>().reload();
}

void VideoLibraryScreenState::update()
{
    // Cleared before the work, so a change that arrives from here on marks the screen as outdated
    // again.
    m_isOutdated = false;
    m_pause.start(updatePause);
    updateUse();
}

/// After the videos are on screen: for thousands of them these are many calls.
void VideoLibraryScreenState::readMissingUse()
{
    // Asks whether every id of the library is known, not whether both sets are equal: ids of
    // deleted videos may linger in m_linkedIds without causing another call. While a run is busy
    // nothing starts; its result starts the pause, which leads back here.
    if (shared<VideoLibraryStore>().reading().loaded && !m_useLookUp.reading().busy && !m_linkedIds.contains(libraryIds()))
        m_useLookUp.run();
}

void VideoLibraryScreenState::updateUse()
{
    // Starts from a fresh copy each time, because readContents() takes links out and puts others
    // in. Working on m_linked itself would keep courses whose contents have since dropped the
    // video.
    m_use = m_linked;
    readContents(m_use, shared<CoursesStore>().all(), shared<CourseDraftsStore>().all(), libraryIds());
    updateLocks();
}

void VideoLibraryScreenState::updateLocks()
{
    // Locks are worked out for the whole library, as deletions and folder trees reach beyond the
    // open folder; rows are built just for the videos in it.
    m_locks = videoLocks(m_use, shared<CoursesStore>().all());
    m_videoRows.clear();
    for (const LibraryVideo &video : shared<VideoLibraryStore>().all()) {
        if (video.folderId == m_folderId)
            m_videoRows.append(rowOf(video, m_locks.value(video.id)));
    }
    showRows();
}

/// Those that go into the open folder, the newest first. The top also has those whose folder is gone.
QList<VideoUpload> VideoLibraryScreenState::uploadsHere() const
{
    QSet<QString> elsewhere;
    for (const VideoFolder &folder : shared<VideoFoldersStore>().all())
        elsewhere.insert(folder.id);
    QList<VideoUpload> uploads = shared<VideoUploadQueue>().all();
    uploads.removeIf([&](const VideoUpload &upload) {
        // Inside a folder just its own uploads stay. At the top, an upload for folder "b" is
        // dropped as long as the store has "b", and shows up here once "b" is gone.
        return upload.folderId != m_folderId && (!m_folderId.isEmpty() || elsewhere.contains(upload.folderId));
    });
    // Stable, so uploads created at the same moment keep the order of the queue.
    std::ranges::stable_sort(uploads, std::greater(), &VideoUpload::createdAt);
    return uploads;
}

void VideoLibraryScreenState::showUploads()
{
    const QList<VideoUpload> uploads = uploadsHere();
    // Compares what changes the set of rows or their notes. The videoId counts because showRows()
    // hides the video's own row once an upload carries its id. If all of it is equal, the rows are
    // updated in place, without a rebuild and without changed().
    const auto isSame = [](const VideoUpload &one, const VideoUpload &other) {
        return std::tie(one.id, one.videoId, one.message) == std::tie(other.id, other.videoId, other.message);
    };
    if (!std::ranges::equal(uploads, m_uploads, isSame))
        return showRows();
    // Only their progress, beside thousands of videos.
    for (const VideoUpload &upload : uploads)
        m_rows.update(rowOf(upload));
}

void VideoLibraryScreenState::showRows()
{
    QList<LibraryRow> rows;
    // Room for some folders and uploads beside the videos; the list grows if there are more.
    rows.reserve(m_videoRows.size() + 16);
    for (const VideoFolder &folder : childFoldersOf(m_folderId))
        rows.append(rowOf(folder));
    QSet<QString> uploading;
    m_uploads = uploadsHere();
    for (const VideoUpload &upload : std::as_const(m_uploads)) {
        rows.append(rowOf(upload));
        // Has the form of a video row's id, so that a video still being uploaded appears once, as
        // its upload, and not a second time as a video.
        uploading.insert("video:" + upload.videoId);
    }
    for (const LibraryRow &row : std::as_const(m_videoRows)) {
        if (!uploading.contains(row.id))
            rows.append(row);
    }
    m_notes = std::ranges::any_of(rows, [](const LibraryRow &row) { return !row.note.isEmpty(); });
    m_rows.set(rows);
    Q_EMIT changed();
}

QStringList VideoLibraryScreenState::path() const
{
    QStringList names{tr("Mis videos")};
    for (const VideoFolder &folder : folderPath(m_folderId))
        names.append(folder.name);
    // Only the top's name is there although a folder is open, so folderPath() found nothing.
    if (names.size() == 1 && !m_folderId.isEmpty())
        names.append("…"); // it has been deleted meanwhile
    return names;
}

void VideoLibraryScreenState::openFolder(const QString &id)
{
    // Takes the path of the folder being left and sets the new one in the same step; afterwards
    // the old id would be lost.
    const QList<VideoFolder> left = folderPath(std::exchange(m_folderId, id));
    m_checking.clearFailure();
    m_readingFolder.clearFailure();
    updateLocks();
    // Finds the folder of the old path that lies directly in the opened one. Going from A › B › C
    // up to A finds B, whose parent is A, so the view can return to B's row. Going down from A to
    // B finds none, and the row is 0.
    const auto above = std::ranges::find(left, id, &VideoFolder::parentId);
    // Read after updateLocks(), as the index must be that of the new folder's rows in their shown
    // order.
    const QList<LibraryRow> rows = m_rows.shown();
    const auto row = above == left.end() ? rows.end() : std::ranges::find(rows, above->id, &LibraryRow::itemId);
    Q_EMIT opened(row == rows.end() ? 0 : int(row - rows.begin()));
}

void VideoLibraryScreenState::reopen(const QString &id)
{
    // Also true for the top, which is open from the start. Unlike openFolder() this emits no
    // opened() and keeps the failures.
    if (folderPath(id).isEmpty())
        return;
    m_folderId = id;
    updateLocks();
}

void VideoLibraryScreenState::goUpTo(int depth)
{
    // Depth counts as path() does, with the top at 0, while folderPath() starts below the top. In
    // A › B › C, depth 2 is index 1 and opens B.
    openFolder(depth == 0 ? QString() : folderPath(m_folderId).value(depth - 1).id);
}

QStringList VideoLibraryScreenState::tickedIds() const
{
    QStringList ids;
    for (const LibraryRow &row : m_rows.tickedRows())
        ids.append(row.itemId);
    return ids;
}

int VideoLibraryScreenState::countTickedLocked() const
{
    return int(std::ranges::count_if(m_rows.tickedRows(), &LibraryRow::isLocked));
}

void VideoLibraryScreenState::createFolder(const QString &name)
{
    act(m_changing, [=, this]() -> Task<> { co_await createVideoFolder(name, m_folderId); });
}

void VideoLibraryScreenState::rename(const LibraryRow &row, const QString &name)
{
    act(m_changing,
        [&] { return row.kind == "folder" ? renameVideoFolder(row.itemId, name) : renameLibraryVideo(row.itemId, name); });
}

// Walks the tree depth first with a stack, so that each folder is followed by its subfolders. With
// A holding A1, and B beside A, the depths come out as 0 for the top, then A 1, A1 2, B 1.
QVariantList VideoLibraryScreenState::targets(const QString &withoutFolder) const
{
    QVariantList targets{QVariantMap{{"id", ""}, {"name", tr("Mis videos")}, {"depth", 0}}};
    struct Place {
        VideoFolder folder;
        int depth;
    };
    QList<Place> left;
    const auto addChildren = [&left](const QString &id, int depth) {
        const QList<VideoFolder> children = childFoldersOf(id);
        // Pushed in reverse, as the last one in is the first one taken.
        for (auto child = children.rbegin(); child != children.rend(); ++child)
            left.append({*child, depth});
    };
    addChildren({}, 1);
    while (!left.isEmpty()) {
        const Place next = left.takeLast();
        // Skipped before its children are pushed, which leaves out its whole subtree: a folder
        // can't move into itself or below itself.
        if (next.folder.id == withoutFolder)
            continue;
        targets.append(QVariantMap{{"id", next.folder.id}, {"name", next.folder.name}, {"depth", next.depth}});
        addChildren(next.folder.id, next.depth + 1);
    }
    return targets;
}

void VideoLibraryScreenState::moveFolder(const QString &id, const QString &target)
{
    act(m_changing, [&] { return moveVideoFolder(id, target); });
}

void VideoLibraryScreenState::moveVideos(const QStringList &ids, const QString &target)
{
    act(m_changing, [&] { return shiftVideos(ids, target); });
}

// Moves one video after the other. When note() throws, the loop ends there and the ticks stay, so
// the person can try again with the same selection.
Task<> VideoLibraryScreenState::shiftVideos(QStringList ids, QString target)
{
    QStringList failures;
    for (const QString &id : ids) {
        const QString name = titleOf(id);
        try {
            co_await whileShown(moveLibraryVideo(id, target));
        } catch (const std::exception &error) {
            note(name, error, failures);
        }
    }
    m_rows.untickAll();
    if (failures.isEmpty())
        snackBars().show(tr("%n videos movidos.", "", int(ids.size())), SnackBars::Success);
    else
        Q_EMIT endedInPart(tr("Se movieron %1 de %2 videos.").arg(ids.size() - failures.size()).arg(ids.size()), failures, {});
}

/// All places that may use a video, as they are now. Without any of them nothing may be deleted.
Task<> VideoLibraryScreenState::readUse()
{
    bool isRead = true;
    try {
        Task<> courses = shared<CoursesStore>().load();
        // Fixed before the await, so that m_linkedIds names just the videos that were asked about.
        // One that arrives meanwhile counts as unknown and is read later.
        const QSet<QString> ids = libraryIds();
        // Replaces the earlier links instead of adding to them, so a course that has let go of a
        // video no longer holds it.
        m_linked = co_await whileShown(loadVideoUse(ids.values()));
        m_linkedIds = ids;
        co_await whileShown(std::move(courses));
        // The load may end without an exception and still leave a failure in the store, so the
        // store is asked as well.
        isRead = shared<CoursesStore>().reading().loaded && shared<CoursesStore>().failure().isEmpty();
    } catch (const std::exception &) {
        isRead = false;
    }
    // Any failure ends in the same refusal, thrown before checkVideos() asks its question and
    // before removeFolder() touches a video.
    if (!isRead)
        throw Refusal(tr("No se pudo verificar qué videos están en cursos publicados; no se eliminó ninguno."));
    updateUse();
}

void VideoLibraryScreenState::checkDeletion(const QStringList &videoIds)
{
    m_readingFolder.clearFailure();
    // checkVideos() takes the ids by value, so its own copy lasts across its awaits.
    act(m_checking, [&] { return checkVideos(videoIds); });
}

Task<> VideoLibraryScreenState::checkVideos(QStringList ids)
{
    // Fills m_locks afresh through updateUse(); the loop below relies on that.
    co_await readUse();
    VideoDeletion deletion;
    // Splits the videos in two: locked ones become text for reading, the others go into ids and
    // names at the same index. Of 3 videos with 1 locked, count() is 2 and `locked` has 1 entry.
    for (const QString &id : ids) {
        const QString name = titleOf(id);
        if (const VideoLock lock = m_locks.value(id)) {
            deletion.locked.append((ids.size() == 1 ? tr("\"%1\" está en uso en %2.") : tr("%1: en %2")).arg(name, lock.where()));
            deletion.ofInstitution |= lock.ofInstitution();
            continue;
        }
        deletion.ids.append(id);
        deletion.names.append(name);
    }
    // Needs the finished list, as stepsWith() words its lines differently for a single video.
    deletion.inSteps = stepsWith(deletion.ids);
    Q_EMIT deletionChecked(deletion);
}

void VideoLibraryScreenState::say(const QString &progress)
{
    m_progress = progress;
    Q_EMIT changed();
}

/// Without the service the others would fail as well, each after a long wait: then all of it ends, and can be tried again.
/// A service in trouble may be so with one video alone, unless it was with the last one too.
void VideoLibraryScreenState::note(const QString &name, const std::exception &error, QStringList &failures, bool wasOutage)
{
    // Three outcomes: an error that isn't a BackendError, or a first outage, is listed and the
    // caller goes on; a lost connection, or an outage right after another, is thrown and ends the
    // caller's loop.
    const auto *answer = dynamic_cast<const BackendError *>(&error);
    if (!answer || (answer->kind != BackendError::Kind::Connection && !(wasOutage && answer->isOutage()))) {
        failures.append(name + ": " + errorUserText(error));
        return;
    }
    // The exception carries only the last error, so what failed before it is reported first.
    if (!failures.isEmpty())
        Q_EMIT endedInPart(errorUserText(error), failures, {});
    throw BackendError(*answer);
}

/// Gives what could not be deleted, for reading; `left` gets their ids.
Task<QStringList> VideoLibraryScreenState::deleteEach(QStringList ids, QStringList *left)
{
    QStringList failures;
    bool wasOutage = false;
    for (int i = 0; i < ids.size(); ++i) {
        say(tr("Eliminando videos (%1 de %2)…").arg(i + 1).arg(ids.size()));
        const QString name = titleOf(ids[i]);
        try {
            co_await whileShown(deleteVideoWithItsSteps(ids[i]));
            wasOutage = false;
        } catch (const std::exception &error) {
            const auto *answer = dynamic_cast<const BackendError *>(&error);
            // Hands note() whether the previous video met an outage and stores whether this one
            // did. An outage at video 3 is listed and one at video 4 ends the run, but a success
            // or another kind of error between them starts the count anew.
            note(name, error, failures, std::exchange(wasOutage, answer && answer->isOutage()));
            // Reached only when note() returns, so `left` and the failures grow together.
            left->append(ids[i]);
        }
    }
    co_return failures;
}

void VideoLibraryScreenState::deleteVideos(const VideoDeletion &deletion)
{
    act(m_changing, [&] { return removeVideos(deletion); });
}

Task<> VideoLibraryScreenState::removeVideos(VideoDeletion deletion)
{
    QStringList left;
    const QStringList failures = co_await deleteEach(deletion.ids, &left);
    m_rows.untickAll();
    // With 5 videos chosen, 1 locked and 1 of the other 4 failing, `deleted` is 3 and the text
    // says 3 of 5; the failure and the locked one are listed separately.
    const int deleted = deletion.count() - int(left.size());
    if (failures.isEmpty() && deletion.locked.isEmpty())
        snackBars().show(tr("%n videos eliminados.", "", deleted), SnackBars::Success);
    else
        Q_EMIT endedInPart(tr("Se eliminaron %1 de %2 videos.").arg(deleted).arg(deletion.count() + deletion.locked.size()),
            failures, deletion.locked);
}

void VideoLibraryScreenState::checkFolderDeletion(const QString &id)
{
    m_readingFolder.clearFailure();
    act(m_checking, [&]() -> Task<> {
        // An import may still add folders and uploads to this tree, so the counts below would not
        // hold.
        if (importing())
            throw Refusal(tr("Hay una importación armando carpetas. Esperá a que termine para eliminar."));
        const QSet<QString> tree = folderTree(id);
        // Uploads that have failed don't block the deletion, as nothing more arrives from them.
        const int arriving = int(std::ranges::count_if(shared<VideoUploadQueue>().all(),
            [&tree](const VideoUpload &upload) { return upload.state != "error" && tree.contains(upload.folderId); }));
        if (arriving > 0)
            throw Refusal(
                tr("Hay %n subidas en curso hacia esta carpeta. Esperá a que terminen o cancelalas antes de eliminarla.", "",
                    arriving));
        const VideoFolder folder = shared<VideoFoldersStore>().find(id).value_or(VideoFolder());
        Q_EMIT folderDeletionChecked({
            .folderId = id,
            .name = folder.name,
            .subfolderCount = int(tree.size()) - 1,
            .videoCount = int(videosIn(tree).size()),
            .inSteps = stepsWith(videosIn(tree)),
            .destination = folderPathText(folder.parentId),
        });
        // Nothing is awaited here, but co_return makes the lambda a coroutine, so the refusals
        // above travel in its Task like any other failure.
        co_return;
    });
}

void VideoLibraryScreenState::deleteFolder(const FolderDeletion &deletion, bool withVideos)
{
    act(m_changing, [&] { return removeFolder(deletion, withVideos); });
}

// Empties the folder before deleting it: videos without a lock are deleted if the person chose so,
// and the rest move to the parent folder. Of 5 videos with 1 locked and 1 failing to delete, 3 are
// deleted and 2 are to be moved.
Task<> VideoLibraryScreenState::removeFolder(FolderDeletion deletion, bool withVideos)
{
    // The tree and the parent are read now, because the store can't give them once the folder is
    // gone.
    const QSet<QString> tree = folderTree(deletion.folderId);
    const QString parent = shared<VideoFoldersStore>().find(deletion.folderId).value_or(VideoFolder()).parentId;
    say(deletion.videoCount > 0 ? tr("Preparando…") : QString());
    // The locks may have changed since the question was asked. When everything is moved they don't
    // matter, and the reading is spared.
    if (withVideos && deletion.videoCount > 0)
        co_await readUse();
    QStringList staying, going;
    for (const QString &id : videosIn(tree))
        (withVideos && !m_locks.contains(id) ? going : staying).append(id);
    const int count = int(going.size());
    // Videos that could not be deleted join `staying`, so the loop below moves them out with the
    // locked ones.
    QStringList failures = co_await deleteEach(going, &staying);
    // Counted before the moves add their own failures to the same list.
    const int deleted = count - int(failures.size());

    int moved = 0;
    for (int i = 0; i < staying.size(); ++i) {
        say(tr("Moviendo videos (%1 de %2)…").arg(i + 1).arg(staying.size()));
        const QString name = titleOf(staying[i]);
        try {
            co_await whileShown(moveLibraryVideo(staying[i], parent));
            ++moved;
        } catch (const std::exception &error) {
            // Without a title there is nothing to name, so the failure is neither listed nor able
            // to end the run.
            if (!name.isEmpty())
                note(name, error, failures);
        }
    }
    // Comes after the videos: if note() throws above, this isn't reached and the folder stays.
    co_await whileShown(deleteVideoFolder(deletion.folderId));
    // The open folder may be the deleted one or any below it. An empty parent opens the top.
    if (tree.contains(m_folderId))
        openFolder(parent);

    QStringList parts{tr("Carpeta \"%1\" eliminada.").arg(deletion.name)};
    if (deleted > 0)
        parts.append(tr("%n videos eliminados.", "", deleted));
    if (moved > 0)
        parts.append(tr("%n videos movidos a \"%1\".", "", moved).arg(deletion.destination));
    if (failures.isEmpty())
        snackBars().show({.text = parts.join(' '), .look = SnackBar::Success, .duration = 6s});
    else
        Q_EMIT endedInPart(parts.join(' '), failures, {});
}

QStringList VideoLibraryScreenState::uploadFailures() const
{
    QStringList failures;
    for (const VideoUpload &upload : shared<VideoUploadQueue>().all()) {
        if (upload.state == "error")
            failures.append(folderPathText(upload.folderId) + " › " + upload.fileName + ": " + upload.message);
    }
    return failures;
}

void VideoLibraryScreenState::uploadVideos()
{
    m_readingFolder.clearFailure();
    act(m_checking, [this] { return pickVideos(); });
}

Task<> VideoLibraryScreenState::pickVideos()
{
    // Taken before the dialog opens, so the videos go where the person asked for it, whatever
    // folder is open afterwards. readFolder() does the same.
    const QString folderId = m_folderId;
    const QStringList paths =
        co_await choice(m_checking, outside().pickFiles(tr("Subir videos"), {tr("Videos (%1)").arg("*.mp4 *.mov *.webm")}));
    QList<LocalVideo> videos;
    for (const QString &path : paths)
        videos.append(localVideo(path));
    if (!videos.isEmpty())
        shared<VideoUploadQueue>().enqueue(videos, folderId);
}

void VideoLibraryScreenState::pickFolder()
{
    m_checking.clearFailure();
    act(m_readingFolder, [this] { return readFolder(); });
}

Task<> VideoLibraryScreenState::readFolder()
{
    const QString target = m_folderId;
    const QString path = co_await choice(m_readingFolder, outside().pickFolder(tr("Elegí la carpeta a importar")));
    if (path.isEmpty())
        co_return;
    FolderImportPlan plan = co_await whileShown(readOnThread(path));
    // Without the library everything would look new.
    if (!reading().loaded)
        throw Refusal(tr("Tu biblioteca todavía no se pudo leer. Reintentá en un momento."));
    plan.targetId = target;
    plan.target = folderPathText(target);
    Q_EMIT importRead(withoutKnownVideos(plan, Clock::now()));
}

/// Goes on when the screen is left.
Task<> VideoLibraryScreenState::runImport(FolderImportPlan plan, QPointer<VideoLibraryScreenState> screen)
{
    // The mark is in the shared store and not in the screen, so it also keeps a second library
    // screen from importing, and importing() sees it. The local holds it until the coroutine ends.
    const InFlight importing = shared<VideoFoldersStore>().begin(importKey);
    if (!importing)
        throw Refusal(tr("Ya hay una importación armándose. Esperá a que termine."));
    co_await importFolder(plan, [screen](int made, int of) {
        // The QPointer is null once the screen is destroyed; the import then goes on without
        // telling its progress.
        if (screen)
            screen->say(tr("Creando carpetas (%1 de %2)…").arg(made).arg(of));
    });
    snackBars().show({.text = plan.videoCount() > 0
            ? tr("%n videos en la cola. Se suben de a uno; dejá la app abierta hasta que termine.", "", plan.videoCount())
            : tr("Carpetas creadas. No había videos nuevos para subir."),
        .duration = 6s});
}

void VideoLibraryScreenState::import(const FolderImportPlan &plan)
{
    act(m_changing, [&] { return runImport(plan, this); });
}

bool VideoLibraryScreenState::importing() const
{
    return shared<VideoFoldersStore>().isInFlight(importKey);
}

LibraryVideo VideoLibraryScreenState::video(const QString &id) const
{
    return shared<VideoLibraryStore>().find(id).value_or(LibraryVideo());
}

// Courses that the store doesn't have are left out here; otherCoursesOf() counts them.
QList<Course> VideoLibraryScreenState::coursesWith(const QString &videoId) const
{
    QList<Course> courses;
    for (const QString &id : m_use.courses.value(videoId)) {
        if (const std::optional<Course> course = shared<CoursesStore>().find(id))
            courses.append(*course);
    }
    std::ranges::sort(
        courses, [](const QString &one, const QString &other) { return compareNatural(one, other) < 0; }, &Course::name);
    return courses;
}

QStringList VideoLibraryScreenState::stepsWith(const QStringList &videoIds) const
{
    QStringList steps;
    for (const QString &id : videoIds) {
        if (m_locks.contains(id)) // it stays
            continue;
        for (const Course &course : coursesWith(id)) {
            // One video gets its exact chapters and steps; several get a line per video and
            // course, to keep the list short. The size is that of the whole list, locked ones
            // included.
            if (videoIds.size() == 1)
                steps += placesOf(id, course);
            else
                steps.append(tr("%1: en «%2»").arg(titleOf(id), course.name));
        }
    }
    return steps;
}

QVariantList VideoLibraryScreenState::coursesOf(const QString &videoId) const
{
    QVariantList shown;
    for (const Course &course : coursesWith(videoId))
        shown.append(QVariantMap{{"name", course.name}, {"institution", course.institutionName}});
    return shown;
}

int VideoLibraryScreenState::otherCoursesOf(const QString &videoId) const
{
    // What remains are courses the person can't see: with 4 that use the video and 3 found in the
    // store, this is 1.
    return int(m_use.courses.value(videoId).size() - coursesWith(videoId).size());
}

#include "moc_videolibraryscreen.cpp"
