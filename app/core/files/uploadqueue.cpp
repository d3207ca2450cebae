/*
 * Keeps a user's waiting uploads in a file of their own and decides when the queue tries again.
 * start() reads that file, hands its content to restore() and calls next(); save() writes what
 * kept() gives. Two timers drive the rest: one ends a pause with next(), the other gathers changes
 * into one write.
 */
#include "uploadqueue.h"

#include "applog.h"
#include "backenderror.h"
#include "datafolder.h"
#include "json.h"

#include <QFile>

UploadQueue::UploadQueue(const QString &fileName) : m_fileName(fileName)
{
    m_pause.setSingleShot(true);
    connect(&m_pause, &QTimer::timeout, this, &UploadQueue::next);
    m_saving.setSingleShot(true);
    connect(&m_saving, &QTimer::timeout, this, &UploadQueue::write);
}

QString UploadQueue::path() const
{
    return dataFolder().filePath(m_userId + '-' + m_fileName);
}

void UploadQueue::start(const QString &userId)
{
    if (userId == m_userId)
        return;
    stop();
    // Set before reading, since read() and path() both depend on it. The shared file is taken over
    // only if it names this user.
    m_userId = userId;
    const QString earlier = dataFolder().filePath(m_fileName); // once there was one for everybody
    if (!read(earlier).isEmpty())
        QFile::rename(earlier, path());
    const QJsonArray uploads = read(path());
    if (uploads.isEmpty())
        return;
    restore(uploads);
    Q_EMIT changed();
    next();
}

void UploadQueue::clear()
{
    // Stopped first, so that no write due brings the file back. The id goes after the removal,
    // which needs it for the path.
    m_saving.stop();
    if (!m_userId.isEmpty())
        QFile::remove(path());
    m_userId.clear();
    m_pause.stop();
    m_pauses = 0;
}

/// Nothing of what another user has left.
QJsonArray UploadQueue::read(const QString &path) const
{
    QFile file(path);
    if (m_userId.isEmpty() || !file.open(QFile::ReadOnly))
        return {};
    const QJsonValue stored = parseJson(file.readAll()).value_or(QJsonValue());
    return stored["user"].toString() == m_userId ? stored["uploads"].toArray() : QJsonArray();
}

void UploadQueue::save()
{
    // Runs when control is back in the event loop; further calls until then only restart the
    // timer.
    if (!m_userId.isEmpty())
        m_saving.start(0);
}

// For the destructor of a derived class: in this one's, its kept() could no longer be called.
void UploadQueue::finishSaving()
{
    if (m_saving.isActive())
        write();
    m_saving.stop();
}

void UploadQueue::write() const
{
    const QJsonArray uploads = kept();
    if (uploads.isEmpty()) {
        QFile::remove(path());
        return;
    }
    const QByteArray content = writeJson(QJsonObject{{"user", m_userId}, {"uploads", uploads}});
    if (const QString why = keepFile(path(), content); !why.isEmpty())
        debugLog("QUEUE", m_fileName + " no se guardó: " + why);
}

QString UploadQueue::pauseAfter(const std::exception &error)
{
    constexpr int mostForService = 30; // half an hour: then it may be this very file that troubles it
    constexpr int longest = 12; // times the first pause
    constexpr int doublings = 4;
    constexpr int isFull = 507;
    static const QList<int> busy{423, 429}; // it may still hold the upload for a connection that was lost
    const auto *answer = dynamic_cast<const BackendError *>(&error);
    if (!answer) { // the file itself can't be sent
        m_pauses = 0;
        return {};
    }
    const BackendError &failure = *answer;
    QString why;
    const bool isUnreachable = failure.kind == BackendError::Kind::Connection && failure.status < 400; // 200 when it broke
    // Neither a lost connection nor a reached limit is bound by `mostForService`. Other troubles
    // are, and after 30 pauses the failure counts as the file's own.
    if (isUnreachable)
        why = tr("Sin conexión. La subida sigue sola cuando vuelva.");
    else if (failure.code == "rate_limited" || failure.code == "too_many_pending_uploads")
        why = tr("Llegaste al máximo de subidas por ahora. La subida sigue sola en unos minutos.");
    else if (m_pauses < mostForService &&
        ((failure.isOutage() && failure.status != isFull) || busy.contains(failure.status) || failure.code == "invalid_offset"))
        why = tr("El servidor tiene un problema. La subida sigue sola cuando se resuelva.");
    if (why.isEmpty())
        m_pauses = 0;
    else
        m_pause.start(firstPause * std::min(longest, 1 << std::min(m_pauses++, doublings)));
    if (isUnreachable)
        m_pauses = std::min(m_pauses, doublings); // however long that was, the service gets all its time afterwards
    return why;
}

void UploadQueue::goOn()
{
    // A timer left running would call next() a second time.
    m_pause.stop();
    next();
}

#include "moc_uploadqueue.cpp"
