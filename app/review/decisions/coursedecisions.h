#pragma once

#include "course.h"
#include "courseagreementsstore.h"
#include "shared.h"
#include "userstore.h"

/// What the staff of an institution decides about its courses, and about those that it is offered. It goes on when its screen
/// has closed, and says by itself how it went: in the dialog that asked, or in a snack bar.
class CourseDecisions : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    /// The ids of the courses and offers that something is under way for. Until it ends nothing else begins.
    Q_PROPERTY(QStringList busy MEMBER m_busy NOTIFY changed)
    /// How it goes with what a dialog has asked.
    Q_PROPERTY(Action asked READ asked NOTIFY changed)
    /// What a dialog has to say of the orders of a course that goes.
    Q_PROPERTY(QString lostOrders MEMBER m_lostOrders NOTIFY changed)

public:
    static CourseDecisions *create(QQmlEngine *, QJSEngine *) { return &shared<CourseDecisions>(); }

    const Action &asked() const { return m_asked; }

    /// A course can be approved until it is, and sent back until it was.
    Q_INVOKABLE static bool canApprove(const Course &course) { return course.approvalStatus != "approved"; }
    Q_INVOKABLE static bool canSendBack(const Course &course) { return course.approvalStatus != "changes_requested"; }
    Q_INVOKABLE static bool isPublished(const QString &courseId);
    /// Without an instructor it is taken from whoever had it.
    Q_INVOKABLE void assign(const QString &courseId, const QString &instructorId);
    Q_INVOKABLE void approve(const QString &courseId);
    /// With as many synchronised folders as the offer said that it uses.
    Q_INVOKABLE void accept(const QString &offerId, int folders);

    // These are asked in a dialog.
    Q_INVOKABLE void sendBack(const QString &courseId, const QString &feedback);
    Q_INVOKABLE void decline(const QString &offerId);
    /// Finds out what the question before the next two has to say.
    Q_INVOKABLE void consider(const QString &courseId);
    Q_INVOKABLE void endLoan(const QString &courseId);
    Q_INVOKABLE void remove(const QString &courseId);

Q_SIGNALS:
    /// A loan can't end while students have access to the course.
    void loanKept(const QString &text);

protected:
    void clear() override { m_busy.clear(); }

private:
    friend CourseDecisions &shared<CourseDecisions>();
    CourseDecisions() = default;

    using Decision = std::function<Task<>()>;
    /// Does it for one course or offer, unless something is under way for it.
    Task<> run(QString id, Decision decision);
    Task<> tell(QString id, Decision decision, QString failed);
    void ask(const QString &id, const Decision &decision, Action::Say say = errorUserText);

    /// Changes the review of a course, unless somebody else has done so since the person saw it.
    static Task<> review(QString courseId, QString status, QString feedback);
    static Task<> setInstructor(QString courseId, QString instructorId);
    static Task<> requireSameFolders(QString offerId, int folders);
    static Task<> answer(QString offerId, bool accepted, int folders = 0);
    Task<> giveBack(QString courseId);
    Task<> removeForGood(QString courseId);
    /// Calls what takes a course from the institution, and gives its name.
    static Task<QString> takeAway(QString courseId, QString procedure, QJsonObject parameters);

    QStringList m_busy;
    Action m_asked;
    Reading m_considering;
    QString m_lostOrders;
};
