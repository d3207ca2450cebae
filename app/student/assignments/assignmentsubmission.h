#pragma once

#include "assignment.h"
#include "screenstate.h"
#include "submissionuploads.h"

#include <QQmlEngine>

/// A student's hand-in of one assignment: the newest attempt, its files, what came of it, and what can be done next.
class AssignmentSubmissionState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("HandIns opens them")
    /// With the newest attempt, once that has been read.
    Q_PROPERTY(Assignment assignment READ assignment NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Phase phase READ phase NOTIFY changed)
    /// After the newest attempt; -1 when the course sets no limit.
    Q_PROPERTY(int resubmissionsLeft READ resubmissionsLeft NOTIFY changed)
    /// Of the newest attempt, without the one that is on its way.
    Q_PROPERTY(QList<StoredFile> files READ files NOTIFY changed)
    Q_PROPERTY(QList<Submission> earlier READ earlier NOTIFY changed)

    /// What the instructor gives along.
    Q_PROPERTY(QList<StoredFile> material MEMBER m_material NOTIFY changed)
    Q_PROPERTY(Reading materialReading READ materialReading NOTIFY changed)

    /// An action is under way; the others wait.
    Q_PROPERTY(bool busy READ isBusy NOTIFY changed)
    /// Its name is empty while there is none.
    Q_PROPERTY(SubmissionUpload upload READ upload NOTIFY changed)

public:
    enum Phase {
        Draft, ///< files can be added
        InReview,
        Retryable, ///< another attempt is allowed
        Exhausted,
        Closed,
    };
    Q_ENUM(Phase)

    AssignmentSubmissionState();

    const Assignment &assignment() const { return m_assignment; }
    void setAssignment(const Assignment &assignment);
    const Reading &reading() const { return m_reading; }
    const QList<StoredFile> &material() const { return m_material; }
    const Reading &materialReading() const { return m_materialReading; }
    Phase phase() const;
    int resubmissionsLeft() const;
    QList<StoredFile> files() const;
    QList<Submission> earlier() const;
    bool isBusy() const { return m_busy || upload().sending; }
    SubmissionUpload upload() const { return shared<SubmissionUploads>().find(m_assignment.id); }

    Q_INVOKABLE void load() { reload(); }
    Q_INVOKABLE void loadMaterial();
    Q_INVOKABLE void startNewAttempt();
    Q_INVOKABLE void attachFile();
    Q_INVOKABLE void resumeUpload();
    Q_INVOKABLE void removeFile(const QString &fileId);
    Q_INVOKABLE void openFile(const QString &fileId);
    Q_INVOKABLE void submit(bool mayLackFiles = false);

Q_SIGNALS:
    /// These have not arrived: it can be handed in once the person has agreed to that.
    void lacksFiles(const QStringList &names);

private:
    friend class HandIns;

    struct Loaded {
        QList<Submission> submissions;
        std::optional<int> mostResubmissions;
    };
    static Task<Loaded> loadAll(Assignment assignment);
    Task<> reload();
    /// Unless another action is under way. The action gives what to tell the person when it went well.
    void start(const QString &failure, const std::function<Task<QString>()> &action);
    Task<> finish(Task<QString> action, QString failure);
    Task<QString> openDraft();
    Task<QString> beginAttempt();
    Task<QString> attach();
    Task<QString> resume();
    Task<QString> remove(QString fileId);
    Task<> open(QString fileId);
    Task<QString> handIn();
    void followUpload();

    Assignment m_assignment;
    QList<Submission> m_submissions; ///< the newest first
    std::optional<int> m_mostResubmissions;
    Reading m_reading;
    QList<StoredFile> m_material;
    Reading m_materialReading;
    bool m_busy = false;
    int m_pages = 0; ///< that show it
    bool m_opening = false;
    bool m_wasSending = false;
};

/// What a student can do after an attempt; without a limit there are always more.
AssignmentSubmissionState::Phase classifySubmission(const QString &status, std::optional<int> resubmissionsLeft);
/// How many more attempts a course allows after those that were handed in.
int countResubmissionsLeft(int most, const QList<Submission> &submissions);
