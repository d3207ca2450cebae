/*
 * Takes local videos up to the library one at a time and keeps a row for each until the library
 * shows it. enqueue and the retries leave rows as queued; next picks the first of them and runs
 * upload, which wraps send and then calls free, so that next runs again. Rows are looked up by id
 * after a wait, because the user may have removed them meanwhile. m_active, m_stop and m_begun
 * belong together: the running row, the way to stop it, and the transfers that can resume. save
 * follows the steps that a restart must know of.
 */
#include "videouploadqueue.h"

#include "applog.h"
#include "backendclient.h"
#include "clock.h"
#include "dates.h"
#include "instructorstoragestore.h"
#include "refusal.h"
#include "videochanges.h"
#include "videolibrary.h"
#include "videoprocessing.h"

#include <QCoroTimer>
#include <QFileInfo>
#include <QJsonObject>

using namespace std::chrono_literals;

// Reports of progress closer together than this are dropped, since each one that changes a row
// makes the views update.
static constexpr auto reportPause = 800ms;

// Used for the saved list and for the bounds of a database query, so it has to be UTC whatever the
// local time zone is.
static QString timeText(const QDateTime &time)
{
    return time.toUTC().toString(Qt::ISODateWithMs);
}

// A row in handoff waits for its video to appear in the library, so each change there may let it
// go.
VideoUploadQueue::VideoUploadQueue() : UploadQueue("uploads.json")
{
    connect(&shared<VideoLibraryStore>(), &VideoLibraryStore::changed, this, &VideoUploadQueue::settle);
}

VideoUploadQueue::~VideoUploadQueue()
{
    finishSaving();
    m_stop.request_stop();
    m_signedOut.request_stop();
}

// The state isn't saved, so every row comes back as queued with no progress, even one that had
// failed. A kept videoId or askedAt makes send look for what the earlier run left behind. A row
// without an id gets one such as left_0.
void VideoUploadQueue::restore(const QJsonArray &rows)
{
    QList<VideoUpload> uploads;
    for (const QJsonValue &row : rows) {
        uploads.append({
            .id = row["id"].toString(QString("left_%1").arg(m_count++)),
            .path = row["path"].toString(),
            .fileName = row["name"].toString(),
            .size = row["size"].toInteger(),
            .folderId = row["folder"].toString(),
            .courseId = row["course"].toString(),
            .askedAt = parseTimestamp(row["asked"]),
            .videoId = row["video"].toString(),
            .createdAt = Clock::now(),
        });
    }
    m_rows.set(uploads);
}

// A row in handoff has all its bytes at the service, so there is nothing to take up again after a
// restart.
QJsonArray VideoUploadQueue::kept() const
{
    QJsonArray uploads;
    for (const VideoUpload &upload : all()) {
        if (upload.state == "handoff")
            continue;
        uploads.append(QJsonObject{{"id", upload.id}, {"path", upload.path}, {"name", upload.fileName}, {"size", upload.size},
            {"folder", upload.folderId}, {"course", upload.courseId}, {"asked", timeText(upload.askedAt)},
            {"video", upload.videoId}});
    }
    return uploads;
}

void VideoUploadQueue::clear()
{
    UploadQueue::clear();
    m_stop.request_stop();
    // The old source ends the clean-up and follow-up tasks of this session, and a fresh one takes
    // its place for the next. m_stop needs no replacement here, because next makes a new one for
    // each upload.
    std::exchange(m_signedOut, std::stop_source()).request_stop();
    m_active.clear();
    m_begun.clear();
    m_rows.set({});
}

std::optional<VideoUpload> VideoUploadQueue::find(const QString &id) const
{
    for (const VideoUpload &upload : all()) {
        if (upload.id == id)
            return upload;
    }
    return {};
}

