#pragma once

#include "forumoutbox.h"
#include "rows.h"

/// A message in a conversation, or one on its way there.
struct ThreadMessage {
    Q_GADGET
    QML_VALUE_TYPE(threadMessage)
    Q_PROPERTY(ForumPost post MEMBER post)
    Q_PROPERTY(bool isQuestion MEMBER isQuestion)
    Q_PROPERTY(bool isOutgoing MEMBER isOutgoing)
    Q_PROPERTY(QVariantMap localImages MEMBER localImages)

public:
    QString id; ///< stays the same when a message arrives in its forum
    ForumPost post;
    bool isQuestion = false;
    bool isOutgoing = false;
    QVariantMap localImages; ///< of an outgoing one, by their slots

    bool operator==(const ThreadMessage &) const = default;
};

/// How a message is shown until it is in its forum.
ThreadMessage showOutgoing(const OutgoingPost &outgoing, bool isTeacher);

/// Whether the person's messages are a teacher's, as those say that are there. Who moderates may be a student.
std::optional<bool> writesAsTeacher(const QList<ForumQuestion> &questions);

/// One question as a conversation, which follows what others say.
class ForumThreadState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// Set once.
    Q_PROPERTY(QString topicId MEMBER m_topicId WRITE setTopicId NOTIFY changed)
    Q_PROPERTY(ForumThread thread READ thread NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *messages READ messages CONSTANT)
    Q_PROPERTY(ForumOutbox *outbox READ outbox NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action managing READ managing NOTIFY changed)
    Q_PROPERTY(bool canReply READ canReply NOTIFY changed)

public:
    ForumThreadState();

    void setTopicId(const QString &id);
    const ForumThread &thread() const { return m_thread; }
    QAbstractItemModel *messages() { return &m_messages; }
    ForumOutbox *outbox() const { return m_outbox; }
    const Reading &reading() const { return m_reading; }
    const Action &managing() const { return m_managing; }
    bool canReply() const;

    Q_INVOKABLE void reload();
    Q_INVOKABLE void setResolved(bool resolved);
    Q_INVOKABLE void deleteQuestion();

Q_SIGNALS:
    /// The person changed something in this conversation.
    void acted();
    void deleted();

private:
    void showMessages();
    void messageArrived(const QString &outgoingId, const QString &postId);
    Task<> manage(std::function<Task<>()> what, void (ForumThreadState::*then)());

    QString m_topicId;
    ForumThread m_thread;
    Rows<ThreadMessage> m_messages;
    QPointer<ForumOutbox> m_outbox;
    QSet<QString> m_shown; ///< posts
    QHash<QString, QString> m_ownIds; ///< of messages sent from here: what they had on their way, by their posts
    QList<ThreadMessage> m_arrived; ///< which the loaded conversation doesn't have yet
    Reading m_reading;
    Action m_managing;
    /// Hears of what others say.
    LookUp m_following{this, [this] { return shared<ForumStore>().findForum(m_thread.courseId); },
        [this](const QString &forumId) { shared<ForumStore>().watch(this, {forumId}); }};
};
