/*
 * Sends files one at a time and keeps its lists so that they can be restored. A file goes from
 * m_waiting to m_failed, or once sent for a course to m_unsettled, where it stays until settle().
 * run() calls sendFirst() while files are waiting and nothing is paused. The file being sent has
 * to stay first in m_waiting, because callbacks and error handling change it there; append()
 * therefore adds at the end. After each wait the user is checked before the lists are touched.
 */
#include "resourceuploads.h"

#include "backenderror.h"
#include "resourcestorage.h"
#include "snackbars.h"

#include <QFileInfo>
#include <QJsonObject>

static QString nameOf(const StartedUpload &started)
{
    return QFileInfo(started.upload.path).fileName();
}

ResourceUploads::~ResourceUploads()
{
    finishSaving();
    m_stop.request_stop();
}

// A row with a stored id was sent already, so it goes to m_unsettled and is announced again
// instead of being uploaded twice. The others wait to be sent.
void ResourceUploads::restore(const QJsonArray &uploads)
{
    for (const QJsonValue &row : uploads) {
        File file{.target = {row["folder"].toString(), row["course"].toString(), row["step"].toString(), row["place"].toString()},
            .started = {},
            .isTried = row["tried"].toBool(),
            .failure = {},
            .stored = {}};
        file.started.upload.path = row["path"].toString();
        file.started.upload.folderId = file.target.folderId;
        file.started.fileId = row["file"].toString();
        file.started.size = row["size"].toInteger();
        file.started.changedAt = QDateTime::fromMSecsSinceEpoch(row["changed"].toInteger());
        file.stored.id = row["stored"].toString();
        file.stored.name = nameOf(file.started);
        file.stored.size = file.started.size;
        (file.stored.id.isEmpty() ? m_waiting : m_unsettled).append(file);
    }
    // A copy, because whoever handles arrived() may call settle(), which removes from m_unsettled
    // during the loop.
    const QList<File> unsettled = m_unsettled;
    for (const File &file : unsettled)
        Q_EMIT arrived(file.target, file.stored);
}

// The failure text isn't written, so a failed file comes back from restore() as a waiting one,
// behind the others.
QJsonArray ResourceUploads::kept() const
{
    QJsonArray files;
    for (const File &file : m_unsettled + m_waiting + m_failed) {
        const StartedUpload &started = file.started;
        files.append(
            QJsonObject{{"path", started.upload.path}, {"folder", file.target.folderId}, {"course", file.target.courseId},
                {"step", file.target.stepId}, {"place", file.target.place}, {"tried", file.isTried}, {"file", started.fileId},
                {"size", started.size}, {"changed", started.changedAt.toMSecsSinceEpoch()}, {"stored", file.stored.id}});
    }
    return files;
}

void ResourceUploads::clear()
{
    UploadQueue::clear();
    // The old source is told to stop and a fresh one takes its place. A source stays stopped for
    // good, so later uploads would otherwise end at once.
    std::exchange(m_stop, std::stop_source()).request_stop();
    m_waiting.clear();
    m_failed.clear();
    m_unsettled.clear();
    // A run that ends with an exception skips its own reset, and run() would return at once from
    // then on.
    m_isSending = false;
    m_message.clear();
}

QString ResourceUploads::name() const
{
    // first() needs an element, so this relies on isBusy() being false when nothing is waiting.
    return isBusy() ? nameOf(m_waiting.first().started) : QString();
}

QStringList ResourceUploads::failures() const
{
    QStringList texts;
    for (const File &file : m_failed)
        texts.append(nameOf(file.started) + ": " + file.failure);
    return texts;
}

void ResourceUploads::append(const QList<File> &files)
{
    // The counts start anew only when nothing is waiting. Three files added while the first two
    // still wait are told of together, as five.
    if (m_waiting.isEmpty()) {
        m_tried = m_done = 0;
        m_places.clear();
    }
    m_waiting += files;
    save();
    Q_EMIT changed();
    goOn();
}

void ResourceUploads::add(const QStringList &paths, const Target &target)
{
    QList<File> files;
    for (const QString &path : paths) {
        files.append({.target = target, .started = {}, .failure = {}, .stored = {}});
        files.last().started.upload.path = path;
        // The folder stands in two places: the target is what kept() writes, the upload is what
        // send() uses.
        files.last().started.upload.folderId = target.folderId;
    }
    append(files);
}

void ResourceUploads::retry()
{
    // The files keep their started upload and isTried, so send() can resume them or find them.
    // m_failed is emptied before append() saves the lists.
    append(std::exchange(m_failed, {}));
}

void ResourceUploads::forgetFailures()
{
    for (const File &file : std::exchange(m_failed, {})) {
        // A file with an id has begun to arrive, so its unfinished part is dropped as well.
        if (!file.started.fileId.isEmpty())
            runDetached(dropUnfinishedUpload(file.started.fileId));
    }
    save();
    Q_EMIT changed();
}

void ResourceUploads::settle(const QString &fileId)
{
    m_unsettled.removeIf([&fileId](const File &file) { return file.stored.id == fileId; });
    save();
}