// The message is the first one found on a row that hasn't failed. Bytes left count queued files in
// full and the running one by its rest: 200 MB at 25 percent adds 150 MB. Failed rows add none.
UploadTotals VideoUploadQueue::totals() const
{
    UploadTotals totals;
    for (const VideoUpload &upload : all()) {
        if (upload.state != "error" && totals.message.isEmpty())
            totals.message = upload.message;
        if (upload.state == "queued") {
            ++totals.queued;
            totals.bytesLeft += upload.size;
        } else if (upload.state == "uploading") {
            totals.fileName = upload.fileName;
            totals.progress = upload.progress;
            totals.bytesLeft += qRound64(double(upload.size) * (100 - upload.progress) / 100);
        } else if (upload.state == "error") {
            ++totals.failed;
        }
    }
    return totals;
}

void VideoUploadQueue::show(const QList<VideoUpload> &uploads)
{
    m_rows.set(uploads);
    Q_EMIT changed();
}

// Does nothing when the row is gone, so a task may report on an upload that was removed while it
// waited. It works on a copy and signals only if the copy differs in the end.
void VideoUploadQueue::change(const QString &id, const Change &change)
{
    QList<VideoUpload> uploads = all();
    const auto upload = std::ranges::find(uploads, id, &VideoUpload::id);
    if (upload == uploads.end())
        return;
    change(*upload);
    if (uploads != all())
        show(uploads);
}

void VideoUploadQueue::remove(const QString &id)
{
    const std::optional<VideoUpload> upload = find(id);
    if (!upload)
        return;
    // A valid askedAt means that a request went out and no answer came, so the library may hold a
    // row whose id nobody here knows. The search for it runs on its own with a copy, as the row
    // itself goes away now.
    if (upload->askedAt.isValid())
        runDetached(takeBack([this, upload = *upload] { return dropUnanswered(upload); }));
    QList<VideoUpload> uploads = all();
    uploads.removeOne(*upload);
    m_begun.erase(id);
    show(uploads);
    save();
}

QStringList VideoUploadQueue::enqueue(const QList<LocalVideo> &files, const QString &folderId, const QString &courseId)
{
    QList<VideoUpload> uploads = all();
    QStringList ids;
    const QDateTime now = Clock::now();
    for (const LocalVideo &file : files) {
        // The counter keeps ids apart within one call: two files added in the same millisecond end
        // in _0 and _1, for example.
        ids.append(QString("item_%1_%2").arg(now.toMSecsSinceEpoch()).arg(m_count++));
        VideoUpload upload{
            .id = ids.last(),
            .path = file.path,
            .fileName = file.name,
            .size = file.size,
            .folderId = folderId,
            .courseId = courseId,
            .createdAt = now,
        };
        // It takes the place of one that has failed, or trying that again would bring the video twice. Steps of a course
        // follow their own.
        const auto failed = std::ranges::find_if(uploads, [&upload](const VideoUpload &other) {
            return other.state == "error" && other.path == upload.path && other.folderId == upload.folderId &&
                other.courseId.isEmpty() && upload.courseId.isEmpty();
        });
        if (failed != uploads.end()) {
            // The new row inherits what is known of the failed attempt, so that send can find and
            // clear its remains before it asks again.
            upload.askedAt = failed->askedAt;
            upload.videoId = failed->videoId;
            uploads.erase(failed);
        }
        uploads.append(upload);
    }
    debugLog("QUEUE", QString("enqueue: %1 items, total now %2").arg(files.size()).arg(uploads.size()));
    show(uploads);
    save();
    next();
    return ids;
}

// Leaves askedAt and videoId alone, because send needs them to look after the earlier attempt.
// Clearing isRepeated allows one more fresh start in pauseOrFail.
static void queueAgain(VideoUpload &upload)
{
    if (upload.state != "error")
        return;
    upload.state = "queued";
    upload.progress = 0;
    upload.isRepeated = false;
    upload.message.clear();
    const VideoFoldersStore &folders = shared<VideoFoldersStore>();
    // Before the folders have loaded, a missing one proves nothing, so the upload keeps its
    // folder.
    if (folders.reading().loaded && !folders.find(upload.folderId))
        upload.folderId.clear(); // it is gone, and the top shows the upload already
}

