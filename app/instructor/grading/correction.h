#pragma once

#include "inbox.h"
#include "institutionupload.h"
#include "rows.h"
#include "shared.h"
#include "userstore.h"

#include <QSharedPointer>
#include <QTimer>

/// A file for the student on its way.
struct CorrectionUpload {
    Q_GADGET
    QML_VALUE_TYPE(correctionUpload)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name READ name)
    Q_PROPERTY(QString sizeText READ sizeText)
    Q_PROPERTY(double progress MEMBER progress)
    Q_PROPERTY(QString failure MEMBER failure)

public:
    QString id;
    InstitutionUpload upload;
    double progress = 0;
    QString failure;
    std::optional<StartedUpload> started; ///< of which the storage has parts already

    QString name() const;
    QString sizeText() const;

    bool operator==(const CorrectionUpload &other) const;
};

/// What an instructor makes of one hand-in: what is typed, and its way to the student. It outlives the screens, so that
/// nothing typed is lost with one.
class Correction : public FlowOwner {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("SubmissionReviewState has it")
    Q_PROPERTY(StudentWork work READ work NOTIFY changed)
    Q_PROPERTY(Action deciding READ deciding NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *uploads READ uploads CONSTANT)

    // As typed.
    Q_PROPERTY(QString reason MEMBER m_reason NOTIFY changed)
    Q_PROPERTY(QString reasonNotes MEMBER m_reasonNotes NOTIFY changed)
    Q_PROPERTY(QString grade MEMBER m_grade NOTIFY changed)
    Q_PROPERTY(QString result MEMBER m_result NOTIFY changed)
    Q_PROPERTY(QString notes MEMBER m_notes NOTIFY changed)
    /// Typed for a state that the hand-in is no longer in.
    Q_PROPERTY(QString leftOver READ leftOver NOTIFY changed)

public:
    Correction(const QString &courseId, const StudentWork &work);

    const StudentWork &work() const { return m_work; }
    /// What the backend has now, as its page shows it.
    void setSubmission(const Submission &submission);
    void setWork(const StudentWork &work);
    const Action &deciding() const { return m_deciding; }
    QAbstractItemModel *uploads() { return &m_uploads; }
    /// The storage lists a large file before it is whole.
    bool isOnItsWay(const StoredFile &file) const;
    /// While nobody looks, failures are told by a snack bar.
    void setShown(bool shown);

    Q_INVOKABLE void accept();
    Q_INVOKABLE void giveBack();
    Q_INVOKABLE void saveGrade(const GradingScale &scale, bool mayFail = false);

    /// Why a hand-in may be sent back, as {value, text}.
    Q_INVOKABLE static QVariantList reasons();

    QString leftOver() const;
    Q_INVOKABLE void copyLeftOver() const;
    Q_INVOKABLE void discardLeftOver();

    /// Asks for a file and sends it.
    Q_INVOKABLE void addFile() { runDetached(pickFile()); }
    /// Sends what is missing of it.
    Q_INVOKABLE void retryUpload(const QString &id) { runDetached(sendFile(id)); }
    /// Takes it back, should it have arrived.
    Q_INVOKABLE void dropUpload(const QString &id) { runDetached(drop(id)); }

    QJsonObject typed() const;
    void restore(const QJsonObject &typed);

Q_SIGNALS:
    /// This grade ends the student's work, and can be saved once the person has agreed to that.
    void fails();
    void decided(const Submission &submission);
    /// The student's files are others now.
    void filesChanged();

private:
    struct Decision {
        const char *procedure;
        QJsonObject parameters;
        Submission outcome; ///< what the submission is to become; without a status the backend works it out
        std::optional<GradingScale> scale = {}; ///< the grade was decided on this one
    };

    Task<> decide(std::function<Decision()> make);
    Task<> sendDecision(Decision decision);
    /// Refuses where the student has sent more since, a colleague has begun a correction, or the grade means something else.
    Task<> requireSame(Decision decision);
    void tellOutcome(bool isMine) const;
    Task<> pickFile();
    Task<> sendFile(QString id);
    Task<> drop(QString id);
    void forgetUpload(const QString &id);
    void change(const QString &id, const std::function<void(CorrectionUpload &)> &change);

    const QString m_courseId;
    StudentWork m_work;
    std::optional<QJsonObject> m_seenFiles; ///< once the page has shown them
    QString m_reason = returnedReasons[0].first;
    QString m_reasonNotes;
    QString m_grade;
    QString m_result;
    QString m_notes;
    Action m_deciding;
    bool m_shown = false;
    Rows<CorrectionUpload> m_uploads;
};

/// The signed-in instructor's corrections. What is typed stays on this computer until it is sent.
class Corrections : public UserStore {
    Q_OBJECT

public:
    /// A screen may hold it for a moment longer than the store.
    QSharedPointer<Correction> of(const QString &courseId, const StudentWork &work);

Q_SIGNALS:
    void decided(const Submission &submission);
    /// Students have handed something in.
    void handedIn();
    /// How a course grades by now.
    void scaleChanged(const QString &courseId, const GradingScale &scale);

protected:
    void clear() override;

private:
    friend Corrections &shared<Corrections>();
    Corrections();

    void followNotices(int first, int last);

    QHash<QString, QSharedPointer<Correction>> m_corrections;
    QTimer m_handingIn; ///< many may come at once
};
