/*
 * Answers the page's requests for the files of a course and sees to their way onto the disk.
 * setCourse lays down the table of steps that listCourse walks. Listing a folder also caches it,
 * and downloadFolder works from that cache alone, so a folder has to be listed before it can be
 * downloaded. Both kinds of download note where they saved in one table, from which reveal finds
 * the path. Failures of listings, single downloads and pictures are caught here, logged and turned
 * into a message of their own, so the page learns of them as ordinary answers.
 */
#include "playerfiles.h"

#include "applog.h"
#include "backendclient.h"
#include "downloads.h"
#include "flowuser.h"
#include "institutionstorage.h"
#include "ornothing.h"
#include "outside.h"
#include "pictures.h"
#include "playercourse.h"

#include <QCoroTimer>

using namespace std::chrono_literals;

constexpr int mostFolders = 20;
// Ids go out in batches of this size: 450 of them make three requests, with 200, 200 and 50.
constexpr int idsAtOnce = 200;
constexpr int downloadsAtOnce = 4;
// In bytes: 10 << 20 is 10,485,760.
constexpr qint64 largestImage = 10 << 20;

// Lower case lets ids be compared as plain text later on. Blanks vanish and duplicates stay: "
// A,,b" gives "a" and "b".
static QStringList splitIds(const QString &text)
{
    QStringList ids;
    for (const QString &id : text.split(','))
        ids.append(id.trimmed().toLower());
    ids.removeAll(QString());
    return ids;
}

// Replaces the steps and forgets the cached folders, but keeps m_saved, so what was downloaded
// earlier can still be revealed.
void PlayerFiles::setCourse(const PlayerCourse &course)
{
    m_courseId = course.id;
    m_courseFileIds = course.fileIds;
    m_steps.clear();
    m_folders.clear();
    int place = 0;
    for (const QJsonValue &chapter : course.outline) {
        for (const QJsonValue &step : chapter["steps"].toArray()) {
            const QString title = step["title"].toString().trimmed();
            // A step without a key isn't listed, yet it counts for the place. If the first of
            // three has none, the others keep places 1 and 2, and an untitled one at place 1 is
            // called "Paso 2".
            if (const QString key = step["ext_id"].toString(); !key.isEmpty())
                m_steps.append({.key = key,
                    .title = title.isEmpty() ? tr("Paso %1").arg(place + 1) : title,
                    .place = place,
                    .fileIds = splitIds(step["file_ids"].toString()),
                    .folderIds = splitIds(step["folder_ids"].toString())});
            ++place;
        }
    }
}

static QJsonObject describe(const StoredFile &file)
{
    return {{"id", file.id}, {"name", file.name}, {"size", file.size}, {"path", file.folder}};
}

static QJsonObject describe(const StoredFolder &folder)
{
    QJsonArray files;
    for (const StoredFile &file : folder.files)
        files.append(describe(file));
    return {{"id", folder.id}, {"name", folder.name}, {"files", files}};
}

// Keeps the listing under the id that was asked for, which is where downloadFolder looks it up.
Task<StoredFolder> PlayerFiles::listFolder(QString folderId)
{
    StoredFolder folder = co_await whileShown(listCourseFolderFiles(m_courseId, folderId));
    m_folders.insert(folderId, folder);
    co_return std::move(folder);
}

// With "a,b;c" the files are a and b and the folder is c; without a ";" there are no folders. One
// failed request fails the whole step.
Task<QJsonObject> PlayerFiles::listStep(QString key, QString ids)
{
    const QStringList parts = ids.split(';');
    try {
        // The requests are all made before the first wait, so that they run side by side and not
        // one after the other.
        auto resources = listResourceFilesByIds(splitIds(parts.value(0)));
        auto material = listAssignmentFiles({key}, "assignment_material");
        std::list<Task<StoredFolder>> listings;
        // Folders beyond the first twenty are left out without a word to the page.
        for (const QString &folderId : splitIds(parts.value(1)).mid(0, mostFolders))
            listings.push_back(listFolder(folderId));

        QJsonArray files, folders;
        QStringList listed;
        // A file that is both a resource and material of the step shows once, as the resource.
        for (const StoredFile &file : (co_await resources) + (co_await material).value(key)) {
            if (file.isReady && !listed.contains(file.id)) {
                files.append(describe(file));
                listed.append(file.id);
            }
        }
        for (auto &listing : listings) {
            if (const StoredFolder folder = co_await listing; !folder.files.isEmpty())
                folders.append(describe(folder));
        }
        co_return QJsonObject{{"type", "files_data"}, {"key", key}, {"files", files}, {"folders", folders}};
    } catch (const std::exception &error) {
        debugLog("BRIDGE", "files_list key=" + key + " falló: " + error.what());
        co_return QJsonObject{{"type", "files_error"}, {"key", key}, {"message", tr("No se pudieron cargar los archivos.")}};
    }
}

