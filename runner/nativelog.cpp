/*
 * Appends lines with time, process and thread to a log in the data folder, opening the file for
 * each line and holding a mutex meanwhile.
 */
#include "nativelog.h"

#include "datafolder.h"

#include <QDateTime>
#include <QMutex>
#include <unistd.h>

static QString prepareLog()
{
    const QDir folder(dataFolder().filePath("logs"));
    folder.mkpath(".");
    const QString path = folder.filePath("native.log");
    // Looked at once per process, before its first line, so a long run can grow the log past
    // 524,288 bytes.
    if (QFileInfo(path).size() > 512 * 1024)
        QFile::remove(path);
    return path;
}

void writeNativeLog(const QString &message)
{
    static QMutex mutex;
    const QMutexLocker lock(&mutex);
    static const QString path = prepareLog();

    QFile file(path);
    if (!file.open(QIODevice::Append))
        return;
    const QString time = QDateTime::currentDateTime().toString("yyyy-MM-dd HH:mm:ss.zzz");
    file.write(
        QString("%1 [pid %2 tid %3] %4\n").arg(time, QString::number(getpid()), QString::number(gettid()), message).toUtf8());
}
