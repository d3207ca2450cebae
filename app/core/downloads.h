#pragma once

#include "task.h"

#include <QDir>
#include <QUrl>

/// The name as any operating system's folders take it; the other one when nothing is left.
QString cleanFileName(const QString &name, const QString &otherwise = QStringLiteral("archivo"));

/// A path that nothing has yet: the name itself, or "name (2).pdf" and so on.
QString freePath(const QDir &folder, const QString &name);

/// Saves what a link gives, marked as coming from the internet, and gives its path. Without a folder it is the user's
/// downloads folder. Fails with a BackendError and leaves nothing behind then.
Task<QString> saveDownload(QUrl link, QString name, QString folder = {});