Task<QJsonObject> PlayerFiles::listCourse()
{
    // Copies, because setCourse may replace the members while this waits for its answers.
    const QList<StepFiles> steps = m_steps;
    const QStringList courseFileIds = m_courseFileIds;
    QStringList fileIds = courseFileIds, folderIds, keys;
    std::list<Task<QList<StoredFile>>> resources;
    std::list<Task<StoredFolder>> listings;
    for (const StepFiles &step : steps) {
        fileIds += step.fileIds;
        folderIds += step.folderIds;
        keys.append(step.key);
    }
    auto materials = orNothing("BRIDGE", listAssignmentFiles(keys, "assignment_material"));
    fileIds.removeDuplicates();
    folderIds.removeDuplicates();
    // These batches lack the orNothing that wraps the materials and folders, so an error in one
    // reaches the catch below and the answer becomes course_files_error.
    for (int i = 0; i < fileIds.size(); i += idsAtOnce)
        resources.push_back(listResourceFilesByIds(fileIds.mid(i, idsAtOnce)));
    for (const QString &folderId : std::as_const(folderIds))
        listings.push_back(orNothing("BRIDGE", listFolder(folderId)));

    try {
        QHash<QString, StoredFile> byId;
        for (auto &batch : resources) {
            for (const StoredFile &file : co_await batch)
                byId.insert(file.id, file);
        }
        QHash<QString, StoredFolder> folderById;
        for (auto &listing : listings) {
            if (const StoredFolder folder = co_await listing; !folder.files.isEmpty())
                folderById.insert(folder.id, folder);
        }

        const QHash<QString, QList<StoredFile>> material = co_await materials;

        // Each file and folder once, where it comes up first.
        QJsonArray files, folders;
        // Shared by files and folders. Since the course's own files are added first, one that also
        // belongs to the step at place 3 is shown as course material with step -1, and not again
        // under the step.
        QSet<QString> listed;
        const auto add = [&listed](QJsonArray &list, QJsonObject entry, const QString &origin, int place) {
            if (listed.contains(entry.value("id").toString()))
                return;
            listed.insert(entry.value("id").toString());
            entry["origin"] = origin;
            entry["step"] = place;
            list.append(entry);
        };
        // The ids give the order, not the answers, which arrive in batches. An id that brought no
        // file is passed over.
        for (const QString &id : courseFileIds) {
            if (byId.contains(id))
                add(files, describe(byId[id]), tr("Material del curso"), -1);
        }
        for (const StepFiles &step : steps) {
            for (const QString &id : step.fileIds) {
                if (byId.contains(id))
                    add(files, describe(byId[id]), step.title, step.place);
            }
            for (const QString &id : step.folderIds) {
                if (folderById.contains(id))
                    add(folders, describe(folderById[id]), step.title, step.place);
            }
            for (const StoredFile &file : material.value(step.key)) {
                if (file.isReady)
                    add(files, describe(file), step.title, step.place);
            }
        }
        co_return QJsonObject{{"type", "course_files_data"}, {"files", files}, {"folders", folders}};
    } catch (const std::exception &error) {
        debugLog("BRIDGE", QString("course_files_list falló: ") + error.what());
        co_return QJsonObject{{"type", "course_files_error"}, {"message", tr("No se pudieron cargar los archivos.")}};
    }
}

Task<QJsonObject> PlayerFiles::download(QString fileId, QString encodedName)
{
    // The page sends the name percent-encoded: "Gu%C3%ADa.pdf" becomes "Guía.pdf".
    const QString name = QUrl::fromPercentEncoding(encodedName.toUtf8());
    QJsonObject answer{{"type", "file_downloaded"}, {"file_id", fileId}, {"name", name}, {"ok", true}};
    try {
        // The right side is evaluated before m_saved[fileId], so a failed download adds no empty
        // path and leaves an earlier one in place.
        m_saved[fileId] = co_await whileShown(downloadInstitutionFile(fileId, name, outside().downloadsFolder()));
    } catch (const std::exception &error) {
        debugLog("BRIDGE", "file_download file=" + fileId + " falló: " + error.what());
        answer["ok"] = false;
        // Only the storage itself has something to say to the student.
        const auto *refused = dynamic_cast<const BackendError *>(&error);
        answer["message"] = refused && refused->body.isObject() ? refused->message : tr("No se pudo descargar.");
    }
    co_return QJsonObject(answer);
}

// What the workers of one folder share. Files leave `waiting` as they are taken; `done` counts the
// failed ones too, so it reaches `total` even when some are missing.
struct PlayerFiles::FolderDownload {
    FlowUser user;
    QString id;
    QDir target;
    QList<StoredFile> waiting;
    qsizetype total = 0;
    int done = 0;
    int failed = 0;
};

