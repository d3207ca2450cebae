#pragma once

#include "storedfile.h"

#include <QDateTime>
#include <QSet>

/// A file among an instructor's resources.
struct ResourceFile : StoredFile {
    QString folderId; ///< empty at the top
    QDateTime createdAt;
    bool isSynced = false; ///< a copy from the cloud drive, where it is changed

    bool operator==(const ResourceFile &) const = default;
};

struct ResourceFolder {
    QString id;
    QString name;
    QString parentId; ///< empty at the top
    QString courseId; ///< of the folder that each course has
    QString systemKind; ///< empty for those that a person has made

    bool isCoursesRoot() const { return systemKind == "courses_root"; }
    bool isSyncedRoot() const { return systemKind == "onedrive_root"; }
    /// A part of the copy from the cloud drive.
    bool isSynced() const { return isSyncedRoot() || systemKind == "onedrive"; }
    /// The person can rename, move and delete it.
    bool isOwn() const { return courseId.isEmpty() && !isCoursesRoot() && !isSynced(); }
    bool operator==(const ResourceFolder &) const = default;
};

ResourceFile parseResourceFile(const QJsonObject &row);
ResourceFolder parseResourceFolder(const QJsonObject &row);

/// An instructor's resources: one tree of folders with the files in them.
struct ResourceLibrary {
    QList<ResourceFolder> folders;
    QList<ResourceFile> files;

    /// Null at the top, and for a folder that is gone.
    const ResourceFolder *folder(const QString &id) const;
    /// What lies directly in a folder, by name. The courses and the cloud drive come first.
    QList<ResourceFolder> foldersIn(const QString &folderId) const;
    QList<ResourceFile> filesIn(const QString &folderId) const;
    /// Those of all folders.
    QList<ResourceFile> filesByName() const;

    /// The ids of a folder and of all below it.
    QSet<QString> within(const QString &folderId) const;
    /// The names of a folder and those above it, from the top down.
    QStringList pathOf(const QString &folderId) const;
    /// The folder on that way which is so many steps below the top; empty for the top.
    QString folderAbove(const QString &folderId, int depth) const;
    /// Where something can go: {id, name, depth} for each folder that is no copy, with the top first. Without one folder and
    /// all below it, and for a folder also without the courses'.
    QVariantList targets(const QString &withoutFolder = {}) const;
};

/// Whether nothing can be put into a folder, because it is a copy.
bool isReadOnly(const ResourceLibrary &library, const QString &folderId);
