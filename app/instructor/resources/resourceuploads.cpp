/*
 * Sends files to the resource storage one after another, whichever screen is open. add() and
 * retry() put files in m_waiting and start run(), which takes them from the front through
 * sendNext() until none is left. A file that fails moves to m_failed with its reason and stays
 * there until it is retried or forgotten. m_load marks the session that a run belongs to, and
 * results from another one are dropped.
 */
#include "resourceuploads.h"

#include "backenderror.h"
#include "resourcestorage.h"
#include "snackbars.h"

#include <QFileInfo>

constexpr int mostCuts = 2; // then there is no connection, and the other files needn't try

static QString nameOf(const StartedUpload &started)
{
    return QFileInfo(started.upload.path).fileName();
}

QString ResourceUploads::name() const
{
    return nameOf(m_sent.started);
}

double ResourceUploads::progress() const
{
    // With the third of four files half sent this is (3 - 1 + 0.5) / 4 = 0.625. Without files it
    // is 0 instead of a division by zero.
    return count() ? (number() - 1 + m_sentPart) / count() : 0;
}

QStringList ResourceUploads::failures() const
{
    QStringList texts;
    for (const File &file : m_failed)
        texts.append(nameOf(file.started) + ": " + file.failure);
    return texts;
}

void ResourceUploads::add(const QStringList &paths, const QString &folderId)
{
    for (const QString &path : paths) {
        StartedUpload started;
        started.upload.path = path;
        started.upload.folderId = folderId;
        m_waiting.append({started, {}});
    }
    runDetached(run());
}

void ResourceUploads::retry()
{
    // sendNext() takes an empty failure for success, so the old text has to go first. The started
    // upload stays as it is, and a file that has a fileId is resumed.
    for (File &file : m_failed)
        file.failure.clear();
    m_waiting = std::exchange(m_failed, {}) + m_waiting;
    runDetached(run());
}

void ResourceUploads::forgetFailures()
{
    m_failed.clear();
    Q_EMIT changed();
}

void ResourceUploads::clear()
{
    m_waiting.clear();
    m_failed.clear();
    m_sent = {};
    m_sentPart = 0;
    m_done = m_cuts = 0;
    m_busy = false;
}

Task<> ResourceUploads::run()
{
    // Only one run sends at a time. Files added during it are already in m_waiting, where its loop
    // finds them.
    if (m_busy || m_waiting.isEmpty()) {
        Q_EMIT changed();
        co_return;
    }
    m_busy = true;
    m_done = m_cuts = 0;
    const int load = m_load;
    while (!m_waiting.isEmpty())
        co_await sendNext(load);
    m_busy = false;
    tellOfEnd();
    Q_EMIT changed();
}

Task<> ResourceUploads::sendNext(int load)
{
    m_sent = m_waiting.takeFirst();
    m_sentPart = 0;
    Q_EMIT changed();
    // Reports can come when this object is gone or the load has changed, and they must not touch
    // the state then.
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
                update([&started](ResourceUploads &uploads) { uploads.m_sent.started = started; });
            }};
    const StartedUpload started = m_sent.started;
    bool isCut = false;
    try {
        co_await whileShown(started.fileId.isEmpty()
                ? uploadResource(started.upload.path, started.upload.folderId, report)
                : resumeResourceUpload(started, report));
    } catch (const std::exception &error) {
        m_sent.failure = errorUserText(error);
        const auto *known = dynamic_cast<const BackendError *>(&error);
        isCut = known && known->kind == BackendError::Kind::Connection;
        // Without its fileId the file is sent from the beginning at the next try.
        if (!canResume(m_sent.started, error))
            m_sent.started.fileId.clear();
    }
    if (m_load != load)
        throw FlowEnded{}; // nothing of it concerns the next user
    if (m_sent.failure.isEmpty())
        ++m_done;
    else
        m_failed.append(m_sent);
    // Counts only cuts in a row; a success or another kind of error sets it back to 0. If A and B
    // are both cut, C and D fail untried with B's text, and the emptied queue ends the run.
    m_cuts = isCut ? m_cuts + 1 : 0;
    if (m_cuts >= mostCuts) {
        for (File &file : m_waiting)
            file.failure = m_sent.failure;
        m_failed += std::exchange(m_waiting, {});
    }
}

void ResourceUploads::tellOfEnd()
{
    if (!m_failed.isEmpty())
        return; // which says so until the person has seen it
    snackBars().show({.text = m_done == 1 ? tr("Archivo subido.") : tr("%n archivos subidos.", "", m_done),
        .look = SnackBar::Success});
}
