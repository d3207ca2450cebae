#pragma once

#include "task.h"

#include <QDateTime>
#include <functional>
#include <stop_token>

/// A file on its way into an institution's storage. What is empty is not said.
struct InstitutionUpload {
    QString path;
    QString fileType; ///< resource, assignment, assignment_correction, forum_attachment or certificate
    QString institutionId;
    QString courseId;
    QString assignmentKey; ///< what the file belongs to, such as a submission
    QString folderId;
};

/// A large file of which the storage may already have parts.
struct StartedUpload {
    InstitutionUpload upload;
    QString fileId;
    qint64 size = 0;
    QDateTime changedAt; ///< the file's own time then
};

struct InstitutionUploadReport {
    std::function<void(double fraction)> progress;
    /// From now on the upload can be resumed.
    std::function<void(const StartedUpload &upload)> started;
    std::stop_token stop = {}; ///< ends it
};

/// Whether an upload that failed can go on. A refusal is final; what broke off can, once the storage has begun a file for it.
bool canResume(const StartedUpload &upload, const std::exception &failure);

/// Gives the stored file's id. Large files go up in parts. One that changes meanwhile starts anew.
Task<QString> uploadInstitutionFile(InstitutionUpload upload, InstitutionUploadReport report = {});
/// Sends the parts of a large file that are still missing, or all when it has changed since.
Task<QString> resumeInstitutionUpload(StartedUpload upload, InstitutionUploadReport report = {});
