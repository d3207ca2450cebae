#pragma once

#include "screenstate.h"
#include "storedfile.h"

#include <QHash>
#include <QJsonArray>
#include <QJsonObject>

struct PlayerCourse;

/// The files of the course that is open in the player, and their way to the student's computer. What answers the page
/// gives the message for it.
class PlayerFiles : public FlowOwner {
    Q_OBJECT

public:
    void setCourse(const PlayerCourse &course);

    /// The files of a step. `ids` are those of files, and behind a ";" those of folders, with "," between.
    Task<QJsonObject> listStep(QString key, QString ids);
    /// The files of the whole course.
    Task<QJsonObject> listCourse();

    Task<QJsonObject> download(QString fileId, QString encodedName);
    /// Goes on when the window closes; what is left to say then has no listener.
    Task<QJsonObject> downloadFolder(QString folderId);
    /// Shows something downloaded in its folder.
    void reveal(const QString &id);

    /// A picture for the page, which can't fetch it itself.
    Task<QJsonObject> loadImage(QString fileId);

Q_SIGNALS:
    void folderProgress(const QJsonObject &message);

private:
    struct FolderDownload;
    Task<StoredFolder> listFolder(QString folderId);
    Task<> downloadNext(std::shared_ptr<FolderDownload> download);

    /// The files that one step shows.
    struct StepFiles {
        QString key;
        QString title;
        int place = 0; ///< in the course
        QStringList fileIds;
        QStringList folderIds;
    };

    QString m_courseId;
    QStringList m_courseFileIds;
    QList<StepFiles> m_steps;
    QHash<QString, StoredFolder> m_folders;
    QHash<QString, QString> m_saved; ///< paths, by file or folder
};