void VideoUploadQueue::retry(const QString &id)
{
    change(id, queueAgain);
    goOn();
}

void VideoUploadQueue::retryFailed()
{
    QList<VideoUpload> uploads = all();
    std::ranges::for_each(uploads, queueAgain);
    show(uploads);
    goOn();
}

// The stop comes first, so that upload ends without a word and neither fails the row nor frees the
// place a second time. That is why free is called here, once the row is gone.
void VideoUploadQueue::cancel(const QString &id)
{
    const std::optional<VideoUpload> upload = find(id);
    if (!upload)
        return;
    if (m_active == id)
        m_stop.request_stop();
    if (!upload->videoId.isEmpty())
        runDetached(takeBack([id = upload->videoId] { return deleteLibraryVideo(id); }));
    remove(id);
    if (m_active == id)
        free();
}

void VideoUploadQueue::dismiss(const QString &id)
{
    // The running one must be stopped as well. For others only the row goes, and a video whose id
    // is known stays in the library.
    if (m_active == id)
        return cancel(id);
    remove(id);
}

void VideoUploadQueue::next()
{
    if (!m_active.isEmpty() || isPaused())
        return;
    const auto upload = std::ranges::find(all(), "queued", &VideoUpload::state);
    if (upload == all().end())
        return;
    // m_active bars a second upload from here until free. A stop source can't be reset once used,
    // so each upload gets its own, and its token stays tied to it when m_stop is replaced.
    m_active = upload->id;
    m_stop = std::stop_source();
    runDetached(this->upload(m_active, m_stop.get_token()));
}

void VideoUploadQueue::free()
{
    m_active.clear();
    // Goes through the event loop, so the next upload doesn't start inside the one that is just
    // ending or in the middle of cancel.
    QMetaObject::invokeMethod(this, &VideoUploadQueue::next, Qt::QueuedConnection);
}

// After a stop, both ways out return before free. m_active may by then name the next upload, and
// clearing it would let two run at once.
Task<> VideoUploadQueue::upload(QString id, std::stop_token stop)
{
    // Whoever stopped it has gone on already.
    try {
        co_await whileShown(send(find(id).value(), stop));
        if (stop.stop_requested())
            co_return;
        gotThrough();
    } catch (const std::exception &error) {
        if (stop.stop_requested())
            co_return;
        pauseOrFail(id, error);
    }
    free();
}

// Chooses between waiting, starting afresh and failing. When pauseAfter gives a reason, the row is
// queued with it and its transfer stays in m_begun, to go on from its offset.
void VideoUploadQueue::pauseOrFail(const QString &id, const std::exception &error)
{
    const auto *answer = dynamic_cast<const BackendError *>(&error);
    if (const QString why = pauseAfter(error); !why.isEmpty()) {
        change(id, [&why](VideoUpload &upload) {
            upload.state = "queued";
            upload.message = why;
        });
    } else if (m_begun.contains(id) && answer && answer->status >= 400 && answer->status < 500 && !find(id)->isRepeated) {
        // After an interruption its authorization may have ended, or the service has all of it and forgot the upload.
        m_begun.erase(id);
        // Without its transfer the row goes through all of send again, which first checks by
        // videoId whether the video has arrived. The mark limits this to one time: a 404 on a
        // begun transfer queues it anew, a second 404 fails it.
        change(id, [](VideoUpload &upload) {
            upload.state = "queued";
            upload.isRepeated = true;
        });
    } else {
        fail(id, error);
    }
}

/// Looks what became of an earlier attempt. What it left unfinished goes away.
Task<bool> VideoUploadQueue::hasArrivedBefore(VideoUpload item)
{
    // No row means that there is nothing to clear and the file must go up. Any status outside the
    // unfinished ones counts as arrived, and send then drops the upload.
    const std::optional<QJsonObject> row =
        co_await whileShown(backend().from("videos").select("bunny_status").eq("id", item.videoId).maybeRow());
    if (!row)
        co_return false;
    static const QStringList unfinished{"pending_upload", "uploading", "failed"};
    if (!unfinished.contains((*row)["bunny_status"].toString()))
        co_return true;
    co_await whileShown(deleteLibraryVideo(item.videoId));
    co_return false;
}

