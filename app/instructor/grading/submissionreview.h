/*
 * Declares the state for reviewing a single submission. The files and corrections it offers both
 * come from m_current, which is replaced as a whole by each successful reading. The Correction is
 * held jointly with others, so this state only marks it as shown or not.
 */
#pragma once

#include "correction.h"

/// One hand-in with its files and the attempts before it.
class SubmissionReviewState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Correction *correction READ correction NOTIFY changed)
    Q_PROPERTY(QList<StoredFile> files READ files NOTIFY changed)
    Q_PROPERTY(QList<StoredFile> corrections READ corrections NOTIFY changed)
    Q_PROPERTY(QList<Submission> earlier MEMBER m_earlier NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action removing READ removing NOTIFY changed)

public:
    ~SubmissionReviewState() override;

    Q_INVOKABLE void open(const QString &courseId, const StudentWork &work);
    // The task is let go; how the reading went is seen in m_reading.
    Q_INVOKABLE void reload() { load(); }

    Correction *correction() const { return m_correction.get(); }
    const Reading &reading() const { return m_reading; }
    const Action &removing() const { return m_removing; }
    QList<StoredFile> files() const { return m_current.files; }
    /// Without those on their way.
    QList<StoredFile> corrections() const;

    Q_INVOKABLE void openFile(const StoredFile &file) { runDetached(openInBrowser(file.id)); }
    Q_INVOKABLE void removeCorrection(const StoredFile &file);

private:
    Task<> load();
    void show(const QList<Submission> &attempts);
    // Static and given its own copy of the id, because it runs detached and may outlast this
    // state.
    static Task<> openInBrowser(QString fileId);

    // Null until open(); load() and show() rely on it.
    QSharedPointer<Correction> m_correction;
    Submission m_current;
    QList<Submission> m_earlier;
    Reading m_reading;
    Action m_removing;
};
