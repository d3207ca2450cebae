#pragma once

#include "task.h"

#include <QJsonObject>
#include <QQmlEngine>
#include <QUrl>

/// What a file is by its name: picture, video, sound or file.
QString fileKind(const QString &name);

/// "1,5 MB"
QString fileSizeText(qint64 bytes);

/// A file in an institution's storage.
struct StoredFile {
    Q_GADGET
    QML_VALUE_TYPE(storedFile)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(qint64 size MEMBER size)
    Q_PROPERTY(QString sizeText READ sizeText)
    Q_PROPERTY(bool isReady MEMBER isReady)
    Q_PROPERTY(bool hasArrived MEMBER hasArrived)
    Q_PROPERTY(QString kind READ kind)
    Q_PROPERTY(QUrl pictureSource READ pictureSource)

public:
    QString id;
    QString name;
    qint64 size = 0;
    QString folder; ///< where it lies inside the folder that was asked for, with "/" between
    bool isReady = true;
    bool hasArrived = true; ///< whole; it may still be looked through before it is ready

    QString sizeText() const { return fileSizeText(size); }
    QString kind() const { return fileKind(name); }
    /// Shows it as a picture, in whatever shows one.
    QUrl pictureSource() const { return "stored-file:" + id; }

    bool operator==(const StoredFile &) const = default;
};

/// A row of `org_storage_files`, or of what lists them.
StoredFile parseStoredFile(const QJsonObject &row, const char *nameColumn = "name");

struct StoredFolder {
    QString id;
    QString name;
    QList<StoredFile> files;
};

/// Those of the files that the signed-in person may see.
Task<QList<StoredFile>> listResourceFilesByIds(QStringList ids);
/// For requireSeen(): the names of those that can be read, by "column:id".
QJsonObject seenFiles(const QString &column, const QList<StoredFile> &files);
/// What a course shows of one of its folders, with the folders inside it.
Task<StoredFolder> listCourseFolderFiles(QString courseId, QString folderId);
/// What belongs to assignments, by their keys, the oldest first: with the type "assignment_material" and the steps' ids
/// what an instructor has added, with "assignment" and the submissions' ids what a student hands in. The same finds what
/// goes with forum posts: "forum_attachment" and the posts' ids. Keys that aren't unique need the course.
Task<QHash<QString, QList<StoredFile>>> listAssignmentFiles(QStringList keys, QString fileType, QString courseId = {});
