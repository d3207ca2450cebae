/*
 * Sends files one at a time and keeps the list in the preferences, under the user's id, for
 * start() to take up again. add(), sendAgain() and start() fill m_waiting and call run(), which
 * loops over sendNext() until nothing waits. A file that doesn't arrive goes to m_failed: the
 * pause timer brings back those cut by the connection, retry() brings back all. After a wait, a
 * changed m_load means that the flow belongs to an earlier user and must leave the members alone.
 */
#include "resourceuploads.h"

#include "backenderror.h"
#include "json.h"
#include "preferences.h"
#include "resourcestorage.h"
#include "snackbars.h"

#include <QFileInfo>
#include <QJsonObject>

using namespace std::chrono_literals;

constexpr int mostCuts = 2; // then there is no connection, and the other files needn't try

static QString nameOf(const StartedUpload &started)
{
    return QFileInfo(started.upload.path).fileName();
}

ResourceUploads::ResourceUploads()
{
    m_pause.setSingleShot(true);
    // Only the cut files go again by themselves; another failure would likely repeat, so it waits
    // for retry().
    connect(&m_pause, &QTimer::timeout, this, [this] { sendAgain(true); });
}

static QString keptKey(const QString &userId)
{
    return "resource_uploads:" + userId;
}

void ResourceUploads::start(const QString &userId)
{
    if (userId == m_userId)
        return;
    stop();
    m_userId = userId;
    // Missing or unreadable text becomes an empty array, and then nothing waits.
    const QJsonArray kept = parseJson(preferences().get<QString>(keptKey(userId)).toUtf8()).value_or(QJsonValue()).toArray();
    for (const QJsonValue &row : kept) {
        File file{.target = {row["folder"].toString(), row["course"].toString(), row["step"].toString(), row["place"].toString()},
            .started = {},
            .failure = {}};
        file.started.upload.path = row["path"].toString();
        file.started.upload.folderId = file.target.folderId;
        file.started.fileId = row["file"].toString();
        file.started.size = row["size"].toInteger();
        file.started.changedAt = QDateTime::fromMSecsSinceEpoch(row["changed"].toInteger());
        m_waiting.append(file);
    }
    runDetached(run());
}

void ResourceUploads::save() const
{
    QJsonArray files;
    // The file being sent and the failed ones are kept too, so the next start() tries them again.
    // Their failure texts aren't stored. Between two files m_sent has an empty path and is left
    // out.
    for (const File &file : QList{m_sent} + m_waiting + m_failed) {
        const StartedUpload &started = file.started;
        if (!started.upload.path.isEmpty())
            files.append(QJsonObject{{"path", started.upload.path}, {"folder", file.target.folderId}, {"course", file.target.courseId},
                {"step", file.target.stepId}, {"place", file.target.place}, {"file", started.fileId}, {"size", started.size},
                {"changed", started.changedAt.toMSecsSinceEpoch()}});
    }
    if (files.isEmpty())
        preferences().remove(keptKey(m_userId));
    else
        preferences().set(keptKey(m_userId), QString::fromUtf8(writeJson(files)));
}

QString ResourceUploads::name() const
{
    return nameOf(m_sent.started);
}

double ResourceUploads::progress() const
{
    // While the second of four files is half sent, number() is 2 and this gives (2 - 1 + 0.5) / 4
    // = 0.375.
    return count() ? (number() - 1 + m_sentPart) / count() : 0;
}

QStringList ResourceUploads::failures() const
{
    QStringList texts;
    for (const File &file : m_failed)
        texts.append(nameOf(file.started) + ": " + file.failure);
    return texts;
}

void ResourceUploads::add(const QStringList &paths, const Target &target)
{
    for (const QString &path : paths) {
        File file{.target = target, .started = {}, .failure = {}};
        file.started.upload.path = path;
        file.started.upload.folderId = target.folderId;
        m_waiting.append(file);
    }
    // Saved before the sending begins, so the files aren't lost if the program ends early.
    save();
    runDetached(run());
}

void ResourceUploads::retry()
{
    sendAgain(false);
}

void ResourceUploads::sendAgain(bool onlyCut)
{
    QList<File> again, left;
    for (File &file : m_failed) {
        if (onlyCut && !file.isCut) {
            left.append(file);
            continue;
        }
        file.failure.clear();
        again.append(file);
    }
    m_failed = left;
    // They go in front of the files that haven't been tried yet. Each keeps its fileId, with which
    // send() can resume it.
    m_waiting = again + m_waiting;
    runDetached(run());
}

void ResourceUploads::forgetFailures()
{
    // The list is emptied first, so that save() below no longer stores these files. One without a
    // fileId has no known part to delete.
    for (const File &file : std::exchange(m_failed, {})) {
        if (!file.started.fileId.isEmpty())
            runDetached(deleteResourceFile(file.started.fileId)); // the part that is there
    }
    save();
    Q_EMIT changed();
}

void ResourceUploads::clear()
{
    // The key is made from m_userId, so this must come before the id is cleared.
    if (!m_userId.isEmpty())
        preferences().remove(keptKey(m_userId));
    m_userId.clear();
    // The old source stops the running upload, while a new one takes its place; otherwise the next
    // user's uploads would start with a token that is already stopped.
    std::exchange(m_stop, std::stop_source()).request_stop();
    m_waiting.clear();
    m_failed.clear();
    m_sent = {};
    m_sentPart = 0;
    m_tried = m_done = m_cuts = m_pauses = 0;
    m_places.clear();
    m_pause.stop();
    m_busy = false;
}

