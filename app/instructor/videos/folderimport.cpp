/*
 * Brings a folder of the computer into the video library in three steps. readImportFolder() walks
 * the disk into a plan, withoutKnownVideos() strikes out the files that the library or the upload
 * queue already has, and importFolder() makes the missing folders, deletes abandoned videos and
 * queues the rest. The last two find library ids by path and rely on the plan listing a folder
 * before those in it. targetId has to be set after the first step, which leaves it empty and so
 * means the top of the library.
 */
#include "folderimport.h"

#include "applog.h"
#include "backendclient.h"
#include "libraryfolders.h"
#include "videochanges.h"
#include "videolibrary.h"

#include <QDir>

namespace {

struct Texts {
    Q_DECLARE_TR_FUNCTIONS(FolderImport)
};

void walk(const QString &folder, const QStringList &path, FolderImportPlan &plan)
{
    static const QStringList kinds{"mp4", "mov", "webm"};
    // Added before anything can fail, so an unreadable folder stays in the plan without videos and
    // is still made in the library.
    plan.folders.append({path, {}});
    FolderImportPlan::Folder &here = plan.folders.last();
    const QDir dir(folder);
    if (!dir.isReadable()) {
        plan.unreadable.append(folder);
        return;
    }
    QFileInfoList entries = dir.entryInfoList(QDir::AllEntries | QDir::NoDotAndDotDot | QDir::System);
    entries.removeIf(
        [](const QFileInfo &entry) { return entry.fileName().startsWith('.') || entry.isSymLink() || entry.isJunction(); });
    // Videos are queued in this order, so "Clase 2" goes up before "Clase 10".
    std::ranges::stable_sort(entries,
        [](const QFileInfo &one, const QFileInfo &other) { return compareNatural(one.fileName(), other.fileName()) < 0; });
    // The videos come before the inner folders because walk() appends to plan.folders, which may
    // move its elements and leave the reference here dangling.
    for (const QFileInfo &file : std::as_const(entries)) {
        if (!file.isFile() || !kinds.contains(file.suffix().toLower()))
            continue;
        if (!file.isReadable())
            plan.unreadable.append(file.filePath());
        else if (file.size() > largestVideo)
            plan.tooLarge.append(file.fileName());
        else
            here.videos.append({file.filePath(), file.fileName(), file.size()});
    }
    for (const QFileInfo &inner : std::as_const(entries)) {
        if (inner.isDir())
            walk(inner.filePath(), path + QStringList(inner.fileName()), plan);
    }
}

QString keyOf(const QString &folderId, const QString &fileName)
{
    // The null character keeps folder id and file name apart, so no two different pairs run
    // together into one key. " Intro.MP4" and "intro.mp4" give the same key.
    return folderId + QChar(0) + fileName.trimmed().toLower();
}

Task<QString> requireFolder(QString name, QString parent)
{
    // Of two sibling folders "Clase" and "clase", the second finds what the first has just made,
    // and both end in one library folder.
    QString id = findChildFolderByName(parent, name);
    // The id stays empty when createVideoFolder() finds the same creation under way;
    // importFolder() turns that into a Refusal.
    if (id.isEmpty())
        co_await patiently([&]() -> Task<> { id = co_await createVideoFolder(name, parent); });
    co_return QString(id);
}

}

LocalVideo localVideo(const QString &path)
{
    const QFileInfo file(path);
    if (file.size() > largestVideo) {
        // Exactly 2147483648 bytes still pass. A file of 3221225472 bytes is reported as 3072.0
        // MB.
        throw Refusal(Texts::tr("El archivo \"%1\" supera el límite de 2 GB (tamaño: %2 MB).")
                .arg(file.fileName(), QString::number(double(file.size()) / 1048576, 'f', 1)));
    }
    return {path, file.fileName(), file.size()};
}

int FolderImportPlan::videoCount() const
{
    int count = 0;
    for (const Folder &folder : folders)
        count += int(folder.videos.size());
    return count;
}

qint64 FolderImportPlan::bytes() const
{
    qint64 bytes = 0;
    for (const Folder &folder : folders) {
        for (const LocalVideo &video : folder.videos)
            bytes += video.size;
    }
    return bytes;
}