/// A link to a file, however many others were just asked for.
static Task<QUrl> patientDownloadUrl(QString fileId)
{
    // Only a "rate_limited" error is tried again, at most five times in all, which makes up to 80
    // seconds of pauses; other errors go straight to the caller. The pause stands behind the
    // handler because C++ allows no co_await inside one.
    for (int attempt = 1;; ++attempt) {
        try {
            co_return co_await getInstitutionFileDownloadUrl(fileId);
        } catch (const BackendError &error) {
            if (error.code != "rate_limited" || attempt == 5)
                throw;
        }
        co_await QCoro::sleepFor(20s);
    }
}

// One of several workers that empty the same queue. A file that fails is counted and the worker
// goes on to the next.
Task<> PlayerFiles::downloadNext(std::shared_ptr<FolderDownload> download)
{
    while (!download->waiting.isEmpty()) {
        // Nothing is awaited between the check for an empty queue and this line, so no two workers
        // get the same file.
        const StoredFile file = download->waiting.takeFirst();
        QStringList path;
        // Cleaned part by part, so that the slashes between them remain borders of folders. A file
        // without a folder goes into the target itself.
        for (const QString &part : file.folder.split('/', Qt::SkipEmptyParts))
            path.append(cleanFileName(part, "_"));
        try {
            const QUrl link = co_await whileShown(patientDownloadUrl(file.id));
            co_await whileShown(saveDownload(link, file.name, download->target.filePath(path.join('/'))));
        } catch (const std::exception &error) {
            debugLog("BRIDGE", "folder_download file=" + file.id + " falló: " + error.what());
            ++download->failed;
        }
        // The check that follows stands outside the try: whatever it throws ends the worker
        // instead of counting as one more failed file.
        ++download->done;
        // What is left is nobody's any more.
        download->user.check();
        Q_EMIT folderProgress(
            {{"type", "folder_progress"}, {"folder_id", download->id}, {"done", download->done}, {"total", download->total}});
    }
}

// Answers with an empty object if the folder isn't cached or has no files. Otherwise it downloads
// into a folder with a provisional name, which gets its final one at the end.
Task<QJsonObject> PlayerFiles::downloadFolder(QString folderId)
{
    const StoredFolder folder = m_folders.value(folderId);
    if (folder.files.isEmpty())
        co_return {};
    const QDir downloads(outside().downloadsFolder());
    const QString name = cleanFileName(folder.name, tr("archivo"));
    // Should the program end before all are there, the folder doesn't look whole.
    const QString path = freePath(downloads, name, ".descargando");
    QDir().mkpath(path);
    const auto download = std::make_shared<FolderDownload>(
        FolderDownload{.id = folderId, .target = QDir(path), .waiting = folder.files, .total = folder.files.size()});
    std::list<Task<>> workers;
    // With fewer files than workers, the surplus ones find the queue empty and end at once.
    for (int i = 0; i < downloadsAtOnce; ++i)
        workers.push_back(downloadNext(download));
    for (Task<> &worker : workers)
        co_await worker;

    // Of ten files with three failed, `any` is true and `ok` false, and the folder stays with the
    // message that files are missing. With all ten failed, the folder is removed.
    const bool any = download->failed < download->total;
    // The final name is sought only now, since the download may have taken long. If renaming
    // fails, the provisional path is noted, so reveal still finds the files.
    if (const QString whole = freePath(downloads, name, {}); any)
        m_saved[folderId] = QDir().rename(path, whole) ? whole : path;
    else
        QDir(path).removeRecursively();
    const QString message = any ? tr("Faltan archivos.") : tr("No se pudo descargar.");
    co_return QJsonObject{{"type", "folder_downloaded"}, {"folder_id", folderId}, {"name", folder.name},
        {"ok", download->failed == 0}, {"any", any}, {"message", download->failed ? message : QString()}};
}

// Takes the id of a file or of a folder; one that wasn't saved does nothing.
void PlayerFiles::reveal(const QString &id)
{
    if (m_saved.contains(id))
        outside().revealInExplorer(m_saved[id]);
}

// Fetches a link, then the bytes, and hands them to the page inside a data URL.
Task<QJsonObject> PlayerFiles::loadImage(QString fileId)
{
    try {
        const QNetworkRequest request(co_await whileShown(getInstitutionFileDownloadUrl(fileId)));
        const HttpAnswer answer = co_await whileShown(shared<HttpClient>().get(request, {.largest = largestImage}));
        // Another status becomes an exception, so that it ends in the same image_error as the rest
        // and its body is never taken for a picture.
        if (answer.status != 200)
            throw BackendError(BackendError::Kind::State, "http_status", {}, answer.status);
        co_await whileShown(requirePicture(answer.body));
        co_return QJsonObject{{"type", "image_data"}, {"file_id", fileId}, {"src", pictureDataUrl(answer.body)}};
    } catch (const std::exception &error) {
        debugLog("BRIDGE", "image_load file=" + fileId + " falló: " + error.what());
        co_return QJsonObject{{"type", "image_error"}, {"file_id", fileId}};
    }
}

#include "moc_playerfiles.cpp"