Task<VideoUploadGrant> VideoUploadQueue::ask(VideoUpload item)
{
    // Noted and saved before the request leaves, so that even a crash in between leaves a trace
    // for dropUnanswered. The time is the service's because it is compared with created_at there.
    // hasArrivedBefore has dealt with the old videoId by now.
    change(item.id, [&item](VideoUpload &upload) {
        upload.size = item.size;
        upload.askedAt = Clock::ofService();
        upload.videoId.clear();
    });
    save();
    try {
        co_return co_await whileShown(requestVideoUpload({item.fileName, item.size, item.folderId, item.courseId}));
    } catch (const BackendError &error) {
        // On an outage askedAt stays, since the request may have been carried out although its
        // answer never came.
        if (error.status >= 400 && !error.isOutage())
            change(item.id, [](VideoUpload &upload) { upload.askedAt = {}; }); // refused, so there is no row
        throw;
    }
}

/// What a request has made whose answer was lost. It would wait for its bytes for a day. The same file may also be on its
/// way from another computer, or from here once more.
Task<> VideoUploadQueue::dropUnanswered(VideoUpload item)
{
    // Asked at 12:00:30, the search covers rows made between 11:59:30 and 12:01:30, both ends
    // excluded.
    constexpr int longest = 60; // seconds that the request took and the clocks differ
    const QJsonArray rows = co_await whileShown(backend()
            .from("videos")
            .select("id")
            .eq("instructor_id", backend().currentUserId())
            .eqOrNull("folder_id", item.folderId)
            .gt("created_at", timeText(item.askedAt.addSecs(-longest)))
            .lt("created_at", timeText(item.askedAt.addSecs(longest)))
            .eq("file_name", item.fileName)
            .eq("file_size_bytes", item.size)
            .eq("bunny_status", "pending_upload")
            .rows());
    for (const QJsonValue &row : rows) {
        const QString id = row["id"].toString();
        // A row that another upload in this list owns must stay. The list is read again for each
        // one, as it may change during a deletion.
        if (std::ranges::find(all(), id, &VideoUpload::videoId) == all().end())
            co_await whileShown(deleteLibraryVideo(id));
    }
}

/// Deletes a video as soon as there is a connection. In the library it would seem to be on its way for a day.
Task<> VideoUploadQueue::takeBack(std::function<Task<>()> removal)
{
    // Taken once at the start, so the loop ends with the session in which it began, even after
    // clear has put a new source in place.
    const std::stop_token signedOut = m_signedOut.get_token();
    while (!signedOut.stop_requested()) {
        try {
            co_await whileShown(removal());
            co_return;
        } catch (const BackendError &error) {
            // Only an outage is worth another try. Other errors end the task.
            if (!error.isOutage())
                throw;
        }
        co_await whileShown(QCoro::sleepFor(firstPause * 4));
    }
}

