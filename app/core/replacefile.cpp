#include "replacefile.h"

#include <QSaveFile>

QString replaceFile(const QString &path, const QByteArray &content)
{
    QSaveFile file(path);
    // Flushed first, since commit() overlooks that the last of the content found no room.
    const bool replaced =
        file.open(QIODevice::WriteOnly) && file.write(content) == content.size() && file.flush() && file.commit();
    return replaced ? QString() : file.errorString();
}
