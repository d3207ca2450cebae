#pragma once

#include "task.h"

#include <QDir>
#include <QUrl>

/// The name as any operating system's folders take it; the other one when nothing is left.
QString cleanFileName(const QString &name, const QString &otherwise = QStringLiteral("archivo"));

/// A path that nothing has yet: the name itself, or "name (2).pdf" and so on.
QString freePath(const QDir &folder, const QString &name);
/// The same where it is known what the name ends with, if with anything: a folder's dots aren't an ending.
QString freePath(const QDir &folder, const QString &base, const QString &ending);

/// Saves what a link gives, marked as coming from the internet, and gives its path. Fails with a BackendError and leaves nothing
/// behind then, also when the person signs out.
Task<QString> saveDownload(QUrl link, QString name, QString folder);
