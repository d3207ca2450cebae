#pragma once

#include "flowuser.h"
#include "playerfiles.h"
#include "playerforum.h"
#include "quiz.h"

/// Does what the player's page asks for. Its messages carry an action and two texts, whose meaning is the action's own.
/// The answers come in any order, so each names what it is for.
class PlayerBridge : public FlowOwner {
    Q_OBJECT

public:
    PlayerBridge();

    /// The course that the page shows from now on.
    void setCourse(const PlayerCourse &course);
    /// The page has gone, and no other one gets its answers.
    void close();
    PlayerForum &forum() { return m_forum; }
    /// False for an action that nobody knows.
    bool receive(const QJsonObject &message);
    /// The answers to a quiz are on their way.
    bool isHandingIn() const { return m_handIns > 0; }

Q_SIGNALS:
    /// The page is there, or its browser could not start.
    void started(bool running);
    /// Something couldn't be had or done: the access to the course may have ended.
    void refused();
    /// The student goes on in the main window.
    void mainWindowWanted();
    /// The student wants to read an instructor's public profile.
    void instructorWanted(const QString &userId);
    /// The student wants to join a live class.
    void liveClassWanted();

private:
    using Action = std::function<void(const QString &first, const QString &second)>;
    QHash<QString, Action> actions();
    void tellUnsaved();

    /// Sends the page what the work gives.
    void answer(Task<QJsonObject> work);
    Task<> send(Task<QJsonObject> work);
    void tellInMainWindow(const QJsonObject &message) const;
    Task<QJsonObject> loadQuiz(QString stepId);
    Task<QJsonObject> submitQuiz(QString stepId, QString encodedAnswers);
    Task<> openAssignment(QString stepId);
    Task<> openInstructor();

    const QHash<QString, Action> m_actions;
    PlayerFiles m_files;
    PlayerForum m_forum;
    int m_page = 0; ///< moves with every page
    Newest m_assignment = 0;
    Newest m_instructor = 0;
    QHash<QString, SeenQuiz> m_quizzes; ///< by step, as the page shows them
    int m_handIns = 0;
    QString m_courseId;
    FlowUser m_user; ///< whose page it is
    QString m_instructorId; ///< empty without a public profile
    std::pair<int, bool> m_unsaved; ///< what the page knows: how many steps, and whether they are being saved
};

/// What the embedded browser's result code means.
QString describeBrowserStartError(const QString &code);
