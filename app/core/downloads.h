#pragma once

#include "task.h"

#include <QDir>
#include <QUrl>

/// The name without the characters that a folder can't have; the other one when nothing is left.
QString cleanFileName(const QString &name, const QString &otherwise = QStringLiteral("archivo"));

/// A path that nothing has yet: the name itself, or "name (2).pdf" and so on.
QString freePath(const QDir &folder, const QString &name);

/// Saves what a link gives in the user's downloads folder, marked as coming from the internet, and gives its path.
/// Fails with a BackendError and leaves nothing behind then.
Task<QString> saveDownload(QUrl link, QString name);