Task<> VideoUploadQueue::send(VideoUpload item, std::stop_token stop)
{
    change(item.id, [](VideoUpload &upload) { upload.state = "uploading"; }); // why it has waited may still be true
    const std::stop_token signedOut = m_signedOut.get_token();
    const auto begun = m_begun.find(item.id);
    std::shared_ptr<VideoTransfer> transfer = begun == m_begun.end() ? nullptr : begun->second;
    // A transfer that has begun skips all preparation and goes on from its offset. Otherwise the
    // remains of earlier attempts are cleared first, or the library would get the video twice.
    if (!transfer) {
        if (!item.videoId.isEmpty() && co_await hasArrivedBefore(item)) {
            if (!stop.stop_requested())
                remove(item.id);
            co_return;
        }
        // Must come before item.size is read anew: the search matches the size that was announced
        // with the lost request, and the file may have changed since.
        if (item.askedAt.isValid())
            co_await whileShown(dropUnanswered(item));
        if (stop.stop_requested())
            co_return; // somebody else may have signed in
        const QFileInfo file(item.path);
        if (!file.isReadable())
            throw Refusal("file_unreadable", tr("No se pudo leer el archivo local."));
        if (file.size() < 1)
            throw Refusal("empty_file", tr("El archivo está vacío."));
        item.size = file.size();
        const VideoUploadGrant grant = co_await ask(item);
        // cancel could not delete this video, because ask had emptied the row's videoId. So it
        // happens here, unless the session has ended.
        if (stop.stop_requested()) {
            // Nobody else knows of it yet.
            if (!signedOut.stop_requested())
                runDetached(takeBack([id = grant.videoId] { return deleteLibraryVideo(id); }));
            co_return;
        }
        // Kept in m_begun from now on, so that a lost connection costs only what the service
        // hasn't confirmed. It isn't saved: after a restart only videoId is left and the upload
        // starts over.
        transfer = m_begun[item.id] = std::make_shared<VideoTransfer>(file, grant, pace);
        change(item.id, [&grant](VideoUpload &upload) {
            upload.askedAt = {};
            upload.videoId = grant.videoId;
            upload.message.clear();
        });
        save();
    }

    const auto report = [this, id = item.id, stop, shown = Clock::steady()](qint64 done, qint64 size) mutable {
        if (stop.stop_requested() || Clock::steady() - shown < reportPause)
            return;
        shown = Clock::steady();
        change(id, [&](VideoUpload &upload) {
            // Stops at 99, because 100 belongs to handoff: 50 of 200 bytes give 25, and 200 of 200
            // give 99. The size is never 0 here, as empty files were refused above.
            upload.progress = std::clamp(int(qRound64(done * 100. / size)), 0, 99);
            upload.message.clear();
        });
    };
    co_await whileShown(sendVideo(transfer, {.progress = report, .stop = stop}));
    if (stop.stop_requested())
        co_return;

    const VideoUploadGrant grant = transfer->grant;
    m_begun.erase(item.id);
    change(item.id, [](VideoUpload &upload) {
        upload.state = "handoff";
        upload.message.clear();
        upload.progress = 100;
    });
    save();
    shared<InstructorStorageStore>().refreshIfLoaded();
    runDetached(followProcessing(grant, signedOut));
    // The library may show the video already, and then the row goes at once. If it is still there,
    // a refresh asks for the video, and the store's signal brings settle back.
    settle();
    if (find(item.id))
        runDetached(shared<VideoLibraryStore>().refresh(grant.videoId));
}

void VideoUploadQueue::fail(const QString &id, const std::exception &error)
{
    const QString why = errorUserText(error);
    debugLog("QUEUE", "item " + id + " finished as error: " + error.what());
    // Only a begun transfer has a video to mark as failed. The row keeps its videoId, so a retry
    // can look up what became of it.
    if (const auto begun = m_begun.find(id); begun != m_begun.end()) {
        runDetached(markVideoFailed(begun->second->grant.videoId, why));
        m_begun.erase(begun);
    }
    change(id, [&why](VideoUpload &upload) {
        upload.state = "error";
        upload.message = why;
    });
    save();
}

void VideoUploadQueue::settle()
{
    QSet<QString> arrived;
    for (const VideoUpload &upload : all()) {
        if (upload.state == "handoff" && shared<VideoLibraryStore>().find(upload.videoId))
            arrived.insert(upload.id);
    }
    // Without this, each change of the library would make the views update for nothing.
    if (arrived.isEmpty())
        return;
    QList<VideoUpload> uploads = all();
    uploads.removeIf([&arrived](const VideoUpload &upload) { return arrived.contains(upload.id); });
    show(uploads);
}

#include "moc_videouploadqueue.cpp"