FolderImportPlan readImportFolder(const QString &path)
{
    const QDir folder(path);
    if (path.isEmpty() || !folder.exists())
        throw Refusal(Texts::tr("No se encontró la carpeta \"%1\".").arg(path));
    // The absolute path gives a real name even for a relative one such as ".".
    const QString name = QDir(folder.absolutePath()).dirName();
    if (name.isEmpty() || folder.isRoot())
        throw Refusal(Texts::tr("Elegí una carpeta, no la raíz de un disco."));
    FolderImportPlan plan;
    walk(folder.absolutePath(), {name}, plan);
    // A plan with nothing but files that are too large or unreadable is returned, so that these
    // can still be told.
    if (plan.videoCount() == 0 && plan.tooLarge.isEmpty() && plan.unreadable.isEmpty())
        throw Refusal(Texts::tr("La carpeta no tiene videos (.mp4, .mov o .webm)."));
    return plan;
}

FolderImportPlan withoutKnownVideos(FolderImportPlan plan, const QDateTime &now)
{
    constexpr qint64 abandonedAfter = 30 * 60;
    QMultiHash<QString, LibraryVideo> library;
    for (const LibraryVideo &video : shared<VideoLibraryStore>().all()) {
        // A video whose delivery was deleted does not count as known, so its file can be uploaded
        // again.
        if (!video.deliveryDeletedAt.isValid())
            library.insert(keyOf(video.folderId, video.fileName), video);
    }
    QSet<QString> queued;
    for (const VideoUpload &upload : shared<VideoUploadQueue>().all()) {
        if (upload.state != "error")
            queued.insert(keyOf(upload.folderId, upload.fileName));
    }

    QHash<QStringList, QString> ids{{QStringList(), plan.targetId}};
    for (FolderImportPlan::Folder &folder : plan.folders) {
        const QStringList above = folder.path.mid(0, folder.path.size() - 1);
        // When the folder above was not found in the library, nothing below it can be there
        // either, and all its videos stay in the plan.
        const QString id = ids.contains(above) ? findChildFolderByName(ids[above], folder.path.last()) : QString();
        if (id.isEmpty())
            continue;
        ids[folder.path] = id;
        folder.videos.removeIf([&](const LocalVideo &file) {
            const QString key = keyOf(id, file.name);
            const QList<LibraryVideo> known = library.values(key);
            // With since given, only videos changed after it count; an invalid since lets any age
            // pass.
            const auto isAny = [&known](const QStringList &states, const QDateTime &since = {}) {
                return std::ranges::any_of(known, [&](const LibraryVideo &video) {
                    return states.contains(video.status) && !(since.isValid() && video.updatedAt <= since);
                });
            };
            const bool isQueued = queued.contains(key);
            // The queue goes first: a file that is still queued counts as under way even if its
            // row already says "processing".
            if (!isQueued && isAny({"ready", "processing", "archived"})) {
                ++plan.alreadyThere;
                return true;
            }
            // An unfinished upload changed 10 minutes ago is left to go on; one unchanged for 40
            // minutes falls through and is replaced.
            if (isQueued || isAny({"pending_upload", "uploading"}, now.addSecs(-abandonedAfter))) {
                ++plan.underWay;
                return true;
            }
            // What is left here is neither finished nor recently active. Failed rows are not put
            // down for deletion, but their file is uploaded again as well.
            for (const LibraryVideo &video : known) {
                if (video.status != "failed")
                    plan.abandoned.append(video.id);
            }
            return false;
        });
    }
    return plan;
}

Task<> importFolder(FolderImportPlan plan, std::function<void(int, int)> progress)
{
    QHash<QStringList, QString> ids{{QStringList(), plan.targetId}};
    int made = 0;
    for (const FolderImportPlan::Folder &folder : plan.folders) {
        const QString parent = ids.value(folder.path.mid(0, folder.path.size() - 1));
        // Told before the work on the folder, so the numbers run from 1 to folderCount(), also for
        // folders that exist already.
        progress(++made, plan.folderCount());
        const QString id = co_await requireFolder(folder.path.last().trimmed(), parent);
        if (id.isEmpty())
            throw Refusal(Texts::tr("No se pudo crear la carpeta \"%1\".").arg(folder.path.join(" / ")));
        ids[folder.path] = id;
    }
    // Comes after all folders are made: if one of them fails, nothing has been deleted yet. A
    // video that can't be deleted does not stop the uploads.
    for (const QString &video : plan.abandoned) {
        try {
            co_await patiently([&video] { return deleteLibraryVideo(video); });
        } catch (const BackendError &error) {
            debugLog("IMPORT", "no se pudo borrar la fila trunca " + video + ": " + error.what());
            if (error.isOutage())
                break; // each would take as long, and the backend clears them away some time
        }
    }
    for (const FolderImportPlan::Folder &folder : plan.folders) {
        if (!folder.videos.isEmpty())
            shared<VideoUploadQueue>().enqueue(folder.videos, ids[folder.path]);
    }
}

#include "moc_folderimport.cpp"
