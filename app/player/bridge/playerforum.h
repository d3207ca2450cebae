#pragma once

#include "forumstore.h"
#include "screenstate.h"

/// What the page sends as percent-encoded JSON.
QJsonObject fromPage(const QString &text);

/// The forum of the open course, which its page shows and writes in. What answers the page gives the message for it. Texts
/// and filters arrive as percent-encoded JSON.
class PlayerForum : public FlowOwner {
    Q_OBJECT

public:
    PlayerForum();
    ~PlayerForum() override { keepUnderWay(); }

    Task<QJsonObject> load(QString courseId, QString filter);

    // A message is {ops} or {body}, with the numbers of the `files` that were picked for it; the answer has its `key`.
    Task<QJsonObject> ask(QString courseId, QString message);
    Task<QJsonObject> reply(QString topicId, QString message);
    Task<QJsonObject> edit(QString postId, QString message);

    /// Does one of the small things.
    Task<QJsonObject> act(QString what, Task<> work);
    Task<> createCategory(QString topicId, QString category);

    /// These have the person pick something for the message at `place`, which already has what is numbered in `taken`.
    Task<QJsonObject> pickFiles(QString taken, QString place);
    Task<QJsonObject> pickImage(QString taken, QString place);
    /// Forgets files that go with no message after all.
    void removeFiles(const QString &numbers);
    void removeAllFiles() { m_files.clear(); }

    // The same for a page that shows one question at a time. A message takes all files that were picked.
    Task<QJsonObject> loadBoard(QString courseId, QString search);
    Task<QJsonObject> loadPosts(QString topicId, bool replied = false, QString notice = {});
    Task<QJsonObject> askInForum(QString forumId, QString message);
    /// A formatted reply is {ops}, any other a plain text.
    Task<QJsonObject> replyToShown(QString topicId, QString reply, bool isFormatted);

    /// The page has gone. What it has sent still goes to the forum.
    void close();

    /// Keeps what is being written in a course's forum, by its places, for the next page, also after a restart. Pictures and
    /// files end with theirs.
    void keepDrafts(const QString &courseId, const QString &drafts);
    /// What the last page left behind. From now on there may be more of it.
    QJsonObject openDrafts(const QString &courseId);
    /// The person has gone.
    void forgetDrafts();

Q_SIGNALS:
    /// Somebody has written or changed something.
    void forumChanged();

private:
    struct Sent {
        QString courseId;
        QString place;
        QJsonObject written;
    };
    void keep(const QString &courseId, const QJsonObject &drafts);
    void dropDraft(const QString &courseId, const QString &place);
    void keepReturned(const Sent &message);
    void keepUnderWay();

    using Send = std::function<Task<SentToForum>(ForumMessage)>;
    Task<SentToForum> deliver(QJsonObject written, Send send);
    /// `place` is where it was written: it is kept there when it could not be sent and its page has gone.
    Task<QJsonObject> publish(QString what, QString place, QJsonObject written, Send send);

    QString m_courseId; ///< of the forum that the page shows
    int m_readAt = 0;
    QSet<QString> m_formatted; ///< posts whose formatted text the page has
    int m_page = 0; ///< moves when the page goes
    QHash<QString, QJsonObject> m_drafts; ///< by course, of the courses that were open
    QString m_author; ///< of the drafts
    QMap<int, Sent> m_underWay;
    int m_lastSent = 0;

    // What was picked for messages that are still being written, by its number.
    QMap<int, QString> m_images;
    QMap<int, AttachedFile> m_files;
    int m_nextSlot = 0; ///< never used twice: an undo may bring an old one back
};
