#pragma once

#include "shared.h"
#include "userstore.h"

#include <QDateTime>
#include <QQmlEngine>
#include <QTimer>

/// Writes down how far the student gets, one write after the other. What could not be saved is kept and tried again, steps also
/// after the program's end.
class CourseProgress : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    /// How many steps of the signed-in user still wait to be saved after a failure.
    Q_PROPERTY(int unsaved READ unsaved NOTIFY changed)
    Q_PROPERTY(bool saving READ isSaving NOTIFY changed)

public:
    static CourseProgress *create(QQmlEngine *, QJSEngine *) { return &shared<CourseProgress>(); }

    /// Done is also what has nothing left to change. Shut waits until the student may take the course again.
    enum class Outcome { Done, Failed, Shut };

    void stepStarted(const QString &courseId, const QString &stepId);
    void stepCompleted(const QString &courseId, const QString &stepId);
    void videoPosition(const QString &courseId, const QString &stepId, double seconds);

    int unsaved() const;
    bool isSaving() const { return m_saving; }
    /// Also with what was left at the program's last end.
    Q_INVOKABLE void retry();
    /// Also before something is handed in: a linear course takes it only after the steps before.
    Task<> finishWriting() override;

Q_SIGNALS:
    void saved(const QString &courseId);

protected:
    /// What waits stays: it is its user's alone, and goes on when that user is back.
    void clear() override {}

private:
    friend CourseProgress &shared<CourseProgress>();
    CourseProgress();

    struct Write {
        QString userId;
        QString courseId;
        QString stepId;
        QString status; ///< empty for a video's position
        double seconds = 0;
        QDateTime at;
        bool due = true;
        Outcome last = Outcome::Done; ///< what has come of it so far

        bool isSameAs(const Write &other) const;
    };

    void add(Write write);
    void takeUp();
    void keepSteps();
    void start();
    Task<> writeDue();
    Task<Outcome> save(Write write);

    QList<Write> m_writes; ///< in the order in which they happened
    QString m_userId; ///< whose kept steps are among them
    bool m_saving = false;
    QTimer m_retryLater;
};
