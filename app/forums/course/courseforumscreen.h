#pragma once

#include "forumthreadview.h"

/// A part of a question's card. Each one is a row of its own, so that a card with many replies scrolls as smoothly as a
/// short one, and a new reply leaves the others alone.
struct CourseForumRow {
    Q_GADGET
    QML_VALUE_TYPE(courseForumRow)
    Q_PROPERTY(QString id MEMBER id)
    /// question, earlier (the way to the replies that aren't shown), reply or end.
    Q_PROPERTY(QString part MEMBER part)
    Q_PROPERTY(QString topicId MEMBER topicId)
    Q_PROPERTY(ThreadMessage message MEMBER message)
    Q_PROPERTY(ForumQuestion question MEMBER question)
    Q_PROPERTY(int replyCount MEMBER replyCount)
    Q_PROPERTY(bool isReplying MEMBER isReplying)

public:
    QString id;
    QString part;
    QString topicId; ///< empty while the question is on its way
    ThreadMessage message; ///< of a question or reply
    ForumQuestion question; ///< with its replies at the end alone
    int replyCount = 0;
    bool isReplying = false; ///< at the end: the person writes a reply

    bool operator==(const CourseForumRow &) const = default;
};

/// The forum of one course, which follows what others do there.
class CourseForumState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString courseId MEMBER m_courseId WRITE setCourseId NOTIFY changed)
    Q_PROPERTY(CourseForum forum READ forum NOTIFY changed)
    /// The newest first.
    Q_PROPERTY(QAbstractItemModel *rows READ rows CONSTANT)
    Q_PROPERTY(QAbstractItemModel *categories READ categories CONSTANT)
    /// mine, unanswered, the id of a category, or empty for all questions.
    Q_PROPERTY(QString filter READ filter WRITE setFilter NOTIFY changed)
    Q_PROPERTY(QString search READ search WRITE setSearch NOTIFY changed)
    /// What is shown is still what another filter or search brought.
    Q_PROPERTY(bool outdated READ isOutdated NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action managing READ managing NOTIFY changed)

public:
    CourseForumState();

    void setCourseId(const QString &id);
    const CourseForum &forum() const { return m_forum; }
    QAbstractItemModel *rows() { return &m_rows; }
    QAbstractItemModel *categories() { return &m_categories; }
    const QString &filter() const { return m_asked.filter; }
    const QString &search() const { return m_asked.search; }
    bool isOutdated() const { return m_asked != m_shown; }
    const Reading &reading() const { return m_reading; }
    const Action &managing() const { return m_managing; }

    Q_INVOKABLE void reload();
    void setFilter(const QString &filter) { narrow({filter, m_asked.search}); }
    void setSearch(const QString &text) { narrow({m_asked.filter, text.trimmed()}); }

    Q_INVOKABLE void showAllReplies(const QString &topicId);
    Q_INVOKABLE void startReply(const QString &topicId);
    /// Forgets what was written.
    Q_INVOKABLE void cancelReply(const QString &topicId);

    Q_INVOKABLE void setResolved(const QString &topicId, bool resolved);
    Q_INVOKABLE void setHidden(const QString &postId, bool hidden);
    Q_INVOKABLE void deleteQuestion(const QString &topicId);
    Q_INVOKABLE void setCategory(const QString &topicId, const QString &categoryId);
    /// `use` is the question that gets it, "ask" for the one that is being written, or empty.
    Q_INVOKABLE void createCategory(const QString &name, const QString &use);
    Q_INVOKABLE void renameCategory(const QString &id, const QString &name);
    Q_INVOKABLE void deleteCategory(const QString &id);
    Q_INVOKABLE void setActive(bool active);

    /// It has just come, and is shown as it does.
    Q_INVOKABLE bool isNew(const QString &rowId) const { return m_new.contains(rowId); }
    /// Where the card of a question begins; -1 when it isn't shown.
    Q_INVOKABLE int rowOf(const QString &topicId) const;

Q_SIGNALS:
    /// The person changed something in this forum.
    void acted();
    /// The person has sent a question.
    void asked();
    void rowsAboutToChange();
    void rowsChanged();

private:
    struct Query {
        QString filter;
        QString search;

        bool operator==(const Query &) const = default;
    };
    /// A message sent from here that what was read last doesn't have yet.
    struct Arrived {
        QString topicId; ///< empty for a question
        ThreadMessage message;
    };

    Task<> open();
    void narrow(const Query &query);
    Task<> load();
    Task<CourseForum> loadQuestions(QString courseId, Query query);
    void show(const CourseForum &forum, const Query &query);
    void meet(const ForumQuestion &question, bool isFirst, bool isNews);
    void endRepliesToDeleted(const std::function<bool(const QString &)> &isAwaited);
    void forumsChanged();

    void follow(ForumOutbox *outbox, const QString &topicId);
    void outboxChanged(ForumOutbox *outbox, const QString &topicId);
    void messageArrived(const QString &topicId, const QString &outgoingId, const QString &postId);
    void markNew(const QString &rowId);

    void showRows();
    void addCard(QList<CourseForumRow> &rows, const ForumQuestion &question, const ThreadMessage &message) const;
    bool isTeacher() const; ///< not only a moderator
    QString rowId(const QString &id) const { return m_ownIds.value(id, id); }
    Task<> manage(std::function<Task<>()> what);

    QString m_courseId;
    CourseForum m_forum; ///< its questions stand in the rows
    QList<ForumQuestion> m_questions;
    Rows<CourseForumRow> m_rows;
    Rows<ForumCategory> m_categories;
    Query m_asked, m_shown;
    Reading m_reading;
    Action m_managing;
    Newest m_opening = 0;
    bool m_followed = false; ///< what is read from now on is up to date until the store says otherwise
    int m_readAt = 0;

    QPointer<ForumOutbox> m_asking;
    qsizetype m_onTheirWay = 0; ///< questions
    QSet<QString> m_replying, m_expanded; ///< topics
    QSet<QString> m_known; ///< questions and replies that were shown or could have been
    QSet<QString> m_new; ///< rows
    QTimer m_newEnds;
    QHash<QString, QString> m_ownIds; ///< what messages sent from here had as an id on their way
    QList<Arrived> m_arrived;
};
