#pragma once

#include "forumpost.h"

/// What questions are sorted by. A question without one is a general question.
struct ForumCategory {
    Q_GADGET
    QML_VALUE_TYPE(forumCategory)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(int questionCount MEMBER questionCount)

public:
    QString id;
    QString name;
    int questionCount = 0;

    bool operator==(const ForumCategory &) const = default;
};

/// A question with its replies, the oldest first.
struct ForumQuestion {
    Q_GADGET
    QML_VALUE_TYPE(forumQuestion)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString categoryId MEMBER categoryId)
    Q_PROPERTY(QString category MEMBER category)
    Q_PROPERTY(bool isClosed MEMBER isClosed)
    Q_PROPERTY(bool isResolved MEMBER isResolved)
    Q_PROPERTY(bool canResolve MEMBER canResolve)
    Q_PROPERTY(bool canReopen MEMBER canReopen)
    Q_PROPERTY(bool canDelete MEMBER canDelete)
    Q_PROPERTY(ForumPost post MEMBER post)
    Q_PROPERTY(QList<ForumPost> replies MEMBER replies)
    Q_PROPERTY(QString spokenText READ spokenText)

public:
    QString id; ///< the topic's
    QString categoryId; ///< empty for a general question
    QString category;
    bool isClosed = false;
    bool isResolved = false;
    bool canResolve = false;
    bool canReopen = false;
    bool canDelete = false;
    ForumPost post; ///< the question itself
    QList<ForumPost> replies;

    /// Whether it can be answered.
    Q_INVOKABLE bool isOpen() const { return !isClosed && !post.isHidden; }
    /// What screen readers say of it to somebody who answers: who said what.
    QString spokenText() const;

    bool operator==(const ForumQuestion &) const = default;
};

/// The forum of a course, and what the signed-in person may do there.
struct CourseForum {
    Q_GADGET
    QML_VALUE_TYPE(courseForum)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString reason MEMBER reason)
    Q_PROPERTY(bool isActive MEMBER isActive)
    Q_PROPERTY(QString courseId MEMBER courseId)
    Q_PROPERTY(QString courseName MEMBER courseName)
    Q_PROPERTY(bool isTeacher MEMBER isTeacher)
    Q_PROPERTY(bool canPost MEMBER canPost)
    Q_PROPERTY(bool canToggle MEMBER canToggle)
    Q_PROPERTY(bool canManageModerators MEMBER canManageModerators)
    Q_PROPERTY(int questionCount MEMBER questionCount)
    Q_PROPERTY(int unansweredCount MEMBER unansweredCount)
    Q_PROPERTY(QList<ForumCategory> categories MEMBER categories)
    Q_PROPERTY(bool lacksFiles MEMBER lacksFiles)

public:
    QString id; ///< empty when there is none for this person
    QString reason; ///< why there is none: no_access, disabled
    bool isActive = false;
    QString courseId;
    QString courseName;
    bool isTeacher = false;
    bool canPost = false;
    bool canToggle = false;
    bool canManageModerators = false;
    int questionCount = 0;
    int unansweredCount = 0;
    QList<ForumCategory> categories;
    QList<ForumQuestion> questions; ///< those that were asked for, the oldest first
    bool lacksFiles = false; ///< the posts' files could not be read

    bool operator==(const CourseForum &) const = default;
};

/// One question as a conversation.
struct ForumThread {
    Q_GADGET
    QML_VALUE_TYPE(forumThread)
    Q_PROPERTY(QString reason MEMBER reason)
    Q_PROPERTY(QString courseId MEMBER courseId)
    Q_PROPERTY(QString courseName MEMBER courseName)
    Q_PROPERTY(bool isTeacher MEMBER isTeacher)
    Q_PROPERTY(bool canPost MEMBER canPost)
    Q_PROPERTY(int replyCount MEMBER replyCount)
    Q_PROPERTY(ForumQuestion question MEMBER question)
    Q_PROPERTY(bool lacksFiles MEMBER lacksFiles)

public:
    QString reason; ///< why it can't be shown: no_access, disabled or not_found; empty when it can
    QString courseId;
    QString courseName;
    bool isTeacher = false;
    bool canPost = false;
    int replyCount = 0; ///< of all; `question` may have only the newest
    ForumQuestion question;
    bool lacksFiles = false; ///< the posts' files could not be read

    bool operator==(const ForumThread &) const = default;
};

/// Whether a question is still open, and who settled it.
struct ForumTopicState {
    bool isClosed = false;
    bool isResolved = false;
    bool canResolve = false;
    bool canReopen = false;
    QDateTime resolvedAt;
    QString resolvedBy;
};

/// Who moderates a forum besides its teachers, and who could.
struct ForumModerators {
    QList<ForumPerson> moderators;
    QList<ForumPerson> candidates;
};

struct ForumFilter {
    QString categoryId = {};
    QString search = {};
    bool unanswered = false;
    bool mine = false;
};

Task<CourseForum> loadCourseForum(QString courseId, ForumFilter filter = {});
Task<ForumThread> loadForumThread(QString topicId);
Task<QList<ForumPost>> loadForumTopicPosts(QString topicId);
Task<ForumTopicState> loadForumTopicState(QString topicId);
/// The search leaves out candidates.
Task<ForumModerators> loadForumModerators(QString courseId, QString search = {});

CourseForum parseCourseForum(const QJsonObject &answer);
ForumThread parseForumThread(const QJsonObject &answer);
