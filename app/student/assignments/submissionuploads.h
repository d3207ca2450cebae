#pragma once

#include "institutionupload.h"
#include "shared.h"
#include "storedfile.h"
#include "userstore.h"

#include <QFileInfo>

/// A file on its way into a hand-in, or one that broke off and can go on.
struct SubmissionUpload {
    Q_GADGET
    QML_VALUE_TYPE(submissionUpload)
    Q_PROPERTY(QString fileId READ fileId)
    Q_PROPERTY(QString name READ name)
    Q_PROPERTY(QString sizeText READ sizeText)
    Q_PROPERTY(double progress MEMBER progress)
    Q_PROPERTY(bool sending MEMBER sending)

public:
    StartedUpload started;
    double progress = 0;
    bool sending = false;

    /// Empty until the storage has given it one.
    const QString &fileId() const { return started.fileId; }
    /// Empty when there is no upload.
    QString name() const { return QFileInfo(started.upload.path).fileName(); }
    QString sizeText() const { return fileSizeText(started.size); }
};

/// The uploads of the student's hand-ins, one for each assignment. They go on while the student looks at something
/// else.
class SubmissionUploads : public UserStore {
    Q_OBJECT

public:
    SubmissionUpload find(const QString &assignmentId) const { return m_uploads.value(assignmentId); }
    /// These end when the file is stored. What broke off stays here.
    Task<> send(QString assignmentId, InstitutionUpload upload);
    Task<> resume(QString assignmentId);
    void forget(const QString &assignmentId);

protected:
    void clear() override { m_uploads.clear(); }

private:
    friend SubmissionUploads &shared<SubmissionUploads>();
    SubmissionUploads() = default;

    InstitutionUploadReport report(const QString &assignmentId);
    Task<> finish(QString assignmentId, Task<QString> upload);

    QHash<QString, SubmissionUpload> m_uploads;
};
