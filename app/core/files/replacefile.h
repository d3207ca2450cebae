#pragma once

#include <QFileDevice>

/// Writes a file in place of the one that may be there, which stays as it is when that fails, as on a full disk.
/// Gives what went wrong in the person's words, or nothing. Without `permissions` it gets the usual ones.
QString replaceFile(const QString &path, const QByteArray &content, QFileDevice::Permissions permissions = {});

/// Why a file that is open, or could not be opened, was not written.
QString whyNotWritten(const QFileDevice &file);
