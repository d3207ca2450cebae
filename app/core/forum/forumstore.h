#pragma once

#include "courseforum.h"
#include "shared.h"
#include "userstore.h"

#include <QFileInfo>
#include <QMap>
#include <QScopeGuard>

class RealtimeChannel;

/// A file of this computer. A voice note that was recorded to be sent is deleted when nobody needs it any more.
class AttachedFile {
public:
    AttachedFile(const QString &path);

    const QString &path() const { return *m_path; }
    QString name() const { return QFileInfo(path()).fileName(); }
    bool isRecording() const;

private:
    std::shared_ptr<const QString> m_path;
};

/// What somebody sends to a forum.
struct ForumMessage {
    QJsonArray document; ///< with the pictures of this computer by their slots
    QMap<int, QString> images = {}; ///< the files of these slots
    QList<AttachedFile> attachments = {}; ///< further files
    std::function<void()> published = {}; ///< told once it stands in the forum and only these and its formats are missing
};

/// What became of it. It is published even when something of it is missing.
struct SentToForum {
    QString id; ///< the new question's topic, or the new reply
    QString notice = {}; ///< what is missing, for the user; empty when nothing is
    QList<AttachedFile> unsent = {}; ///< the voice notes among it, which nobody could record again
};

/// Everything that changes course forums, and what tells their screens to read anew.
class ForumStore : public UserStore {
    Q_OBJECT

public:
    /// Follows the forums that something shows, until it is gone or shows others.
    void watch(const QObject *viewer, const QStringList &forumIds);
    /// Follows the forum of a course that something is about to read. Ends when it will hear of every change from then on,
    /// so that one reading is enough, and in any case soon.
    Task<> watchCourse(const QObject *viewer, QString courseId);
    /// Spares it looking for the forum.
    void noteForum(const QString &courseId, const QString &forumId) { m_forums[courseId] = forumId; }
    /// The forum of a course; empty when there is none that this person sees.
    Task<QString> findForum(QString courseId);

    /// A clock that goes on with every change that the program hears of.
    int time() const { return m_time; }
    /// Whether what was read of a course's forum at a time may be out of date.
    bool hasChangedSince(int time, const QString &courseId) const;

    // What fails is said by forumErrorText().

    /// Without a category it is a general question.
    Task<SentToForum> ask(QString courseId, QString categoryId, ForumMessage message);
    /// The same in a forum whose course isn't known.
    Task<SentToForum> askInForum(QString forumId, QString title, QString categoryId, ForumMessage message);
    /// Without a course it is looked up.
    Task<SentToForum> reply(QString topicId, QString courseId, ForumMessage message);
    /// Gives the notice. Stored pictures that the new text leaves out go, unless it was written without knowing them:
    /// `keepImages` is for plain texts and for posts that are unreadable.
    Task<QString> edit(QString postId, QString courseId, ForumMessage message, bool keepImages);

    Task<> deleteQuestion(QString topicId);
    Task<> setHidden(QString postId, bool hidden);
    Task<> setResolved(QString topicId, bool resolved);
    Task<> setCategory(QString topicId, QString categoryId);

    Task<ForumCategory> createCategory(QString forumId, QString name);
    /// Files a question under a category that is made for it, unless the forum has it already.
    Task<> setNewCategory(QString topicId, QString forumId, QString name);
    Task<QString> loadCategoryName(QString categoryId);
    Task<> renameCategory(QString categoryId, QString name);
    Task<> deleteCategory(QString categoryId);
    Task<> setActive(QString courseId, bool active);
    Task<> setModerator(QString courseId, QString userId, bool moderates);

    Task<> finishWriting() override;

Q_SIGNALS:
    /// Something changed in a forum, here or elsewhere: whoever shows one reads it anew. Changes that follow each other
    /// closely are told once.
    void forumsChanged();

protected:
    void clear() override;

private:
    friend ForumStore &shared<ForumStore>();
    ForumStore();

    struct Viewer {
        const QObject *object;
        QStringList forumIds;
    };

    void listen();
    /// Without a forum it may be any.
    void noteChange(const QString &forumId = {});
    /// Tells of a write when it goes: also a failed one may have changed something.
    auto writing()
    {
        ++m_writing;
        return qScopeGuard([store = QPointer(this)] {
            if (!store)
                return;
            --store->m_writing;
            store->noteChange();
        });
    }
    Task<QJsonValue> write(QString procedure, QJsonObject parameters);
    Task<SentToForum> publish(QString procedure, QJsonObject question, ForumMessage message);

    QList<Viewer> m_viewers; ///< the first come first
    QHash<QString, RealtimeChannel *> m_channels; ///< by forum
    QHash<QString, QString> m_forums; ///< by course, as far as they are known
    int m_time = 0;
    bool m_telling = false;
    QHash<QString, int> m_changes; ///< the time of the last one, by forum; the first is when it was joined
    QTimer m_pause;
    int m_writing = 0;
};

/// What the user reads when something in a forum failed.
QString forumErrorText(const std::exception &error);
