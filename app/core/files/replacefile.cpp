/*
 * Writes through a temporary file that takes the target's name only at the commit; a step that
 * fails ends the chain, and the temporary file is dropped.
 */
#include "replacefile.h"

#include <QCoreApplication>
#include <QDir>
#include <QSaveFile>

QString replaceFile(const QString &path, const QByteArray &content, QFileDevice::Permissions permissions)
{
    QSaveFile file(path);
    // Flushed first, since commit() overlooks that the last of the content found no room.
    const bool replaced = file.open(QIODevice::WriteOnly) && (!permissions || file.setPermissions(permissions)) &&
        file.write(content) == content.size() && file.flush() && file.commit();
    return replaced ? QString() : whyNotWritten(file);
}

QString whyNotWritten(const QFileDevice &file)
{
    // A file still open failed while being filled; a closed one failed at opening or at the
    // commit.
    return file.isOpen()
        ? QCoreApplication::translate("Files", "No hay lugar en el disco.")
        : QCoreApplication::translate("Files", "No se puede escribir en %1.").arg(QDir::toNativeSeparators(file.fileName()));
}
