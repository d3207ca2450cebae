/*
 * Runs the uploads of hand-in files and keeps the state of each under its assignment's id. send()
 * and resume() mark the entry as sending, the callbacks from report() fill in its progress, and
 * finish() removes it, or keeps it for resume() when the failure allows that.
 */
#include "submissionuploads.h"

#include "flowuser.h"

Task<> SubmissionUploads::send(QString assignmentId, InstitutionUpload upload)
{
    // A reference into the hash, to be used only before the co_await: entries may come and go
    // while that waits.
    SubmissionUpload &sent = m_uploads[assignmentId];
    sent = {.started = {.upload = upload, .fileId = {}, .size = QFileInfo(upload.path).size(), .changedAt = {}}, .sending = true};
    Q_EMIT changed();
    co_await finish(assignmentId, uploadInstitutionFile(upload, report(assignmentId)));
}

Task<> SubmissionUploads::resume(QString assignmentId)
{
    SubmissionUpload &sent = m_uploads[assignmentId];
    sent.sending = true;
    Q_EMIT changed();
    co_await finish(assignmentId, resumeInstitutionUpload(sent.started, report(assignmentId)));
}

void SubmissionUploads::forget(const QString &assignmentId)
{
    m_uploads.remove(assignmentId);
    Q_EMIT changed();
}

/// What comes after a sign-out is nobody's any more.
InstitutionUploadReport SubmissionUploads::report(const QString &assignmentId)
{
    const auto update = [shown = QPointer(this), user = FlowUser(), assignmentId](auto change) {
        // Without the check for the entry, a late report would create a forgotten upload again
        // through operator[].
        if (!shown || !user.isHere() || !shown->m_uploads.contains(assignmentId))
            return;
        change(shown->m_uploads[assignmentId]);
        Q_EMIT shown->changed();
    };
    return {.progress = [update](double fraction) { update([fraction](SubmissionUpload &sent) { sent.progress = fraction; }); },
        .started = [update](
                       const StartedUpload &started) { update([&started](SubmissionUpload &sent) { sent.started = started; }); }};
}

Task<> SubmissionUploads::finish(QString assignmentId, Task<QString> upload)
{
    const FlowUser user;
    std::exception_ptr failure;
    bool broken = false;
    try {
        co_await whileShown(std::move(upload));
    } catch (const std::exception &error) {
        failure = std::current_exception();
        broken = canResume(find(assignmentId).started, error);
    }
    // Stands before m_uploads is touched, which may belong to another user by now.
    user.check();
    if (broken) {
        m_uploads[assignmentId].sending = false;
        Q_EMIT changed();
    } else {
        forget(assignmentId);
    }
    // Passed on only when the entry is in order, so that the caller can report it.
    if (failure)
        std::rethrow_exception(failure);
}

#include "moc_submissionuploads.cpp"
