#pragma once

#include "storedfile.h"

#include <QDateTime>
#include <QJsonArray>
#include <QQmlEngine>

/// Somebody in a forum.
struct ForumPerson {
    Q_GADGET
    QML_VALUE_TYPE(forumPerson)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name READ shownName)
    Q_PROPERTY(QString avatarUrl MEMBER avatarUrl)
    Q_PROPERTY(bool isTeacher MEMBER isTeacher)
    Q_PROPERTY(QString kind MEMBER kind)

public:
    QString id;
    QString name;
    QString avatarUrl; ///< empty, or an address of the product's own
    bool isTeacher = false;
    QString kind; ///< of who may become a moderator: staff, student or participant

    /// "Usuario" for somebody without a name.
    QString shownName() const;

    bool operator==(const ForumPerson &) const = default;
};

/// What somebody wrote: a question or a reply.
struct ForumPost {
    Q_GADGET
    QML_VALUE_TYPE(forumPost)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QDateTime createdAt MEMBER createdAt)
    Q_PROPERTY(bool isMine MEMBER isMine)
    Q_PROPERTY(bool isHidden MEMBER isHidden)
    Q_PROPERTY(QString body MEMBER body)
    Q_PROPERTY(QJsonArray document MEMBER document)
    Q_PROPERTY(ForumPerson author MEMBER author)
    Q_PROPERTY(QDateTime editableUntil MEMBER editableUntil)
    Q_PROPERTY(QList<StoredFile> files MEMBER files)

public:
    QString id;
    QDateTime createdAt;
    bool isMine = false;
    bool isHidden = false; ///< by its author or a moderator
    QString body; ///< without formats; a picture is "[imagen]"
    QJsonArray document; ///< the formatted text; empty when there is none, or none that can be read
    bool isUnreadable = false; ///< there is a formatted text, but not one that can be read
    ForumPerson author;
    bool canEdit = false;
    QDateTime editableUntil; ///< invalid when there is no deadline
    QList<StoredFile> files; ///< besides the pictures in the text

    /// Whether its author may still change it. Ask again as time passes.
    Q_INVOKABLE bool isEditable() const;

    bool operator==(const ForumPost &) const = default;
};

// These throw when the backend's answer has another form.
ForumPerson parseForumPerson(const QJsonObject &row);
ForumPost parseForumPost(const QJsonObject &row);
/// A row of `forum_posts` with its author's profile.
ForumPost parseForumPostRow(const QJsonObject &row);
