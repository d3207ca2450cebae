#pragma once

#include "playerbridge.h"
#include "playercourse.h"
#include "productaccess.h"
#include "userstore.h"

#include <QQmlEngine>
#include <QTimer>

/// Opens courses in the player's window, one at a time, and looks after the open one until its window closes.
class CoursePlayer : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    /// The course that is about to open, or empty.
    Q_PROPERTY(QString opening MEMBER m_opening NOTIFY changed)

public:
    static CoursePlayer *create(QQmlEngine *, QJSEngine *) { return &shared<CoursePlayer>(); }

    const QString &opening() const { return m_opening; }

    /// Opens a course at a step, or at a chapter; without either, where the student left off. The one that is open goes there
    /// as it is, with all that is being written in it.
    Q_INVOKABLE void prepareCoursePlayer(
        const QString &courseId, const QString &courseName, const QString &stepId = {}, const QString &chapterId = {});
    /// Shows chapters that are still being written, beginning at one of their steps.
    Task<> preview(QString courseId, QString courseName, QJsonObject content, QString stepId);
    /// Shows the open course again, as it was when the main window covered it.
    Q_INVOKABLE void comeBack();
    /// Tries the last one again, without its step.
    Q_INVOKABLE void retry();
    /// Opens no window for the course that is still being read.
    Q_INVOKABLE void endOpening();

    /// Shows a course in a new window. False when its page doesn't start.
    Task<bool> openCoursePlayerWindow(PlayerCourse course, int initialStep);
    void close();
    /// The course in the window, or empty.
    const QString &courseId() const { return m_courseId; }

    /// Closes the course when the student may no longer see it.
    Task<> checkAccess();

    /// Opens the window of a live class and says whether it could.
    Q_INVOKABLE void joinLiveClass();

    /// Tells the open page what was completed elsewhere. Never fails.
    Task<> syncCompletedSteps(QString courseId);
    Task<> finishWriting() override;

Q_SIGNALS:
    void openingFailed(const QString &reason);
    /// `access` says why.
    void accessEnded(const QString &courseName, const ProductAccess &access);
    /// There is something for the student in the main window.
    void mainWindowWanted();
    void instructorWanted(const QString &userId);
    void liveClassWanted();
    /// The page runs, or won't.
    void startEnded(bool running);

protected:
    void clear() override;

private:
    friend CoursePlayer &shared<CoursePlayer>();
    CoursePlayer();

    enum class Page { None, Starting, Running };

    struct Wish {
        QString courseId;
        QString courseName;
        QString stepId;
        QString chapterId;
    };

    Task<> prepare(Wish wish, int number);
    Task<> endAccess(QString courseId, QString courseName);
    Task<bool> pageStarts();
    void pageStarted(bool running);
    void windowClosed();

    PlayerBridge m_bridge;
    Wish m_wish;
    Newest m_load = 0;
    int m_newest = 0; ///< moves with every wish, and when one is given up
    QString m_opening;
    Page m_page = Page::None;
    QString m_courseId;
    QString m_courseName;
    QHash<QString, int> m_places; ///< of its steps, by their ids and by those of the chapters that begin with them
    bool m_isPreview = false;
    QTimer m_accessCheck;
};
