#pragma once

#include "forumpost.h"

/// A course that has a forum.
struct ForumCourse {
    Q_GADGET
    QML_VALUE_TYPE(forumCourse)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString forumId MEMBER forumId)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(bool isActive MEMBER isActive)
    Q_PROPERTY(int questionCount MEMBER questionCount)
    Q_PROPERTY(int unansweredCount MEMBER unansweredCount)

public:
    QString id;
    QString forumId;
    QString name;
    bool isActive = false;
    int questionCount = 0;
    int unansweredCount = 0;

    bool operator==(const ForumCourse &) const = default;
};

/// The courses of a program, or those outside any.
struct ForumCourseGroup {
    QString id; ///< the program's; it and the name are empty for courses outside any
    QString name;
    QList<ForumCourse> courses;
};

/// A question in a list over all forums.
struct ForumQuestionSummary {
    Q_GADGET
    QML_VALUE_TYPE(forumQuestionSummary)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString courseId MEMBER courseId)
    Q_PROPERTY(QString courseName MEMBER courseName)
    Q_PROPERTY(QDateTime createdAt MEMBER createdAt)
    Q_PROPERTY(QDateTime lastActivity MEMBER lastActivity)
    Q_PROPERTY(bool isResolved MEMBER isResolved)
    Q_PROPERTY(bool isClosed MEMBER isClosed)
    Q_PROPERTY(bool isMine MEMBER isMine)
    Q_PROPERTY(bool isHidden MEMBER isHidden)
    Q_PROPERTY(QString body MEMBER body)
    Q_PROPERTY(ForumPerson author MEMBER author)
    Q_PROPERTY(int replyCount MEMBER replyCount)
    Q_PROPERTY(bool canDelete MEMBER canDelete)
    Q_PROPERTY(QList<ForumPost> replies MEMBER replies)

public:
    QString id; ///< the topic's
    QString courseId;
    QString courseName;
    QDateTime createdAt;
    QDateTime lastActivity;
    bool isResolved = false;
    bool isClosed = false;
    bool isAnswered = false;
    bool isMine = false;
    bool isHidden = false;
    QString body;
    ForumPerson author;
    int replyCount = 0;
    bool canDelete = false;
    QList<ForumPost> replies; ///< the newest of them

    bool operator==(const ForumQuestionSummary &) const = default;
};

struct ForumQuestionPage {
    int total = 0; ///< of all questions, not only this page's
    QList<ForumQuestionSummary> questions;
};

/// Whose forums: those that the person takes ("student"), teaches ("teacher") or all of an institution ("org").
struct ForumScope {
    QString scope;
    QString institutionId = {};
};

/// The last group holds the courses outside programs, if only none.
Task<QList<ForumCourseGroup>> loadForumCourses(ForumScope scope);
/// `mode` is open, mine, resolved or search.
Task<ForumQuestionPage> loadForumFeed(ForumScope scope, QString mode, QString search, int limit, int offset = 0);

QList<ForumCourseGroup> parseForumCourses(const QJsonObject &answer);
ForumQuestionPage parseForumQuestionPage(const QJsonObject &answer);
