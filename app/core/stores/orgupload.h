#pragma once

#include "task.h"

#include <QString>
#include <functional>

/// A file on its way into an institution's storage. What is empty is not said.
struct OrgUpload {
    QString path;
    QString fileType; ///< resource, assignment, assignment_correction, forum_attachment or certificate
    QString organizationId;
    QString courseId;
    QString assignmentKey; ///< what the file belongs to, such as a submission
    QString folderId;
};

struct OrgUploadReport {
    std::function<void(double fraction)> progress;
    /// The id of a large file's upload, by which it can be resumed.
    std::function<void(const QString &fileId)> started;
};

/// Gives the stored file's id. Large files go up in parts.
Task<QString> uploadOrgFile(OrgUpload upload, OrgUploadReport report = {});
/// Sends the parts of a large file that are still missing.
Task<QString> resumeOrgUpload(QString fileId, QString path, OrgUploadReport report = {});
