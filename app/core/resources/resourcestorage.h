#pragma once

#include "institutionupload.h"
#include "resourcelibrary.h"
#include "shared.h"

#include <QTimer>

/// Where a course uses a file.
struct ResourceUse {
    QString course;
    bool isDraft = false; ///< of a change that waits for its review

    bool operator==(const ResourceUse &) const = default;
};

/// Something that people have attached to a question in a course's forum.
struct ForumAttachment {
    ResourceFile file;
    QString question;
    QString author;
};

/// Tells whoever shows the signed-in instructor's resources to read them anew: at once, and while changes follow each other
/// closely, as with many uploads, once a second.
class ResourceChanges : public QObject {
    Q_OBJECT

public:
    ResourceChanges();

    void tell();

Q_SIGNALS:
    void happened();

private:
    QTimer m_pause;
    bool m_isOutdated = false; ///< since it was last told
};

Task<ResourceLibrary> loadResourceLibrary();
/// By the files' ids.
Task<QHash<QString, QList<ResourceUse>>> loadResourceUses();
Task<QList<ForumAttachment>> loadForumAttachments(QString courseId);

/// Makes the folders of courses that have none yet. That it fails is only logged.
Task<> ensureCourseFolders();
/// The folder of a course; empty when there is none, or when it can't be found out.
Task<QString> courseFolderOf(QString courseId);
/// A folder at the top, which is made when there is none of this name.
Task<QString> folderNamed(QString name);
/// Whether a course's institution forbids whole folders in its steps.
Task<bool> refusesSyncedFolders(QString courseId);

// What changes something fails when it reaches nothing, and tells ResourceChanges.

/// Gives the file's id. Nothing can be sent into a copy of the cloud drive.
Task<QString> uploadResource(QString path, QString folderId, InstitutionUploadReport report = {});
Task<QString> resumeResourceUpload(StartedUpload upload, InstitutionUploadReport report = {});
/// What an upload has stored although no answer came; empty when there is nothing.
Task<QString> findUploadedResource(StartedUpload upload);
/// Clears away the parts of an upload that nobody goes on with. A file that is complete stays.
Task<> dropUnfinishedUpload(QString fileId);
/// Gives the folder's id.
Task<QString> createResourceFolder(QString name, QString parentId);
Task<> renameResourceFolder(QString folderId, QString name);
Task<> moveResourceFolder(QString folderId, QString parentId);
/// With the folders in it. Their files stay, at the top.
Task<> deleteResourceFolder(QString folderId);
/// Gives the name that it has now.
Task<QString> renameResourceFile(QString fileId, QString name);
Task<> moveResourceFile(QString fileId, QString folderId);
Task<> deleteResourceFile(QString fileId);
