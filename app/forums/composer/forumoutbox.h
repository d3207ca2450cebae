#pragma once

#include "forumdraft.h"

/// A message that somebody has sent and that isn't in its forum yet.
struct OutgoingPost {
    QString id;
    ForumDraft *draft;
    QString categoryId;
    QString topicId; ///< that it answers; empty for a new question
    QString courseId;
    bool isPublished = false; ///< only what goes with its text is missing
};

/// What somebody writes in one place: the message in the composer, and those on their way, one after the other. As soon
/// as a message is sent, the next one can be written. What couldn't be sent comes back into the composer, or waits
/// while there is something else in it. What is refused holds up no others.
class ForumOutbox : public FlowOwner {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("ForumOutboxes.at()")
    Q_PROPERTY(ForumDraft *draft READ draft NOTIFY changed)
    /// What a question is filed under; without one it is a general question.
    Q_PROPERTY(QString categoryId MEMBER m_categoryId WRITE setCategoryId NOTIFY changed)
    /// Why the first one waits; empty while it is being sent.
    Q_PROPERTY(QString failure READ failure NOTIFY changed)
    Q_PROPERTY(bool sending READ isSending NOTIFY changed)

public:
    explicit ForumOutbox(QObject *parent);

    ForumDraft *draft() const { return m_draft; }
    const QString &failure() const { return m_failure; }
    bool isSending() const { return m_sending; }
    const QList<OutgoingPost> &outgoing() const { return m_outgoing; }

    Q_INVOKABLE void reply(const QString &topicId, const QString &courseId) { send(topicId, courseId); }
    Q_INVOKABLE void ask(const QString &courseId) { send({}, courseId); }
    /// Tries again what waits.
    Q_INVOKABLE void sendAgain() { runDetached(sendAll()); }
    /// Forgets what is being written.
    Q_INVOKABLE void discard();
    /// The question is out of sight. Whoever was answering it learns it, and finds the text again should that change.
    void endReply();
    /// What was to be filed under a category that is gone becomes a general question.
    void keepCategories(const QList<ForumCategory> &categories);
    void setCategoryId(const QString &id);

    /// Everything that isn't sent, for this computer's disk.
    QJsonObject unsent() const;
    void restore(const QJsonObject &unsent);
    void saveRecordings() const;

Q_SIGNALS:
    /// There is more or less that isn't sent.
    void unsentChanged();
    /// `postId` is what it became: of a question its topic.
    void sent(const QString &outgoingId, const QString &postId);

private:
    ForumDraft *makeDraft();
    void send(const QString &topicId, const QString &courseId);
    Task<> sendAll();
    void takeBack();

    ForumDraft *m_draft;
    QString m_categoryId;
    QList<OutgoingPost> m_outgoing;
    bool m_sending = false;
    QString m_failure;
};

/// The messages of the signed-in person, by the place they are written in. They outlive the screens and the program's end,
/// so that nothing that was typed is lost with one.
class ForumOutboxes : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    ~ForumOutboxes() override { saveRecordings(); }

    static ForumOutboxes *create(QQmlEngine *, QJSEngine *) { return &shared<ForumOutboxes>(); }

    /// A place is a question ("topic:" and its id), or a course to ask in ("course:" and its id).
    Q_INVOKABLE ForumOutbox *at(const QString &place);
    /// The same, but none where nothing was written yet.
    ForumOutbox *find(const QString &place);

protected:
    void clear() override;

private:
    friend ForumOutboxes &shared<ForumOutboxes>();
    ForumOutboxes() = default;

    void saveRecordings() const;

    QHash<QString, ForumOutbox *> m_outboxes;
};
