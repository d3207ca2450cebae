#pragma once

#include "libraryvideo.h"
#include "task.h"
#include "videouploadqueue.h"

constexpr qint64 largestVideo = 2'147'483'648;

/// A file that somebody has picked. One that is too large is a failure.
LocalVideo localVideo(const QString &path);

/// A folder of the computer, compared with what the library already has.
struct FolderImportPlan {
    Q_GADGET
    QML_VALUE_TYPE(folderImportPlan)
    Q_PROPERTY(QString name READ name)
    Q_PROPERTY(QString target MEMBER target)
    Q_PROPERTY(int folderCount READ folderCount)
    Q_PROPERTY(int videoCount READ videoCount)
    Q_PROPERTY(qint64 bytes READ bytes)
    Q_PROPERTY(int alreadyThere MEMBER alreadyThere)
    Q_PROPERTY(int underWay MEMBER underWay)
    Q_PROPERTY(int replacedCount READ replacedCount)
    Q_PROPERTY(QStringList tooLarge MEMBER tooLarge)
    Q_PROPERTY(QStringList unreadable MEMBER unreadable)

public:
    struct Folder {
        QStringList path; ///< from the chosen folder down
        QList<LocalVideo> videos;
        bool operator==(const Folder &) const = default;
    };

    QString targetId; ///< empty at the top of the library
    QString target; ///< its path, as a text
    QList<Folder> folders; ///< each before those in it; with the videos that the library lacks
    int alreadyThere = 0;
    int underWay = 0;
    QStringList abandoned; ///< half-finished videos that are replaced
    QStringList tooLarge;
    QStringList unreadable;

    QString name() const { return folders.value(0).path.value(0); }
    int folderCount() const { return int(folders.size()); }
    int videoCount() const;
    qint64 bytes() const;
    int replacedCount() const { return int(abandoned.size()); }

    bool operator==(const FolderImportPlan &) const = default;
};

/// Reads a folder of the computer with all below it. Links are left out: they may lead round in a circle.
FolderImportPlan readImportFolder(const QString &path);

/// Leaves out what the library has, or gets at this moment.
FolderImportPlan withoutKnownVideos(FolderImportPlan plan, const QDateTime &now);

/// Makes the folders that are missing and has the videos uploaded. Tells how far it is.
Task<> importFolder(FolderImportPlan plan, std::function<void(int made, int of)> progress);