Task<> ResourceUploads::run()
{
    // append() may come while a run is under way. One run is enough, since its loop also reaches
    // files added later.
    if (m_isSending || m_waiting.isEmpty() || isPaused())
        co_return;
    m_isSending = true;
    const FlowUser user;
    // Looks at the pause each time, because after an error sendFirst() may leave the file first in
    // the list. Going on would try it again without a break.
    while (!m_waiting.isEmpty() && !isPaused())
        co_await sendFirst(user);
    m_isSending = false;
    // After a pause files are still waiting, so nothing is said about an end yet.
    if (m_waiting.isEmpty())
        tellOfEnd();
    Q_EMIT changed();
}

/// What can't be gone on with begins anew, unless it is there already.
Task<QString> ResourceUploads::send(File file, InstitutionUploadReport report)
{
    const InstitutionUpload &upload = file.started.upload;
    if (!file.started.fileId.isEmpty()) {
        try {
            co_return co_await resumeResourceUpload(file.started, report);
        } catch (const BackendError &error) {
            // Only this error leads on to the search and the new upload below. Others go to
            // sendFirst(), which decides between a pause and a failure.
            if (error.code != "upload_not_resumable")
                throw;
        }
    }
    // An earlier try may have arrived although its answer was lost. Looking for the file first
    // avoids a second copy.
    if (file.isTried) {
        const QString fileId = co_await findUploadedResource(file.started);
        if (!fileId.isEmpty())
            co_return fileId;
    }
    co_return co_await uploadResource(upload.path, upload.folderId, report);
}

Task<> ResourceUploads::sendFirst(FlowUser user)
{
    const auto update = [shown = QPointer(this), user](auto change) {
        // Reports can come after this object is gone or another user has signed in, when the first
        // waiting file may be missing or a different one.
        if (!shown || !user.isHere())
            return;
        change(*shown);
        Q_EMIT shown->changed();
    };
    const InstitutionUploadReport report{.progress =
                                             [update](double part) {
                                                 update([part](ResourceUploads &uploads) {
                                                     uploads.m_sentPart = part;
                                                     // Once something moves, the message of an earlier
                                                     // pause is out of date.
                                                     uploads.m_message.clear();
                                                 });
                                             },
        .started =
            [update](const StartedUpload &started) {
                update([&started](ResourceUploads &uploads) {
                    // The id is saved as soon as it is known, so that the upload can be resumed
                    // after restore().
                    uploads.m_waiting.first().started = started;
                    uploads.save();
                });
            },
        .stop = m_stop.get_token()};
    m_sentPart = 0;
    Q_EMIT changed();
    // Copied before isTried is set: send() then searches for the file only if there was an earlier
    // try. The mark is saved before sending, so an interrupted try is remembered.
    const File file = m_waiting.first();
    m_waiting.first().isTried = true;
    save();
    QString fileId, failure;
    try {
        fileId = co_await whileShown(send(file, report));
    } catch (const std::exception &error) {
        // Comes before first(), because clear() may have emptied the list during the wait.
        user.check();
        // An id that can't be resumed is forgotten, so that the next try doesn't start with it.
        if (StartedUpload &started = m_waiting.first().started; !canResume(started, error))
            started.fileId.clear();
        m_message = pauseAfter(error);
        // A message means a pause: the file stays first in m_waiting for the next run and doesn't
        // count as failed.
        if (!m_message.isEmpty())
            co_return;
        failure = errorUserText(error);
        if (File &file = m_waiting.first(); says(error, "folder_not_owned")) { // or gone: the next try brings it to the top
            // Changed in the list and not in the copy, so takeFirst() carries it into m_failed and
            // a retry goes to the top.
            file.target.folderId.clear();
            file.target.place.clear();
            file.started.upload.folderId.clear();
        }
    }
    user.check();

    m_message.clear();
    // Taken from the list and not from the copy above, which lacks the started upload reported
    // meanwhile.
    File sent = m_waiting.takeFirst();
    // Counts failures too, while m_done counts only files that got through. tellOfEnd() compares
    // the two.
    ++m_tried;
    if (!failure.isEmpty()) {
        sent.failure = failure;
        m_failed.append(sent);
        save();
        co_return;
    }
    gotThrough();
    ++m_done;
    m_places.append(sent.target.place);
    // Measured again, since a file that send() found already uploaded may have come without a
    // report. It is 0 if the file is gone from the disk.
    sent.started.size = QFileInfo(sent.started.upload.path).size();
    sent.stored = {.id = fileId, .name = nameOf(sent.started), .size = sent.started.size, .folder = {}};
    // Only files for a course wait for settle(). They are saved before the signal, so restore()
    // can announce them again if handling was cut short.
    if (!sent.target.courseId.isEmpty())
        m_unsettled.append(sent);
    save();
    Q_EMIT arrived(sent.target, sent.stored);
}

void ResourceUploads::tellOfEnd()
{
    if (m_done < m_tried)
        return; // the failures are shown until the person has seen them
    // The place is named only when all files went to the same one: three to "A" give "3 archivos
    // subidos a A.", but two to "A" and one to "B" give "3 archivos subidos."
    m_places.removeDuplicates();
    const QString place = m_places.size() == 1 ? m_places.first() : QString();
    const QString text = m_done == 1 ? (place.isEmpty() ? tr("Archivo subido.") : tr("Archivo subido a %1.").arg(place))
        : place.isEmpty()            ? tr("%n archivos subidos.", "", m_done)
                                     : tr("%n archivos subidos a %1.", "", m_done).arg(place);
    snackBars().show({.text = text, .look = SnackBar::Success});
}

#include "moc_resourceuploads.cpp"
