/*
 * Keeps one JSON file with a list for each user id, read afresh at each call and deleted once no
 * list is left.
 */
#include "keptlist.h"

#include "applog.h"
#include "datafolder.h"
#include "json.h"
#include "replacefile.h"

#include <QFile>

QString KeptList::path() const
{
    return dataFolder().filePath(m_fileName);
}

QJsonObject KeptList::all() const
{
    QFile file(path());
    // A missing or unreadable file counts as having no lists.
    return file.open(QFile::ReadOnly) ? parseJson(file.readAll()).value_or(QJsonValue()).toObject() : QJsonObject();
}

QJsonArray KeptList::read(const QString &userId) const
{
    return all()[userId].toArray();
}

void KeptList::write(const QString &userId, const QJsonArray &entries) const
{
    // The whole file is rewritten, so the other users' lists must be read first to survive.
    QJsonObject lists = all();
    if (entries.isEmpty())
        lists.remove(userId);
    else
        lists[userId] = entries;
    if (lists.isEmpty()) {
        QFile::remove(path());
        return;
    }
    dataFolder().mkpath(".");
    // A failure is only logged; the caller isn't told.
    if (const QString why = replaceFile(path(), writeJson(lists)); !why.isEmpty())
        debugLog("QUEUE", m_fileName + " no se guardó: " + why);
}
