#pragma once

#include <QDir>

/// Where the program keeps its own files. TAVELLO_DATA names another place. It may not exist yet.
QDir dataFolder();

/// Makes it, for this account of the computer alone.
void closeDataFolderToOthers();

/// Writes one of the program's own files, which no other account can read, in place of the last one. Says why when it can't.
QString keepFile(const QString &path, const QByteArray &content);
