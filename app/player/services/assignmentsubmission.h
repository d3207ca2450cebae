#pragma once

#include "orgupload.h"
#include "screenstate.h"
#include "storedfile.h"

#include <QJsonObject>
#include <QQmlEngine>

/// A student's hand-in of one assignment: the newest attempt, its files, and what can be done with them.
class AssignmentSubmissionState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString assignmentId MEMBER m_assignmentId)
    Q_PROPERTY(QString courseId MEMBER m_courseId)
    Q_PROPERTY(QString organizationId MEMBER m_organizationId)

    Q_PROPERTY(Phase phase MEMBER m_phase NOTIFY changed)
    /// The row of the newest attempt, or empty.
    Q_PROPERTY(QJsonObject submission MEMBER m_submission NOTIFY changed)
    Q_PROPERTY(QList<StoredFile> files MEMBER m_files NOTIFY changed)
    Q_PROPERTY(QString errorText MEMBER m_errorText NOTIFY changed)
    Q_PROPERTY(bool loading MEMBER m_loading NOTIFY changed)
    /// An action is under way; the others wait.
    Q_PROPERTY(bool busy MEMBER m_busy NOTIFY changed)
    /// Of an upload, 0 to 1, and -1 while there is none.
    Q_PROPERTY(double progress MEMBER m_progress NOTIFY changed)
    /// An upload was interrupted and can go on.
    Q_PROPERTY(bool canResume READ canResume NOTIFY changed)

public:
    enum Phase {
        Draft, ///< files can be added
        InReview,
        Retryable, ///< another attempt is allowed
        Exhausted,
        Closed,
    };
    Q_ENUM(Phase)

    const QList<StoredFile> &files() const { return m_files; }
    Phase phase() const { return m_phase; }
    const QJsonObject &submission() const { return m_submission; }
    const QString &errorText() const { return m_errorText; }
    bool canResume() const { return m_upload && !m_busy; }

    Q_INVOKABLE void load() { runDetached(read()); }
    Q_INVOKABLE void startNewAttempt();
    Q_INVOKABLE void attachFile();
    Q_INVOKABLE void resumeUpload();
    Q_INVOKABLE void removeFile(const QString &fileId);
    Q_INVOKABLE void openFile(const QString &fileId);
    Q_INVOKABLE void submit();

private:
    Task<> read();
    Task<QString> openDraft();
    Task<QString> upload();
    Task<QString> resume();
    OrgUploadReport report();
    Task<QString> remove(QString fileId);
    Task<QString> open(QString fileId);
    Task<QString> handIn();

    /// False while another action is under way.
    bool begin();
    /// The action gives what to tell the person when it went well.
    Task<> finish(Task<QString> action, QString failure);
    void showProgress(double fraction);

    QString m_assignmentId;
    QString m_courseId;
    QString m_organizationId;
    Phase m_phase = Draft;
    QJsonObject m_submission;
    QList<StoredFile> m_files;
    QString m_errorText;
    bool m_loading = true;
    bool m_busy = false;
    double m_progress = -1;
    std::optional<StartedUpload> m_upload; ///< that broke off
};

/// What a student can do after an attempt; without a limit there are always more.
AssignmentSubmissionState::Phase classifySubmission(const QString &status, std::optional<int> resubmissionsLeft);
