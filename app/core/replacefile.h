#pragma once

#include <QByteArray>
#include <QString>

/// Writes a file in place of the one that may be there, which stays as it is when that fails, as on a full disk.
/// Gives what went wrong, or nothing.
QString replaceFile(const QString &path, const QByteArray &content);
