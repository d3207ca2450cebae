#pragma once

#include "libraryvideo.h"
#include "task.h"

#include <QSet>

/// Compares names as people do: "Clase 2" is before "Clase 10".
int compareNatural(QStringView one, QStringView other);

// About the folders of the signed-in instructor's video library. An empty id is the top of the library.

/// By name.
QList<VideoFolder> childFoldersOf(const QString &parentId);
QString findChildFolderByName(const QString &parentId, const QString &name); ///< empty when there is none
/// The folder and all below it.
QSet<QString> folderTree(const QString &id);
/// From the top one down to this one.
QList<VideoFolder> folderPath(const QString &id);
/// "Mis videos › Excel › Clase 1"
QString folderPathText(const QString &id);

Task<QString> createVideoFolder(QString name, QString parentId);
Task<> renameVideoFolder(QString id, QString name);
/// No folder goes into itself or what is below it.
Task<> moveVideoFolder(QString id, QString parentId);
/// With the folders in it. Videos that are still there end at the top of the library.
Task<> deleteVideoFolder(QString id);

Task<> renameLibraryVideo(QString id, QString name);
Task<> moveLibraryVideo(QString id, QString folderId);
