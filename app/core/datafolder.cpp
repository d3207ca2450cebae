/*
 * Settles where the program's own files lie, and creates that folder and the files in it with
 * access for their owner only.
 */
#include "datafolder.h"

#include "replacefile.h"

#include <QStandardPaths>

QDir dataFolder()
{
    const QString other = qEnvironmentVariable("TAVELLO_DATA");
    return other.isEmpty() ? QStandardPaths::writableLocation(QStandardPaths::GenericDataLocation) + "/Zorvek/Tavello" : other;
}

void closeDataFolderToOthers()
{
    const QString folder = dataFolder().path();
    // A place that was there before may serve others too.
    if (QDir().exists(folder) && qEnvironmentVariableIsSet("TAVELLO_DATA"))
        return;
    // Does nothing to a folder that exists, so the default folder merely gets its permissions set
    // again.
    QDir().mkpath(folder);
    QFile::setPermissions(folder, QFile::ReadOwner | QFile::WriteOwner | QFile::ExeOwner);
}

QString keepFile(const QString &path, const QByteArray &content)
{
    QFileInfo(path).dir().mkpath(".");
    return replaceFile(path, content, QFile::ReadOwner | QFile::WriteOwner);
}