Task<> ResourceUploads::run()
{
    // A run that is under way finds new files by itself, as its loop looks at m_waiting after each
    // one. A second run would send two at once and share m_sent.
    if (m_busy || m_waiting.isEmpty()) {
        Q_EMIT changed();
        co_return;
    }
    m_busy = true;
    m_tried = m_done = m_cuts = 0;
    m_places.clear();
    m_pause.stop();
    // Taken before the first wait, so sendNext() can compare it with m_load afterwards.
    const int load = m_load;
    while (!m_waiting.isEmpty())
        co_await sendNext(load);
    m_busy = false;
    // Must come before the pause is worked out: once a file has got through, the waiting starts at
    // one second again.
    if (m_done > 0)
        m_pauses = 0;
    // The pauses are 1, 2, 4, 8, 16 and 32 seconds, then 60 each time, as 1 << 6 is 64 and the
    // minimum cuts it. The shift is held at 6 so that it can't overflow.
    if (std::ranges::any_of(m_failed, &File::isCut))
        m_pause.start(std::min(60s, 1s * (1 << std::min(m_pauses++, 6))));
    tellOfEnd();
    Q_EMIT changed();
}

/// What can't be gone on with begins anew.
static Task<QString> send(StartedUpload started, OrgUploadReport report)
{
    if (!started.fileId.isEmpty()) {
        try {
            co_return co_await resumeResourceUpload(started, report);
        } catch (const BackendError &error) {
            // Only this code falls through to a full upload below. Other errors, such as an
            // outage, go to sendNext(), which decides whether the fileId is kept.
            if (error.code != "upload_not_resumable")
                throw;
        }
    }
    co_return co_await uploadResource(started.upload.path, started.upload.folderId, report);
}

Task<> ResourceUploads::sendNext(int load)
{
    m_sent = m_waiting.takeFirst();
    m_sent.isCut = false;
    m_sentPart = 0;
    Q_EMIT changed();
    // Reports can come late, so a change is made only while the object exists and the load is
    // still the same.
    const auto update = [shown = QPointer(this), load](auto change) {
        if (!shown || shown->m_load != load)
            return;
        change(*shown);
        Q_EMIT shown->changed();
    };
    const OrgUploadReport report{.progress =
                                     [update](double part) {
                                         update([part](ResourceUploads &uploads) { uploads.m_sentPart = part; });
                                     },
        .started =
            [update](const StartedUpload &started) {
                // Saved at once, so that the next program start has the fileId to resume with.
                update([&started](ResourceUploads &uploads) {
                    uploads.m_sent.started = started;
                    uploads.save();
                });
            },
        .stop = m_stop.get_token()};
    StoredFile stored{.id = {}, .name = nameOf(m_sent.started), .size = 0, .folder = {}};
    try {
        stored.id = co_await whileShown(send(m_sent.started, report));
        stored.size = QFileInfo(m_sent.started.upload.path).size();
    } catch (const std::exception &error) {
        m_sent.failure = errorUserText(error);
        const auto *known = dynamic_cast<const BackendError *>(&error);
        m_sent.isCut = known && known->isOutage();
        // Without the fileId the next try uploads the whole file.
        if (!canResume(m_sent.started, error))
            m_sent.started.fileId.clear();
    }
    // Thrown through run() as well, so m_busy, the counters and the lists, which were reset
    // meanwhile, stay untouched.
    if (m_load != load)
        throw FlowEnded{}; // nothing of it concerns the next user
    // m_sent must be empty before save(), or a file that has arrived would be stored and sent
    // again.
    const File sent = std::exchange(m_sent, {});
    ++m_tried;
    // Only cuts in a row count: a cut, a success and a cut leave this at 1.
    m_cuts = sent.isCut ? m_cuts + 1 : 0;
    if (sent.failure.isEmpty()) {
        ++m_done;
        m_places.append(sent.target.place);
    } else {
        m_failed.append(sent);
    }
    // With five files and the first two cut, the other three fail for the same reason without
    // being tried, and m_tried becomes 5. Marked as cut, they return with the pause timer.
    if (m_cuts >= mostCuts) {
        for (File &file : m_waiting) {
            file.failure = sent.failure;
            file.isCut = true;
        }
        m_tried += int(m_waiting.size());
        m_failed += std::exchange(m_waiting, {});
    }
    // Before arrived(), so the stored list is right whatever the receivers do.
    save();
    if (sent.failure.isEmpty())
        Q_EMIT arrived(sent.target, stored);
}

void ResourceUploads::tellOfEnd()
{
    if (m_done < m_tried)
        return; // the failures are shown until the person has seen them
    // Files for two different places leave two entries, and then the text names no place; it names
    // one only if all went there.
    m_places.removeDuplicates();
    const QString place = m_places.size() == 1 ? m_places.first() : QString();
    const QString text = m_done == 1 ? (place.isEmpty() ? tr("Archivo subido.") : tr("Archivo subido a %1.").arg(place))
        : place.isEmpty()            ? tr("%n archivos subidos.", "", m_done)
                                     : tr("%n archivos subidos a %1.", "", m_done).arg(place);
    snackBars().show({.text = text, .look = SnackBar::Success});
}
